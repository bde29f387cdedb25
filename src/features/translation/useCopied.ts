import { useEffect, useRef, useState } from 'react';

import { clipboard } from '@/platform/clipboard/clipboard';

/** Puts texts on the clipboard; the name of the last one stays in `copied` for a moment. */
export function useCopied(shownMs: number) {
  const [copied, setCopied] = useState<string | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  async function copy(name: string, text: string) {
    await clipboard.write(text);
    setCopied(name);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setCopied(null), shownMs);
  }
  return { copied, copy: (name: string, text: string) => void copy(name, text) };
}
