/*
 * Checks the map of a year's learning: that a past day's words can be fetched again after a
 * failure, and that drawing and tapping stay quick on a slowed processor. Both tests push their
 * figures straight to the server before the page opens, so the page has to pull them. Both then
 * tap the square of the first of January, which `tapFirstDay` finds by its position, as the map is
 * a single button.
 */
import type { ApiResponse } from '@/api';
import { ENDPOINTS } from '@/api/endpoints';
import type { AchievementNotification } from '@/api/engagement';
import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

import { measureLongestTask } from './pageThread';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const YEAR = getLocalDateString().slice(0, 4);
const FIRST = `${YEAR}-01-01`;

const map = (page: Page) => page.getByRole('button', { name: '点击任意日期查看当天学习详情' });

/** The middle of the square of the first of January. */
async function tapFirstDay(page: Page) {
  // Turns the week that starts on Sunday into one that starts on Monday: Sunday 0 becomes 6,
  // Monday 1 becomes 0. A date without a time is read as UTC, so `getUTCDay` gives the right day
  // in every time zone.
  const row = (new Date(FIRST).getUTCDay() + 6) % 7;
  // Rows are 16 pixels apart. If the year begins on a Thursday, `row` is 3 and the tap lands at y
  // = 54.
  await map(page).tap({ position: { x: 6, y: row * 16 + 6 } });
}

test.describe('on a second phone', () => {
  test.use({
    expectedErrors: [/ERR_INTERNET_DISCONNECTED|网络|Load day detail|从服务端获取历史事件失败/],
  });

  test('offers to try again for the words of a past day, and shows them once it is online', async ({
    page,
  }) => {
    const { tokens } = await signIn(page);
    const event = {
      id: 'apple',
      eventType: 'word_learned',
      entityType: 'word',
      entityId: 'apple',
      eventDate: FIRST,
      eventTime: parseLocalDate(FIRST).getTime(),
    };
    await page.request.post(ENDPOINTS.STATS_PUSH, {
      data: { events: [event], dailyStats: [{ date: FIRST, learnedCount: 1 }] },
      headers: { Authorization: `Bearer ${tokens.accessToken}` },
    });
    // Waits from before `goto`; the answer might otherwise be there first.
    const pulled = page.waitForResponse(`**${ENDPOINTS.DAILY_STATS_SYNC}`);
    await page.goto('/?screen=StudyStats');
    await pulled;
    // The square of a level that only this day can have.
    await expect(map(page).locator('path').nth(1)).toHaveAttribute('d', /^M/);

    const events = `**${ENDPOINTS.STATS_EVENTS}/**`;
    await page.route(events, (route) => route.abort('internetdisconnected'));
    await tapFirstDay(page);
    await expect(page.getByText(`${YEAR}年1月1日`)).toBeVisible();
    const retry = page.getByRole('button', { name: '重试' });
    await expect(retry).toBeVisible();
    // Must come before the click, or the second attempt would fail like the first.
    await page.unroute(events);
    await retry.click();
    await expect(page.getByText('新学 1 · 掌握 0')).toBeVisible();
    await expect(page.getByText('apple', { exact: true })).toBeVisible();
  });
});

test('draws a year and answers a tap at once on a slow phone', async ({ page }) => {
  test.slow();
  const { tokens } = await signIn(page);
  // Three hundred days from the first of January, with counts that run from 0 to 11 and begin
  // again, so the squares differ in level.
  const dailyStats = Array.from({ length: 300 }, (_, index) => ({
    date: getLocalDateString(parseLocalDate(FIRST).getTime() + index * DAY_MS),
    learnedCount: index % 12,
  }));
  const headers = { Authorization: `Bearer ${tokens.accessToken}` };
  await page.request.post(ENDPOINTS.STATS_PUSH, { data: { events: [], dailyStats }, headers });
  // What so much learning has won was celebrated elsewhere.
  const won = await page.request.get(ENDPOINTS.ACHIEVEMENT_NOTIFICATIONS, { headers });
  const { data } = (await won.json()) as ApiResponse<AchievementNotification[]>;
  const achievementIds = data!.map(({ achievementId }) => achievementId);
  // Marked as read before the page opens, so that no celebration comes up during the measuring.
  await page.request.post(ENDPOINTS.ACHIEVEMENT_NOTIFICATIONS_READ, {
    data: { achievementIds },
    headers,
  });
  await page.goto('/?screen=StudyStats');
  // Waits until the levels are drawn, so the figures have arrived before anything is measured.
  await expect(map(page).locator('path').nth(4)).toHaveAttribute('d', /^M/);
  const back = page.getByRole('button', { name: '返回' });
  await back.click();
  const open = page.getByRole('button', { name: /^学习统计/ });
  // Done beforehand, so that scrolling isn't measured with the drawing.
  await open.scrollIntoViewIfNeeded();

  const slowDown = await page.context().newCDPSession(page);
  // Makes the processor four times slower from here on; the loading above ran at full speed.
  await slowDown.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const day = page.getByText(`${YEAR}年1月1日`);
  await expect(async () => {
    const drawingMs = await measureLongestTask(page, async () => {
      await open.tap();
      await expect(map(page)).toBeVisible();
      await page.waitForTimeout(500); // what follows the first picture counts too
    });
    const tappingMs = await measureLongestTask(page, async () => {
      await tapFirstDay(page);
      await expect(day).toBeVisible();
      await page.waitForTimeout(500);
    });
    // Closes the day and the screen before the times are judged. A failed `expect` ends the
    // attempt there, and the next one must find the button that opens the map.
    await page.keyboard.press('Escape');
    await expect(day).toBeHidden();
    await back.click();
    await expect(map(page)).toBeHidden();
    // Both times have to pass: 30 ms for drawing and 60 ms for the tap would fail, as the larger
    // one counts.
    expect(Math.max(drawingMs, tappingMs)).toBeLessThan(50);
  }).toPass({ timeout: 120_000 }); // A busy machine also computes more slowly, but not every time.
});
