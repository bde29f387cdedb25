/*
 * Takes the CET-4 exam online and offline under a faked clock. Both tests compute the expected
 * paper with the server's getPaper and answer through the same helper, which can miss on purpose,
 * so the final percentages are known beforehand. The clock is installed before the exam opens,
 * because the pauses after answers and the long sleep are driven by fastForward.
 */
import type { ExamQuestion } from '@/api/exams';

import { EXAMS } from '../server/content/exams';
import { getPaper } from '../server/exams/papers';

import { signIn } from './signIn';
import { tapTwice } from './tapTwice';
import { expect, type Page, test } from './test';

const CET4 = EXAMS[0]!;

async function openExam(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: /^考试专题/ }).click();
  await page.getByRole('button', { name: /大学英语四级/ }).click();
}

/** Answers with the option that lies `beside` places after the right one. */
async function answer(page: Page, { options, answer: right }: ExamQuestion, beside = 0) {
  // The remainder wraps round the end: with four options, right = 3 and beside = 1 give place 0,
  // option A.
  const place = (right + beside) % options.length;
  const name = `${'ABCD'[place]}, ${options[place]}`;
  await page.getByRole('button', { name, exact: true }).click();
  // Lets the pause after an answer pass on the faked clock, so that the next question is there for
  // the following call.
  await page.clock.fastForward(800);
}

test('takes an exam that was left before, passes it, and gets another paper', async ({ page }) => {
  await signIn(page);
  await page.clock.install();
  await openExam(page);
  await tapTwice(page, page.getByRole('button', { name: '开始考试' }));
  const { questions } = getPaper(CET4, 0);
  await expect(page.getByText('1/30')).toBeVisible();
  await answer(page, questions[0]!);
  // Going back in the middle asks first; declining must leave the learner on the second question.
  await page.goBack();
  await page.getByRole('button', { name: '取消' }).click();
  await expect(page.getByText('2/30')).toBeVisible();

  // The application ends in the middle of it.
  await openExam(page);
  await page.getByRole('button', { name: '开始考试' }).click();
  // The count starts at 1/30 again and the questions are still those of paper 0: an attempt that
  // was broken off does not use the paper up.
  for (const [index, question] of questions.entries()) {
    await expect(page.getByText(`${index + 1}/30`)).toBeVisible();
    // Three misses leave 27 of 30, the 90% expected below.
    await answer(page, question, index < 3 ? 1 : 0);
  }
  await expect(page.getByRole('heading', { name: '太棒了！' })).toBeVisible();
  await expect(page.getByText('90%', { exact: true })).toBeVisible();
  await expect(page.getByText('9/12')).toBeVisible();

  await page.getByRole('button', { name: '再来一次' }).click();
  await page.getByRole('button', { name: '开始考试' }).click();
  // A finished attempt moves the learner on to paper 1.
  await expect(page.getByText(getPaper(CET4, 1).questions[0]!.question)).toBeVisible();
  await page.getByRole('button', { name: '关闭' }).click();
  await page.getByRole('button', { name: '确认' }).click();
  await expect(page.getByText('最高: 90%')).toBeVisible();
});

test.describe('without a connection', () => {
  test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED|网络/] });

  test('an exam goes on past its time, and its result is kept', async ({ page, context }) => {
    await signIn(page);
    await page.clock.install();
    await openExam(page);
    await page.getByRole('button', { name: '开始考试' }).click();
    const { questions } = getPaper(CET4, 0);
    await answer(page, questions[0]!);
    await context.setOffline(true);
    await page.clock.fastForward('31:05'); // the phone sleeps
    await expect(page.getByText(/^31:0\d$/)).toBeVisible();
    // With the first answer right and the other 29 wrong, 1/30 = 3.3% shows as 3%.
    for (const question of questions.slice(1)) await answer(page, question, 1);
    await expect(page.getByRole('heading', { name: '继续努力！' })).toBeVisible();
    await expect(page.getByText('3%', { exact: true })).toBeVisible();
    await expect(page.getByText(/^31:\d\d$/)).toBeVisible();
    await page.getByRole('button', { name: '返回考试列表' }).click();
    await expect(page.getByText('最高: 3%')).toBeVisible();

    await context.setOffline(false);
    await page.reload();
    await page.getByRole('button', { name: /^考试专题/ }).click();
    await expect(page.getByText('最高: 3%')).toBeVisible();
  });
});
