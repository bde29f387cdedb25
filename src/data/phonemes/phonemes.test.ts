/*
 * Checks the hand-written lists more than the code: a typing slip in a word, a pair or a
 * transcription shows up here. Two of the tests gather all faulty entries in an array and expect
 * it to be empty, so a failure prints the entries themselves. The tests read the finished records
 * through the index and cut transcriptions with the same parser that built them.
 */
import {
  allPhonemes,
  getPhonemeBySymbol,
  PHONEME_AUDIO_URLS,
  PHONEME_WORD_AUDIO_URLS,
  phonemeCategories,
  totalPhonemeCount,
  TRANSCRIPTIONS,
} from '.';
import { parseIPAToPhonemes } from './tokens';

/**
 * Takes off the slashes that the records have around each transcription, as the parser is given
 * the bare text elsewhere.
 */
const soundsOf = (phonetic: string) => parseIPAToPhonemes(phonetic.slice(1, -1));

test('the charts hold 43 different sounds, 19 of them vowels', () => {
  // The set catches a symbol listed twice, which the plain count on the next line would not tell
  // apart from a different sound.
  expect(new Set(allPhonemes.map(({ symbol }) => symbol)).size).toBe(43);
  expect(totalPhonemeCount).toBe(43);
  expect(allPhonemes.filter(({ type }) => type === 'vowel')).toHaveLength(19);
  // The number at the end of the text is computed from the length of the group, so it changes when
  // a short vowel is added.
  expect(phonemeCategories.map(({ description }) => description)[0]).toBe('发音短促的元音，共7个');
  // This is the ordinary letter; the chart has the IPA letter `ɡ`, which looks much the same.
  expect(getPhonemeBySymbol('g')).toBeUndefined();
});

test('the words of a pair differ in the trained sound alone', () => {
  // Each contrast is met from both sides if both sounds list each other as confusable, so the
  // swapping of the words is tested as well.
  const faults = allPhonemes.flatMap(({ symbol, minimalPairs }) =>
    Object.entries(minimalPairs).flatMap(([other, pairs]) =>
      pairs.filter(({ phonetic1, phonetic2 }) => {
        const [own, others] = [soundsOf(phonetic1), soundsOf(phonetic2)];
        // Collects both sounds at every place where the words differ. For ʃ ɪ p and ʃ iː p that is
        // `ɪ`, `iː`, joined to "ɪ,iː"; a second difference would make the text longer and fail the
        // comparison.
        const different = own.flatMap((sound, i) =>
          sound === others[i] ? [] : [sound, others[i]],
        );
        // The lengths have to be compared too: the loop runs over the sounds of the first word
        // only and would miss extra ones at the end of the second.
        return own.length !== others.length || different.join() !== `${symbol},${other}`;
      }),
    ),
  );
  expect(faults).toEqual([]);
});

test('every sound has five words that hold it, and pairs against one that it is taken for', () => {
  for (const { symbol, words, confusableWith, minimalPairs } of allPhonemes) {
    expect(words).toHaveLength(5);
    // Without this, a word lacking its sound could go unnoticed, since `toPhonemeWord` still gives
    // it a position.
    for (const { phonetic } of words) expect(soundsOf(phonetic)).toContain(symbol);
    const compared = Object.keys(minimalPairs);
    // Not every confusable sound needs pairs, but at least one does.
    expect(compared.length).toBeGreaterThan(0);
    for (const other of compared) expect(confusableWith).toContain(other);
  }
});

test('transcriptions use only the letters of the charts, and stress words of several syllables', () => {
  // `i` is allowed in transcriptions though it has no chart of its own, which is also why
  // `isVowel` has to name it.
  const known = new Set([...allPhonemes.map(({ symbol }) => symbol), 'i']);
  const isVowel = (sound: string) => sound === 'i' || getPhonemeBySymbol(sound)?.type === 'vowel';
  const faults = [...TRANSCRIPTIONS].filter(([, transcription]) => {
    const sounds = parseIPAToPhonemes(transcription);
    const last = sounds.at(-1)!;
    // "apple" and "garden" have a second syllable without a vowel.
    const hasWeakEnd = /^[ln]$/.test(last) && !isVowel(sounds.at(-2)!) && sounds.length > 2;
    // For "apple" the sounds are æ, p, l: one vowel, and a final `l` after a consonant adds one,
    // which makes two syllables.
    const syllables = sounds.filter(isVowel).length + (hasWeakEnd ? 1 : 0);
    // `>` binds tighter than `!==`, so this compares two booleans: the stress mark must be there
    // with two or more syllables and must be absent with one. The first condition also shows that
    // the parser leaves the mark out of its sounds, as `known` doesn't contain it.
    return (
      sounds.some((sound) => !known.has(sound)) || transcription.includes('ˈ') !== syllables > 1
    );
  });
  expect(faults).toEqual([]);
});

test('every sound and every word has its recording', () => {
  // Equal in order as well as content, so the file map has to follow the charts.
  expect(Object.keys(PHONEME_AUDIO_URLS)).toEqual(allPhonemes.map(({ symbol }) => symbol));
  // Sorted because the two tables are filled in different orders. It fails both for a word in use
  // that has no transcription and for a transcription that no list uses.
  expect(Object.keys(PHONEME_WORD_AUDIO_URLS).sort()).toEqual([...TRANSCRIPTIONS.keys()].sort());
  // The key has a capital and the file name has none.
  expect(PHONEME_WORD_AUDIO_URLS.English?.ryan).toMatch(/\/words\/english_ryan\.mp3$/);
});
