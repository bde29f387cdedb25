/*
 * Drives the speech bench in the page: cached speech, streamed speech and the upload of a picture.
 * Before each test `watchSound` is put into the page, where it wraps the browser's audio and
 * WebSocket classes and counts in `window.sounds`. The test of streamed speech resets these
 * counts, plays a text and reads them back to judge how early the sound began and whether it had
 * gaps.
 */
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

test.beforeEach(async ({ page }) => {
  await signIn(page);
  // Has to come before `goto`, so that the classes are wrapped before the page's own scripts use
  // them. The function is sent as text, so it can't use anything from this module.
  await page.addInitScript(watchSound);
  await page.goto('/?screen=SpeechBench');
});

interface Sounds {
  /** Pieces of a stream that have arrived, and how many of them when the first was handed to the device. */
  arrived: number;
  /**
   * Stays undefined until the first buffer is started.
   */
  arrivedAtStart?: number;
  /** Buffers handed over too late, or not right behind the one before. */
  gaps: number;
  buffers: number;
  /** When the last buffer ends. */
  end: number;
}
declare global {
  interface Window {
    sounds: Sounds;
  }
}

/** Runs in the page: notes what reaches the loudspeaker, and when. */
function watchSound() {
  window.sounds = { arrived: 0, gaps: 0, buffers: 0, end: 0 };
  const { start } = AudioBufferSourceNode.prototype;
  // A start without a time counts as 0, which is late as soon as the context's clock has moved on.
  AudioBufferSourceNode.prototype.start = function (at = 0) {
    const { sounds } = window;
    // `??=` sets this at the first buffer and leaves it alone afterwards.
    sounds.arrivedAtStart ??= sounds.arrived;
    sounds.buffers++;
    // The first buffer has none before it, as `end` is still 0. After one that ends at 2.0, a
    // start at 2.00005 is within the tolerance, while 2.001 or 1.999 counts as a gap.
    if (at < this.context.currentTime || (sounds.end && Math.abs(at - sounds.end) > 1e-4))
      sounds.gaps++;
    sounds.end = at + this.buffer!.duration;
    start.call(this, at);
  };
  // The class to extend is looked up before the assignment, so this builds on the browser's own
  // WebSocket.
  window.WebSocket = class extends WebSocket {
    constructor(...address: ConstructorParameters<typeof WebSocket>) {
      super(...address);
      this.addEventListener('message', ({ data }) => {
        if (String(data).startsWith('{"type":"audio"')) window.sounds.arrived++;
      });
    }
  };
}

const bench = (page: Page, name: string) => page.getByRole('region', { name, exact: true });

test('speaks a text from the device the second time', async ({ page }) => {
  const requests: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/api/tts/synthesize')) requests.push(request.url());
  });
  const cached = bench(page, 'Speak, cached');
  await cached.getByLabel('Text').fill('Good morning!');
  for (let i = 0; i < 2; i++) {
    await cached.getByRole('button', { name: 'Speak' }).click();
    await expect(cached).toContainText('isPlaying: true');
    await expect(cached).toContainText('isFinished: true');
    await expect(cached).toContainText('error: null');
  }
  // Two rounds, one request: the second sound came from the device.
  expect(requests).toHaveLength(1);
  const cache = bench(page, 'Cache');
  await cache.getByRole('button', { name: 'Measure' }).click();
  await expect(cache).toContainText('"fileCount":1');
  await cache.getByRole('button', { name: 'Clear' }).click();
  await expect(cache).toContainText('totalSizeFormatted: "0 B"');
});

test('is heard as soon as the first sound comes, without a gap to its end', async ({ page }) => {
  const streamed = bench(page, 'Speak, streamed');
  const speak = streamed.getByRole('button', { name: 'Speak' });
  // A busy machine may keep the page from its work for a moment: a true fault is there every time.
  await expect(async () => {
    // Each attempt counts from zero, or the gaps of a failed one would spoil the next.
    await page.evaluate(() => {
      window.sounds = { arrived: 0, gaps: 0, buffers: 0, end: 0 };
    });
    await speak.click();
    await expect(streamed).toContainText('isPlaying: true');
    await expect(streamed).toContainText('isPlaying: false');
    const { arrivedAtStart, gaps, buffers } = await page.evaluate(() => window.sounds);
    // Makes sure that there were enough joins for the count of gaps to mean something.
    expect(buffers).toBeGreaterThan(20);
    // Sound that waited for the whole stream would start after far more pieces.
    expect(arrivedAtStart).toBeLessThanOrEqual(2);
    expect(gaps).toBe(0);
  }).toPass();
  await speak.click();
  await expect(streamed).toContainText('isPlaying: true');
  // Pressed while the text is playing, the same button stops it.
  await speak.click();
  await expect(streamed).toContainText('isPlaying: false');
});

test('sends a picture from the device, pressed to its size', async ({ page }) => {
  const buffer = await page.screenshot({ scale: 'css' });
  const pictures = bench(page, 'Pictures');
  await pictures.getByRole('button', { name: 'Choose' }).click();
  // Waits from before the click that opens the chooser, so the event can't be missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: '选择照片' }).click();
  await (await chooser).setFiles({ name: 'page.png', mimeType: 'image/png', buffer });
  await page.getByRole('button', { name: '选择照片 2' }).click();
  await expect(pictures).toContainText(`bytes: ${buffer.length}`);
  await pictures.getByRole('button', { name: 'Upload' }).click();
  await expect(pictures).toContainText('/uploads/feedback/');
});
