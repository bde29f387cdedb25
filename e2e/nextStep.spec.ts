/*
 * Follows a learner from the start page through a review to the next suggestion and the daily
 * reward. A delayed answer first shows whether the layout holds still while the suggestion is
 * loading. Then progress is posted straight to the server, as if from another device, and a reload
 * brings it into the page. The numbers posted there decide the texts expected later.
 */
import { ENDPOINTS } from '@/api/endpoints';
import { getLocalDateString } from '@/localDate';

import { createReviewer } from './reviewAnswers';
import { steer } from './server';
import { signIn } from './signIn';
import { expect, test } from './test';

test('leads from the first page to a review, then to the next step and the reward', async ({
  page,
}) => {
  // Triples the time limit of the test.
  test.slow();
  const { tokens, user } = await signIn(page);
  const send = (path: string, data: object) =>
    page.request.post(path, { data, headers: { Authorization: `Bearer ${tokens.accessToken}` } });
  // Has to be in place before the page opens. The two seconds leave time to measure the link while
  // the general heading is still shown.
  await steer(page).addFault({
    path: ENDPOINTS.LEARNING_PATH,
    kind: 'late',
    ms: 2000,
    userId: user.id,
  });
  await page.goto('/');
  await expect(page.getByRole('heading', { name: '继续学习' })).toBeVisible();
  const wayOn = page.getByRole('link', { name: '学习路径' });
  const place = await wayOn.boundingBox();
  await expect(page.getByRole('heading', { name: '词汇量测试' })).toBeVisible();
  expect(await wayOn.boundingBox()).toEqual(place); // nothing moves when the answer comes

  // Learned on another device, where most of today's review was done as well.
  const words = ['apple', 'banana', 'cat'];
  const result = { id: 'test', estimatedVocabulary: 1500, eventTime: Date.now() };
  await send(ENDPOINTS.VOCABULARY_TESTS_PUSH, { tests: [result] });
  // These counts lead to the texts below: with a goal of 10 new words, 4 learned leave 6 to go,
  // and 7 reviewed plus the 3 words here fill the task to 10/10.
  const today = { date: getLocalDateString(), learnedCount: 4, masteredCount: 7 };
  await send(ENDPOINTS.STATS_PUSH, { events: [], dailyStats: [today] });
  for (const wordId of words) await send(ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId });
  await page.reload();
  await expect(page.getByText('3 个单词已到复习时间')).toBeVisible();
  await page.getByRole('button', { name: '复习单词' }).click();

  await page.getByRole('button', { name: '开始复习（3 词）' }).click();
  const reviewer = createReviewer(words);
  // Three words with three questions each make nine.
  for (let question = 1; question <= 9; question++) {
    await expect(page.getByRole('heading', { name: `复习 ${question}/9` })).toBeVisible();
    await reviewer.answer(page, '');
    // After the ninth answer the result follows, so there is no next question to ask for.
    if (question < 9) await page.getByRole('button', { name: '下一题' }).click();
  }
  await expect(page.getByText('9/9 题正确')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).last().click();
  await expect(page.getByText('再学 6 个新词，完成今日目标')).toBeVisible();

  await page.getByRole('button', { name: /^每日任务/ }).click();
  await expect(page.getByText('10/10')).toBeVisible();
  await page.getByRole('button', { name: '领取', exact: true }).click();
  await expect(page.getByText('领取成功！+20 XP')).toBeVisible();
  await expect(page.getByText('已领取')).toBeVisible();
  await page.reload();
});
