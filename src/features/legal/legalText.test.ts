import { type Block, readBlocks } from './legalText';
import { privacyPolicy } from './privacyPolicy';
import { userAgreement } from './userAgreement';

/** The kind of every block, and the number before it: "heading 3.", "paragraph 3.1". */
const outline = (body: string) =>
  readBlocks(body).map(({ kind, text }: Block) => [kind, /^[\d.]+/.exec(text)?.[0]].join(' '));

it.each([
  ['agreement', userAgreement, 13],
  ['policy', privacyPolicy, 10],
])('the %s says the same in both languages, section by section', (_, texts, sections) => {
  const chinese = outline(texts['zh-CN'].body);
  expect(outline(texts.en.body)).toEqual(chinese);
  const numbers = Array.from({ length: sections }, (_, index) => `heading ${index + 1}.`);
  expect(chinese.filter((line) => line.startsWith('heading'))).toEqual(['heading ', ...numbers]);
});
