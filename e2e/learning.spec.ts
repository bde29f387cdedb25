/*
 * Tests learning on word cards. The main test runs once with the API reachable and once with it
 * cut off: it learns ten words, reviews them with one miss, and compares both the device's screens
 * and the server's records with the outcome. The list of learned words links these stages. Two
 * further tests turn the pages by mouse and by quick swipes.
 */
import type { ApiResponse } from '@/api';
import { ENDPOINTS } from '@/api/endpoints';

import { readTable } from '../tools/words/table';

import { fromAToZ } from './fromAToZ';
import { createReviewer } from './reviewAnswers';
import {
  beginQuiz,
  currentWord,
  learnWord,
  LIBRARY,
  openCards,
  passTo,
  swipeUp,
} from './wordCards';
import { signIn } from './signIn';
import { expect, test } from './test';

for (const isOffline of [false, true])
  test.describe(isOffline ? 'without a connection' : 'with a connection', () => {
    if (isOffline) test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED|网络/] });

    test('learns words on cards and reviews them, and the server knows it all', async ({
      page,
    }) => {
      test.slow();
      const { tokens } = await signIn(page);
      await page.clock.install();
      const api = '**/api/**';
      // Only API calls are cut, so page.goto still loads the application in the offline run.
      if (isOffline) await page.route(api, (route) => route.abort('internetdisconnected'));

      // From the first twenty words, which are loaded together, into the next ones.
      await openCards(page);
      // Passes 17 cards unlearned; the six learned next are numbers 18 to 23, which crosses the
      // border at 20.
      for (let card = 0; card < 17; card++) await passTo(page, () => swipeUp(page));
      const learned: string[] = [];
      for (let card = 0; card < 6; card++) {
        learned.push(await learnWord(page));
        await passTo(page, () => swipeUp(page));
      }
      const halfLearned = await beginQuiz(page);

      // The application is closed in the middle of a quiz.
      await openCards(page);
      for (let card = 0; card < 4; card++) {
        learned.push(await learnWord(page));
        await passTo(page, () => swipeUp(page));
      }
      // The word whose quiz was broken off must not be among the learned ones, and reopening the
      // cards must bring no repeats: 6 + 4 = 10 different words.
      expect(learned).not.toContain(halfLearned);
      expect(new Set(learned).size).toBe(10);

      await page.goto('/?screen=Practice');
      await page.getByRole('button', { name: '开始复习（10 词）' }).click();
      const reviewer = createReviewer(learned);
      // The first word is the one the reviewer is told to miss. It costs one of the 30 questions
      // and leaves nine words mastered.
      const [unknown, ...known] = learned as [string, ...string[]];
      const next = page.getByRole('button', { name: '下一题' });
      for (let question = 1; question <= 30; question++) {
        await expect(page.getByRole('heading', { name: `复习 ${question}/30` })).toBeVisible();
        await reviewer.answer(page, unknown);
        if (question < 30) await next.click();
      }
      await page.clock.fastForward(800);
      await expect(page.getByText('29/30 题正确')).toBeVisible();
      await expect(page.getByText('已掌握（9个）')).toBeVisible();

      // What the device has stored.
      await page.goto('/?screen=DifficultWords');
      await expect(page.getByRole('button', { name: new RegExp(`^${unknown} `) })).toBeVisible();
      await page.goto('/?screen=Practice');
      // The missed word is still due, while the nine mastered ones are not.
      await expect(page.getByRole('button', { name: '开始复习（1 词）' })).toBeVisible();

      if (isOffline) {
        // With the route gone, the reload alone must get the stored records to the server; nothing
        // is tapped.
        await page.unroute(api);
        await page.reload();
      }
      const pull = async <Item>(path: string, list: string) => {
        // The empty body brings no changes along, so the reply shows what the server already
        // holds.
        const reply = await page.request.post(path, {
          data: {},
          headers: { Authorization: `Bearer ${tokens.accessToken}` },
        });
        const { data } = (await reply.json()) as ApiResponse<Record<string, Item[]>>;
        return data![list]!;
      };
      const toId = (word: string) => word.toLowerCase();
      // Polled, as records may arrive some time after the page has loaded. The whole object is
      // compared, so a record for a skipped or half-learned word would fail too.
      await expect
        .poll(async () => {
          const records = await pull<{ wordId: string; status: string }>(
            ENDPOINTS.WORD_PROGRESS_SYNC,
            'progress',
          );
          return Object.fromEntries(records.map(({ wordId, status }) => [wordId, status]));
        })
        .toEqual({
          [toId(unknown)]: 'learned',
          ...Object.fromEntries(known.map((word) => [toId(word), 'mastered'])),
        });
      await expect
        .poll(async () => {
          const records = await pull<{ wordId: string }>(ENDPOINTS.DIFFICULT_SYNC, 'words');
          return records.map(({ wordId }) => wordId);
        })
        .toEqual([toId(unknown)]);
    });
  });

test('a mouse turns the pages too, without turning a card over', async ({ page }) => {
  await signIn(page);
  await openCards(page);
  for (let drag = 1; drag <= 2; drag++)
    await passTo(page, async () => {
      // Drags 400 pixels upwards in ten moves with the button held, the mouse's counterpart of a
      // swipe.
      await page.mouse.move(195, 600);
      await page.mouse.down();
      await page.mouse.move(195, 200, { steps: 10 });
      await page.mouse.up();
    });
  await expect(page.getByRole('button', { name: '去练习' })).toBeVisible();
});

test('follows fifty quick swipes on a slow phone, with few cards at a time', async ({ page }) => {
  test.slow();
  // Sorted in the order the cards are expected to follow, so that words[n] is the word to see
  // after n swipes.
  const words = readTable()
    .filter(({ libraries }) => libraries.includes(LIBRARY))
    .map(({ word }) => word)
    .sort(fromAToZ);
  await signIn(page);
  await openCards(page, 'alphabetical');
  await expect(currentWord(page)).toHaveText(words[0]!);
  const slowDown = await page.context().newCDPSession(page);
  await slowDown.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  for (let swipe = 1; swipe <= 50; swipe++) {
    await swipeUp(page);
    // No clock is faked in this test, so this is a real pause, during which the throttled page has
    // to keep up.
    await page.waitForTimeout(300);
    // The hint stands for a card: at most five may be in the page at once, however far the learner
    // has come.
    expect(await page.getByText('上滑下一个').count()).toBeLessThanOrEqual(5);
  }
  // Fifty swipes from words[0] end at words[50]; a swipe lost or counted twice would show here.
  await expect(currentWord(page)).toHaveText(words[50]!);
});
