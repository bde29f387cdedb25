/*
 * Plays the ten rounds for the sound /ɔɪ/, from its card on the chart to the star it earns. The
 * browser's microphone is a WAV file: `say` first has `prepareToSay` write it with a synthetic
 * voice, then presses the record button. Rounds 1 to 6 are answered by clicks, rounds 7 to 10 by
 * speaking. Without an installed recognizer the test is skipped.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { isRecognizerInstalled } from '../server/speech/recognizer';
import { join, SAMPLE_RATE, toWav } from '../server/speech/samples';
import { chooseVoice, speak } from '../server/speech/voices';

import { signIn } from './signIn';
import { expect, type Page, test } from './test';

/**
 * Made while the module loads, because the browser's arguments below already need the path; the
 * recording itself is written later.
 */
const folder = mkdtempSync(path.join(tmpdir(), 'quillory-microphone-'));
const recording = path.join(folder, 'heard.wav');

// `%noloop` plays the file once. Otherwise Chromium would start it again at its end, and a long
// recording could hold the word twice.
test.use({
  expectedErrors: [/422/],
  browserArgs: [
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
    `--use-file-for-fake-audio-capture=${recording}%noloop`,
  ],
});
test.afterAll(() => rmSync(folder, { recursive: true }));

/** What the microphone hears when it opens next; the browser reads the file anew each time. */
async function prepareToSay(text: string) {
  // A new Int16Array is all zeros, which is silence: half a second before the word and four
  // seconds after it. An empty text leaves just these 4.5 seconds.
  const sounds: Int16Array[] = [new Int16Array(0.5 * SAMPLE_RATE)];
  if (text) for await (const sound of speak(text, chooseVoice(''))) sounds.push(sound);
  writeFileSync(recording, toWav(join([...sounds, new Int16Array(4 * SAMPLE_RATE)])));
}

/** What a learner says who makes /aɪ/ of /ɔɪ/. */
const NEIGHBOURS: Partial<Record<string, string>> = { oil: 'aisle', toy: 'tie', voice: 'vice' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('trains a sound from the chart to its star', async ({ page }) => {
  test.skip(!isRecognizerInstalled(), 'Nobody here understands speech');
  await signIn(page);
  await page.goto('/');
  await page.getByRole('tab', { name: '学习' }).click();
  await page.getByRole('tab', { name: '发音' }).click();
  const card = page.getByRole('button', { name: /^\/ɔɪ\/ 双元音/ });
  await card.click();
  await button(page, '开始练习').click();

  // The right answers of these rounds are 相同, 不同, 相同.
  for (let i = 1; i <= 3; i++) {
    await expect(page.getByText(`${i}/10`)).toBeVisible();
    await button(page, i === 2 ? '不同' : '相同').click();
    await expect(page.getByRole('status')).toContainText('答对了');
    await button(page, '继续').click();
  }
  // Takes the first option with a sound between slashes, right or wrong; the round just has to go
  // on.
  for (let i = 4; i <= 6; i++) {
    await expect(page.getByText(`${i}/10`)).toBeVisible();
    const option = page.getByRole('button', { name: /\/.+\// }).first();
    // Not before the word has been heard.
    await expect(async () => {
      // An attempt may come too early, so it is repeated; once 继续 shows, the option isn't clicked
      // again.
      if (!(await button(page, '继续').isVisible())) await option.click({ timeout: 1000 });
      await expect(button(page, '继续')).toBeVisible({ timeout: 500 });
    }).toPass();
    await button(page, '继续').click();
  }

  const say = async (text: string) => {
    await prepareToSay(text);
    await button(page, '点击开始录音').click();
  };
  const verdict = page.getByRole('status');
  await expect(page.getByText('7/10')).toBeVisible();
  await say(''); // and waits until the time is up
  await expect(page.getByRole('alert')).toHaveText(/没听清/);
  // Neither the silence nor the wrong word uses up a round, so the loop below still starts at 7.
  await say('banana');
  await expect(verdict).toContainText('好像不是这个词');
  await button(page, '再试一次').click();
  for (let i = 7; i <= 10; i++) {
    await expect(page.getByText(`${i}/10`)).toBeVisible();
    const word = await page.getByRole('heading').innerText();
    const neighbour = NEIGHBOURS[word];
    // The near miss comes first and has to be told which sound to aim at. The `s` flag lets `.*`
    // run across line breaks.
    if (neighbour) {
      await say(neighbour);
      await expect(verdict).toContainText(/继续加油.*目标音素 \/ɔɪ\/ — 试试/s);
      await button(page, '再试一次').click();
    }
    await say(word);
    // Words without a neighbour needn't be praised: it is enough that the recording can be played
    // back.
    await expect(verdict).toContainText(neighbour ? /完美|很棒|不错/ : '播放我的录音');
    if (i < 10) await button(page, '继续').click();
  }
  await button(page, '完成').click();

  await expect(page.getByText('练习完成！')).toBeVisible();
  // Leaves the number of right answers open, since rounds 4 to 6 were not chosen for being right.
  await expect(page.getByText('/6 答对')).toBeVisible();
  await button(page, '返回').click();
  await expect(card.getByRole('img')).toHaveAccessibleName(/[1-5]\/5/);
});
