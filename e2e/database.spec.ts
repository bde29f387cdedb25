/*
 * Checks how the application shares and fetches its dictionary. In the first test two tabs of one
 * context take over from each other in turn. The second steers the dictionary request with routes,
 * from failure through a held retry to success.
 */
import { hold } from './hold';
import { signIn } from './signIn';
import { expect, test } from './test';

const START_TEST = '开始测试';

test('moves to a second tab, and back, when asked to', async ({ page, context }) => {
  await signIn(page);
  await page.goto('/');
  const learn = { name: '学习' };
  await expect(page.getByRole('tab', learn)).toBeVisible();

  const second = await context.newPage();
  await second.goto('/');
  const useHere = { name: '在这里使用' };
  for (const [taker, giver] of [
    [second, page],
    [page, second],
  ] as const) {
    await taker.getByRole('button', useHere).tap();
    await expect(giver.getByText('墨雀正在另一个标签页中使用')).toBeVisible();
    await taker.getByRole('tab', learn).tap();
    await expect(taker.getByRole('button', { name: START_TEST })).toBeVisible();
  }
});

test.describe('on a new device whose dictionary does not come', () => {
  test.use({ isNewDevice: true, expectedErrors: [/ERR_FAILED|Failed to (import|fetch)/] });

  test('says so, and goes on by itself once it is there', async ({ page, context }) => {
    await signIn(page);
    const dictionary = '**/words.*.db';
    await page.route(dictionary, (route) => route.abort());
    await page.goto('/');
    await page.getByRole('tab', { name: '学习' }).tap();
    const failure = page.getByText('词库下载失败，请检查网络后重试');
    await expect(failure).toBeVisible();
    // The route added last is asked first, so this hold catches the retry ahead of the plain abort
    // above and keeps the preparing message on screen until fail() is called.
    const fail = await hold(page, dictionary, 'abort');
    await page.getByRole('button', { name: '重试' }).tap();
    await expect(page.getByText('正在准备词库…')).toBeVisible();
    fail();
    await expect(failure).toBeVisible();

    await page.unroute(dictionary);
    // Nothing is tapped here: going offline and back gives the page an online event, and the
    // download must start again by itself.
    await context.setOffline(true);
    await context.setOffline(false);
    await expect(page.getByRole('button', { name: START_TEST })).toBeVisible();
  });
});
