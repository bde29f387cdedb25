/*
 * Keeps the typed text and derives a trimmed keyword from it 300 ms after the last change.
 */
import { useEffect, useRef, useState } from 'react';

const PAUSE_MS = 300;

/** What is typed, and what is searched for once the typing pauses. */
export function useUserSearch() {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen during the pause drops the pending keyword.
  useEffect(() => () => clearTimeout(timer.current), []);

  function changeText(next: string) {
    setText(next);
    // Cancelled before the blank check, or an older timer could bring its keyword back after the
    // field was emptied. Blank text clears the keyword at once, without the pause.
    clearTimeout(timer.current);
    const trimmed = next.trim();
    if (trimmed) timer.current = setTimeout(() => setKeyword(trimmed), PAUSE_MS);
    else setKeyword('');
  }

  return { text, changeText, keyword };
}
