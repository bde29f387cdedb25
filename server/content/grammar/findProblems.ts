/*
 * Checks the written content of a grammar point and returns its faults as messages, so one run
 * shows them all instead of stopping at the first. findProblems counts the questions, then checks
 * the explanations, then each question by its type, and last compares the finished sentences with
 * each other and with the dictionary. Most checks work on the brace notation through findGap,
 * closeGaps and toChips. No state is kept between calls. The checks for options, doubles and
 * unknown words take plain strings, so they can also be used alone.
 */
import { findWord } from '../../dictionary';

import {
  closeGaps,
  findGap,
  toCells,
  toSentence,
  type Exercise,
  type PointContent,
  type Question,
} from './authoring';
import { listExercises, toChips } from './questions';

/**
 * The annotation rejects a name that is no question type, but it doesn't notice a type left out. A
 * new type must be added here by hand, or its absence from a grammar point goes unreported.
 */
const TYPES: readonly Question['type'][] = [
  'choice',
  'fill_blank',
  'error_judgment',
  'error_correction',
  'dual_blank',
  'table_fill',
  'sentence_reorder',
  'word_assembly',
];
const FEWEST_OF_TYPE = 2;
const FEWEST_EXERCISES = 20;
const [FEWEST_CHIPS, MOST_CHIPS] = [4, 12];
const MOST_ALIKE = 0.65;

/** What a program can find wrong with a grammar point; nothing when all is well. */
export function findProblems(content: PointContent): string[] {
  // The count by type looks at the rules' questions alone; practice exercises can't make up for a
  // missing type. They are still checked one by one and compared for doubles through `written`.
  const questions = content.rules.flatMap((rule) => rule.questions);
  const written = [...questions, ...content.practice];
  const missing = TYPES.filter(
    (type) => questions.filter((question) => question.type === type).length < FEWEST_OF_TYPE,
  );
  const exercises = listExercises(content).length;
  return [
    ...missing.map((type) => `fewer than ${FEWEST_OF_TYPE} questions of type ${type}`),
    ...when(exercises < FEWEST_EXERCISES, `only ${exercises} exercises`),
    ...findExplanationProblems(content),
    ...written.flatMap((question) =>
      findQuestionProblems(question).map((problem) => `${textOf(question)}: ${problem}`),
    ),
    ...findDoubles(written.map(textOf)),
    ...findUnknownWords(listRightTexts(content)),
  ];
}

/**
 * Gives a list of one or none, so that a check can be spread straight into the result without a
 * branch.
 */
const when = (isWrong: boolean, problem: string): string[] => (isWrong ? [problem] : []);

function findExplanationProblems(content: PointContent): string[] {
  const { usages, examples, tips, rules } = content;
  const judgements = rules
    .flatMap(({ questions }) => questions)
    .filter((question) => question.type === 'error_judgment');
  // A ">" marks a sentence shown with an error. With no such sentence, or with nothing else, a
  // learner could give the same verdict each time. A point without any judgements is reported here
  // as well, since 0 equals 0.
  const wrongOnes = judgements.filter(({ sentence }) => sentence.includes('>')).length;
  return [
    ...when(usages.length < 3, 'fewer than 3 usages'),
    ...when(examples.length < 3, 'fewer than 3 examples'),
    ...when(tips.length < 2, 'fewer than 2 tips'),
    ...when(rules.length < 3, 'fewer than 3 rules'),
    ...when(
      wrongOnes === 0 || wrongOnes === judgements.length,
      'the sentences to judge are all right or all wrong',
    ),
    ...examples
      .filter(([en]) => en.split('*').length < 3)
      .map(([en]) => `${en}: nothing stands between stars`),
    ...rules
      .filter(({ wrong, correct }) => wrong === correct)
      .map(({ rule }) => `${rule}: no error`),
  ];
}

function findQuestionProblems(question: Question): string[] {
  // A comparison has a reason for each gap, and both must pass. A reason needs two Chinese
  // characters side by side, and an English mark directly after a Chinese character is refused;
  // after an English word it is allowed.
  const whys =
    question.type === 'dual_blank' ? [question.first.why, question.second.why] : [question.why];
  return [
    ...when(!whys.every((why) => /\p{Script=Han}{2}/u.test(why)), 'says nothing in Chinese'),
    ...when(
      whys.some((why) => /\p{Script=Han}[,.?!:;]/u.test(why)),
      'has an English mark after a Chinese word',
    ),
    ...findTypeProblems(question),
  ];
}

function findTypeProblems(question: Question): string[] {
  switch (question.type) {
    case 'choice':
      return findOptionProblems(question.options);
    case 'fill_blank':
      // A sentence without a gap yields an empty list here, so it is reported as having too few
      // options.
      return [
        ...findOptionProblems(findGap(question.sentence)?.options ?? []),
        ...when(question.sentence.includes('>'), 'shows no error, so it needs no ">"'),
      ];
    case 'error_judgment':
      // Splitting at "{" gives one part more than there are gaps. Two parts mean a single gap, and
      // a sentence with none passes too.
      return when(question.sentence.split('{').length > 2, 'has more than one gap');
    case 'error_correction': {
      // The corrections count as the options, so an error needs at least three of them. The error
      // is searched for as a bare stretch of letters: with "like" as the error, an earlier "likes"
      // is reported too, because it contains the same letters.
      const gap = findGap(question.sentence);
      return [
        ...findOptionProblems(gap?.options ?? []),
        ...when(!gap?.error, 'has no error'),
        ...when(gap?.options[0] === gap?.error, 'has an error that is right'),
        ...when(
          Boolean(gap?.error) && gap!.before.includes(gap!.error!),
          'underlines an earlier stretch than the error',
        ),
      ];
    }
    case 'dual_blank': {
      const [first, second] = [question.first, question.second].map(({ sentence }) =>
        findGap(sentence),
      );
      if (!first || !second) return ['lacks a gap'];
      // The set merges the two gaps into one bank, so a shared word isn't taken for a double.
      // "{since/for}" and "{for/during}" give three words, which is just enough.
      const words = [...new Set([...first.options, ...second.options])];
      return [
        ...when(first.options[0] === second.options[0], 'has one answer for both gaps'),
        ...findOptionProblems(words),
        ...when(
          (first.before === '') !== (second.before === ''),
          'has a gap at the start of only one sentence, which the capital gives away',
        ),
      ];
    }
    case 'table_fill': {
      const rows = question.rows.map(toCells);
      // A cell with any brace counts as a gap, even a broken one, so that "has {gone/went}" is
      // caught below for not being a gap alone. Two options are enough in a table.
      const gaps = rows.flat().filter((cell) => /[{}]/u.test(cell));
      return [
        ...when(gaps.length < 2, 'has fewer than 2 gaps'),
        ...when(
          rows.some((cells) => cells.length !== question.headers.length),
          'has a row that is longer or shorter than the header',
        ),
        ...gaps.flatMap((gap) => [
          ...when(!/^\{[^{}]+\}$/u.test(gap), `"${gap}" must be a gap alone`),
          ...findOptionProblems(gap.slice(1, -1).split('/'), 2),
        ]),
      ];
    }
    case 'sentence_reorder':
    case 'word_assembly': {
      const { words, distractors } = toChips(question.sentence);
      // Wrong words belong to the bank of an assembly, where chips may be left over. A reordering
      // has to use up each chip, so another right answer must be made of exactly the same words.
      const bank = question.type === 'word_assembly' ? [...words, ...distractors] : words;
      const unreachable = question.alsoRight.filter(
        (answer) => !canBeLaid(answer, bank, question.type === 'sentence_reorder'),
      );
      return [
        ...when(
          words.length < FEWEST_CHIPS || words.length > MOST_CHIPS,
          `has ${words.length} words`,
        ),
        ...when(/[.!?]$/u.test(question.sentence), 'ends with a mark'),
        ...when(!/[。？！]$/u.test(question.translation), 'has a translation without a last mark'),
        ...when(
          question.type === 'word_assembly' && distractors.length < 2,
          'has fewer than 2 wrong words',
        ),
        ...when(
          distractors.some((word) => words.includes(word)),
          'has a wrong word that is also a right one',
        ),
        ...unreachable.map((answer) => `"${answer}" can't be laid with its words`),
      ];
    }
  }
}

/**
 * Case and outer blanks are ignored when looking for doubles, so "Like" and "like " count as one
 * option. The blanks are then reported on their own.
 */
export const findOptionProblems = (options: readonly string[], fewest = 3): string[] => [
  ...when(options.length < fewest, `has fewer than ${fewest} options`),
  ...when(
    new Set(options.map((option) => option.trim().toLowerCase())).size < options.length,
    'has an option twice',
  ),
  ...when(
    options.some((option) => option.trim() === '' || option !== option.trim()),
    'has an empty option or one with blanks around it',
  ),
];

/** Whether the chips give this sentence; when `all` is set, none may be left over. */
function canBeLaid(answer: string, chips: readonly string[], all: boolean): boolean {
  // Tries each chip that fits the start of the rest and goes back when a choice leads nowhere,
  // which matters when one chip is the beginning of another. The blank after the chip keeps "the"
  // from matching "then". One copy is removed at each step, so a word needed twice must be there
  // twice.
  const lay = (rest: string, left: readonly string[]): boolean => {
    if (rest === '') return !all || left.length === 0;
    return left.some(
      (chip, index) =>
        (rest === chip || rest.startsWith(`${chip} `)) &&
        lay(rest.slice(chip.length + 1), left.toSpliced(index, 1)),
    );
  };
  // Marks inside the answer are dropped because they are on no chip. Case is kept, so the answer
  // must be written with the same capitals as the chips.
  return lay(answer.replace(/[,.!?;]/gu, ''), chips);
}

/** What a learner would know the question by. */
export function textOf(question: Question): string {
  switch (question.type) {
    case 'choice':
      // A question in Chinese about English sentences is known by the right one of them.
      return /[a-z]{3}/iu.test(question.question)
        ? question.question
        : (question.options[0] ?? question.question);
    case 'dual_blank':
      return `${closeGaps(question.first.sentence)} ${closeGaps(question.second.sentence)}`;
    case 'table_fill':
      return question.rows.join(' ');
    case 'sentence_reorder':
    case 'word_assembly':
      return closeGaps(toSentence(question));
    default:
      // An error is replaced by its first correction: "She {like>likes/liking} tea." becomes "She
      // likes tea." Doubles are thus found between right sentences, whatever the type of question.
      return closeGaps(question.sentence);
  }
}

/**
 * Digits, marks and Chinese are left out, so two sentences that differ in a number alone count as
 * the same.
 */
const wordsOf = (text: string): string[] => text.toLowerCase().match(/[a-z'’]+/gu) ?? [];

/** Pairs that are one sentence with a word or two exchanged. */
export function findDoubles(texts: readonly string[]): string[] {
  const all = texts.map((text) => ({ text, words: wordsOf(text) }));
  // Each text meets just the later ones, so a pair is reported once. "She likes tea" and "She
  // drinks tea" share two of three words, 0.67, and are reported; three of five, 0.6, are not. Two
  // texts without English words give 0 / 0, which is NaN and never above the limit.
  return all.flatMap((a, index) =>
    all
      .slice(index + 1)
      .filter(
        (b) =>
          countInOrder(a.words, b.words) / Math.max(a.words.length, b.words.length) > MOST_ALIKE,
      )
      .map((b) => `"${a.text}" and "${b.text}" are nearly the same`),
  );
}

/** How many words two texts share in the same order. */
function countInOrder(a: readonly string[], b: readonly string[]): number {
  // `row[j]` is the longest common run, gaps allowed, between the words of `a` read so far and the
  // first `j` words of `b`. It starts at zero because nothing has been read yet.
  let row = new Array<number>(b.length + 1).fill(0);
  for (const word of a) {
    const next = [0];
    // Equal words extend the best result from before both of them; otherwise the better result
    // without one of them is carried on. `next` starts with a 0 for the empty beginning of `b`,
    // which keeps its indexes in step with `row`.
    for (const [j, other] of b.entries())
      next.push(word === other ? row[j]! + 1 : Math.max(next[j]!, row[j + 1]!));
    row = next;
  }
  return row.at(-1)!;
}

function listRightTexts({ usages, examples, rules, practice }: PointContent): string[] {
  const exercises: (Question | Exercise)[] = [
    ...rules.flatMap(({ questions }) => questions),
    ...practice,
  ];
  // Wrong sentences of the rules are left out, as their misspellings may be intended. Tables are
  // left out because their text keeps the braces, and the wrong options would be looked up as
  // well.
  return [
    ...usages.map(([, , en]) => en),
    ...examples.map(([en]) => en),
    ...rules.flatMap(({ correct, examples: more }) => [correct, ...more]),
    ...exercises.filter(({ type }) => type !== 'table_fill').map(textOf),
  ];
}

/** Words of right sentences that no dictionary knows; names are let through. */
export function findUnknownWords(texts: readonly string[]): string[] {
  // The match needs a whole run of small letters. "Leo" is skipped for its capital, as is the
  // first word of a sentence, and "don't" for its apostrophe. Of "well-known" just "well" is
  // looked up.
  const words = texts.flatMap(
    (text) => text.match(/(?<![\p{L}'’-])[a-z]{2,}(?![\p{L}'’])/gu) ?? [],
  );
  // A word the dictionary lacks gets a second try without a final "ly" or "s", so "quickly" passes
  // if "quick" is known. The set keeps a repeated word from being reported twice.
  return [...new Set(words)]
    .filter((word) => !findWord(word) && !findWord(word.replace(/(?:ly|s)$/u, '')))
    .map((word) => `"${word}" is in no dictionary`);
}
