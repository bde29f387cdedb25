/*
 * Makes a screen fail while it is drawn, then checks that 重试 starts the app afresh from its
 * splash.
 */
import { signIn } from './signIn';
import { expect, test } from './test';

test.use({ expectedErrors: [/React error #31/] });

test('starts again, splash included, after a screen that could not be drawn', async ({ page }) => {
  await signIn(page);
  await page.goto('/?screen=WordBook&tag={"no":"text"}');
  await expect(page.getByText('出了点问题')).toBeVisible();
  // Changes the address without loading the page, so the restart is left to the button.
  await page.evaluate(() => history.replaceState(history.state, '', '/'));
  await page.getByRole('button', { name: '重试' }).tap();
  await expect(page.getByRole('heading', { name: 'Quillory' })).toBeVisible();
  await expect(page.getByText('精品外刊')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Quillory' })).toBeHidden();
});
