/*
 * Remembers the control under each press and stops a click that ends on another. Both listeners
 * capture at the document, so they run before the elements' own handlers.
 */
import type { BindReleases } from './types';

const CONTROL = '[tabindex], a, button, input, textarea, select';

/**
 * An icon inside a button counts as the button; outside all controls both sides are null, and the
 * click passes.
 */
const findControl = ({ target }: Event): Element | null =>
  target instanceof Element ? target.closest(CONTROL) : null;

export const bindReleases: BindReleases = () => {
  let pressed: Element | null = null;
  document.addEventListener(
    'pointerdown',
    (event) => {
      pressed = findControl(event);
    },
    true,
  );
  document.addEventListener(
    'click',
    (event) => {
      // Keys, screen readers and programs click without a press.
      if (!event.isTrusted || event.detail === 0 || findControl(event) === pressed) return;
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );
};
