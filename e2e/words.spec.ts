/*
 * Takes the vocabulary test as a learner of known ability, then follows the suggested library to
 * the learning screen. The dictionary supplies both the right answers and the expected word
 * counts. The page's clock is under the test's control, so pauses between questions are skipped
 * instead of waited for.
 */
import { readDictionary } from '../tools/words/readDictionary';

import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const dictionary = new Map(readDictionary().map((entry) => [entry.word, entry]));
const countWords = (library: string) =>
  [...dictionary.values()].filter(({ libraries }) => libraries.includes(library)).length;

const resultTitle = (page: Page) => page.getByText('您的词汇量约为');

/** Answers like somebody who knows the 5000 most frequent words and never guesses. */
async function takeTest(page: Page): Promise<number> {
  const result = resultTitle(page);
  // The number of questions isn't known beforehand, so each round waits for the next question or
  // the result. If the result shows when question 61 is awaited, 60 were answered.
  for (let number = 1; ; number++) {
    await expect(page.getByText(`第 ${number} 题`, { exact: true }).or(result)).toBeVisible();
    if (await result.isVisible()) return number - 1;
    const word = await page.getByRole('heading').last().innerText();
    const { band, meaningCn } = dictionary.get(word)!;
    // Bands 1 to 5 stand for the known words; for a word of band 6 the learner admits not knowing
    // it.
    const answer = band <= 5 ? meaningCn : '不认识';
    await page
      .getByRole('button')
      .filter({ has: page.getByText(answer, { exact: true }) })
      .click();
    await page.clock.fastForward(600); // The feedback to the answer.
  }
}

test('leads a new learner from the test to a library that suits them', async ({ page }) => {
  test.slow(); // Some seventy questions.
  await signIn(page);
  // Installed before the page loads, so that its timers obey fastForward from the start.
  await page.clock.install();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  await page.getByRole('tab', { name: '学习' }).click();
  await page.getByRole('button', { name: '开始测试' }).click();
  await page.getByRole('button', { name: '开始测试' }).last().click();
  const answers = await takeTest(page);
  expect(answers).toBeGreaterThanOrEqual(50);
  expect(answers).toBeLessThanOrEqual(80);
  const estimate = await resultTitle(page).locator('+ *').innerText();
  // The comma is taken out before the comparison: "5,120" becomes 5120, which is 120 off and
  // passes.
  expect(Math.abs(Number(estimate.replace(',', '')) - 5000)).toBeLessThan(2000);

  await page.getByRole('button', { name: '完成' }).click();
  await expect(page.getByRole('button', { name: /我的词汇量/ })).toContainText(estimate);
  const best = page.getByRole('button', { name: /适合你的水平/ });
  // Takes the name after the star, up to the next space.
  const library = /⭐ (\S+)/.exec(await best.innerText())![1]!;
  await best.click();
  const card = page.getByRole('button', { name: `${library} 核心词汇` });
  await expect(card).toContainText(`总词数${countWords(library)}`);
  await expect(page.getByRole('heading', { name: '学新词' })).toBeVisible();
  await expect(page.getByText(`${countWords(library)} 词未学`)).toBeVisible();

  // After a reload the chosen library must still be there.
  await page.reload();
  // The home tab celebrates the first test, as soon as the server has heard of it.
  await page.addLocatorHandler(page.getByRole('button', { name: '太棒了' }), (button) =>
    button.click(),
  );
  await page.getByRole('tab', { name: '学习' }).click();
  await expect(card).toBeVisible();
});
