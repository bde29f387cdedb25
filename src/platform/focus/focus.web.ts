import type { ViewProps } from 'react-native';

import type { Focus } from './types';

interface OpenLayer {
  element: HTMLElement;
  /** What had the focus before; it gets it back. */
  opener: Element | null;
}

const layers = new Set<OpenLayer>();

const canTakeKeys = (element: Element): element is HTMLElement =>
  element instanceof HTMLElement &&
  element.tabIndex >= 0 &&
  !element.closest('[inert]') &&
  element.checkVisibility();

/** Tab goes round in the layer: after the last control it would leave the page. */
function keepInside(event: KeyboardEvent) {
  if (event.key !== 'Tab') return;
  const layer = event.currentTarget as HTMLElement;
  const stops = Array.from(layer.querySelectorAll('*')).filter(canTakeKeys);
  const [first, last] = [stops[0], stops.at(-1)];
  const now = document.activeElement;
  const isAtEnd = event.shiftKey ? now === first || now === layer : now === last || !first;
  if (!isAtEnd) return;
  event.preventDefault();
  (event.shiftKey ? last : first)?.focus();
}

function moveTo(element: HTMLElement | null) {
  if (!element) return;
  if (!element.hasAttribute('tabindex')) element.tabIndex = -1;
  element.style.outlineStyle = 'none';
  element.focus({ preventScroll: true });
}

export const focus: Focus = {
  moveTo: (view) => moveTo(view as HTMLElement | null),
  enterLayer(view) {
    const element = view as unknown as HTMLElement | null;
    if (!element) return () => {};
    const layer: OpenLayer = { element, opener: document.activeElement };
    layers.add(layer);
    element.addEventListener('keydown', keepInside);
    if (!element.contains(document.activeElement)) moveTo(element);
    return () => {
      layers.delete(layer);
      element.removeEventListener('keydown', keepInside);
      // A dialog that this layer has opened gives the focus back to what opened this one.
      for (const other of layers)
        if (other.opener && element.contains(other.opener)) other.opener = layer.opener;
      const { opener } = layer;
      // What lies below can take it only once the change that closes the layer is complete.
      queueMicrotask(() => {
        const now = document.activeElement;
        const isFree = !now || now === document.body || element.contains(now);
        if (isFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
      });
    };
  },
  // The type knows nothing of the browser's own attribute, which is passed on.
  getCoverProps: (isCovered) => (isCovered ? ({ inert: true } as ViewProps) : {}),
};
