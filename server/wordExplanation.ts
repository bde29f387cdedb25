/*
 * Puts together a Chinese explanation of a word from the fields of the request alone: its senses
 * first, then its parts, collocations and one example where given, each on a line of its own.
 */
import type { Fields } from './http/fields';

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
export function explainWord(body: Fields): string {
  const word = body.text('word');
  const senses = body.list('meanings').map((sense) => {
    const pos = sense.optionalText('pos') ?? '';
    const meaning = sense.text('meaningCn').replaceAll('；', '、');
    // An unknown or missing part of speech just drops the opening words. "n." with "书；本子" gives
    // 作名词时表示“书、本子”.
    return `${PARTS_OF_SPEECH[pos] ? `作${PARTS_OF_SPEECH[pos]}时` : ''}表示“${meaning}”`;
  });
  const sentences = [`${word} ${senses.slice(0, 3).join('，')}。`];

  const etymology = body.inner('etymology');
  // Affixes come before roots here, wherever they stand in the word.
  const parts = [
    ...etymology
      .optionalList('affixes')
      .map((part) => `${part.text('affix')}（${part.text('meaning')}）`),
    ...etymology
      .optionalList('roots')
      .map((part) => `${part.text('root')}（${part.text('meaning')}）`),
  ];
  if (parts.length > 0) sentences.push(`这个词由 ${parts.join('、')} 构成。`);

  // At most three collocations, as with the senses, keep the text short enough to listen to.
  const collocations = body.has('collocations') ? body.texts('collocations').slice(0, 3) : [];
  if (collocations.length > 0) sentences.push(`常见搭配有 ${collocations.join('、')}。`);

  const example = body.optionalList('examples')[0];
  if (example) sentences.push(`例如：${example.text('en')} 意思是：${example.text('cn')}`);
  return sentences.join('\n');
}
