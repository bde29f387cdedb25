/*
 * Plays half an hour of interpreted speech in a short time and limits the growth of the heap, the
 * longest task and what is read back from blobs. A script put in before the page loads replaces
 * the audio node, and a routed socket stands in for the server. The test then feeds sound through
 * window.hear and subtitles through say. Both work only after listening has begun, because the
 * node and the socket come into being then.
 */
import type { WebSocketRoute } from '@playwright/test';

import { measureLongestTask } from './pageThread';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

declare global {
  interface Window {
    /** Lets the microphone hear so many chunks at once. */
    hear(chunks: number): void;
    /**
     * The total size of the blobs on which arrayBuffer() has been called since the page loaded.
     */
    bytesRead: number;
  }
}

/** With 28 chunks each, and 63 before the first, they are half an hour. */
const SENTENCES = 500;

test.use({
  browserArgs: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
});

/** Runs in the page: a microphone that hears half an hour in a few seconds, and a look at what is read back. */
function hurryMicrophone() {
  window.bytesRead = 0;
  const { arrayBuffer } = Blob.prototype;
  // A plain function, not an arrow, because this has to be the blob. It is counted and then handed
  // on to the kept original.
  Blob.prototype.arrayBuffer = function () {
    window.bytesRead += this.size;
    return arrayBuffer.call(this);
  };
  type Listener = (event: { data: ArrayBuffer | null }) => void;
  // Extending a real audio node lets the page connect it like any other. Further constructor
  // arguments, such as the name of the processor, are ignored.
  class HurriedNode extends GainNode {
    readonly port = {
      onmessage: null as Listener | null,
      // Whatever the page posts is answered at once with null in place of sound.
      postMessage() {
        this.onmessage?.({ data: null });
      },
    };
    constructor(context: BaseAudioContext) {
      super(context);
      // Belongs to the node created last. It does not exist before the first one, so the test
      // waits for the listening state before it calls it.
      window.hear = (chunks) => {
        for (let i = 0; i < chunks; i++)
          this.port.onmessage?.({ data: new Int16Array(2048).fill(1000).buffer });
      };
    }
  }
  window.AudioWorkletNode = HurriedNode as unknown as typeof AudioWorkletNode;
}

/** Plays the server; gives what it says about one sentence. */
async function playServer(page: Page) {
  // Set when the page opens its socket; say() cannot be used earlier.
  let socket: WebSocketRoute;
  await page.routeWebSocket(/interpretation/, (opened) => {
    socket = opened;
    opened.onMessage((message) => {
      const { type } = JSON.parse(String(message)) as { type: string };
      if (type === 'config') opened.send('{"type":"started"}');
      if (type === 'stop') opened.send('{"type":"stopped"}');
    });
  });
  return (sentence: number) => {
    const say = (frame: object) => socket.send(JSON.stringify(frame));
    const text = `This is sentence ${sentence} of a lecture about the long history of printing.`;
    // Sentence 2 runs from 7200 to 10200 and sentence 3 starts at 10800. In milliseconds, 500
    // steps of 3600 make 1,800 seconds, the half hour.
    say({ type: 'sourceSubtitleStart', startTime: sentence * 3600 });
    // Sends the growing beginnings of the sentence, as a recogniser does while somebody is still
    // speaking; the full text follows with the end.
    for (const length of [10, 30, 50]) say({ type: 'sourceSubtitle', text: text.slice(0, length) });
    say({ type: 'sourceSubtitleEnd', text, endTime: sentence * 3600 + 3000 });
    say({ type: 'translationSubtitleEnd', text: `这是印刷史讲座的第${sentence}句话。` });
  };
}

async function measureHeap(page: Page): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  // A second round also frees what only became collectable through the first.
  for (let i = 0; i < 2; i++) await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize;
}

test('half an hour of speech neither fills the memory nor holds up the page', async ({ page }) => {
  await page.addInitScript(hurryMicrophone);
  const say = await playServer(page);
  await signIn(page);
  await page.goto('/?screen=Translation');
  await page.getByRole('tab', { name: '同声传译' }).click();
  await page.getByRole('button', { name: '开始听译' }).click();
  await expect(page.getByText('听译中')).toBeVisible();
  await page.evaluate(() => window.hear(63));
  await page.waitForTimeout(1000);

  const before = await measureHeap(page);
  for (let sentence = 1; sentence <= SENTENCES; sentence++) {
    // Ten sentences' worth of sound in one call: 10 × 28 = 280 chunks. Fifty such calls give
    // 14,000 chunks, and with the 63 before them half an hour at 16,000 samples a second.
    if (sentence % 10 === 0) await page.evaluate(() => window.hear(280));
    say(sentence);
  }
  await expect(page.getByText(`第${SENTENCES}句话`)).toBeVisible();
  await page.waitForTimeout(2000); // the files are written beside the page
  expect((await measureHeap(page)) - before).toBeLessThan(20e6);

  const devTools = await page.context().newCDPSession(page);
  // Makes the processor four times slower, so that work growing with the length of the record
  // shows up.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // A busy machine may slow the page down for a moment: a true fault is there every time.
  await expect(async () => {
    const longest = await measureLongestTask(page, async () => {
      for (let i = 1; i <= 4; i++) {
        say(SENTENCES + i);
        await page.waitForTimeout(500);
      }
    });
    expect(longest).toBeLessThan(50);
  }).toPass();

  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  // Taken just before stopping. The equal number afterwards means that finishing has read no blob
  // back through arrayBuffer().
  const readBefore = await page.evaluate(() => window.bytesRead);
  const finishing = await measureLongestTask(page, async () => {
    await page.getByRole('button', { name: '停止听译' }).click();
    await expect(page.getByRole('button', { name: '开始听译' })).toBeVisible();
    await page.waitForTimeout(500);
  });
  expect(finishing).toBeLessThan(200);
  expect(await page.evaluate(() => window.bytesRead)).toBe(readBefore);

  await page.getByRole('button', { name: '同传记录' }).click();
  // The space after the 1 keeps out sentences 10, 100 and the like.
  const record = page.getByRole('button', { name: /This is sentence 1 / });
  await expect(record).toBeVisible();
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await expect(async () => {
    const longest = await measureLongestTask(page, async () => {
      await record.click();
      await expect(page.getByText('原始录音')).toBeVisible();
      await page.waitForTimeout(1000);
    });
    // Goes back before the limit is checked, so that a failed attempt leaves the list open for the
    // next one.
    await page.getByRole('button', { name: '返回' }).click();
    expect(longest).toBeLessThan(50);
  }).toPass();
});
