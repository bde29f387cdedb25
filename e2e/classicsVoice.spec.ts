/*
 * Tests listening to a book and reading aloud after it. Every test starts signed in on the first
 * page of chapter 1, and the simulated microphone speaks that chapter's first sentence, so what is
 * recorded fits the sentence chosen on the page. Sentences are chosen by holding a word in view,
 * and the label of the player tells which one is being spoken.
 */
import { readBooks } from '../server/classics/readBooks';

import { createMicrophone } from './microphone';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const BOOK = readBooks().find(({ slug }) => slug === 'the-musicians-of-bremen')!;
const [FIRST] = BOOK.chapters[0]!.paragraphs[0]!.sentences;
const READER = `/?screen=ClassicsReader&slug=${BOOK.slug}&chapterNumber=1`;

const microphone = createMicrophone(FIRST!.en);
// As on a phone, where each player of sounds needs a tap of its own.
const PHONE = '--autoplay-policy=user-gesture-required';
test.use({ browserArgs: [...microphone.browserArgs, PHONE] });
test.beforeAll(() => microphone.record());
// The helper used here is declared further down, which works because hooks run after the whole
// file has been evaluated.
test.beforeEach(async ({ page }) => {
  await signIn(page);
  await page.goto(READER);
  await expect(place(page)).toBeVisible();
});

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/** "第 1 章 · 3/8": which page it is, and of how many. */
const place = (page: Page) => page.getByText(/^第 1 章 · \d+\/\d+$/);
/** "朗读中 · 第 2 段 · 第 1/3 句" */
const spoken = (page: Page) => page.getByText(/^(朗读|讲解)中 · /);

/** Holds the first or the last word in view, and takes an action of its sentence. */
async function act(page: Page, which: 'first' | 'last', name: '朗读' | '讲解' | '跟读') {
  await page.waitForTimeout(500); // The page may still be moving.
  const at = await page.evaluate((end) => {
    // Keeps the middles of those words that are really on top at that point. Words on neighbouring
    // pages, outside the window or under another element drop out, so the first and last entries
    // are the ends of the visible text.
    const seen = Array.from(document.querySelectorAll('span')).flatMap((word) => {
      const { x, y, width, height } = word.getBoundingClientRect();
      const middle = { x: x + width / 2, y: y + height / 2 };
      return document.elementFromPoint(middle.x, middle.y) === word ? [middle] : [];
    });
    return seen.at(end === 'first' ? 0 : -1)!;
  }, which);
  await page.mouse.move(at.x, at.y);
  await page.mouse.down();
  // The button stays down until the menu shows, so the press is as long as the page requires,
  // without a fixed time.
  await expect(page.getByRole('menuitem', { name: '跟读' })).toBeVisible();
  await page.mouse.up();
  await page.getByRole('menuitem', { name }).click();
}

test('listens over the end of a page, pauses, and goes on to the end of the chapter', async ({
  page,
}) => {
  await act(page, 'last', '朗读');
  const first = (await spoken(page).textContent())!;
  // A changed label means that the voice has gone on to the next sentence, here across the end of
  // the page.
  await expect(spoken(page)).not.toHaveText(first);
  await button(page, '暂停').click();
  const second = (await spoken(page).textContent())!;
  await page.waitForTimeout(8000); // longer than the sentence
  await expect(spoken(page)).toHaveText(second);
  await button(page, '播放').click();
  await expect(spoken(page)).not.toHaveText(second);
  await button(page, '停止').click();
  // The page has followed the voice: reading began on page 1 and ends on page 2.
  await expect(place(page)).toContainText('· 2/');

  // What was heard once comes as files.
  await button(page, '上一页').click();
  await act(page, 'last', '朗读');
  await expect(spoken(page)).toHaveText(first);
  // Waits for the end of the first sentence, then for the end of the second, so both are heard
  // through again.
  for (const sentence of [first, second]) await expect(spoken(page)).not.toHaveText(sentence);
  await button(page, '停止').click();

  await act(page, 'first', '讲解');
  const next = button(page, '下一句');
  // Skips ahead until no next sentence is left. The last one then plays to its end, after which
  // the player must vanish by itself.
  while (await next.isEnabled()) await next.click();
  await expect(spoken(page)).toContainText('讲解中');
  await expect(spoken(page)).toBeHidden();
  await expect(place(page)).toHaveText(/(\d+)\/\1$/);
});

test('reads a sentence aloud after the reader, gets scores, and listens on', async ({ page }) => {
  await act(page, 'first', '朗读');
  // Reading must have begun before the exercise opens, as the end of the test resumes it.
  await button(page, '暂停').waitFor();
  await act(page, 'first', '跟读');
  await button(page, '点击录音，开始跟读').click();
  // Fits times from 6.0s to 19.9s, so the recording runs for at least six seconds before it is
  // stopped.
  await expect(page.getByText(/^([6-9]|1\d)\.\ds$/)).toBeVisible();
  await button(page, '点击结束').click();
  const sheet = page.getByRole('dialog');
  for (const name of ['总分', '准确度', '流利度', '完整度', '语调'])
    await expect(sheet.getByText(name)).toBeVisible();
  await button(page, '完成').click();
  await button(page, '播放').click();
  await expect(button(page, '暂停')).toBeVisible();
});
