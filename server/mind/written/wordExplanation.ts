import type { WordExplanationRequest } from '@/api/words';

const PARTS_OF_SPEECH: Record<string, string | undefined> = {
  'n.': '名词',
  'v.': '动词',
  'vt.': '及物动词',
  'vi.': '不及物动词',
  'adj.': '形容词',
  'adv.': '副词',
  'prep.': '介词',
  'pron.': '代词',
  'conj.': '连词',
  'num.': '数词',
  'int.': '感叹词',
};

/** Tells in Chinese, in whole sentences that can be read aloud, what the request knows of the word. */
export function writeWordExplanation(request: WordExplanationRequest): string {
  const { word, meanings, etymology, collocations, examples } = request;
  const senses = meanings.slice(0, 3).map(({ pos, meaningCn }) => {
    const name = PARTS_OF_SPEECH[pos];
    return `${name ? `作${name}时` : ''}表示“${meaningCn.replaceAll('；', '、')}”`;
  });
  const sentences = [`${word} ${senses.join('，')}。`];

  const parts = [
    ...(etymology?.affixes ?? []).map(({ affix, meaning }) => `${affix}（${meaning}）`),
    ...(etymology?.roots ?? []).map(({ root, meaning }) => `${root}（${meaning}）`),
  ];
  if (parts.length > 0) sentences.push(`这个词由 ${parts.join('、')} 构成。`);
  if (collocations.length > 0)
    sentences.push(`常见搭配有 ${collocations.slice(0, 3).join('、')}。`);
  const example = examples[0];
  if (example) sentences.push(`例如：${example.en} 意思是：${example.cn}`);
  return sentences.join('\n');
}
