import { createReviewer, spellWord } from './reviewAnswers';
import { expect, type Page } from './test';

// The cards on which words are learned.

export const LIBRARY = '小学';

/** The word of the card in view. */
export const currentWord = (page: Page) => page.getByRole('heading').last();

/** Moves a finger quickly up the screen, as somebody does who knows the word. */
export async function swipeUp(page: Page) {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 195, y }] : [] });
  const moves = [send('touchStart', 600)];
  for (let y = 570; y >= 420; y -= 30) {
    await new Promise((resolve) => setTimeout(resolve, 15));
    moves.push(send('touchMove', y));
  }
  moves.push(send('touchEnd'));
  await Promise.all(moves);
  await touch.detach();
}

export async function openCards(page: Page, sortMode = 'smart') {
  await page.goto(`/?screen=Learn&tag=${LIBRARY}&sortMode=${sortMode}`);
  await expect(page.getByRole('button', { name: '去练习' })).toBeVisible();
}

export async function passTo(page: Page, next: () => Promise<void>) {
  const before = await currentWord(page).innerText();
  await next();
  await expect(currentWord(page)).not.toHaveText(before);
}

/** Opens the quiz of the card in view and answers its first question. */
export async function beginQuiz(page: Page): Promise<string> {
  const word = await currentWord(page).innerText();
  // Not a tap: a browser takes a touch right after a swipe for the end of that swipe.
  await page.getByRole('button', { name: '去练习' }).click();
  await expect(page.getByText('1/2')).toBeVisible();
  await createReviewer([word]).answer(page, '');
  return word;
}

export async function learnWord(page: Page): Promise<string> {
  const word = await beginQuiz(page);
  await page.clock.fastForward(1000);
  await expect(page.getByText('2/2')).toBeVisible();
  await spellWord(page, word);
  await page.clock.fastForward(1000);
  await page.getByRole('button', { name: '继续学习' }).click();
  await expect(currentWord(page)).toHaveText(word);
  return word;
}
