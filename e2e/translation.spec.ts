/*
 * Plays recorded English speech to the application in a browser and checks the Chinese that comes
 * back, as single cards and as running interpretation. One recording of three sentences serves all
 * the tests: its browser switches go to the shared fixture, and the sound is recorded before the
 * first test. A test signs in first and then opens the translator, since later steps need the
 * account or the swapped languages. Without a recogniser on the machine every test is skipped.
 */
import { isRecognizerInstalled } from '../server/speech/recognizer';

import { createMicrophone } from './microphone';
import { steer } from './server';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const SPOKEN = "Where is the nearest pharmacy? Excuse me, I'm lost. I have a question.";
const microphone = createMicrophone(SPOKEN);
test.use({ browserArgs: microphone.browserArgs });
test.beforeAll(() => microphone.record(SPOKEN, 1500));
test.beforeEach(() => test.skip(!isRecognizerInstalled(), 'Nobody here understands speech'));

/**
 * Playwright matches part of a name unless told otherwise, and here one label often holds another:
 * 播放录音 is also inside 停止播放录音, and 登录 inside 手机号登录. The exact match applies to strings; a regular
 * expression follows its own pattern.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const subtitle = (page: Page, text: string) => page.getByText(text, { exact: true });

/** English is heard, so the languages change places first. */
async function openTranslator(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByRole('button', { name: /翻译通/ }).click();
  await button(page, '交换语言').click();
}
/**
 * Needs the translator open, and returns with the interpretation still running, so that a caller
 * can interrupt it after the first subtitle.
 */
async function interpret(page: Page) {
  await page.getByRole('tab', { name: '同声传译' }).click();
  await button(page, '开始听译').click();
  await expect(subtitle(page, '最近的药店在哪里？')).toBeVisible();
}

test('a spoken sentence becomes a card that speaks, and plays what was said', async ({ page }) => {
  await signIn(page);
  await openTranslator(page);
  // A busy machine may keep the recogniser from its work for a moment: a true fault is there every time.
  await expect(async () => {
    const cards = subtitle(page, '最近的药店在哪里？');
    // Counted anew in each try, because a card may arrive late from a try that was already given
    // up.
    const before = await cards.count();
    await microphone.speak(page, '按住说话');
    await expect(cards).toHaveCount(before + 1, { timeout: 2000 });
  }).toPass();
  await expect(subtitle(page, 'Where is the nearest pharmacy?').last()).toBeVisible();
  await expect(button(page, '停止朗读')).toBeVisible();
  // Starting the recording has to silence the reading aloud, which is why the stop button of the
  // latter must be gone below.
  await button(page, '播放录音').last().click();
  await expect(button(page, '停止播放录音')).toBeVisible();
  await expect(button(page, '停止朗读')).toHaveCount(0);
  await expect(button(page, '停止播放录音')).toHaveCount(0); // it has come to its end
});

test('a speech is interpreted aloud, and its record plays and exports both sides', async ({
  page,
}) => {
  const { user } = await signIn(page);
  // Set after the sign-in, which gives the user's id, and before listening starts. All three
  // sentences must still appear.
  await steer(page).addFault({
    ...{ path: '/ws/interpretation/stream', kind: 'rejectedToken', userId: user.id },
  });
  await openTranslator(page);
  await page.getByRole('tab', { name: '同声传译' }).click();
  await button(page, '语音+文字').click();
  await button(page, '开始听译').click();
  for (const text of ['最近的药店在哪里？', '打扰一下，我迷路了。', '我有一个问题。'])
    await expect(subtitle(page, text)).toBeVisible();
  // Going back is refused while the interpretation runs; the message proves it, and only then is
  // it stopped.
  await button(page, '返回').click();
  await expect(page.getByText('请先停止同传再切换')).toBeVisible();
  await button(page, '停止听译').click();
  await expect(button(page, '开始听译')).toBeVisible();

  await button(page, '同传记录').click();
  await page.getByRole('button', { name: /语音\+文字.*有录音/ }).click();
  for (const side of ['原始录音', '翻译录音']) {
    await button(page, side).click();
    await expect(page.getByRole('button', { name: side, pressed: true })).toBeVisible();
  }
  for (const side of ['原始录音', '翻译录音']) {
    await button(page, '导出').click();
    // The wait begins before the click, or a quick download could pass unnoticed.
    const download = page.waitForEvent('download');
    await button(page, `分享${side} (.wav)`).click();
    expect((await download).suggestedFilename()).toMatch(/^ir_.*\.wav$/);
  }
});

test.describe(() => {
  // The describe block keeps this allowance to one test; elsewhere such a console error still
  // fails the run.
  test.use({ expectedErrors: [/status of 400/] }); // the refused renewal of the sign-in

  test('neither a reload nor a lost sign-in in the middle loses a speech', async ({ page }) => {
    const { user, phone } = await signIn(page);
    await openTranslator(page);
    await interpret(page);
    await page.reload();
    await openTranslator(page);
    await interpret(page);
    // The sign-in ends on the server while the second speech is running. The steps below sign in
    // with the same phone number, so the records belong to the same account.
    await steer(page).signOut(user.id);

    await page.getByRole('checkbox', { name: /已阅读并同意/ }).click();
    await button(page, '手机号登录').click();
    await page.getByRole('textbox', { name: '手机号' }).fill(phone);
    await page.getByRole('textbox', { name: '验证码' }).fill('123456');
    await button(page, '登录').click();
    await openTranslator(page);
    await page.getByRole('tab', { name: '同声传译' }).click();
    await button(page, '同传记录').click();
    // One record is from the speech cut by the reload, the other from the one cut by the sign-out.
    await expect(page.getByRole('button', { name: /Where is the nearest pharmacy/ })).toHaveCount(
      2,
    );
  });
});
