/*
 * Checks a mastered word from two sides: at once on the device where it is marked, and on another
 * one after its records have arrived. The first half also yields the word's id, taken from the
 * request the page sends. The second half reports that id for a newly signed-in page and holds the
 * sync back to see the state before and after.
 */
import { hold } from './hold';
import { signIn } from './signIn';
import { expect, test } from './test';

const MASTERED = '/api/words/progress/mastered';

test('shows at once that a word is mastered, and what another device has mastered once it has come', async ({
  page,
  context,
}) => {
  await signIn(page);
  await page.goto('/?screen=WordSearch');
  await page.getByRole('textbox').fill('curious');
  const word = page.getByRole('button', { name: /^curious / });
  await expect(word).toContainText('未学');
  await word.tap();
  const sheet = page.getByRole('dialog', { name: 'curious' });
  const master = sheet.getByRole('button', { name: '标记为已掌握' });
  // Starts waiting before the taps, so that the request cannot be missed.
  const sent = page.waitForRequest(`**${MASTERED}`);
  await master.tap();
  await page.getByRole('button', { name: '确认' }).tap();
  await expect(word).toContainText('已掌握');
  await expect(sheet).toBeHidden();
  await word.tap();
  await expect(sheet).toContainText('已掌握');
  await expect(master).toBeHidden();
  const { wordId } = (await sent).postDataJSON() as { wordId: string };
  await page.close();

  // Somebody who has learned elsewhere, and whose records take their time.
  const device = await context.newPage();
  const { user, tokens } = await signIn(device);
  const headers = { authorization: `Bearer ${tokens.accessToken}` };
  await device.request.post(MASTERED, { data: { wordId, isSkipped: true }, headers });
  await device.addInitScript(
    (key) => localStorage.setItem(key, '四级'),
    `@currentLibraryTag_${user.id}`,
  );
  // Set up before the page opens, or the first sync could slip through and 0% would never be seen.
  const deliver = await hold(device, '**/api/words/progress/sync*');
  await device.goto('/');
  await device.getByRole('tab', { name: '学习' }).tap();
  const library = device.getByRole('button', { name: '四级 核心词汇' });
  await expect(library).toContainText('0%');
  deliver();
  // One word is too little for a full percent, yet it must look different from none.
  await expect(library).toContainText('<1%');
});
