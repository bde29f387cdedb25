import { useState } from 'react';

type InputMode = 'wordbank' | 'keyboard';

export interface BankWord {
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

const without = (list: readonly BankWord[], word: BankWord) =>
  list.filter(({ id }) => id !== word.id);
const toText = (words: readonly BankWord[]) => words.map(({ text }) => text).join(' ');

/** A sentence that is built from a bank of words, or typed. Both survive a switch. */
export function useSentenceInput(
  words: readonly string[],
  onSubmitReady: (canSubmit: boolean) => void,
): SentenceInput {
  const hasBank = words.length > 0;
  const [mode, setMode] = useState<InputMode>(hasBank ? 'wordbank' : 'keyboard');
  const [typed, setTyped] = useState('');
  const [{ bank, chosen }, setWords] = useState<Pick<SentenceInput, 'bank' | 'chosen'>>(() => ({
    bank: words.map((text, id) => ({ id, text })),
    chosen: [],
  }));
  const isLastChosen = chosen.length <= 1;
  return {
    ...{ mode, hasBank, bank, chosen, typed },
    text: mode === 'wordbank' ? toText(chosen) : typed,
    // A word tapped twice at once moves only once.
    // Arrows, as the compiler keeps no methods: only the words that move are drawn again.
    choose: (word) => {
      setWords((now) => ({
        bank: without(now.bank, word),
        chosen: [...without(now.chosen, word), word],
      }));
      onSubmitReady(true);
    },
    putBack: (word) => {
      setWords((now) => ({
        bank: [...without(now.bank, word), word],
        chosen: without(now.chosen, word),
      }));
      onSubmitReady(!isLastChosen);
    },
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
