/*
 * Plays one day's challenge under a faked page clock: three right answers, then a jump past the
 * end. The expected questions come from the server's own getChallenge, so the date passed to it
 * must be the day the application plays. Afterwards the result, an achievement and the locked
 * entry must follow in that order.
 */
import { getChallenge } from '../server/challenge/questions';

import { signIn } from './signIn';
import { expect, test } from './test';

test('plays the challenge of the day once, though the phone sleeps past its end', async ({
  page,
}) => {
  await signIn(page);
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('button', { name: /^每日挑战/ }).click();
  await page.getByRole('button', { name: '开始挑战' }).click();

  // Shifting by 8 hours makes the UTC string show the date at UTC+8: 17:00Z on 1 May reads as
  // 01:00 on 2 May. The page's clock is asked, since it is the one installed above.
  const date = await page.evaluate(() => new Date(Date.now() + 8 * 3_600_000).toISOString());
  const { questions } = getChallenge(date.slice(0, 10));
  for (const [index, { options, correctIndex }] of questions.slice(0, 3).entries()) {
    await expect(page.getByText(`${index + 1}/30`)).toBeVisible();
    await page.getByRole('button', { name: options[correctIndex], exact: true }).click();
    await expect(page.getByText('正确', { exact: true })).toBeVisible();
    await page.clock.fastForward(1200);
  }
  await expect(page.getByText('3x 连击!')).toBeVisible();
  await page.clock.fastForward('10:00');

  await expect(page.getByRole('heading', { name: '继续加油!' })).toBeVisible();
  await expect(page.getByText('3/30')).toBeVisible();
  await expect(page.getByText(/^第 \d+ 名$/)).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByText('接受挑战')).toBeVisible(); // an achievement
  await page.getByRole('button', { name: '太棒了' }).click();

  await page.getByRole('button', { name: /^每日挑战/ }).click();
  await expect(page.getByRole('button', { name: '今日已挑战' })).toBeDisabled();
  await expect(page.getByText(/^你今天排名第 \d+ 名，明天再来！$/)).toBeVisible();
});
