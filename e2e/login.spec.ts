/*
 * Signs in by text message and by the phone's own number, and checks that leaving the form in time
 * prevents a sign-in. The agreement has to be ticked first; the first test also tries without it.
 * To leave while the request is under way, the second test holds the server's answer back and
 * releases it after going back.
 */
import { hold } from './hold';
import { expect, type Page, test } from './test';

test.use({ expectedErrors: [/status of 400|服务器返回错误: 400/] });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const agreement = (page: Page) => page.getByRole('checkbox', { name: /已阅读并同意/ });

test('signs in with a text message, explains a wrong code, and signs out', async ({ page }) => {
  await page.goto('/');
  // Pressed before the box is ticked, so a message must appear instead of the form.
  await press(page, '手机号登录');
  await expect(page.getByText('请同意用户协议和隐私政策')).toBeVisible();
  await agreement(page).click();

  await page.getByRole('link', { name: '《隐私政策》' }).click();
  await expect(page.getByRole('heading', { name: '1.4 麦克风权限' })).toBeAttached();
  await press(page, '第三方声明');
  await expect(page.getByRole('heading', { name: 'WordNet' })).toBeVisible();
  // One document was opened from the other, so the last back button is pressed first. The next
  // press allows no second match and thus needs the upper document to be gone.
  await page.getByRole('button', { name: '返回' }).last().click();
  await press(page, '返回');
  await expect(agreement(page)).toBeChecked();

  await press(page, '手机号登录');
  await page.getByLabel('手机号').fill('13800138001');
  await press(page, '获取验证码');
  await expect(page.getByRole('button', { name: /s 后重新获取/ })).toBeDisabled();
  const code = page.getByRole('textbox', { name: '验证码' });
  await code.fill('000000');
  await press(page, '登录');
  await expect(page.getByText('验证码错误')).toBeVisible();
  await expect(code).toHaveValue('');
  await code.fill('123456');
  await press(page, '登录');

  // Covers both forms of the navigation, as tabs or as links.
  const profileTab = page
    .getByRole('tab', { name: '我的' })
    .or(page.getByRole('link', { name: '我的' }));
  await profileTab.click();
  await press(page, '退出登录');
  await expect(agreement(page)).not.toBeChecked();
  // The sign-out must survive a reload, not just change what is shown.
  await page.reload();
  await expect(agreement(page)).toBeVisible();
});

test('signs nobody in who has gone back meanwhile', async ({ page }) => {
  await page.goto('/');
  await agreement(page).click();
  await press(page, '手机号登录');
  await page.getByLabel('手机号').fill('13800138002');
  await page.getByRole('textbox', { name: '验证码' }).fill('123456');
  // Set up before the button is pressed, or the answer could arrive before the test has gone back.
  const answer = await hold(page, '**/api/auth/login/phone');
  const request = page.waitForRequest(/login\/phone/);
  await press(page, '登录');
  // Not awaited yet, because the answer is still held. A request that was broken off gives null,
  // which fails the check below.
  const reply = (await request).response().catch(() => null);
  await page.goBack();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  answer();
  // The sign-in must have succeeded on the server. After a refused one, the missing tabs would
  // prove nothing.
  expect((await reply)?.ok()).toBe(true);
  await page.waitForTimeout(1000); // The tabs would be there by now.
  await expect(agreement(page)).toBeVisible();
});

test("signs in with the phone's own number after a detour", async ({ page }) => {
  // Plays a phone whose carrier tells its number; the carrier's page waits for a tap.
  await page.addInitScript(() =>
    localStorage.setItem('device', '{"carrier":{},"wechat":{"answer":"cancel"}}'),
  );
  await page.goto('/');
  await expect(page.getByText('138 **** 8000')).toBeVisible();
  await agreement(page).click();
  // Its buttons are looked up inside the dialog, since the page itself has a button of the same
  // name.
  const carrierPage = page.getByRole('dialog', { name: '墨雀 一键登录' });
  for (const wayOut of ['返回', '微信登录']) {
    await press(page, '本机号码一键登录');
    await carrierPage.getByRole('button', { name: wayOut }).click();
    await expect(carrierPage).toBeHidden();
  }
  await press(page, '本机号码一键登录');
  await carrierPage.getByRole('button', { name: '本机号码一键登录' }).click();
  await expect(page.getByText('AI 对话')).toBeVisible();
});
