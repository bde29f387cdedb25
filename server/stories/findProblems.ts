/*
 * Checks the content of story lines and returns what is wrong as readable sentences instead of
 * throwing, so one call shows everything it finds. findProblems looks at how the right options are
 * spread over the whole line and then at each episode; findEpisodeProblems checks counts, voices,
 * translations and learning points, and hands each question on to the checks for its type.
 */
import {
  isSpoken,
  type EpisodeContent,
  type Question,
  type SpokenLine,
  type StoryLineContent,
  type Talk,
} from '../content/stories/types';
import { hasVoice } from '../speech/voices';
import { listEpisodes, toEpisodeConfig } from './config';
import { says } from './ideas';

const KINDS: readonly Question['type'][] = ['conversation', 'choice', 'pronunciation', 'listening'];
const LONGEST_LINE = 100;
const MOST_WORDS_TO_READ = 12;
const OPTIONS = 3;

/**
 * Both ends count as between. NaN never does, so a line without any options is reported for all
 * three places.
 */
const isBetween = (count: number, least: number, most: number) => count >= least && count <= most;
const isChinese = (text: string) => /\p{Script=Han}/u.test(text);
const isEnglish = (text: string) => /[a-z]/i.test(text) && !isChinese(text);
/**
 * Apostrophes stay and any other mark becomes a space: "Don't stop, Zoe!" gives "don't stop zoe".
 */
const toLetters = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9']+/g, ' ')
    .trim();

/** What a program can find wrong with a story line; nothing when all is well. */
export function findProblems(line: StoryLineContent): string[] {
  const episodes = listEpisodes(line);
  // Places are taken from the finished config, since the content itself has the right option
  // first; sounds don't matter here.
  const places = episodes
    .flatMap((episode) => toEpisodeConfig(episode, () => null).script)
    .flatMap((item) =>
      'options' in item ? [item.options.findIndex(({ correct }) => correct)] : [],
    );
  // Of 12 right options, 3 to 6 may stand in one place: 2 are less than a fifth and 7 more than
  // half.
  const lopsided = [0, 1, 2]
    .map((place) => places.filter((other) => other === place).length)
    .filter((count) => !isBetween(count / places.length, 0.2, 0.5));
  return [
    ...lopsided.map((count) => `${count} of ${places.length} right options stand in one place`),
    ...episodes.flatMap(({ id, content }) =>
      findEpisodeProblems(content).map((problem) => `${id}: ${problem}`),
    ),
  ];
}

export function findEpisodeProblems({ title, script, points, hook }: EpisodeContent): string[] {
  const problems: string[] = [];
  const expect = (isFine: boolean, problem: string) => {
    if (!isFine) problems.push(problem);
  };
  const spoken = script.filter(isSpoken);
  const questions = script.filter((line): line is Question => !isSpoken(line));

  expect(isBetween(script.length, 16, 24), `${script.length} lines`);
  expect(isBetween(questions.length, 4, 5), `${questions.length} questions`);
  for (const kind of KINDS)
    expect(
      questions.some(({ type }) => type === kind),
      `no question of the kind ${kind}`,
    );
  expect(isEnglish(hook), 'no hook');

  for (const [speaker, en] of spoken) {
    expect(hasVoice(speaker), `${speaker} has no voice`);
    expect(en.length <= LONGEST_LINE, `too long to speak: ${en}`);
  }
  for (const [en, zh] of listTranslations(title, spoken, questions)) {
    expect(isEnglish(en), `no English: ${en}`);
    expect(isChinese(zh), `no Chinese: ${en}`);
    // Only an ASCII mark directly after a Han character counts, so English words inside a
    // translation may keep theirs.
    expect(!/\p{Script=Han}[,.?!:;]/u.test(zh), `an English mark after a Chinese word: ${zh}`);
  }

  expect(isBetween(points.length, 3, 5), `${points.length} learning points`);
  const shown = toLetters(
    [...spoken.map(([, en]) => en), ...questions.flatMap(listRightTexts)].join(' '),
  );
  for (const [, en, zh] of points) {
    // The spaces at both ends let it match whole words only: "art" isn't found in "start".
    expect(` ${shown} `.includes(` ${toLetters(en)} `), `"${en}" isn't in the script`);
    expect(isChinese(zh), `no Chinese: ${en}`);
  }

  return [...problems, ...questions.flatMap(findQuestionProblems)];
}

/** What the learner reads or hears of a question, wrong options left out. */
const listRightTexts = (question: Question): string[] => {
  // A conversation has no options and gives nothing, so a learning point can't rest on its
  // expected answer alone.
  if (question.type === 'pronunciation') return [question.sentence];
  return 'options' in question ? question.options.slice(0, 1) : [];
};

const listTranslations = (
  title: EpisodeContent['title'],
  spoken: readonly SpokenLine[],
  questions: readonly Question[],
) => [
  title,
  ...spoken.map(([, en, zh]) => [en, zh] as const),
  ...questions.flatMap((question) => {
    if (question.type === 'pronunciation') return [];
    if (question.type === 'conversation') return [question.goal];
    return question.type === 'choice' ? [question.prompt, question.why] : [question.prompt];
  }),
];

function findQuestionProblems(question: Question): string[] {
  if (question.type === 'pronunciation') {
    const words = question.sentence.split(/\s+/).length;
    return words > MOST_WORDS_TO_READ ? [`${words} words to read: ${question.sentence}`] : [];
  }
  if (question.type === 'conversation') return findTalkProblems(question);
  // Options that differ only in case or marks count as the same. The length is checked too, since
  // four options with one repeated would still leave three different ones.
  const isComplete = new Set(question.options.map(toLetters)).size === OPTIONS;
  return isComplete && question.options.length === OPTIONS
    ? []
    : [`no ${OPTIONS} different options: ${question.prompt[0]}`];
}

/**
 * Each idea is looked for in the expected answer with says, so the wordings and the example can't
 * drift apart unnoticed.
 */
const findTalkProblems = ({ goal, expected, ideas }: Talk): string[] => [
  ...(isBetween(ideas.length, 1, 3) ? [] : [`${ideas.length} ideas: ${goal[0]}`]),
  ...ideas
    .filter((idea) => !says(expected, idea))
    .map(([name]) => `the expected answer lacks an idea (${name}): ${expected}`),
];
