import { findWord } from '../../../../../dictionary';
import { partsOf } from './cue';
import { HARMLESS } from './harmless';
import { SIGNS } from './signs';

/** What the words of a text speak of, when together they tell of trouble; otherwise null. */
export function findTrouble(plain: string): 'life' | 'violence' | null {
  for (const part of partsOf(plain)) {
    const words = (part.match(/[a-z']+/g) ?? []).flatMap((it) => [it, baseOf(it)]);
    const signs = SIGNS.filter(({ en, zh }) => words.some((it) => en.has(it)) || zh.test(part));
    const sumOf = (about?: string): number =>
      signs.reduce((sum, it) => sum + (about && it.about !== about ? 0 : it.points), 0);
    const relief = HARMLESS.reduce((sum, it) => sum + (it.hears.test(part) ? it.points : 0), 0);
    // People, wishes and thoughts are in every other sentence, and one sad word in every third.
    const troubles = signs.filter(({ about }) => about !== 'any' && about !== 'harmless').length;
    if (troubles >= FEWEST && sumOf() + relief >= ENOUGH)
      return sumOf('violence') > sumOf('life') + sumOf('loss') ? 'violence' : 'life';
  }
  return null;
}

const ENOUGH = 9;
const FEWEST = 2;

const baseOf = (word: string): string => findWord(word)?.entry.word ?? word;
