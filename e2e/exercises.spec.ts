/*
 * Follows one wrong fill-in answer until the record of mistakes is empty: made online, repeated
 * offline in the review, then met again in ordinary practice. findItem recognises the question on
 * screen by its sentence and returns the bank's own object, which supplies the answers and lets
 * the test notice when the same item comes back.
 */
import { EXERCISE_BANK } from '@/features/exercises/bank';

import { signIn } from './signIn';
import { expect, type Page, test } from './test';

test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED|ws\/push/] });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const ITEMS = EXERCISE_BANK.fill_blank;

async function findItem(page: Page) {
  const text = await page.locator('body').innerText();
  const item = ITEMS.find(({ sentence }) => text.includes(sentence));
  if (!item) throw new Error(`No item for this question:\n${text}`);
  return item;
}
async function answer(page: Page, word: string) {
  await button(page, word).click();
  await button(page, '检查答案').click();
}

test('asks a mistake again, without a connection too, until it is made good', async ({
  page,
  context,
}) => {
  await signIn(page);
  await page.goto('/');
  const exercises = page.getByRole('button', { name: /题型练习/ });
  await exercises.click();
  await page.getByRole('button', { name: /^选词填空/ }).click();
  await expect(button(page, '检查答案')).toBeVisible();
  const mistake = await findItem(page);
  await answer(
    page,
    mistake.options.find((option) => option !== mistake.answer)!,
  );
  await expect(page.getByRole('status')).toContainText(`正确答案: ${mistake.answer}`);
  await button(page, '为什么？').click();
  // Two Chinese characters in a row show that a written explanation has arrived, whatever its
  // wording.
  await expect(page.getByRole('status').last()).toContainText(/[\u4e00-\u9fff]{2}/);
  await expect(button(page, '为什么？')).toBeHidden();

  await page.goto('/');
  await exercises.click();
  const review = page.getByRole('button', { name: /^错题复习/ });
  await expect(review).toBeVisible();
  // From here on the page is not loaded again, so the review and the practice after it both run
  // without a connection.
  await context.setOffline(true);
  await review.click();
  await expect(page.getByText(mistake.sentence)).toBeVisible();
  await answer(page, mistake.answer);
  await button(page, '继续').click();
  await expect(page.getByText('所有错题已复习完毕')).toBeVisible();
  await button(page, '关闭').click();

  await page.getByRole('button', { name: /^选词填空/ }).click();
  // Which item comes next is not known here, so each is answered right until the mistaken one
  // turns up. The loop has no limit of its own: if the item stays away, findItem fails or the test
  // times out.
  for (let isGood = false; !isGood;) {
    const item = await findItem(page);
    await answer(page, item.answer);
    isGood = item === mistake;
    await button(page, '继续').click();
  }
  await button(page, '关闭').click();
  await review.click();
  await expect(page.getByText('暂无错题记录')).toBeVisible();
});
