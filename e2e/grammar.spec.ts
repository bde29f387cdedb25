/*
 * Takes one grammar point through lesson, explanation and practice, and checks that verdicts and
 * results survive faults, double taps, a restart and a lost connection. The questions are read
 * from the server's replies, so each wait for a reply is set up before the step that causes it.
 * toTaps turns a question into the names of the buttons to press; answer presses them, submits
 * where needed and checks the explanation. Lessons are played in the order of inOrder, practice in
 * the order received.
 */
import type { GrammarLesson, GrammarQuestion } from '@/api/grammar';

import { hold } from './hold';
import { steer } from './server';
import { signIn } from './signIn';
import { tapTwice } from './tapTwice';
import { expect, type Page, test } from './test';

test.use({ expectedErrors: [/503|提交结果失败/] });

const LESSON = '/api/grammar/points/simple_past/lesson';

/**
 * Names match whole and disabled buttons are left out, so a click waits until its button can be
 * used.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true, disabled: false });

/** A word of a bank; one that lies in the answer already stands above it under the same name. */
const tap = (page: Page, name: string) => button(page, name).last().click();

/** The chips of a sentence in their order; a chip may hold several words. */
function cutIntoChips({ answer = '', words = [], distractors = [] }: GrammarQuestion): string[] {
  // Tries the fitting chips in turn and steps back when the remainder cannot be laid. With the
  // chips I, get, get up and early for "i get up early", get leaves "up early", which no chip
  // begins, so get up is taken instead. An empty rest means success, null a dead end.
  const lay = (rest: string, left: string[]): string[] | null => {
    if (rest === '') return [];
    for (const [index, chip] of left.entries()) {
      // The added spaces keep chips to whole words: "a" does not match the start of "apple", yet
      // the last word of the sentence still matches.
      if (!`${rest} `.startsWith(`${chip.toLowerCase()} `)) continue;
      const others = lay(rest.slice(chip.length + 1), left.toSpliced(index, 1));
      if (others) return [chip, ...others];
    }
    return null;
  };
  // Distractors are offered too, so a chip that fits at first may be one of them and has to be
  // given up again.
  return lay(answer.toLowerCase().replace(/[,.!?;]/g, ''), [...words, ...distractors])!;
}

/** What to tap for the right answer. */
function toTaps(question: GrammarQuestion): string[] {
  const { type, answer = '', answer2 = '', tableData } = question;
  if (type === 'error_judgment') return [answer === 'correct' ? '正确' : '错误'];
  if (type === 'dual_blank') return [answer, answer2];
  if (type === 'table_fill') return tableData!.blanks.map((blank) => blank.answer);
  if (type === 'sentence_reorder' || type === 'word_assembly') return cutIntoChips(question);
  return [answer];
}

const LEVELS = ['recognition', 'understanding', 'production'];
/**
 * toSorted is stable, so questions of one level keep the order in which the server sent them.
 */
const inOrder = ({ questions }: GrammarLesson) =>
  questions.toSorted(
    (a, b) => LEVELS.indexOf(a.cognitiveLevel!) - LEVELS.indexOf(b.cognitiveLevel!),
  );

async function readLesson(page: Page): Promise<GrammarLesson> {
  const reply = await page.waitForResponse((response) => response.url().endsWith(LESSON));
  return ((await reply.json()) as { data: GrammarLesson }).data;
}

async function answer(page: Page, question: GrammarQuestion, taps = toTaps(question)) {
  for (const name of taps) await tap(page, name);
  // These two kinds show their verdict as soon as the taps are done; the others wait for a submit.
  if (!['error_judgment', 'sentence_reorder'].includes(question.type)) await tap(page, '提交');
  await expect(page.getByRole('status')).toContainText(question.explanation.split('\n')[0]!);
}

test('a lesson leads through every kind of question to its stars', async ({ page }) => {
  const { user } = await signIn(page);
  const { addFault } = steer(page);
  await page.goto('/');
  await page.getByRole('tab', { name: '学习' }).click();
  await page.getByRole('tab', { name: '语法' }).click();
  await page.getByRole('button', { name: /^基础时态/ }).click();
  const point = page.getByRole('button', { name: /^一般过去时/ });
  const firstLesson = readLesson(page);
  await point.click();
  const questions = inOrder(await firstLesson);
  // Guards the test itself: with fewer types in the lesson, some kinds of question would go
  // unplayed.
  expect(new Set(questions.map(({ type }) => type)).size).toBe(8);
  await tap(page, '开始练习');

  // One choice question is missed on purpose, which brings up the rule dialog and lowers the final
  // score to 90.
  const wrongAt = questions.findIndex(({ type }) => type === 'choice');
  for (const [index, question] of questions.entries()) {
    if (index === wrongAt) {
      await answer(page, question, [question.options!.find((one) => one !== question.answer)!]);
      const rule = page.getByRole('dialog', { name: '语法规则' });
      await expect(rule).toContainText(question.smartTip!.rule);
      await tap(page, '我知道了');
      await expect(rule).toBeHidden();
      await expect(page.getByRole('status')).toContainText(`正确: ${question.answer}`);
    } else if (question.type === 'table_fill') {
      // Fills the last blank first. For the answers a, b, c the reversed list gives last = c and
      // others = b, a; reversing others again lets answer() put a and b into the blanks that are
      // left. In between, submit must stay disabled.
      const [last, ...others] = toTaps(question).reverse();
      await tap(page, '___');
      await tap(page, last!);
      await expect(page.getByRole('button', { name: '提交', exact: true })).toBeDisabled();
      await answer(page, question, others.reverse());
    } else await answer(page, question);
    if (index < questions.length - 1) await tap(page, '下一题');
  }
  // Added just before the result is reached, so that it is the sending of the result that fails.
  await addFault({
    path: '/api/grammar/lesson/submit',
    kind: 'status',
    status: 503,
    userId: user.id,
  });
  await tap(page, '练习结果');
  await expect(page.getByRole('img', { name: '5/5' })).toBeVisible();
  await expect(page.getByText('90', { exact: true })).toBeVisible();
  await expect(page.getByText('成绩还没有保存')).toBeVisible();
  // Nothing is tapped in between: the notice has to go by itself.
  await expect(page.getByText('成绩还没有保存')).toBeHidden();
  await tap(page, '返回语法');
  await expect(point.getByRole('img', { name: '5/5' })).toBeVisible();
  await expect(page.getByText('已掌握 1/69 个语法点')).toBeVisible();
});

test('a lesson keeps its questions when the server sends others in between', async ({ page }) => {
  await signIn(page);
  const firstLesson = readLesson(page);
  await page.goto('/?screen=GrammarLesson&pointCode=simple_past');
  const old = inOrder(await firstLesson);
  // The result makes the lesson old: the next one comes while it shows, and one more after a restart.
  const secondLesson = readLesson(page);
  for (const question of old) {
    await answer(page, question);
    // After the last question the button leads to the result instead of the next question, so
    // either one is accepted.
    await button(page, '下一题').or(button(page, '练习结果')).click();
  }
  const questions = inOrder(await secondLesson);
  // Keeps the third lesson back until the first question is under way, so that it arrives while
  // the second lesson is being played.
  const sendThird = await hold(page, `**${LESSON}`);
  const thirdLesson = readLesson(page);
  await tap(page, '重新学习');
  const [first] = questions;
  const [choice] = toTaps(first!);
  // A choice is tapped but not submitted, which leaves the question half answered when the new
  // lesson comes. Other kinds are answered in full.
  if (first!.type === 'choice') await tap(page, choice!);
  else await answer(page, first!);
  sendThird();
  // If both lessons were alike, the test could not tell which of them stays on screen.
  expect(inOrder(await thirdLesson)).not.toEqual(questions);
  for (const [index, question] of questions.entries()) {
    if (index > 0) await answer(page, question);
    else if (question.type === 'choice') await tap(page, '提交');
    await button(page, '下一题').or(button(page, '练习结果')).click();
  }
  await expect(page.getByText('100', { exact: true })).toBeVisible();
});

test('the tips lead to the whole explanation, and that to practice and back to the lesson', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/?screen=GrammarLesson&pointCode=simple_past&isFirstTime=true');
  await tap(page, '语法详情');
  await expect(page.getByRole('heading', { name: '记忆技巧' })).toBeVisible();

  const practice = page.waitForResponse((reply) => reply.url().endsWith('/simple_past/practice'));
  await tap(page, '开始练习');
  const { data } = (await (await practice).json()) as { data: GrammarQuestion[] };
  for (const question of data) {
    await answer(page, question);
    await button(page, '下一题').or(button(page, '练习结果')).click();
  }
  await expect(page.getByText('100', { exact: true })).toBeVisible();
  await expect(page.getByText('成绩还没有保存')).toBeHidden();
  await tap(page, '返回语法');
  await tap(page, '开始学习');
  await expect(button(page, '语法提示')).toBeVisible();
  await tap(page, '关闭');
  await expect(page.getByRole('tab', { name: '学习' })).toBeVisible();
});

test('a double tap skips neither a verdict nor the result', async ({ page }) => {
  await signIn(page);
  const practice = page.waitForResponse((reply) => reply.url().endsWith('/simple_past/practice'));
  await page.goto('/?screen=GrammarPractice&pointCode=simple_past');
  const { data } = (await (await practice).json()) as { data: GrammarQuestion[] };
  for (const question of data) {
    for (const name of toTaps(question)) await tap(page, name);
    const submit = button(page, '提交');
    // If the second tap counted as well, it could press the button that follows and the verdict
    // checked next would be gone.
    if (!['error_judgment', 'sentence_reorder'].includes(question.type))
      await tapTwice(page, submit);
    await expect(page.getByRole('status')).toContainText(question.explanation.split('\n')[0]!);
    if (question !== data.at(-1)) await tap(page, '下一题');
  }
  await tapTwice(page, button(page, '练习结果'));
  // Gives a stray second tap time to take effect; without the pause the result might be seen just
  // before it vanished.
  await page.waitForTimeout(500);
  await expect(page.getByText('100', { exact: true })).toBeVisible();
});

test('a result reached offline outlives the application and arrives with the next start', async ({
  page,
  context,
}) => {
  await signIn(page);
  const lesson = readLesson(page);
  await page.goto('/?screen=GrammarLesson&pointCode=simple_past');
  const questions = inOrder(await lesson);
  // The last question is kept apart, because the button after it leads to the result and has to be
  // pressed offline.
  for (const question of questions.slice(0, -1)) {
    await answer(page, question);
    await tap(page, '下一题');
  }
  await answer(page, questions.at(-1)!);
  await context.setOffline(true);
  await tap(page, '练习结果');
  await expect(page.getByText('成绩还没有保存')).toBeVisible();
  // Ends the page with its result unsent. The context lives on, and with it the storage that the
  // next page reads.
  await page.close();

  await context.setOffline(false);
  const next = await context.newPage();
  // Holds the stored result back so that 0/69 can be seen first; once it is released, the count
  // must rise to 1 without a tap.
  const send = await hold(next, '**/api/grammar/lesson/submit');
  const progress = next.waitForResponse('**/api/grammar/categories');
  await next.goto('/');
  await next.getByRole('tab', { name: '学习' }).click();
  await next.getByRole('tab', { name: '语法' }).click();
  await progress;
  await expect(next.getByText('已掌握 0/69 个语法点')).toBeVisible();
  send();
  await expect(next.getByText('已掌握 1/69 个语法点')).toBeVisible();
});
