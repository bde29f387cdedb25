/*
 * Composes a short spoken lesson about a word: its meaning, a second part of speech, its building
 * blocks, a common pattern, an example and a closing task. Parts without data are skipped, so the
 * shortest lesson is the closing line alone. Meanings and patterns are first stripped of brackets
 * and abbreviations that would sound odd aloud.
 */
import type { WordExplanationRequest } from '@/api/words';

const PARTS_OF_SPEECH: Record<string, string | undefined> = {
  'n.': '名词',
  'v.': '动词',
  'vt.': '动词',
  'vi.': '动词',
  'adj.': '形容词',
  'adv.': '副词',
  'prep.': '介词',
  'pron.': '代词',
  'conj.': '连词',
  'num.': '数词',
  'int.': '感叹词',
};

const MOST_SENSES = 2;

/** The first glosses of an entry, without what only an eye understands. */
const sayMeaning = (meaning: string, most = MOST_SENSES): string =>
  meaning
    .replace(/[（(].*?[）)]/g, '')
    .split(/[；;，,、]/)
    .map((gloss) => gloss.trim())
    .filter(Boolean)
    .slice(0, most)
    .join('，或者');

/**
 * Abbreviations are written out first, then all from the first slash or ellipsis is cut: "look
 * forward to sth/doing sth" ends as "look forward to something".
 */
const sayPattern = (pattern: string): string =>
  pattern
    .replace(/\bsth\b\.?/g, 'something')
    .replace(/\bsb\b\.?/g, 'somebody')
    .replace(/\s*[/…].*$/, '');

const CLOSINGS = [
  '现在用它说一句你自己的话吧。',
  '闭上眼睛，把它大声念两遍。',
  '想想今天哪里能用上它。',
] as const;

/** A short lesson in Chinese, in whole sentences that can be read aloud. */
export function writeWordExplanation(request: WordExplanationRequest): string {
  const { word, meanings, etymology, collocations, examples } = request;
  const [first, ...others] = meanings
    .map(({ pos, meaningCn }) => ({ pos: PARTS_OF_SPEECH[pos], meaning: sayMeaning(meaningCn) }))
    .filter(({ meaning }) => meaning !== '');
  const sentences: string[] = [];
  if (first)
    sentences.push(`${word}，${first.pos ? `${first.pos}，` : ''}意思是${first.meaning}。`);
  // Names are compared, not abbreviations: "vt." and "vi." are both 动词, so the second isn't
  // announced as something new.
  const other = others.find(({ pos }) => pos && pos !== first?.pos);
  if (other) sentences.push(`它也可以作${other.pos}，表示${other.meaning}。`);

  // Prefix, root, suffix: the order in which they stand in the word, however the data lists them.
  const parts = [
    ...(etymology?.affixes ?? [])
      .filter(({ type }) => type === 'prefix')
      .map(({ affix, meaning }) => ({ part: affix, meaning })),
    ...(etymology?.roots ?? []).map(({ root, meaning }) => ({ part: root, meaning })),
    ...(etymology?.affixes ?? [])
      .filter(({ type }) => type === 'suffix')
      .map(({ affix, meaning }) => ({ part: affix, meaning })),
  ];
  if (parts.length > 0)
    sentences.push(
      `拆开来记：${parts
        .map(({ part, meaning }) => `${part.replaceAll('-', '')} 表示${sayMeaning(meaning, 1)}`)
        .join('，')}。`,
    );
  const pattern = collocations[0];
  if (pattern) sentences.push(`常说 ${sayPattern(pattern)}。`);
  const example = examples[0];
  if (example) sentences.push(`听一句：${example.en} ${example.cn}`);
  // The length picks the closing, so a word keeps its own: "apple" has 5 letters, 5 % 3 is 2, the
  // third line.
  sentences.push(CLOSINGS[word.length % CLOSINGS.length] ?? CLOSINGS[0]);
  return sentences.join('\n');
}
