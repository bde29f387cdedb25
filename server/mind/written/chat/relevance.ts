/*
 * Decides whether a learner's reply clearly passed over the question just asked, and if so gives
 * that question back in Chinese. Questions that accept only certain answers and the steps of the
 * scenes are turned into judges, each pairing a question with a test for an answer. On first use
 * the judges are indexed by every wording of their question, and the partner's text is searched
 * for one of those wordings. Doubt counts in the learner's favour: an unknown question, a question
 * in return or small talk gives null.
 */
import { isFitting } from './fit';
import type { Line } from './line';
import { type Question, QUESTIONS, type Subject } from './questions';
import { SCENE_LIST } from './scenes';
import { SMALL_TALK } from './smallTalk';
import { findThings } from './things';
import { sayInEveryWay } from './wording';

interface Judge {
  ask: Line;
  isAnswered(text: string): boolean;
}

/**
 * A question that takes anything as an answer cannot be missed, so it gets no judge.
 */
const isClear = ({ fits }: Question): boolean => fits !== 'anything';

/**
 * A reply is a miss only when two things come together: it does not fit the question, and it names
 * some known thing. A reply that does not fit but names nothing known passes as answered.
 */
const judgeOf = (subject: Subject, question: Question): Judge => ({
  ask: question.ask,
  // Without a thing from elsewhere nobody can be sure that it is no answer.
  isAnswered: (text) => isFitting({ subject, question }, text) || findThings(text).length === 0,
});

const JUDGES: readonly Judge[] = [
  ...(Object.keys(QUESTIONS) as Subject[]).flatMap((subject) =>
    QUESTIONS[subject].filter(isClear).map((question) => judgeOf(subject, question)),
  ),
  ...SCENE_LIST.flatMap(({ steps, asked }) =>
    steps.map((step): Judge => ({
      ask: step.say,
      // Within a scene the learner may also ask something the scene is ready for, at whatever
      // step, and that is not a miss.
      isAnswered: (text) => step.hears.test(text) || asked.some(([hears]) => hears.test(text)),
    })),
  ),
];

/**
 * Filled by the first call of findMissedQuestion and kept from then on, so the wordings are worked
 * out once. If two judges share a wording, the later one takes its place in the map.
 */
let byText: ReadonlyMap<string, Judge> | null = null;

/** The question in Chinese if the text clearly answers something else. */
export function findMissedQuestion(asked: string, text: string): string | null {
  byText ??= new Map(
    JUDGES.flatMap((judge) => sayInEveryWay(judge.ask).map((said) => [said, judge] as const)),
  );
  // Only full stops and exclamation marks are taken off; the question mark has to stay for the
  // next check.
  const plain = text.replace(/[.!]+$/, '').trim();
  if (plain.endsWith('?') || SMALL_TALK.some(({ hears }) => hears.test(plain))) return null;
  // The question may be just a part of what the partner said, hence the search inside the text.
  // The first wording found decides alone, and the Chinese returned is that of the basic wording,
  // whichever variant was asked.
  for (const [said, judge] of byText)
    if (asked.includes(said)) return judge.isAnswered(plain) ? null : judge.ask[1];
  return null;
}
