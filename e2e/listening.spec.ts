/*
 * Feeds the browser's microphone with a synthesised sentence and checks recording, recognition,
 * scoring and the button that is held to talk. The path of the sound file is fixed while the
 * module loads, because the browser's arguments need it; the sound itself is written before the
 * first test. The tests sign in, open the bench page and read its state from the text it prints.
 * What they expect to be heard depends on whether a recogniser is installed.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { isRecognizerInstalled } from '../server/speech/recognizer';
import { join, SAMPLE_RATE, toWav } from '../server/speech/samples';
import { chooseVoice, speak } from '../server/speech/voices';

import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const SENTENCE = 'My brother likes to play football with his friends.';
/**
 * This is a piece of a regular expression. The brackets hold the two alternatives together when it
 * is put into the longer patterns below; without them the second half would match anywhere on the
 * page.
 */
const HEARD = isRecognizerInstalled()
  ? '(brother likes to|with his friends)' // a busy machine may lose a moment of the sound
  : 'I like to'; // the fixed answer where nothing can recognise speech
/**
 * [^"]* cannot pass a quotation mark, so the words must stand inside the value of this one field.
 */
const RECOGNISED = new RegExp(`recognizedText: "[^"]*${HEARD}`);
/**
 * The white space in front asks for a field called exactly text, not a longer name that ends in
 * it.
 */
const TEXT = new RegExp(`\\stext: "[^"]*${HEARD}`);
const sound = path.join(mkdtempSync(path.join(tmpdir(), 'microphone-')), 'sentence.wav');

// The microphone says the sentence once, each time it is opened.
const microphone = [
  '--use-fake-device-for-media-stream',
  `--use-file-for-fake-audio-capture=${sound}%noloop`,
];
test.use({ browserArgs: [...microphone, '--use-fake-ui-for-media-stream'] }); // always permitted
test.beforeAll(async () => {
  // At SAMPLE_RATE samples a second, twice that many zeros are two seconds of silence. They must
  // stay the first part, because the parts are joined in order.
  const parts: Int16Array[] = [new Int16Array(2 * SAMPLE_RATE)]; // the page needs a moment until it listens
  for await (const part of speak(SENTENCE, chooseVoice(''))) parts.push(part);
  writeFileSync(sound, toWav(join(parts)));
});
// One after the other: the microphones of several browsers at once would stutter.
test.describe.configure({ mode: 'default' });
test.beforeEach(async ({ page }) => {
  await signIn(page);
  await page.goto('/?screen=SpeechBench');
});

const bench = (page: Page, name: string) => page.getByRole('region', { name });
const press = (page: Page, where: string, name: string) =>
  bench(page, where).getByRole('button', { name, exact: true }).click();

test('hears a sentence while it is said, and keeps the recording', async ({ page }) => {
  const recording = bench(page, 'Record and recognise');
  await press(page, 'Record and recognise', 'Record');
  await expect(recording).toContainText('isRecording: true');
  await expect(recording).toContainText(RECOGNISED);
  await press(page, 'Record and recognise', 'Stop');
  await expect(recording).toContainText(TEXT);
  // The path is read before the reload, which clears the page. Playing it afterwards shows that
  // the recording outlives the page that made it.
  const location = /filePath: "([^"]+)"/.exec(await recording.innerText())![1]!;

  await page.reload();
  const player = bench(page, 'Play a file or address');
  await player.getByLabel('Location').fill(location);
  await press(page, 'Play a file or address', 'Play');
  // Seeing true first matters: false alone would also fit a player that never started.
  await expect(player).toContainText('isPlaying: true');
  await expect(player).toContainText('error: null');
  await expect(player).toContainText('isPlaying: false');
});

for (const button of ['Read', 'Read, send once'])
  test(`scores a reading: ${button}`, async ({ page }) => {
    const reading = bench(page, 'Assess a reading');
    await reading.getByLabel('Text to read').fill(SENTENCE);
    await press(page, 'Assess a reading', button);
    await expect(reading).toContainText('isRecording: true');
    // Matches 6000 to 19999, so 5999 is too early and 6123 will do. This leaves time for the two
    // seconds of silence and the sentence before the recording is stopped.
    await expect(reading).toContainText(/duration: ([6-9]|1\d)\d{3}/);
    await press(page, 'Assess a reading', 'Stop');
    await expect(reading).toContainText('isAssessing: true');
    // Accepts 60 to 99 through the first alternative and 100 through "10" with one more digit; 59
    // fails.
    await expect(reading).toContainText(/"pronunciationScore":([6-9]|10)\d/);
    await expect(reading).toContainText('{"word":"brother","accuracyScore":');
  });

/** The finger on the microphone button. */
async function createFinger(page: Page) {
  // Measured once, before the touch: the label changes while the button is held, so it could not
  // be found by this name then.
  const button = await page.getByRole('button', { name: '按住 说话' }).boundingBox();
  const devtools = await page.context().newCDPSession(page);
  // The distance is subtracted from y because y grows downwards. A touchEnd has to carry an empty
  // list of points.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', up = 0) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: button!.x + 100, y: button!.y + 20 - up }],
    });
  return {
    down: () => touch('touchStart'),
    slideUp: (distance: number) => touch('touchMove', distance),
    lift: () => touch('touchEnd'),
  };
}

test('sends what was said while the button was held', async ({ page }) => {
  const finger = await createFinger(page);
  await finger.down();
  await expect(page.getByText('松开 发送')).toBeVisible();
  await expect(page.getByText(/^00:(0[6-9]|[1-5])/)).toBeVisible();
  // 100 pixels up is far enough to offer cancelling. Coming back to 20 before lifting takes that
  // offer away, so the message is sent after all.
  await finger.slideUp(100);
  await expect(page.getByText('松开 取消')).toBeVisible();
  await finger.slideUp(20);
  await finger.lift();
  await expect(page.getByRole('button', { name: '按住 说话' })).toContainText(new RegExp(HEARD));
  await expect(page.getByText('松开 发送')).toBeHidden();
});

test('sends nothing after a short tap, and says why', async ({ page }) => {
  const finger = await createFinger(page);
  await finger.down();
  await finger.lift();
  await expect(page.getByText('说话时间太短')).toBeVisible();
});

test.describe('without permission', () => {
  // This value replaces the one for the whole file instead of adding to it. The flag that permits
  // the microphone is therefore gone.
  test.use({ browserArgs: microphone });

  test('says why before it asks, and records nothing when told no', async ({ page }) => {
    const finger = await createFinger(page);
    await finger.down();
    await expect(page.getByText('麦克风权限')).toBeVisible();
    await finger.lift();
    await page.getByRole('button', { name: '取消', exact: true }).click();
    await expect(page.getByText('开始录音失败，请检查麦克风权限')).toBeVisible();
  });
});
