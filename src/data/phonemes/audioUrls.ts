/*
 * Builds the addresses of the recordings, one table for single sounds and one for whole words. The
 * sounds come from a fixed map of symbols to file names, the words from the same lists that the
 * charts and the contrasts are made of, so a word added there gets its addresses without a change
 * here. Both tables are filled once, when the module loads, and `config.cdnUrl` is read at that
 * moment. The lists are imported from their own modules and not from the index, which re-exports
 * these tables and would make the import circular.
 */
import { config } from '@/config';

import { CONTRASTS } from './contrasts';
import { SOUND_GROUPS } from './sounds';

/**
 * Each word needs an address for every voice named here, so a further name doesn't compile until
 * the word table below has it too.
 */
export type WordVoice = 'sonia' | 'ryan';

/**
 * Keys are the exact symbols of the charts, and they stand in the order of the charts: a test
 * compares the two lists item by item, so a new sound has to go in at the same place in both. The
 * file names are plain ASCII, which keeps IPA letters out of the addresses. Note that the key `ɡ`
 * is the IPA letter, while its file is named with the ordinary "g".
 */
const FILES: Readonly<Record<string, string>> = {
  ɪ: 'short_i',
  e: 'short_e',
  æ: 'short_ae',
  ʌ: 'short_uh',
  ɒ: 'short_o',
  ʊ: 'short_u',
  ə: 'schwa',
  iː: 'long_ii',
  ɑː: 'long_aa',
  ɔː: 'long_aw',
  uː: 'long_uu',
  ɜː: 'long_er',
  eɪ: 'diph_ei',
  aɪ: 'diph_ai',
  ɔɪ: 'diph_oi',
  əʊ: 'diph_ou',
  aʊ: 'diph_au',
  ɪə: 'diph_ie',
  eə: 'diph_ea',
  p: 'p',
  b: 'b',
  t: 't',
  d: 'd',
  k: 'k',
  ɡ: 'g',
  f: 'f',
  v: 'v',
  θ: 'th_voiceless',
  ð: 'th_voiced',
  s: 's',
  z: 'z',
  ʃ: 'sh',
  ʒ: 'zh',
  h: 'h',
  tʃ: 'ch',
  dʒ: 'dj',
  m: 'm',
  n: 'n',
  ŋ: 'ng',
  l: 'l',
  r: 'r',
  w: 'w',
  j: 'j',
};

/**
 * Shared by both tables: sounds lie directly in it, words in its subfolder `words`.
 */
const FOLDER = `${config.cdnUrl}/quillory/audio/phonemes`;

/** The sound alone, by its symbol. */
export const PHONEME_AUDIO_URLS: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(FILES).map(([symbol, file]) => [symbol, `${FOLDER}/${file}.mp3`]),
);

/**
 * The optional comma in the pattern lets one split serve both kinds of list: words parted by
 * spaces, and pairs such as "ship sheep, bit beat", which gives four words. The set keeps a word
 * once, however many sounds and contrasts use it.
 */
const words = new Set(
  [
    ...SOUND_GROUPS.flatMap(({ sounds }) => sounds.map((sound) => sound.words)),
    ...CONTRASTS.map(([, , pairs]) => pairs),
  ].flatMap((list) => list.split(/,?\s+/)),
);

/** Every word of the training, spoken by a woman and by a man. */
export const PHONEME_WORD_AUDIO_URLS: Readonly<
  Record<string, Readonly<Record<WordVoice, string>>>
> = Object.fromEntries(
  [...words].map((word) => {
    // Only the file name is in lower case. The key keeps the spelling of the lists, so "English"
    // is looked up with its capital but leads to `english_ryan.mp3`.
    const file = `${FOLDER}/words/${word.toLowerCase()}`;
    return [word, { sonia: `${file}_sonia.mp3`, ryan: `${file}_ryan.mp3` }];
  }),
);
