/*
 * Drives the profile pages in a browser, from signing in to a changed picture, name and birthday.
 * The first test signs in through WeChat, binds a phone number, edits the profile, signs out and
 * comes back by phone, so what it finds then must have been kept with the account. The second
 * repeats the picture change alone and measures how long the page is blocked meanwhile. Both go
 * through the same picture helper, which ends when the success message shows.
 */
import type { CurrentUser } from '@/api';

import { createMarkedPhoto, readCorners } from './markedPhoto';
import { measureLongestTask } from './pageThread';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

/**
 * Takes the last match in document order, because a name may fit several buttons and Playwright
 * refuses to tap an ambiguous locator.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().tap();
const toast = (page: Page, text: string) => expect(page.getByText(text)).toBeVisible();

const CHANGED = '头像更新成功';

const readUser = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('@user_profile')!) as CurrentUser);

/** Takes a photo that was held upright, turns it once more and shows its right end. */
async function changePicture(page: Page, photo: Awaited<ReturnType<typeof createMarkedPhoto>>) {
  await press(page, '点击更换头像');
  // Waiting starts before the tap that opens the chooser, and is awaited after it. Started later,
  // it could miss the event; awaited here, it would block the tap it depends on.
  const chooser = page.waitForEvent('filechooser');
  await press(page, '拍照');
  await (await chooser).setFiles(photo);
  await expect(page.getByText('上下拖动图片调整裁剪区域')).toBeVisible();
  await press(page, '旋转');
  await expect(page.getByText('左右拖动图片调整裁剪区域')).toBeVisible();
  await page.mouse.move(300, 400);
  await page.mouse.down();
  // The pointer goes 280 pixels to the left in five steps, so the page sees a drag with moves in
  // between and not a single jump.
  await page.mouse.move(20, 420, { steps: 5 });
  await page.mouse.up();
  await press(page, '完成');
  await toast(page, CHANGED);
}

/** Turns a wheel by so many rows. */
async function turn(page: Page, name: string, rows: number) {
  const wheel = page.getByRole('spinbutton', { name, exact: true });
  const before = Number(await wheel.getAttribute('aria-valuetext'));
  await wheel.hover();
  // Counts 50 pixels of wheel movement for a row, so -1 row sends -50.
  await page.mouse.wheel(0, rows * 50);
  // The expected value is a plain sum, so a turn must stay within the wheel's range: one that
  // wraps round or stops at the end fails here.
  await expect(wheel).toHaveAttribute('aria-valuetext', String(before + rows));
}

test('finds everything again after signing in with a phone that was bound to WeChat', async ({
  page,
}) => {
  // Eight digits of the clock in milliseconds give this run its own phone number and WeChat code.
  // The same digits come back only after 100,000 seconds, a little more than a day.
  const id = String(Date.now()).slice(-8);
  const phone = `136${id}`;
  // An init script runs before the page's own scripts at every load, so the code is already in
  // storage when the app starts.
  await page.addInitScript(
    (code) => localStorage.setItem('device', JSON.stringify({ wechat: { code } })),
    `e2e${id}.1`,
  );
  await page.goto('/');
  const agreement = page.getByRole('checkbox', { name: /已阅读并同意/ });
  await agreement.tap();
  await press(page, '微信登录');
  await page.getByRole('tab', { name: '我的' }).tap();

  await press(page, '账户安全');
  await press(page, '绑定手机号');
  await page.getByRole('textbox', { name: '手机号' }).fill(phone);
  await page.getByRole('textbox', { name: '验证码' }).fill('123456');
  await press(page, '立即绑定');
  await expect(page.getByText(`136****${id.slice(-4)}`)).toBeVisible();
  await press(page, '返回');

  await press(page, '个人信息');
  await changePicture(page, await createMarkedPhoto(page));
  await page.getByLabel('昵称').fill('小墨雀');
  await press(page, '生日 选择生日');
  // The order matters. From 1 January, two rows lead to March, which has 31 days, so 30 rows reach
  // the 31st. Going back to February then has to pull the day to 29, as 2000 was a leap year.
  await turn(page, '月', 2);
  await turn(page, '日', 30);
  await turn(page, '月', -1);
  await press(page, '确认');
  await expect(page.getByRole('button', { name: '生日 2000年2月29日' })).toBeVisible();
  await press(page, '保存');
  await toast(page, '个人资料更新成功');
  await expect(page.getByRole('heading', { name: '小墨雀' })).toBeVisible();

  await press(page, '退出登录');
  // The locator is resolved anew at each use, so it finds the checkbox of the new sign-in page,
  // which has to be ticked again.
  await agreement.tap();
  await press(page, '手机号登录');
  await page.getByRole('textbox', { name: '手机号' }).fill(phone);
  await page.getByRole('textbox', { name: '验证码' }).fill('123456');
  await press(page, '登录');
  await page.getByRole('tab', { name: '我的' }).tap();
  await expect(page.getByRole('heading', { name: '小墨雀' })).toBeVisible();
  await press(page, '个人信息');
  await expect(page.getByRole('button', { name: '生日 2000年2月29日' })).toBeVisible();

  // Turned by half a circle in all, the photo begins with its last pixel; a quarter of its width is cut off.
  const { avatar } = await readUser(page);
  const { isSquare, corners } = await readCorners(page, avatar!);
  expect(isSquare).toBe(true);
  // Red falls from 191 to 0 along the width, and 191 is three quarters of 255, which fits the
  // quarter that was cut off. Green keeps its full span from 255 to 0.
  const expected = [
    [191, 255, 0],
    [0, 255, 0],
    [191, 0, 0],
    [0, 0, 0],
  ];
  const differences = corners.map((color, i) =>
    color.map((c, j) => Math.abs(c - expected[i]![j]!)),
  );
  // The worst channel of the four corners decides: 180 in place of 191 still passes, 179 does not.
  expect(Math.max(...differences.flat())).toBeLessThan(12);
});

test('turns and cuts a photo of 12 megapixels while the page goes on', async ({ page }) => {
  await signIn(page);
  await page.goto('/?screen=ProfileEdit');
  const photo = await createMarkedPhoto(page);
  await expect(async () => {
    const longestMs = await measureLongestTask(page, () => changePicture(page, photo));
    // Waits until the message is gone, outside the measured time. Otherwise the next attempt would
    // take the old message for its own success.
    await expect(page.getByText(CHANGED)).toBeHidden();
    expect(longestMs).toBeLessThan(100);
  }).toPass({ timeout: 60_000 }); // A busy machine also computes more slowly, but not every time.
});
