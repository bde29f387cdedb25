import { TRANSCRIPTIONS } from '@/data/phonemes';
import { CONTRASTS } from '@/data/phonemes/contrasts';
import { parseIPAToPhonemes } from '@/data/phonemes/tokens';

import { ipaToPhones, pronounce, type Phones } from './pronunciations';

/** A sound under the name that the result gives it, and what the recogniser knows it as. */
export interface Sound {
  name: string;
  phones: Phones;
}
/** One way to say a word. */
export type WordForm = readonly Sound[];

/**
 * British sounds as two kinds of speakers make them for a recogniser that learnt from Americans: without
 * and with an "r" behind the vowel.
 */
const BRITISH: Record<string, [plain: string, withR: string]> = {
  ɪə: ['ih ah', 'ih r'],
  eə: ['eh ah', 'eh r'],
  ɑː: ['aa', 'aa r'],
  ɔː: ['ao', 'ao r'],
  ɒ: ['aa', 'ao'],
  ə: ['ah', 'er'],
};

export const phonesOf = (form: WordForm): Phones => form.flatMap(({ phones }) => phones);

function britishForms(transcription: string): WordForm[] {
  const sounds = parseIPAToPhonemes(transcription);
  const forms = [0, 1].map((kind) =>
    sounds.map((name) => ({
      name,
      phones: BRITISH[name]?.[kind]?.split(' ') ?? ipaToPhones(name),
    })),
  );
  return String(phonesOf(forms[0]!)) === String(phonesOf(forms[1]!)) ? forms.slice(0, 1) : forms;
}

/**
 * Every accepted way to say each word, the usual one first. British words that the pronunciation training
 * knows have its own sounds, named in IPA; all others those of the dictionary, named in ARPAbet.
 */
export async function findForms(words: readonly string[], language: string): Promise<WordForm[][]> {
  const spelled = await pronounce(words);
  return words.map((word, i) => {
    const british =
      language === 'en-GB' && (TRANSCRIPTIONS.get(word) ?? TRANSCRIPTIONS.get(word.toLowerCase()));
    if (british) return britishForms(british);
    return spelled[i]!.map((phones) => phones.map((name) => ({ name, phones: [name] })));
  });
}

const PAIRS = CONTRASTS.flatMap(([, , list]) =>
  list.split(/,\s+/).map((pair) => pair.split(' ') as [string, string]),
);

export interface Twin {
  word: string;
  form: WordForm;
  /** Not only one way among others. */
  isUsual: boolean;
}

/** The words that the pronunciation training has the learner tell from this one. */
export async function findTwins(word: string, language: string): Promise<Twin[]> {
  const words = PAIRS.flatMap(([one, other]) =>
    one === word ? [other] : other === word ? [one] : [],
  );
  const forms = await findForms(words, language);
  return words.flatMap((twin, i) =>
    forms[i]!.map((form, way) => ({ word: twin, form, isUsual: way === 0 })),
  );
}

/** "pot" may sound like "port", but not where the two are to be told apart. */
export function withoutTwins(forms: readonly WordForm[], twins: readonly Twin[]): WordForm[] {
  const taken = twins.filter(({ isUsual }) => isUsual).map(({ form }) => String(phonesOf(form)));
  return forms.filter((form, way) => way === 0 || !taken.includes(String(phonesOf(form))));
}
