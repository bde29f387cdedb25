import { createTestDatabase, type TestWord, wordId } from '@/database/testing/createTestDatabase';

import { createRandom } from '../../../test/createRandom';
import { blankOut } from './blankOut';
import { generateSentenceShuffle, type QuizWord } from './generators';
import {
  generatePracticeQuestions,
  generateReviewQuestions,
  generateReviewSessionQuestions,
  generateStage2Questions,
  generateStage3Questions,
} from './questionSets';
import { BLANK, type QuestionBody, type QuizQuestion } from './records';

const NAMES = [
  ...['art', 'able', 'apple', 'abroad', 'account', 'don’t', 'U.S.', 'ice cream', 'well-known'],
  ...['river', 'stone', 'table', 'window', 'garden', 'kitchen', 'library', 'mountain', 'teacher'],
  ...['student', 'weather', 'morning', 'evening', 'holiday', 'journey', 'machine', 'picture', 'of'],
];
const DICTIONARY: TestWord[] = NAMES.map((word) => ({
  word,
  meaningCn: `${word}的意思`,
  examples: [
    { en: `${word}, they said: "${word} is here."`, cn: `他们说，${word}在这里。` },
    { en: ` Start with ${word} now! `, cn: `现在从${word}开始！` },
  ],
}));
const BARE = ['lonely', 'plain'].map((word) => ({ word, examples: [] }));

const toQuizWord = ({ word, meaningCn = '', examples }: TestWord): QuizWord => ({
  ...{ id: wordId(word), word, meaningCn, phoneticUs: null, phoneticUk: null },
  examples: JSON.stringify(examples),
});
const WORDS = DICTIONARY.map(toQuizWord);
const typesOf = (questions: readonly QuizQuestion[]) => questions.map(({ type }) => type);

beforeAll(async () => void (await createTestDatabase([...DICTIONARY, ...BARE])));
afterEach(() => jest.restoreAllMocks());

/** Runs with thirty different draws. */
async function withManyDraws(check: () => Promise<void>) {
  for (let seed = 1; seed <= 30; seed++) {
    jest.spyOn(Math, 'random').mockImplementation(createRandom(seed * 7919));
    await check();
  }
}

function expectSound(question: QuestionBody) {
  if ('options' in question) {
    expect(question.options).toHaveLength(4);
    expect(new Set(question.options).size).toBe(4);
    expect(question.options).toContain(question.answer);
  }
  switch (question.type) {
    case 'matching_pairs':
      expect(new Set(question.pairs.map(({ id }) => id)).size).toBe(5);
      break;
    case 'fill_blank':
      expectFilled(question.sentence, question.answer);
      break;
    case 'complete_translation':
      expectFilled(question.sentenceEn, question.answer);
      break;
    case 'word_puzzle': {
      const { word, parts, correctParts } = question;
      expect(correctParts.join('')).toBe(word);
      expect(parts.map(({ text }) => text).sort()).toEqual([...correctParts].sort());
      const lengths = word.length > 3 ? [2, 3] : [1];
      for (const part of correctParts) expect(lengths).toContain(part.length);
      break;
    }
    case 'sentence_shuffle':
      expect([...question.shuffledWords].sort()).toEqual([...question.correctWords].sort());
      expect(
        question.correctWords.every((word) => /^[^\s.,!?;:'"](\S*[^\s.,!?;:'"])?$/.test(word)),
      ).toBe(true);
  }
}

/** Only the first occurrence is blanked, whatever its capitals. */
function expectFilled(sentence: string, answer: string) {
  expect(sentence.split(BLANK)).toHaveLength(2);
  const example = DICTIONARY.find(({ word }) => word === answer)!.examples!;
  expect(example.map(({ en }) => en)).toContain(sentence.replace(BLANK, answer));
}

test.each([
  ['Run, he said: run!', 'run', `${BLANK}, he said: run!`],
  ['Start with art.', 'art', `Start with ${BLANK}.`],
  ['Start now.', 'art', null],
  ['The UxSx or the U.S. wins', 'U.S.', `The UxSx or the ${BLANK} wins`],
  ['我喜欢tea这种饮料', 'tea', `我喜欢${BLANK}这种饮料`],
])('%j without %j', (sentence, word, expected) => {
  expect(blankOut(sentence, word)).toBe(expected);
});

test('a sentence comes apart into words as they are written', () => {
  const examples = [{ en: ' "Don\'t," he said, "it\'s Ann\'s!" ', cn: '' }];
  const { question } = generateSentenceShuffle(toQuizWord({ word: 'say', examples }))!;
  expect(question).toMatchObject({ correctWords: ["Don't", 'he', 'said', "it's", "Ann's"] });
});

test('every set asks sound questions, as many as it should', async () => {
  const words = WORDS;
  const ids = words.map(({ id }) => id);
  await withManyDraws(async () => {
    const sets = {
      stage2: await generateStage2Questions(words.slice(0, 10), ids.slice(5, 8)),
      stage3: await generateStage3Questions(words.slice(0, 10)),
      stage3OfWrong: await generateStage3Questions(words, ids.slice(0, 7)),
      stage3OfOne: await generateStage3Questions(words.slice(2, 3)),
      review: await generateReviewQuestions(words.slice(0, 25)),
      shortReview: await generateReviewQuestions(words.slice(0, 4)),
      session: await generateReviewSessionQuestions(words.slice(0, 9)),
      practice: await generatePracticeQuestions(words, ['meaning', 'pronunciation']),
    };
    const counts = Object.entries(sets).map(([name, set]) => [name, set.length]);
    expect(Object.fromEntries(counts)).toEqual({
      ...{ stage2: 13, stage3: 8, stage3OfWrong: 7, review: 21, shortReview: 4, session: 27 },
      ...{ stage3OfOne: expect.any(Number), practice: 20 },
    });
    expect(sets.stage3OfOne.length).toBeLessThanOrEqual(4);
    expect(sets.stage3OfWrong.every(({ wordId }) => ids.indexOf(wordId) < 7)).toBe(true);
    expect(sets.stage2.slice(0, 10).map(({ wordId }) => wordId)).toEqual(ids.slice(0, 10));
    expect(sets.stage2.slice(10).map(({ wordId }) => wordId)).toEqual(ids.slice(5, 8));
    expect(typesOf(sets.review).indexOf('matching_pairs')).toBe(0);
    expect(typesOf(sets.session).slice(0, 18)).toEqual([
      ...Array<string>(9).fill('meaning_choice'),
      ...Array<string>(9).fill('listen_choice'),
    ]);
    expect(new Set(sets.session.slice(18).map(({ wordId }) => wordId)).size).toBe(9);
    const questions = Object.values(sets).flat();
    for (const { question } of questions) expectSound(question);
    expect(new Set(questions.map(({ question }) => question.id)).size).toBe(questions.length);
  });
});

test('the few words answered wrongly are asked about more often', async () => {
  const words = WORDS.slice(0, 10);
  const asked = new Map<string, number>();
  await withManyDraws(async () => {
    for (const { word } of await generateStage3Questions(words, [words[3]!.id]))
      asked.set(word, (asked.get(word) ?? 0) + 1);
  });
  const [most] = [...asked].sort(([, a], [, b]) => b - a);
  expect(most![0]).toBe(words[3]!.word);
});

test('words without examples are asked about in ways that need none', async () => {
  const words = BARE.map(toQuizWord);
  await withManyDraws(async () => {
    expect(await generateStage3Questions(words)).toEqual([]);
    for (const type of typesOf(await generatePracticeQuestions(words, ['spelling'])))
      expect(type).toBe('word_puzzle');
    expect(typesOf(await generateReviewSessionQuestions(words)).slice(4)).toEqual([
      'word_puzzle',
      'word_puzzle',
    ]);
    const [first] = await generateStage2Questions(words);
    expect(first!.question).toMatchObject({ type: 'meaning_choice', sentence: words[0]!.word });
  });
});
