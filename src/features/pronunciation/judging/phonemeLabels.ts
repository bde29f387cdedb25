import type { AssessedWord } from '@/api/speech';
import { parseIPAToPhonemes } from '@/data/phonemes/tokens';

export type AssessedPhoneme = NonNullable<AssessedWord['phonemes']>[number];

/** An assessment names sounds in ARPAbet or in IPA. */
const ARPABET_TO_IPA: Readonly<Record<string, string>> = {
  ...{ aa: 'ɑː', ae: 'æ', ah: 'ʌ', ao: 'ɔː', aw: 'aʊ', ax: 'ə', axr: 'ɚ', ay: 'aɪ', eh: 'e' },
  ...{ er: 'ɜː', ey: 'eɪ', ih: 'ɪ', ix: 'ɨ', iy: 'iː', ow: 'əʊ', oy: 'ɔɪ', uh: 'ʊ', uw: 'uː' },
  ...{ ux: 'ʉ', b: 'b', ch: 'tʃ', d: 'd', dh: 'ð', dx: 'ɾ', el: 'l̩', em: 'm̩', en: 'n̩', f: 'f' },
  ...{ g: 'ɡ', hh: 'h', h: 'h', jh: 'dʒ', k: 'k', l: 'l', m: 'm', n: 'n', ng: 'ŋ', nx: 'ɾ̃' },
  ...{ p: 'p', q: 'ʔ', r: 'r', s: 's', sh: 'ʃ', t: 't', th: 'θ', v: 'v', w: 'w', wh: 'ʍ' },
  ...{ y: 'j', z: 'z', zh: 'ʒ' },
};

/** British sounds that ARPAbet, made for American ones, has no code of their own for. */
const ALSO: Readonly<Record<string, readonly string[]>> = {
  ...{ ə: ['ah'], ɪ: ['ix'], ɒ: ['aa', 'ao'] },
  ...{ ɪə: ['ih', 'er'], eə: ['eh', 'er'], ʊə: ['uh', 'er'] },
};

const withoutStress = (label: string) => label.toLowerCase().trim().replace(/\d/g, '');

/** A label that is no ARPAbet code stays as it is. */
export const arpabetToIPA = (label: string): string =>
  ARPABET_TO_IPA[withoutStress(label)] ?? label;

export function isPhonemeMatch(label: string, target: string): boolean {
  const code = withoutStress(label);
  const symbol = target.toLowerCase().trim();
  if (!code || !symbol) return false;
  return code === symbol || arpabetToIPA(code) === symbol || !!ALSO[symbol]?.includes(code);
}

/** Some assessments give only scores: then the sounds of the transcription stand for them in order. */
export function fillEmptyPhonemes(
  phonemes: readonly AssessedPhoneme[],
  transcription: string,
): readonly AssessedPhoneme[] {
  if (phonemes[0]?.phoneme) return phonemes;
  const sounds = parseIPAToPhonemes(transcription);
  return phonemes.map((entry, at) => ({ ...entry, phoneme: sounds[at] ?? entry.phoneme }));
}
