import { parseIPAToPhonemes } from '@/data/phonemes/tokens';

/** What the synthesiser writes for a sound, where it isn't the same letter. */
const SIGNS: Readonly<Record<string, string>> = {
  ...{ ɪ: 'I', e: 'E', æ: 'a', ʌ: 'V', ɒ: '0', ʊ: 'U', ə: '@' },
  ...{ iː: 'i:', ɑː: 'A:', ɔː: 'O:', uː: 'u:', ɜː: '3:' },
  ...{ eɪ: 'eI', aɪ: 'aI', ɔɪ: 'OI', əʊ: 'oU', aʊ: 'aU', ɪə: 'i@', eə: 'e@' },
  ...{ ɡ: 'g', θ: 'T', ð: 'D', ʃ: 'S', ʒ: 'Z', tʃ: 'tS', dʒ: 'dZ', ŋ: 'N' },
};

/** One that can't be held needs the beginning of a vowel, or breath, to be heard alone. */
const ALONE: Readonly<Record<string, string>> = {
  ...{ p: 'ph', t: 'th', k: 'kh', b: 'b@-', d: 'd@-', ɡ: 'g@-', tʃ: 'tSS', dʒ: 'dZ@-' },
  ...{ w: 'w@-', j: 'j@-', r: 'r@-', n: 'nnn@-', h: 'hhh' },
};

const isVowel = (sound: string) => /^[ɪeæʌɒʊəiɑɔuɜa]/.test(sound);

/** "əˈbaʊt" is "@b'aU" + "t": the synthesiser has the stress before the vowel, not the syllable. */
export function toSpokenWord(transcription: string): string {
  const [start, stressed] = transcription.includes('ˈ')
    ? (transcription.split('ˈ') as [string, string])
    : ['', transcription];
  const sounds = parseIPAToPhonemes(stressed);
  const vowel = sounds.findIndex(isVowel);
  const signs = sounds.map((sound, at) => {
    // The last sound of "apple" and "garden" is a syllable.
    const isSyllable = at === sounds.length - 1 && /[ln]/.test(sound) && !isVowel(sounds[at - 1]!);
    return `${at === vowel ? "'" : ''}${isSyllable ? '@' : ''}${SIGNS[sound] ?? sound}`;
  });
  return [...parseIPAToPhonemes(start).map((sound) => SIGNS[sound] ?? sound), ...signs].join('');
}

export function toSpokenSound(symbol: string): string {
  const sign = SIGNS[symbol] ?? symbol;
  return ALONE[symbol] ?? (isVowel(symbol) ? `'${sign}` : sign.repeat(4));
}
