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
  'tʃ',
  'dʒ',
];

const TOKEN = new RegExp(`${TWO_LETTERS.join('|')}|[^ˈ]`, 'g');

/** The sounds of a transcription written without slashes; "ʃ" isn't one of /tʃɪp/. */
export const toSounds = (transcription: string): string[] => transcription.match(TOKEN) ?? [];
