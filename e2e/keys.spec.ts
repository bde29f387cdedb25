/*
 * Drives the application by keyboard: two settings dialogs go through checkDialog, then a link and
 * a tab are tried with their own keys. Focus is set directly, without a click, so that the keys
 * alone cause what follows.
 */
import { checkDialog } from './dialogs';
import { signIn } from './signIn';
import { expect, test } from './test';

test('dialogs and sheets take the focus and give it back', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const dialog = (name: string) => page.getByRole('dialog', { name });
  await page.getByRole('tab', { name: '我的' }).click();
  await button(/^应用设置/).click();
  await checkDialog(page, button(/^主题模式/), dialog('选择主题'));
  await checkDialog(page, button(/^清除缓存/), dialog('清除缓存'));
});

test('each role answers its own keys', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  const link = page.getByRole('link', { name: '查看全部' });
  await link.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: '精读文章' })).toBeVisible();
  // Escape has to lead back from the articles, as the tabs used next are looked for on the screen
  // before.
  await page.keyboard.press('Escape');

  const grammar = page.getByRole('tab', { name: '语法' });
  await page.getByRole('tab', { name: '学习', exact: true }).click();
  await grammar.focus();
  await page.keyboard.press('Space');
  await expect(grammar).toHaveAttribute('aria-selected', 'true');
});
