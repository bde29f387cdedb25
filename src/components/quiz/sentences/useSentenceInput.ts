import { useState } from 'react';

export type InputMode = 'wordbank' | 'keyboard';

interface BankWord {
  /** Words may repeat. */
  id: number;
  text: string;
}

export interface SentenceInput {
  mode: InputMode;
  /** False where there is only the keyboard. */
  hasBank: boolean;
  bank: readonly BankWord[];
  chosen: readonly BankWord[];
  typed: string;
  /** What the learner has said so far, in the mode that shows. */
  text: string;
  choose(word: BankWord): void;
  putBack(word: BankWord): void;
  type(text: string): void;
  switchTo(mode: InputMode): void;
}

const toText = (words: readonly BankWord[]) => words.map(({ text }) => text).join(' ');

/** A sentence that is built from a bank of words, or typed. Both survive a switch. */
export function useSentenceInput(
  words: readonly string[],
  onSubmitReady: (canSubmit: boolean) => void,
): SentenceInput {
  const hasBank = words.length > 0;
  const [mode, setMode] = useState<InputMode>(hasBank ? 'wordbank' : 'keyboard');
  const [typed, setTyped] = useState('');
  const [{ bank, chosen }, setWords] = useState(() => ({
    bank: words.map((text, id): BankWord => ({ id, text })),
    chosen: [] as readonly BankWord[],
  }));
  const place = (next: { bank: readonly BankWord[]; chosen: readonly BankWord[] }) => {
    setWords({ bank: [...next.bank], chosen: next.chosen });
    onSubmitReady(next.chosen.length > 0);
  };
  const without = (list: readonly BankWord[], word: BankWord) =>
    list.filter(({ id }) => id !== word.id);
  return {
    ...{ mode, hasBank, bank, chosen, typed },
    text: mode === 'wordbank' ? toText(chosen) : typed,
    choose: (word) => place({ bank: without(bank, word), chosen: [...chosen, word] }),
    putBack: (word) => place({ bank: [...bank, word], chosen: without(chosen, word) }),
    type(text) {
      setTyped(text);
      onSubmitReady(text.trim() !== '');
    },
    switchTo(next) {
      setMode(next);
      onSubmitReady(next === 'wordbank' ? chosen.length > 0 : typed.trim() !== '');
    },
  };
}
