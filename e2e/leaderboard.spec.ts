/*
 * Shows that learning counts on the friends' board: it is empty at first, and after three words
 * learned on the cards it has a row for the learner, which opens a profile.
 */
import { signIn } from './signIn';
import { expect, test } from './test';
import { learnWord, openCards, passTo, swipeUp } from './wordCards';

test('gives a learner a place for three learned words', async ({ page }) => {
  test.slow();
  await signIn(page);
  await page.clock.install();
  const friends = page.getByRole('button', { name: '好友' });
  await page.goto('/?screen=Leaderboard');
  await friends.click();
  await expect(page.getByText('暂无排行数据')).toBeVisible();
  await expect(page.getByText('我的排名')).toBeHidden();

  await openCards(page);
  for (let word = 0; word < 3; word++) {
    await learnWord(page);
    await passTo(page, () => swipeUp(page));
  }
  await page.goto('/?screen=Leaderboard');
  await friends.click();
  // The pattern spans the whole name, so first place and a count of exactly 3 are required; 13
  // would not match.
  const mine = page.getByRole('button', { name: /^1 学员.* \(我\) 3 词$/ });
  await expect(mine).toBeVisible();
  await expect(page.getByText(/^#\d+$/)).toBeVisible();
  await mine.click();
  await expect(page.getByRole('heading', { name: '个人主页' })).toBeVisible();
});
