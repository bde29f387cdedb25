import { type ComponentRef, useEffect, useRef } from 'react';

import type { TextInput } from './text';

/**
 * Gives a text field the focus once what it came with stands still. Earlier, the keyboard would hold up a screen's
 * entrance, and a browser would scroll everything to show the field of a rising sheet.
 */
export function useFocusLater(delayMs = 300) {
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
  return input;
}
