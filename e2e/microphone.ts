import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { join, SAMPLE_RATE, toWav } from '../server/speech/samples';
import { chooseVoice, speak } from '../server/speech/voices';

import { expect, type Page } from './test';

/** Lets the browser hear one sentence through its microphone, each time from the beginning. */
export function createMicrophone(sentence: string) {
  const sound = path.join(mkdtempSync(path.join(tmpdir(), 'microphone-')), 'sentence.wav');
  return {
    browserArgs: [
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-audio-capture=${sound}%noloop`,
      '--use-fake-ui-for-media-stream',
    ],
    /**
     * To be done before the browser opens, and again for another sentence. Gives its length. Each sentence is
     * followed by a pause.
     */
    async record(words = sentence, pauseMs = 0) {
      const parts: Int16Array[] = [new Int16Array(2 * SAMPLE_RATE)]; // the page needs a moment until it listens
      for await (const part of speak(words, chooseVoice('')))
        parts.push(part, new Int16Array((pauseMs * SAMPLE_RATE) / 1000));
      const samples = join(parts);
      writeFileSync(sound, toWav(samples));
      return { durationMs: (samples.length / SAMPLE_RATE) * 1000 };
    },
    /** Holds the pad of a chat, or the one named so, until the sentence is over. */
    async speak(page: Page, name = '按住 说话') {
      const pad = (await page.getByRole('button', { name }).boundingBox())!;
      const devtools = await page.context().newCDPSession(page);
      const touch = (type: 'touchStart' | 'touchEnd') =>
        devtools.send('Input.dispatchTouchEvent', {
          type,
          touchPoints: type === 'touchEnd' ? [] : [{ x: pad.x + 100, y: pad.y + 20 }],
        });
      await touch('touchStart');
      await expect(page.getByText('00:05')).toBeVisible();
      await touch('touchEnd');
    },
  };
}
