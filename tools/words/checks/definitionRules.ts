// What a program can judge of a simple English definition and of a collocation.
import { checkChineseGloss } from './chinese';
import { EASY_BAND, standsIn } from './exampleRules';
import { baseWord, wordsOf } from './tokens';
import type { DictionaryWord } from '../dictionaryWord';
import type { Vocabulary } from './vocabulary';

const MAX_DEFINITION_WORDS = 12;
const MAX_PATTERN_WORDS = 6;
const PLACEHOLDERS = new Set(['sb', 'sth', "one's", 'oneself', "sb's"]);

export function checkDefinition(
  word: string,
  definition: string,
  vocabulary: Vocabulary,
): string[] {
  const entry = vocabulary.byWord.get(word);
  // Without an entry there is no band and there are no forms to compare with, so the other rules
  // cannot run.
  if (!entry) return ['no word of the dictionary'];
  const words = wordsOf(definition);
  const faults: string[] = [];
  if (!words.length) return ['no definition'];
  if (words.length > MAX_DEFINITION_WORDS) {
    faults.push(`${words.length} words, ${MAX_DEFINITION_WORDS} at most`);
  }
  const own = words.filter((text) => isFormOf(entry, text));
  if (own.length) faults.push(`explains the word by itself: ${own.join(', ')}`);
  // For a word of band 3, the definition may use bands 1 and 2 but not band 3. Band 1 is free even
  // when the word itself is in band 1, and so are words of 小学 in whatever band. A word without a
  // band counts as hard.
  const hard = words.filter((text) => {
    const token = baseWord(text).toLowerCase();
    if (vocabulary.basesOf(token).some(({ libraries }) => libraries.includes('小学'))) return false;
    const band = vocabulary.bandOf(token);
    return band === undefined || (band > 1 && band >= entry.band);
  });
  if (hard.length) faults.push(`not easier than the word: ${hard.join(', ')}`);
  if (/[.?!]$/.test(definition)) faults.push('a definition has no mark at its end');
  // A capital is right if the dictionary writes the word so. The second letter must be small for
  // the rule to apply, so "TV" or a lone "A" at the start passes.
  if (/^[A-Z][a-z]/.test(definition) && !vocabulary.byWord.has(words[0]!)) {
    faults.push('a definition begins with a small letter');
  }
  return faults;
}

export function checkCollocation(
  word: string,
  pattern: string,
  meaningCn: string,
  vocabulary: Vocabulary,
): string[] {
  const entry = vocabulary.byWord.get(word);
  if (!entry) return ['no word of the dictionary'];
  const words = wordsOf(pattern);
  const faults: string[] = [];
  if (words.length < 2 || words.length > MAX_PATTERN_WORDS) {
    faults.push(`${words.length} words; 2 to ${MAX_PATTERN_WORDS} are right`);
  }
  // standsIn finds the exact word, also one made of several words; the forms add cases such as
  // "decisions" for "decision".
  if (!standsIn(word, pattern) && !words.some((text) => isFormOf(entry, text))) {
    faults.push('the word does not stand in the phrase');
  }
  const hard = words.filter((text) => {
    const band = vocabulary.bandOf(baseWord(text).toLowerCase());
    // Unlike in definitions, the word's own band is allowed: for a word of band 4, another of band
    // 4 passes, but one of band 3 does not.
    return (
      !PLACEHOLDERS.has(text) && (band === undefined || (band > EASY_BAND && band !== entry.band))
    );
  });
  if (hard.length) faults.push(`too hard: ${hard.join(', ')}`);
  if (/[.?!]$/.test(pattern)) faults.push('a phrase has no mark at its end');
  return [...faults, ...checkChineseGloss(meaningCn)];
}

function isFormOf({ word, forms }: DictionaryWord, text: string): boolean {
  const token = baseWord(text).toLowerCase();
  // The text is reduced to its base and both sides are put in lower case, so capitals make no
  // difference.
  return [word, ...forms.map((form) => form.text)].some((form) => form.toLowerCase() === token);
}
