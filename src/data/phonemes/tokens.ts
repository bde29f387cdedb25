const TWO_LETTERS = [
  'iː',
  'ɑː',
  'ɔː',
  'uː',
  'ɜː',
  'eɪ',
  'aɪ',
  'ɔɪ',
  'əʊ',
  'aʊ',
  'ɪə',
  'eə',
  'ʊə',
  'tʃ',
  'dʒ',
];

const TOKEN = new RegExp(`(?:${TWO_LETTERS.join('|')}|[^ː/ˈˌ'ʼ\\s.()-])ː*`, 'g');

/** The sounds of a transcription, with or without slashes; "ʃ" isn't one of /tʃɪp/. */
export const parseIPAToPhonemes = (transcription: string): string[] =>
  transcription.match(TOKEN) ?? [];
