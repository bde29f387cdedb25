/*
 * Plays the first level of one word library with the network cut and checks the stars, the XP and
 * the weak words at the end. The expected words are worked out here from the dictionary, so the
 * learning cards and the meaning test can be answered by position. The practice is answered by
 * what the page shows: its Chinese text leads to the English sentence. The page's clock is
 * installed before it loads, and the test jumps ahead after an answer instead of waiting.
 */
import { readDictionary } from '../tools/words/readDictionary';

import { fromAToZ } from './fromAToZ';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const LIBRARY = '四级';
/** The words of the first level, in the order of its questions. */
const WORDS = readDictionary()
  .filter(({ libraries, head }) => libraries.includes(LIBRARY) && !head)
  .sort((a, b) => a.band - b.band || fromAToZ(a.word, b.word))
  .slice(0, 10);
const SENTENCES = WORDS.flatMap(({ sentences }) => sentences);

/**
 * With several buttons of the same name in the document, the last one is clicked; without last()
 * Playwright would refuse the ambiguous match.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** As the keyboard of a Chinese phone writes it. */
const typeInChinese = (en: string) =>
  en.replaceAll("'", '’').replace(/\.$/, '。').replaceAll(', ', '，').replace(' ', '  ');

/** Writes the English of the shown sentence, or puts it together from its words. */
async function answerSentence(page: Page) {
  const shown = await page.locator('body').innerText();
  // Finds the first sentence whose Chinese stands somewhere in the page's text. If none does, the
  // destructuring throws and the test fails here.
  const { en } = SENTENCES.find(({ cn }) => shown.includes(cn))!;
  const field = page.getByRole('textbox');
  // isVisible() does not wait, so the question must be on the screen already; the caller waits for
  // its number first. "It's late, Tom." is typed as "It’s  late，Tom。", with the first remaining
  // space doubled. Without a field, the words are pressed in order, stripped of outer punctuation:
  // "Tom." becomes "Tom".
  if (await field.isVisible()) await field.fill(typeInChinese(en));
  else for (const word of en.split(/\s+/)) await press(page, word.replace(/^\W+|\W+$/g, ''));
  await press(page, '确认');
}

test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED|网络/] });

test('plays a level without a connection: two wrong words, two stars, and on to the next', async ({
  page,
  context,
}) => {
  const { user } = await signIn(page);
  await page.addInitScript(([key, tag]) => localStorage.setItem(key, tag), [
    `@currentLibraryTag_${user.id}`,
    LIBRARY,
  ] as const);
  await page.clock.install();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  await page.getByRole('tab', { name: '学习' }).click();
  await expect(page.getByRole('button', { name: /闯关地图/ })).toBeVisible();
  await page.waitForLoadState('networkidle'); // The code of the map has come.
  // The connection goes only after the page has loaded, since nothing can be fetched from here on.
  await context.setOffline(true);
  await page.getByRole('button', { name: /闯关地图/ }).click();
  await press(page, '继续第 1 关');

  for (const [i, { word }] of WORDS.entries()) {
    await expect(page.getByText(`${i + 1}/10`, { exact: true }).first()).toBeVisible();
    await expect(page.getByRole('heading', { name: word, exact: true })).toBeInViewport();
    await press(page, '学习这个词');
  }
  await press(page, '继续');
  await press(page, '开始理解测试');
  for (const [i, { meaningCn }] of WORDS.entries()) {
    await expect(page.getByText(`${i + 1}/10`, { exact: true })).toBeVisible();
    const options = page.getByRole('button').filter({ hasText: /[一-龥]/ });
    // The indexes start at 0, so the third and the sixth word are answered wrongly. That leaves 8
    // of 10, the 80% expected below, and these two words as the weak ones.
    const isWrong = i === 2 || i === 5;
    // Anchored at both ends, so a longer option that merely contains this meaning is not taken for
    // the right one.
    const right = { hasText: new RegExp(`^${meaningCn}$`) };
    await (isWrong ? options.filter({ hasNotText: meaningCn }) : options.filter(right))
      .first()
      .click();
    await page.clock.fastForward(1500); // The answer is shown for a while.
  }
  await expect(page.getByText('正确率 80%（8/10）')).toBeVisible();
  await press(page, '开始运用练习');
  for (let number = 1; number <= 8; number++) {
    await expect(page.getByText(`${number}/8`, { exact: true })).toBeVisible();
    await answerSentence(page);
    await page.clock.fastForward(1500);
  }

  await expect(page.getByText('关卡完成!')).toBeVisible();
  await expect(page.getByLabel('2 ★')).toBeVisible();
  // 30 for the words, 8 + 16 for the answers, 15 for the row of eight at the end.
  await expect(page.getByText('+69 XP')).toBeVisible();
  // The step to the parent element limits the search to the block around this title.
  const weak = page.getByText('薄弱词汇').locator('..');
  for (const i of [2, 5]) await expect(weak.getByText(WORDS[i]!.word)).toBeVisible();
  await press(page, '继续下一关');
  await expect(page.getByText('第 2 关')).toBeVisible();

  await press(page, '关闭');
  await expect(page.getByText('总进度 1/')).toContainText('★ 2');
  await expect(page.getByRole('button', { name: '继续第 2 关' })).toBeVisible();
});
