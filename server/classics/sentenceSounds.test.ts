/*
 * Listens to sentences over the WebSocket as a client would and judges the frames that come back.
 * Each request opens its own connection, signs in with its first message and ends at the first
 * frame that is neither a start nor sound. The tests cover live sound followed by a stored file,
 * explanations with and without a teacher's remark, and positions that don't exist.
 */
import { once } from 'node:events';

import { WebSocket } from 'ws';

import { createServer, type RunningServer } from '../createServer';
import { signInTestUser } from '../testing/testUser';
import { readBooks } from './readBooks';

interface Frame {
  type: string;
  audio?: string;
  audioUrl?: string;
}

let server: RunningServer;
let token: string;
beforeAll(async () => {
  server = await createServer();
  token = (await signInTestUser(server, '13800000001')).tokens.accessToken;
});
afterAll(() => server.close());

/**
 * The message handler is in place before the connection opens, so no early frame is lost. It
 * closes the socket at the final frame, and that close is what lets the function return.
 */
async function listen(request: object): Promise<Frame[]> {
  const socket = new WebSocket(`${server.url.replace('http', 'ws')}/ws/classics/sentence-stream`);
  const frames: Frame[] = [];
  socket.on('message', (data) => {
    const frame = JSON.parse(String(data)) as Frame;
    frames.push(frame);
    if (!['started', 'audio'].includes(frame.type)) socket.close();
  });
  await once(socket, 'open');
  socket.send(JSON.stringify({ type: 'init', token, ...request }));
  await once(socket, 'close');
  return frames;
}

/**
 * Decodes before measuring, since base64 is longer than the sound it carries. Frames without audio
 * add nothing.
 */
const bytesOf = (frames: Frame[]) =>
  frames.reduce((sum, { audio = '' }) => sum + Buffer.from(audio, 'base64').length, 0);

test('a sentence is heard live the first time, and then as a file', async () => {
  const request = { slug: 'king-midas', chapterNumber: 1, paraIndex: 0, sentenceIndex: 4 };
  const live = await listen({ ...request, track: 'en' });
  expect([live[0], live.at(-1)]).toEqual([{ type: 'started' }, { type: 'done' }]);
  // Takes 32,000 bytes of live sound as one second, so 64,000 bytes would be 2.
  const seconds = bytesOf(live) / 32_000;
  expect(seconds).toBeGreaterThan(1);

  let stored: Frame[] = [];
  // The file need not be ready when the live sound ends, so the same request is repeated until the
  // answer is a stored file.
  while (stored.at(-1)?.type !== 'cached') stored = await listen({ ...request, track: 'en' });
  expect(stored).toHaveLength(1);
  const answer = await fetch(stored[0]!.audioUrl!);
  expect(answer.headers.get('content-type')).toBe('audio/mpeg');
  // Expects over 4000 bytes for each second heard live, so a file cut short is noticed: 2 seconds
  // need more than 8000.
  expect((await answer.arrayBuffer()).byteLength).toBeGreaterThan(seconds * 4000);

  const explained = await listen(request);
  expect(explained.at(-1)).toEqual({ type: 'done' });
});

test('says of a sentence first what it means, then what is written or known about it', async () => {
  const { paragraphs } = readBooks().find(({ slug }) => slug === 'king-midas')!.chapters[0]!;
  const [plain, noted] = paragraphs[0]!.sentences;
  expect([plain!.note, noted!.note]).toEqual([undefined, expect.any(String)]);
  // A fixed answer of 40 characters keeps the test independent of a real model and makes the
  // length of the sound predictable.
  const explain = jest.spyOn(server.mind, 'explainSentence').mockResolvedValue('好'.repeat(40));
  const request = { slug: 'king-midas', chapterNumber: 1, paraIndex: 0 };
  const known = bytesOf(await listen({ ...request, sentenceIndex: 0, track: 'ai' }));
  await listen({ ...request, sentenceIndex: 1, track: 'ai' });
  // Only the sentence without a remark is sent for explanation; the other has its note to read
  // out.
  expect(explain.mock.calls).toEqual([[{ en: plain!.en, zh: plain!.zh }]]);
  expect(known / 32_000).toBeGreaterThan(8);
});

// Each row spoils one field of a valid request. The error must be the sole frame, with no start
// before it.
test.each([{ slug: 'nobody' }, { chapterNumber: 9 }, { paraIndex: -1 }, { sentenceIndex: 99 }])(
  'a sentence that is not there is an error: %j',
  async (wrong) => {
    const request = { slug: 'king-midas', chapterNumber: 1, paraIndex: 0, sentenceIndex: 0 };
    expect(await listen({ ...request, ...wrong })).toMatchObject([{ type: 'error' }]);
  },
);
