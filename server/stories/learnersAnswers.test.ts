/*
 * Judges a text file of learners' answers and compares each verdict with the mark written before
 * the answer. A block begins with its goal after "# ", and what stands before the first block is
 * skipped.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { judgeWrittenAnswer } from '../mind/written/answer';
import { findTalk } from './ideas';

/** Under each goal what learners say to it, with their mistakes: "+" reaches it, "-" doesn't. */
const questions = readFileSync(join(__dirname, 'learnersAnswers.txt'), 'utf8')
  .split(/^# /m)
  .slice(1)
  .map((question) => {
    const [goal = '', ...answers] = question.trim().split('\n');
    return [goal, answers] as const;
  });

test.each(questions)('%s', (goal, answers) => {
  const { expected } = findTalk(goal)!;
  const judged = answers.map((line) => {
    const answer = line.slice(2);
    const { achieved } = judgeWrittenAnswer({ goal, expectedAnswer: expected, answer });
    // The line is built anew from the verdict, so a difference shows the answer with its mark.
    return `${achieved ? '+' : '-'} ${answer}`;
  });
  expect(judged).toEqual(answers);
});
