/*
 * Tests the reader of classic books: where it opens, how it looks words up and how smoothly it
 * turns pages. Expected titles, paragraphs and sentences come from the same book data that the
 * server code reads, so the tests hold no copies of them. The label with chapter and page number
 * tells the tests where the reader is, while the text in the middle of the screen shows what has
 * really come into view.
 */
import type { BookProgress, ClassicsChapter } from '@/api/classics';

import { readBooks } from '../server/classics/readBooks';

import { measureLongestTask } from './pageThread';
import { steer } from './server';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

/**
 * The slug must exist among the books: if it is missing, the next line already fails while the
 * tests are being loaded.
 */
const BOOK = readBooks().find(({ slug }) => slug === 'the-canterville-ghost')!;
const API = `/api/classics/books/${BOOK.slug}`;
const READER = `/?screen=ClassicsReader&slug=${BOOK.slug}&chapterNumber=`;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/** "第 2 章 · 3/8": which page it is, and of how many. */
const place = (page: Page) => page.getByText(/^第 \d+ 章 · \d+\/\d+$/);

/** What can be read on the page in view. */
const readPage = (page: Page): Promise<string> =>
  page.evaluate(() => {
    // The elements under the middle of the screen come topmost first, and the first one that
    // scrolls vertically is the page in view. Without one the result is an empty string, which
    // lets the polls below try again.
    const middle = document.elementsFromPoint(innerWidth / 2, innerHeight / 2);
    return middle.find((view) => getComputedStyle(view).overflowY === 'auto')?.textContent ?? '';
  });

/** One finger, from right to left. */
async function swipeOn(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  // The end of a touch must be sent without points, which is what leaving out x does. A position
  // of 0 would count as left out too.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: x ? [{ x, y: 500 }] : [] });
  await touch('touchStart', 340);
  // Twelve moves from 320 down to 100, so the page can follow the finger as it would on a phone.
  for (let x = 320; x >= 100; x -= 20) await touch('touchMove', x);
  await touch('touchEnd');
}

test('opens a book where it was left, also when another phone has read on', async ({ page }) => {
  const { user, tokens } = await signIn(page);
  await page.goto('/');
  await button(page, /英文名著/).click();
  await button(page, BOOK.titleZh).click();
  await expect(button(page, '开始阅读')).toBeVisible();
  await button(page, BOOK.chapters[1]!.titleZh).click();
  await expect(place(page)).toContainText('第 2 章 · 1/');
  await swipeOn(page);
  await expect(place(page)).toContainText('· 2/');
  // Quicker than the pages move.
  await button(page, '下一页').click();
  await button(page, '下一页').click();
  await expect(place(page)).toContainText('· 4/');
  // The label changes before the pages have finished moving. The text is therefore read only after
  // the chapter's title has left the middle and another half second has passed.
  await expect.poll(() => readPage(page)).not.toContain(BOOK.chapters[1]!.title);
  await page.waitForTimeout(500);
  const text = await readPage(page);

  // The browser closes the page right after it has turned, and opens it on a slow line.
  await steer(page).addFault({
    ...{ path: `${API}/progress`, method: 'GET', kind: 'late', ms: 3000, userId: user.id },
  });
  await page.goto(`${READER}2`);
  await expect(place(page)).toContainText('· 1/');
  await expect(place(page)).toContainText('· 4/');
  await expect.poll(() => readPage(page)).toBe(text);

  const last = BOOK.chapters[1]!.paragraphs.at(-1)!;
  const headers = { authorization: `Bearer ${tokens.accessToken}` };
  await button(page, '返回').click();
  // Stands for the other phone: the test itself stores the last sentence of chapter 2 as the
  // place, without the page taking part. Sentences count from 0, hence the length less one.
  await page.request.put(`${API}/progress`, {
    headers,
    data: {
      chapterNumber: 2,
      paraIndex: last.index,
      sentenceIndex: last.sentences.length - 1,
      addedSeconds: 60,
    },
  });
  await button(page, /英文名著/).click();
  await button(page, /继续阅读/).click();
  // The \1 repeats the number before the slash, so "8/8" fits and "3/8" does not. The number of
  // pages depends on the layout and can't be written down here.
  await expect(place(page)).toHaveText(/(\d+)\/\1$/);
  await button(page, '下一章').click();
  await expect(place(page)).toContainText('第 3 章 · 1/');
  const reply = await page.request.get(`${API}/progress`, { headers });
  const { data } = (await reply.json()) as { data: BookProgress };
  // The key 2 is the chapter's number, not a position: the values belong to chapter 2, which was
  // finished by going on to chapter 3.
  expect(data.chapters[2]).toMatchObject({ completed: true, lastParaIndex: last.index });
});

test('looks a word up with a tap, and not with a long press', async ({ page }) => {
  await signIn(page);
  await page.goto(`${READER}1`);
  // Takes a word of six or more small letters, which leaves out names, the starts of sentences and
  // words with punctuation attached.
  const word = page
    .locator('span')
    .getByText(/^[a-z]{6,}$/)
    .first();
  const card = page.getByRole('region').filter({ has: button(page, '关闭') });
  // Holding the button for 800 ms makes it a long press, which must open the menu and no card.
  await word.click({ delay: 800 });
  await expect(page.getByRole('menuitem', { name: '讲解' })).toBeVisible();
  await expect(card).toBeHidden();
  // The menu has to be closed first, or it could catch the tap meant for the word.
  await page.keyboard.press('Escape');
  await word.click();
  await expect(card).toContainText(/\p{Script=Han}/u);
  await button(page, '关闭').click();
  await expect(card).toBeHidden();
});

test('turns the pages of a long chapter without a halt on a slow phone', async ({ page }) => {
  test.slow();
  await signIn(page);
  const { chapters } = BOOK;
  const sentences = chapters.flatMap(({ paragraphs }) =>
    paragraphs.flatMap((each) => each.sentences),
  );
  await page.route(`**${API}/chapters/1`, async (route) => {
    const reply = await route.fetch();
    const body = (await reply.json()) as { data: ClassicsChapter };
    // Builds 60 paragraphs of five sentences from the whole book, up to 300 in all: paragraph 0
    // gets sentences 0 to 4, paragraph 1 gets 5 to 9. Too few sentences would leave the last
    // paragraphs short or empty.
    const long = Array.from({ length: 60 }, (_, i) => sentences.slice(i * 5, i * 5 + 5));
    body.data.paragraphs = long.map((part, i) => ({
      index: i * 2 + 1,
      text: '',
      englishSentences: part.map(({ en }) => en),
      sentenceTranslations: part.map(({ zh }) => zh),
    }));
    // Keeps the status and headers of the real reply and replaces its body.
    await route.fulfill({ response: reply, json: body });
  });
  await page.goto(`${READER}1`);
  await expect(place(page)).toBeVisible();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const turn = async () => {
    const before = (await place(page).textContent())!;
    await button(page, '下一页').click();
    await expect(place(page)).not.toHaveText(before);
    // Work that follows the change of the label falls within the measured time thanks to this
    // second.
    await page.waitForTimeout(1000);
  };
  // One turn goes unmeasured, so that work done just the first time doesn't count. Each attempt
  // below turns a further page, which the long chapter has room for.
  await turn();
  await expect(async () => {
    expect(await measureLongestTask(page, turn)).toBeLessThan(50);
  }).toPass({ timeout: 60_000 }); // A busy machine also computes more slowly, but not every time.
});
