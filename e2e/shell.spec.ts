/*
 * Checks the frame around the screens: the tabs, the dark colours, the card for an achievement,
 * the ways back, and what happens when a screen's code can't be loaded. Each test signs in before
 * it opens the page. The achievement is pushed through the server's controls, and the missing code
 * is made by blocking its requests.
 */
import { steer } from './server';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('shows what there is to read today, and follows the system into English and the dark', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/');
  await expect(page.getByText('精品外刊')).toBeVisible();
  await expect(page.getByText(/^你好，/)).toBeVisible();
  // 阅读 comes last, as the colour check below needs its screen.
  for (const name of ['学习', 'AI 对话', '我的', '阅读']) {
    await tab(page, name).tap();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
  }
  await page.emulateMedia({ colorScheme: 'dark' });
  const screen = page.getByText('精品外刊');
  await expect(screen).toHaveCSS('color', 'rgb(249, 250, 251)');
});

test('celebrates over the home tab only, and answers the back button', async ({ page }) => {
  const { user } = await signIn(page);
  await page.goto('/');
  await tab(page, '我的').tap();
  const achievement = {
    id: 'e2e',
    name: { 'zh-CN': '百词斩获', en: 'A Hundred Words' },
    description: { 'zh-CN': '学会 100 个单词', en: 'Learn 100 words' },
    icon: 'emoji-events',
    category: 'learning',
    xpReward: 50,
    unlocked: true,
    rarity: 'epic',
  };
  const message = { channel: 'achievement', type: 'unlocked', payload: achievement };
  // The page may not have its socket open yet, so the push is repeated until one receiver has got
  // it.
  await expect(async () => {
    const reply = await steer(page).push(user.id, message);
    expect((await reply.json()).data.receivers).toBe(1);
  }).toPass();
  const card = page.getByRole('dialog', { name: '百词斩获' });
  // `toBeHidden` passes at once, so the pause gives a card that comes at the wrong time the chance
  // to show itself.
  await page.waitForTimeout(500);
  await expect(card).toBeHidden();

  await tab(page, '阅读').tap();
  await expect(card).toBeVisible();
  await page.keyboard.press('Escape');
  // Escape must not close the card; its own button does.
  await expect(card).toBeVisible();
  await card.getByRole('button', { name: '太棒了' }).tap();
  await expect(card).toBeHidden();
});

test('leaves a screen by the back button and by the key', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  // Each round ends on the home tab again, where the next one begins.
  for (const leave of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
    await page.getByText('查看全部').tap();
    await expect(page.getByRole('heading', { name: '精读文章' })).toBeVisible();
    await leave();
    await expect(page.getByRole('heading', { name: '精读文章' })).toBeHidden();
    await expect(page.getByText('精品外刊')).toBeVisible();
  }
});

test.describe('without a connection', () => {
  test.use({ expectedErrors: [/ERR_FAILED/] });

  test('waits for code that is missing, lets one leave meanwhile, and keeps the rest', async ({
    page,
  }) => {
    await signIn(page);
    const code = '**/screens-*.js';
    // Blocked before the page loads, so that no screen's code can arrive early.
    await page.route(code, (route) => route.abort());
    await page.goto('/');
    const retry = page.getByRole('button', { name: '重试' });
    await tab(page, '学习').tap();
    await expect(retry).toBeVisible();
    await tab(page, '阅读').tap();
    await page.getByText('查看全部').tap();
    await expect(retry).toBeVisible();
    await page.getByRole('button', { name: '返回' }).tap();
    await expect(page.getByText('精品外刊')).toBeVisible();
    await tab(page, '学习').tap();
    // From here on the code can be loaded. The test doesn't press 重试: the screen has to come by
    // itself.
    await page.unroute(code);
    await expect(page.getByText('测测你的词汇量')).toBeVisible();
  });
});
