/*
 * Reads articles as a learner does: listens to the text, looks up words, answers the questions and
 * finds the result in the archive. The expected texts and answers come from the server's own list
 * of published articles, so the first test follows whatever is newest. The other two open a fixed
 * article by its address, one to hold a finger on the player past the end of the sound, one to
 * look up a word before the dictionary has arrived.
 */
import { listPublished } from '../server/articles/publishing';

import { hold } from './hold';
import { signIn } from './signIn';
import { tapTwice } from './tapTwice';
import { expect, type Page, test } from './test';

/** Taps a word of the text and reads its card. */
async function lookUp(page: Page, token: string) {
  // The token has to match an element's whole text, punctuation included, as in `dumplings,`.
  await page.getByText(token, { exact: true }).first().click();
  const card = page.getByRole('region').filter({ has: page.getByRole('button', { name: '关闭' }) });
  await expect(card).not.toContainText('查询中');
  await expect(card).toContainText(/\p{Script=Han}/u);
  // The message for a missing definition is Chinese too, so the check for a Han character alone
  // would let it pass.
  await expect(card).not.toContainText('暂无释义');
  // Read before the card is closed; afterwards there is no label to read.
  const word = await card.getAttribute('aria-label');
  await card.getByRole('button', { name: '关闭' }).click();
  await expect(card).toBeHidden();
  return word;
}

test('reads the day’s article to its end and finds it done in the archive', async ({ page }) => {
  // Now and then the newest article has no questions: then the one before.
  const { article } = listPublished(Date.now()).find((published) => published.article.study)!;
  const sentence = article.paragraphs[0]![0];
  // Lower-case words of five letters or more with a space right behind them; the Set drops
  // repeats, so the first two differ. "The market opens early, then" gives `market` and `opens`:
  // `early` has a comma behind it. The sentence must hold at least two such words.
  const words = [...new Set(sentence.match(/\b[a-z]{5,}\b(?= )/g))];
  await signIn(page);
  await page.goto('/');
  await page.getByRole('button', { name: article.title }).first().click();
  await expect(page.getByText(sentence)).toBeVisible();

  await page.getByRole('button', { name: '原文' }).click();
  // The clock at two seconds shows that the sound is really running; meanwhile the way to the
  // questions is hidden.
  await expect(page.getByText('00:02')).toBeVisible();
  await expect(page.getByRole('button', { name: '进入练习' })).toBeHidden();
  await page.getByRole('button', { name: '原文' }).click();
  const first = await lookUp(page, words[0]!);
  expect(await lookUp(page, words[1]!)).not.toBe(first);

  await page.getByRole('button', { name: '进入练习' }).click();
  // The first option in the data is the right one. It is found by its text, so its place on the
  // page doesn't matter.
  for (const { ask, options } of article.study!.questions) {
    await expect(page.getByRole('heading', { name: ask[0] })).toBeVisible();
    await page.getByRole('button', { name: options[0], exact: true }).click();
    await tapTwice(page, page.getByRole('button', { name: '检查答案' }));
    await expect(page.getByRole('status')).toBeVisible();
    await page.getByRole('button', { name: /下一题|查看结果/ }).click();
  }
  await expect(page.getByText('精读完成！')).toBeVisible();
  await expect(page.getByText('100%')).toBeVisible();

  await page.getByRole('button', { name: '查看更多文章' }).click();
  const card = page.getByRole('button').filter({ hasText: article.titleZh });
  await expect(card.last()).toContainText('已完成 100分');
});

test('a press on the player that outlasts the sound opens nothing else', async ({ page }) => {
  await signIn(page);
  await page.goto('/?screen=IntensiveReading&articleId=the-night-market');
  await page.getByRole('button', { name: '原文' }).click();
  await expect(page.getByText('00:01')).toBeVisible();
  const startQuiz = page.getByRole('button', { name: '进入练习' });
  const { x, y, width, height } = (await page.getByRole('button', { name: '快进' }).boundingBox())!;
  // A tap from Playwright lets go at once. Raw touch events keep the finger down until `touchEnd`
  // is sent.
  const touch = await page.context().newCDPSession(page);
  await touch.send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: [{ x: x + width / 2, y: y + height / 2 }],
  });
  await expect(startQuiz).toBeVisible();
  // These waits, before and after the finger lifts, give a wrongly opened screen time to appear; a
  // check made at once would pass too soon.
  await page.waitForTimeout(500);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.waitForTimeout(500);
  await expect(startQuiz).toBeVisible();
  await startQuiz.click();
  await expect(page.getByRole('button', { name: '检查答案' })).toBeVisible();
});

test.describe('on a new device', () => {
  test.use({ isNewDevice: true });

  test('explains a word while the dictionary is still on its way', async ({ page }) => {
    await signIn(page);
    // The hold has to be in place before `goto`, or the dictionary could slip through.
    const sendDictionary = await hold(page, '**/words.*.db');
    // Starts waiting before the page loads, so that an early request isn't missed.
    const dictionary = page.waitForRequest(/words\..*\.db/);
    await page.goto('/?screen=IntensiveReading&articleId=the-night-market');
    await dictionary;
    expect(await lookUp(page, 'dumplings,')).toBe('dumplings');
    // Let go only after the card was read, so the explanation can't have come from this file.
    sendDictionary();
  });
});
