/*
 * Tests a practised situation from its setup to its continuation after a reload. Answers are
 * counted by their translate buttons, and their order is judged by where they stand on the screen
 * and not by when they arrived. One answer is held back to let a later one overtake it, and a
 * spoken message follows, whose recording must still be playable after the restart.
 */
import { hold } from './hold';
import { createMicrophone } from './microphone';
import { signIn } from './signIn';
import { expect, type Locator, type Page, test } from './test';

const microphone = createMicrophone('I like to play football.');
test.use({ browserArgs: microphone.browserArgs });
test.beforeAll(() => microphone.record());

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByPlaceholder('输入消息...');

async function say(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, '发送').click();
}

/** Every answer has a button to translate it. */
const answers = (page: Page) => page.getByRole('button', { name: '翻译' });
const tips = (page: Page) => page.getByRole('button', { name: '学习建议' });

/** Who speaks, from above. */
async function readOrder(page: Page, questions: readonly string[]) {
  // Every message must be laid out when it is measured, because one without a box makes the whole
  // reading fail.
  const measure = async (name: string, locators: readonly Locator[]) =>
    Promise.all(locators.map(async (one) => ({ name, y: (await one.boundingBox())!.y })));
  const asked = questions.map((text) => page.getByText(text, { exact: true }).last());
  const places = [
    ...(await measure('learner', asked)),
    ...(await measure('partner', await answers(page).all())),
  ];
  // Sorts by height on the screen and keeps the names: a partner at 100, a learner at 180 and a
  // partner at 260 give partner, learner, partner.
  return places.sort((a, b) => a.y - b.y).map(({ name }) => name);
}

test('a situation is practised aloud, and goes on after a restart', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  await page.getByRole('button', { name: /情景对话/ }).click();
  await button(page, '开始新对话').click();
  await page.getByRole('radio', { name: '入门' }).click();
  await button(page, '下一步').click();
  await button(page, '下一步').click();
  await page.getByRole('radio', { name: '场景对话' }).click();
  await button(page, '旅游出行').first().click();
  await page.getByRole('option', { name: '餐饮购物' }).click();
  await page.getByRole('radio', { name: '餐厅点餐' }).click();
  await button(page, '开始对话').click();
  await expect(answers(page)).toHaveCount(1);

  // The first answer comes after the second.
  const answerFirst = await hold(page, '**/api/chat/sessions/*/messages*');
  const questions = ['A table for two, please.', 'Some water, please.'] as const;
  for (const question of questions) await say(page, question);
  // These are the opening line and the answer to the second question. Releasing the first answer
  // before this point would lose the reversed order.
  await expect(answers(page)).toHaveCount(2);
  answerFirst();
  await expect(answers(page)).toHaveCount(3);
  const order = ['partner', 'learner', 'partner', 'learner', 'partner'];
  // Although it came last, the first answer has to stand directly below its own question.
  expect(await readOrder(page, questions)).toEqual(order);

  await button(page, '改用语音').click();
  await microphone.speak(page);
  await expect(answers(page)).toHaveCount(4);
  await tips(page).first().click();
  await expect(page.getByText(/这句话没有回答问题/)).toBeVisible();

  await button(page, '返回').click();
  // The locator is resolved at each use, so the same one finds the row again after the reload.
  const row = page.getByRole('button', { name: 'Mia, 餐厅点餐' });
  await expect(row).toBeVisible();
  await page.reload();
  await page.getByRole('button', { name: /情景对话/ }).click();
  await row.click();
  await expect(answers(page)).toHaveCount(4);
  // Finds the length of the recording, such as 4", and goes up to its parent, which also holds the
  // play button.
  const recording = page.getByText(/^\d+"$/).locator('..');
  await recording.getByRole('button', { name: '播放' }).click();
  await expect(recording.getByRole('button', { name: '停止播放' })).toBeVisible();
  await say(page, 'Thank you very much.');
  await expect(answers(page)).toHaveCount(5);
});
