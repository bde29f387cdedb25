/*
 * Turns the compact lists of sounds, contrasts and transcriptions into the full phoneme records.
 * The categories are built first, and each sound in them gets its example words with their place
 * in the word, and its minimal pairs seen from its own side. The flat list, the hard sounds and
 * the count are then derived from those categories, so a change to the lists reaches them all.
 * Everything is computed once at import and shared by all callers.
 */
import type { MinimalPair, Phoneme, PhonemeCategory, PhonemeWord } from '../phonemeRecords';
import { CONTRASTS } from './contrasts';
import { SOUND_GROUPS } from './sounds';
import { parseIPAToPhonemes } from './tokens';
import { TRANSCRIPTIONS } from './transcriptions';

export { PHONEME_AUDIO_URLS, PHONEME_WORD_AUDIO_URLS, type WordVoice } from './audioUrls';
export { TRANSCRIPTIONS } from './transcriptions';

/**
 * The word must have an entry in TRANSCRIPTIONS, spelled alike down to the capitals. The entries
 * have no slashes; they are added here.
 */
const transcribe = (word: string) => `/${TRANSCRIPTIONS.get(word)}/`;

/**
 * Finds where in the word the sound stands by cutting the transcription into sounds and looking
 * for the symbol among them.
 */
function toPhonemeWord(word: string, symbol: string): PhonemeWord {
  const sounds = parseIPAToPhonemes(TRANSCRIPTIONS.get(word) ?? '');
  // Whole sounds are compared, not letters, so `e` isn't found inside `eɪ`. If the sound occurs
  // twice, the first place counts.
  const place = sounds.indexOf(symbol);
  // With the sounds k, æ, t, the place of `k` is 0 and gives "beginning", `æ` at 1 gives "middle",
  // and `t` at 2, the last index, gives "end". The start is checked first, so a word of a single
  // sound counts as "beginning".
  const position = place === 0 ? 'beginning' : place === sounds.length - 1 ? 'end' : 'middle';
  return { word, phonetic: transcribe(word), position };
}

/**
 * A contrast is listed once but serves both of its sounds. Asked from the side of the second
 * sound, the words of each pair are swapped, so that `word1` always holds `symbol`.
 */
function pairsBetween(symbol: string, other: string): MinimalPair[] {
  return CONTRASTS.flatMap(([first, second, list]) => {
    const isOwner = first === symbol && second === other;
    // An empty array adds nothing in `flatMap`, so this skips contrasts of other sounds. Several
    // entries for the same two sounds would be joined into one list.
    if (!isOwner && !(first === other && second === symbol)) return [];
    return list.split(/,\s+/).map((pair) => {
      // The cast only informs the compiler: each pair has to be two words with exactly one space
      // between them.
      const words = pair.split(' ') as [string, string];
      // For an entry of `ɪ` and `iː` with "ship sheep", asking for `ɪ` against `iː` gives ship,
      // sheep; asking for `iː` against `ɪ` gives sheep, ship.
      const [word1, word2] = isOwner ? words : [words[1], words[0]];
      return { word1, phonetic1: transcribe(word1), word2, phonetic2: transcribe(word2) };
    });
  });
}

/**
 * Sounds without a listed contrast are dropped rather than given an empty array, so a lookup by a
 * symbol of `confusableWith` can come back undefined.
 */
const minimalPairsOf = (symbol: string, confusableWith: readonly string[]) =>
  Object.fromEntries(
    confusableWith
      .map((other) => [other, pairsBetween(symbol, other)] as const)
      .filter(([, pairs]) => pairs.length > 0),
  );

/** The sounds of English in eight groups, with what a learner needs to hear and say each. */
export const phonemeCategories: readonly PhonemeCategory[] = SOUND_GROUPS.map((group) => ({
  id: group.id,
  name: group.name,
  description: `${group.description}，共${group.sounds.length}个`,
  phonemes: group.sounds.map(
    ({ symbol, subtype, label = group.name, isHard = false, words, ...sound }): Phoneme => ({
      symbol,
      type: /vowel|diphthong/.test(subtype) ? 'vowel' : 'consonant',
      subtype,
      name: `${label} /${symbol}/`,
      ...sound,
      hardForChinese: isHard,
      minimalPairs: minimalPairsOf(symbol, sound.confusableWith),
      words: words.split(' ').map((word) => toPhonemeWord(word, symbol)),
    }),
  ),
}));

/**
 * Keeps the order of the groups and of the sounds in them, which the test of the audio table
 * relies on.
 */
export const allPhonemes: readonly Phoneme[] = phonemeCategories.flatMap(
  ({ phonemes }) => phonemes,
);

/**
 * Holds the same objects as `allPhonemes`, not copies.
 */
export const difficultPhonemesForChinese = allPhonemes.filter(
  ({ hardForChinese }) => hardForChinese,
);

/** Exactly as written: "g" isn't "ɡ". */
export const getPhonemeBySymbol = (symbol: string): Phoneme | undefined =>
  allPhonemes.find((phoneme) => phoneme.symbol === symbol);

export const totalPhonemeCount = allPhonemes.length;
