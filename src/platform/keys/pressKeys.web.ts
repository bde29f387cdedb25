import type { KeyboardEvent } from 'react';

/** Roles that a `Pressable` presses at Enter only. */
const SPACE_TOO = ['tab', 'radio', 'switch', 'checkbox', 'option', 'menuitemradio'];

/** Beyond a `Pressable`'s own keys: Space for whatever is chosen or switched, Enter for links without an address. */
export const pressKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { currentTarget: element, key, repeat } = event;
    if (event.target !== element || element.getAttribute('aria-disabled') === 'true') return;
    const role = element.getAttribute('role') ?? '';
    const isLink = key === 'Enter' && (role === 'link' || element.tagName === 'A');
    if (!(isLink && !element.hasAttribute('href')) && !(key === ' ' && SPACE_TOO.includes(role)))
      return;
    event.preventDefault();
    if (!repeat) element.click();
  },
};
