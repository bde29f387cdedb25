import { EVERYDAY } from './content/everyday';
import { LISTENING } from './content/listening';
import { PHRASES } from './content/phrases';
import { loadDictionary } from './dictionary';

interface Sentence {
  en: string;
  zh: string;
}

let index: Record<keyof Sentence, ReadonlyMap<string, Sentence>> | null = null;

/** A sentence that somebody has translated, whatever its marks and capitals. A similar one may mean the opposite. */
export function findSentence(text: string, language: keyof Sentence): Sentence | null {
  index ??= buildIndex();
  return index[language].get(NORMALIZED[language](text)) ?? null;
}

/** The first translation counts, so what people say stands before what explains a word. */
function buildIndex() {
  const written = [
    ...PHRASES,
    ...Object.values(EVERYDAY).flat(),
    ...LISTENING.flatMap(({ sentences }) => sentences),
  ].map(([en, zh]): Sentence => ({ en, zh }));
  const examples = [...loadDictionary().words.values()].flatMap(({ sentences }) =>
    sentences.map(({ en, cn }): Sentence => ({ en, zh: cn })),
  );
  // Later ones replace earlier ones in a map.
  const all = [...written, ...examples].reverse();
  const by = (language: keyof Sentence) =>
    new Map(all.map((sentence) => [NORMALIZED[language](sentence[language]), sentence]));
  return { en: by('en'), zh: by('zh') };
}

/** Short forms say the same as long ones: "I'm" is "I am". */
const SHORT_FORMS: readonly (readonly [RegExp, string])[] = [
  [/\bcan't\b/g, 'can not'],
  [/\bcannot\b/g, 'can not'],
  [/\bwon't\b/g, 'will not'],
  [/n't\b/g, ' not'],
  [/\blet's\b/g, 'let us'],
  [/\b(it|that|there|here|what|where|who|how|he|she)'s\b/g, '$1 is'],
  [/'m\b/g, ' am'],
  [/'re\b/g, ' are'],
  [/'ll\b/g, ' will'],
  [/'ve\b/g, ' have'],
  [/\b(i|you|he|she|we|they)'d like\b/g, '$1 would like'],
];

const NORMALIZED: Record<keyof Sentence, (text: string) => string> = {
  en: (text) =>
    SHORT_FORMS.reduce(
      (long, [short, full]) => long.replace(short, full),
      text.toLowerCase().replaceAll('’', "'"),
    )
      .replace(/[^\p{L}\p{N}']+/gu, ' ')
      .trim(),
  zh: (text) => text.toLowerCase().replace(/[^\p{L}\p{N}]+/gu, ''),
};
