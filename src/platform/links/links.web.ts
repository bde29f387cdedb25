import type { Links } from './types';

export const links: Links = {
  async open(address) {
    const link = document.createElement('a');
    link.href = address;
    // Another program takes a "mailto:" address, and a new tab would stay empty.
    if (/^https?:/.test(address)) link.target = '_blank';
    link.rel = 'noopener noreferrer';
    link.click();
  },
  initial: async () => window.location.href,
};
