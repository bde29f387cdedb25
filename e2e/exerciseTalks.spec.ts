/*
 * Plays the exercises that are conversations: a spoken dialogue with a microphone or with none
 * allowed, and a written adventure. practise signs in, opens a kind and returns the title that
 * came, and each test looks up the lines or steps for that title in the application's own content.
 * In the adventure a server fault swallows one reply, and the goal that belongs to it must still
 * count at the end.
 */
import { ADVENTURE_RESPOND } from '@/api/exercises';
import { dialogueSpeaking } from '@/features/exercises/bank/items/dialogue_speaking';

import { ADVENTURE_SCENES } from '../server/content/adventures';
import { findAdventurePartner } from '../server/mind/written/chat/adventure';
import { findScene } from '../server/mind/written/chat/scenes';
import { isRecognizerInstalled } from '../server/speech/recognizer';

import { createMicrophone } from './microphone';
import { steer } from './server';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Opens the kind, and tells which of its titles came. */
async function practise(page: Page, kind: string, titles: readonly string[]) {
  const { user } = await signIn(page);
  await page.goto('/');
  await button(page, /^题型练习/).click();
  await button(page, kind).click();
  // The titles are joined into one pattern of alternatives, so the heading it finds tells which
  // exercise came.
  const title = await page.getByRole('heading', { name: RegExp(titles.join('|')) }).innerText();
  return { user, title };
}

const START = '点击开始朗读你的台词';
const DIALOGUES = dialogueSpeaking.map(({ title }) => title);
const findOwnLines = (title: string) =>
  dialogueSpeaking
    .find((dialogue) => dialogue.title === title)!
    .lines.filter(({ speaker }) => speaker === 'user');

test.describe('with a microphone', () => {
  // Made before the tests run, because its arguments must be known when the browser starts;
  // record() supplies the sound of each line later.
  const microphone = createMicrophone('');
  test.use({ browserArgs: microphone.browserArgs });

  test('a dialogue is spoken to its average', async ({ page }) => {
    test.skip(!isRecognizerInstalled(), 'Nobody here understands speech');
    const { title } = await practise(page, '对话口语', DIALOGUES);
    const lines = findOwnLines(title);
    for (const { text } of lines) {
      await expect(button(page, START)).toBeEnabled();
      const { durationMs } = await microphone.record(text);
      await button(page, START).click();
      // The recording is stopped only after the whole line has had time to sound.
      await page.waitForTimeout(durationMs);
      await button(page, '录音中').click();
      // Scores of earlier lines may still be on screen, so the last one is taken.
      await expect(page.getByText(/^\d+(?:\.\d+)?分$/).last()).toBeVisible();
    }
    await expect(page.getByText('平均分')).toBeVisible();
    await expect(page.getByRole('status').getByText('正确')).toBeVisible();
  });
});

test('a dialogue goes on to its end when the microphone is refused', async ({ page }) => {
  const { title } = await practise(page, '对话口语', DIALOGUES);
  for (const { text } of findOwnLines(title)) {
    await expect(page.getByText(text)).toBeVisible();
    await button(page, START).click();
    await button(page, '取消').click();
    await button(page, '跳过').click();
    // Waits for the turn to pass, or the next round could press the button of this one.
    await expect(button(page, '跳过')).toBeHidden();
  }
  await expect(page.getByText('平均分')).toBeVisible();
  await button(page, '继续').click();
  await expect(page.getByText('平均分')).toBeHidden();
});

test.describe('with a reply that gets lost', () => {
  test.use({ expectedErrors: [/500/] });

  test('an adventure is won all the same', async ({ page }) => {
    const { user, title } = await practise(page, '冒险场景', Object.keys(ADVENTURE_SCENES));
    const { steps } = findScene(findAdventurePartner(title))!;
    // Waits until the field is editable again, so that the next line is not typed while a reply is
    // still awaited.
    const say = async (text: string) => {
      await page.getByRole('textbox').fill(text);
      await button(page, '发送').click();
      await expect(page.getByRole('textbox')).toBeEditable();
    };
    const [first, ...others] = ADVENTURE_SCENES[title]!.objectives;
    // If the first goal lies at step 2, steps 0 and 1 are said here and the fault added next meets
    // step 2. Added earlier, it would hit another line.
    for (const { example } of steps.slice(0, first.step)) await say(example);
    await steer(page).addFault({
      path: ADVENTURE_RESPOND,
      kind: 'status',
      status: 500,
      userId: user.id,
    });
    await say(steps[first.step]!.example);
    // The line that reaches the goal got a 500 instead of its reply, so nothing is ticked yet.
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);

    const last = others.at(-1)!.step;
    // Starting at first.step + 1 leaves the failed line unrepeated; hard steps are passed over as
    // well.
    for (const { example, isHard } of steps.slice(first.step + 1, last))
      if (!isHard) await say(example);
    // Sent without say(), whose wait for an editable field need not be met once the adventure is
    // won.
    await page.getByRole('textbox').fill(steps[last]!.example);
    await button(page, '发送').click();
    await expect(page.getByText('完成 3/3 个目标')).toBeVisible();
  });
});
