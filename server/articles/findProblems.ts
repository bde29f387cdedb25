/*
 * Checks an article's length, then its study material against its own text and the dictionary.
 * Each failed check adds a line that starts with the article's id, so one call reports everything
 * at once instead of stopping at the first problem.
 */
import type { ArticleContent } from '../content/articles';
import { findWord } from '../dictionary';
import { splitSentences } from './sentences';

const QUESTIONS = 5;
const OPTIONS = 4;
const WORDS = 8;

const countWords = ({ paragraphs }: ArticleContent) =>
  paragraphs.reduce((sum, [en]) => sum + en.split(/\s+/).length, 0);

/** What a learner would stumble over in an article; empty when all is well. */
export function findProblems(article: ArticleContent): string[] {
  const { study, paragraphs } = article;
  const problems: string[] = [];
  const expect = (isFine: boolean, problem: string) => {
    if (!isFine) problems.push(`${article.id}: ${problem}`);
  };
  const length = countWords(article);
  // Both limits are allowed: 80 and 400 words pass, 79 and 401 don't.
  expect(length >= 80 && length <= 400, `${length} words`);
  if (!study) return problems;

  const sentences = paragraphs.flatMap(([en]) => splitSentences(en));
  for (const [quotation] of study.lesson) {
    // A quotation that runs over a sentence end is found in 0 sentences and reported, as is one
    // that fits two.
    const found = sentences.filter((sentence) => sentence.includes(quotation)).length;
    expect(found === 1, `"${quotation}" stands in ${found} sentences`);
  }

  expect(study.words.length === WORDS, `${study.words.length} words to keep`);
  const text = [article.title, ...sentences].join(' ').toLowerCase();
  const lemmas = new Set(
    (text.match(/[a-z’-]+/g) ?? []).map((token) => findWord(token)?.entry.word.toLowerCase()),
  );
  // "story" passes when the text has "stories", because "sto" is looked for; "hold" is too short
  // to be cut and passes through the lemma of "held". The parts of a phrase are looked up singly
  // and needn't stand together.
  for (const [word] of study.words) {
    // The dictionary knows "held"; a plural still begins like its word.
    const stands = (part: string) =>
      lemmas.has(part) || text.includes(part.length > 4 ? part.slice(0, -2) : part);
    expect(word.split(' ').every(stands), `"${word}" isn't in the text`);
    expect(word.includes(' ') || !!findWord(word), `"${word}" isn't in the dictionary`);
  }

  expect(study.questions.length === QUESTIONS, `${study.questions.length} questions`);
  for (const { ask, options } of study.questions)
    expect(new Set(options).size === OPTIONS, `"${ask[0]}" has no ${OPTIONS} different options`);
  return problems;
}
