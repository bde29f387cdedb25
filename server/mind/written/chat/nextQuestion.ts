/*
 * Chooses the partner's next question by walking through subjects in order of preference and
 * taking the first question not yet said. What was said and heard so far comes from the listener,
 * so nothing is stored here. The result is the question, often with a bridge before it, or an
 * empty list if there is nothing to ask or repeat.
 */
import type { Line } from './line';
import { ASK_NAME } from './memory';
import { NEXT_SUBJECTS, type Question, QUESTIONS, type Subject } from './questions';
import type { Talk } from './talk';
import { findThings } from './things';

/** Enough of one subject, unless the learner brings it up again. */
const MOST_IN_A_ROW = 3;

const BRIDGES: readonly Line[] = [
  ['Now something different.', '换个话题。'],
  ['Oh, before I forget:', '哦，趁我没忘：'],
  ['Here is a question for you.', '问你个问题。'],
  ["I've been meaning to ask you something.", '我一直想问你一件事。'],
  ['Next question!', '下一个问题！'],
  ['Let me think of something else.', '让我想想别的。'],
];

/** The question that leads on, with what leads up to it. */
export function askNext({ listener, persona, memory }: Talk, subject: Subject): Line[] {
  if (!memory.name && listener.said.length === 1 && listener.isFresh(ASK_NAME)) return [ASK_NAME];
  const lately = listener.asked.slice(-MOST_IN_A_ROW);
  // The length matters: with one or two questions so far, every() alone could already call the
  // subject worn out.
  const isWornOut =
    lately.length === MOST_IN_A_ROW && lately.every((asked) => asked.subject === subject);
  // A worn-out subject only loses its place at the front and may return further down. Duplicates
  // do no harm, as a subject without a fitting question is skipped again.
  const subjects = [
    ...(isWornOut ? [] : [subject]),
    ...NEXT_SUBJECTS[subject],
    ...persona.subjects,
    ...(Object.keys(QUESTIONS) as Subject[]).filter((it) => it !== 'work' && it !== 'school'),
  ];
  const touched = new Set<Subject>(
    listener.heard.flatMap((text) => findThings(text).map(({ topic }) => topic)),
  );
  for (const next of subjects) {
    // An opening question is passed over once the learner has mentioned its subject.
    const question = QUESTIONS[next].find(
      ({ ask, isOpening }) => listener.isFresh(ask) && !(isOpening && touched.has(next)),
    );
    if (!question) continue;
    const bridge = next === subject ? undefined : listener.choose(BRIDGES);
    return bridge ? [bridge, question.ask] : [question.ask];
  }
  // Everything was asked once: what was asked longest ago comes again.
  const latest = new Map<Question, number>();
  // Later positions overwrite earlier ones: after A, B, A the map holds A at 2 and B at 1, so B
  // comes again.
  listener.asked.forEach(({ question }, at) => latest.set(question, at));
  const [oldest] = [...latest].sort(([, a], [, b]) => a - b)[0] ?? [];
  return oldest ? [['Let me ask you this once more.', '这个我想再问一次。'], oldest.ask] : [];
}
