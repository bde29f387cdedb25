/*
 * Checks the word search with its favourites, and the jumps within a large library, against the
 * running application. The expected words of the library are worked out from the dictionary
 * itself, so the test follows its contents. Both tests sign in and then open their screen directly
 * by its address.
 */
import { readDictionary } from '../tools/words/readDictionary';

import { fromAToZ } from './fromAToZ';
import { signIn } from './signIn';
import { expect, test } from './test';

test('finds a word while typing, says it, and keeps it as a favourite', async ({ page }) => {
  await signIn(page);
  await page.goto('/?screen=WordSearch');
  const field = page.getByRole('textbox', { name: '搜索单词...' });
  await field.pressSequentially('curio', { delay: 50 });
  // The space after the word keeps out longer ones such as "curiously". A locator is looked up at
  // each use, so this one also finds the word later among the favourites.
  const word = page.getByRole('button', { name: /^curious / });
  await expect(word).toBeVisible();
  // A few words don't share out the room of many.
  expect((await word.boundingBox())!.height).toBeLessThan(100);
  await word.click();

  const sheet = page.getByRole('dialog', { name: 'curious' });
  const british = sheet.getByRole('button', { name: /^英/ });
  // Listening starts before the click, so that a fast answer isn't missed.
  const sound = page.waitForResponse(/\/api\/tts\/synthesize/);
  await british.click();
  expect((await sound).ok()).toBe(true);
  await expect(british).toHaveAttribute('aria-pressed', 'true');
  await expect(british).toHaveAttribute('aria-pressed', 'false'); // It was played to its end.

  await sheet.getByRole('button', { name: '收藏单词' }).click();
  await expect(sheet.getByRole('button', { name: '取消收藏' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(word).toBeVisible();

  await page.goto('/?screen=FavoriteWords');
  await word.click();
  await sheet.getByRole('button', { name: '取消收藏' }).click();
  await expect(page.getByText('暂无收藏')).toBeVisible();
});

test('jumps to a letter and a page of a large library', async ({ page }) => {
  // The order must agree with the application's, because words are picked by their position below.
  const words = readDictionary()
    .filter(({ word, libraries }) => libraries.includes('COCA') && /^s/i.test(word))
    .map(({ word }) => word)
    .sort(fromAToZ);
  await signIn(page);
  await page.goto('/?screen=WordBook&tag=COCA');
  await page.getByRole('button', { name: 'S', exact: true }).click();
  await expect(page.getByText(`共 ${words.length} 个单词`)).toBeVisible();
  await expect(page.getByRole('button', { name: new RegExp(`^${words[0]}`) })).toBeVisible();

  await page.getByRole('button', { name: `1 / ${Math.ceil(words.length / 20)}` }).click();
  await page.getByRole('spinbutton').hover();
  // Turns the wheel by 103 pixels, which must move the choice from page 1 to page 3.
  await page.mouse.wheel(0, 2 * 44 + 15);
  await expect(page.getByRole('heading', { name: '跳转到第 3 页' })).toBeVisible();
  await page.getByRole('button', { name: '确定' }).click();
  // With 20 words to a page, the third begins at index 40.
  await expect(page.getByRole('button', { name: new RegExp(`^${words[40]}`) })).toBeVisible();
});
