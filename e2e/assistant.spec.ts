/*
 * Follows one learned word through the assistant and a review. The test records the word through
 * the API with the learner's own token, lets the assistant name it, answers the review questions
 * in the page, and asks the assistant again once the server counts the word as mastered.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { createReviewer } from './reviewAnswers';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('the assistant names what is to be reviewed, and knows of the review', async ({ page }) => {
  const { tokens } = await signIn(page);
  const learned = await page.request.post(ENDPOINTS.WORDS_PROGRESS_LEARNED, {
    data: { wordId: 'apple' },
    headers: { Authorization: `Bearer ${tokens.accessToken}` },
  });
  expect(learned.ok()).toBe(true);

  await page.goto('/');
  await button(page, /学习助手/).click();
  await button(page, '复习提醒').click();
  await expect(page.getByText(/先复习.*apple/)).toBeVisible();

  await page.goto('/?screen=Practice');
  await button(page, '开始复习（1 词）').click();
  const reviewer = createReviewer(['apple']);
  const title = page.getByRole('heading', { name: /^复习 \d\/\d/ });
  // The number of questions is taken from the heading: "复习 1/3" splits at the slash and leaves
  // "3".
  const [, total] = (await title.innerText()).split('/');
  for (let question = 1; question <= Number(total); question++) {
    await expect(page.getByRole('heading', { name: `复习 ${question}/${total}` })).toBeVisible();
    await reviewer.answer(page, '');
    // The last question is followed by the result, so there the button for the next one is not
    // pressed.
    if (question < Number(total)) await button(page, '下一题').click();
  }
  await expect(page.getByText('已掌握（1个）')).toBeVisible();

  await page.goto('/?screen=AssistantChat');
  // Asks the server until its reply holds a mastered word. The reminder requested below depends on
  // that state, and asking too early could bring the old answer.
  await expect
    .poll(async () => {
      const reply = await page.request.post(ENDPOINTS.WORD_PROGRESS_SYNC, {
        data: {},
        headers: { Authorization: `Bearer ${tokens.accessToken}` },
      });
      return reply.text();
    })
    .toContain('"mastered"');
  // The answer given before the review is still in the chat, although the page has been loaded
  // anew since.
  await expect(page.getByText(/先复习.*apple/)).toBeVisible();
  await button(page, '复习提醒').click();
  await expect(page.getByText('学过的单词你都掌握了', { exact: false })).toBeVisible();
  // What it offers leads somewhere.
  await button(page, '看看错词').last().click();
  await expect(page.getByRole('heading', { name: '生词本' })).toBeVisible();
});
