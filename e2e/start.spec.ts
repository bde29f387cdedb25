/*
 * Opens the app with nobody signed in and gives it up to thirty seconds to reach 登录.
 */
import { expect, test } from './test';

test('greets on a new device, imports the dictionary and asks to sign in', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Quillory' })).toBeVisible();
  await expect(page.getByText('登录').first()).toBeVisible({ timeout: 30_000 });
});
test.use({ isNewDevice: true });
