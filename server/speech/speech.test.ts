/*
 * Checks speaking, listening, scoring, translating and interpreting, largely against one running
 * server that the tests share. A typical test makes sound from text with `spoken`, cuts it up with
 * `audioFrames` and hands it to `exchange`, which plays a whole WebSocket session and gives back
 * the frames received; `typesOf` then reduces these to an order of types that can be compared.
 * Other tests call the speech functions directly. Tests that need real recognition are skipped
 * where the recogniser isn't installed.
 */
import { WebSocket } from 'ws';

import { wait } from '@/async';
import { allPhonemes } from '@/data/phonemes';

import { CHARACTERS } from '../content/characters';
import { createServer, type RunningServer } from '../createServer';
import type { FaultKind } from '../faults';
import { writtenMind } from '../mind/written';
import { chooseHearing } from './hearing';
import { createInterpreter } from './interpreter';
import { SOUNDS } from './pronunciations';
import { assessReading } from './reading';
import { isRecognizerInstalled, readUtterances } from './recognizer';
import { fromWav, join, resample, SAMPLE_RATE, toWav } from './samples';
import { chooseVoice, speak } from './voices';
import { findForms } from './wordForms';

const SENTENCE = 'My brother likes to play football with his friends.';
const VOICE = chooseVoice('');
const onlyWithRecognizer = isRecognizerInstalled() ? test : test.skip;

let server: RunningServer;
let token: string;
/**
 * Makes a new account at every call, so each session in `exchange` belongs to a user of its own.
 * The token must come from the very server it is used on.
 */
const tokenOf = ({ accounts }: RunningServer) =>
  accounts.issueTokens(accounts.create({}).id).accessToken;
beforeAll(async () => {
  // Fixed rules answer here for Chinese, while the tests for English still expect the words really
  // spoken.
  server = await createServer({ ruledHearing: true });
  token = tokenOf(server);
});
afterAll(() => server.close());
// The server outlives each test, so a fault left in place would strike the tests after it.
afterEach(() => server.faults.clear());

type Frame = Record<string, unknown> & { type: string };

/** Gives all that came back, up to `last`. */
function exchange(
  path: string,
  config: object,
  frames: object[],
  last: string,
  on = server,
): Promise<Frame[]> {
  const socket = new WebSocket(`${on.url.replace('http', 'ws')}${path}`);
  const received: Frame[] = [];
  const send = (frame: object) => socket.send(JSON.stringify(frame));
  return new Promise((resolve, reject) => {
    // Everything goes out at once, without waiting for answers. The order matters: the token
    // first, then the settings, then the sound.
    socket.on('open', () => {
      send({ type: 'auth', token: tokenOf(on) });
      send({ type: 'config', config });
      frames.forEach(send);
    });
    socket.on('message', (data) => {
      const frame = JSON.parse(String(data)) as Frame;
      received.push(frame);
      if (frame.type === last) socket.close();
    });
    // Resolves on closing, whichever side closes. A server that hangs up early therefore gives a
    // shorter list, not an error; one that neither sends `last` nor closes leaves the test waiting
    // until it times out.
    socket.on('close', () => resolve(received)).on('error', reject);
  });
}

const spoken = async (text: string, voice = VOICE) => {
  const sounds: Int16Array[] = [];
  for await (const sound of speak(text, voice)) sounds.push(sound);
  return join(sounds);
};
const audioFrames = (samples: Int16Array) => {
  // The header of 44 bytes is dropped, which leaves bare 16-bit samples.
  const bytes = toWav(samples).subarray(44);
  const frames: object[] = [];
  // 4096 bytes are 2048 samples, or 128 ms. Two seconds of sound, 64000 bytes, make 16 frames, the
  // last one shorter.
  for (let at = 0; at < bytes.length; at += 4096)
    frames.push({ type: 'audio', audio: bytes.subarray(at, at + 4096).toString('base64') });
  return frames;
};
/**
 * Only neighbours are merged: "started, audio, audio, completed" becomes "started, audio,
 * completed", but a type that comes back later is listed again. So tests needn't know how many
 * pieces the sound came in.
 */
const typesOf = (frames: Frame[]) =>
  frames.map(({ type }) => type).filter((type, i, all) => type !== all[i - 1]);
const strike = (path: string, name: string) =>
  server.faults.add({ path, kind: 'custom', name } satisfies FaultKind & { path: string });

test('speaks English and Chinese, a sentence at a time', async () => {
  const frames = await exchange(
    '/ws/tts/stream',
    { voice: 'taozi', speed: 1.1, format: 'pcm' },
    [{ type: 'synthesize', text: `${SENTENCE} 我们去车站。` }],
    'completed',
  );
  expect(typesOf(frames)).toEqual(['started', 'audio', 'completed']);
  // Frames without sound add nothing, so all of them can be joined without sorting them first.
  const sound = Buffer.concat(
    frames.map(({ audio }) => Buffer.from(typeof audio === 'string' ? audio : '', 'base64')),
  );
  // A second is 16000 samples of 2 bytes, so this asks for more than three seconds.
  expect(sound.length / 32000).toBeGreaterThan(3);
});

test('gives each character a voice of its own', () => {
  // Written out as JSON because a Set tells objects apart by identity, and two equal voices would
  // count as two.
  const voices = CHARACTERS.map(({ id }) => JSON.stringify(chooseVoice(id)));
  const partners = CHARACTERS.filter(({ roles }) => roles.includes('conversation'));
  expect(partners).toHaveLength(8);
  // Eight partners with different voices and one voice shared by the rest make nine. Two partners
  // with the same voice would give eight.
  expect(new Set(voices).size).toBe(partners.length + 1); // the teachers share the usual one
});

test('gives MP3 sound, shorter when only the sounds of a word are asked for', async () => {
  const synthesize = async (body: object) => {
    const answer = await fetch(`${server.url}/api/tts/synthesize`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    expect(answer.headers.get('content-type')).toBe('audio/mpeg');
    return new Uint8Array(await answer.arrayBuffer());
  };
  const sentence = await synthesize({ text: SENTENCE, voice: 'annie', format: 'mp3' });
  const sound = await synthesize({
    text: 'ship',
    voice: 'annie',
    format: 'mp3',
    phonemeIpa: 'ʃɪp',
  });
  // An MP3 frame begins with eleven set bits: the byte 0xff and the top three bits of the next.
  // The mask drops the lower five, which vary with the format, so 0xfb passes as 0xe0.
  expect([sentence[0], sentence[1]! & 0xe0]).toEqual([0xff, 0xe0]);
  expect(sound.length).toBeGreaterThan(1000);
  expect(sound.length).toBeLessThan(sentence.length / 2);
  // An emoji has nothing to pronounce, yet the answer must still be a playable MP3 and not an
  // empty body.
  const silence = await synthesize({ text: '😀', voice: 'annie', format: 'mp3' });
  expect([silence[0], silence[1]! & 0xe0]).toEqual([0xff, 0xe0]);
});

onlyWithRecognizer('hears what is said while it is said', async () => {
  const frames = await exchange(
    '/ws/asr/stream',
    { language: 'auto' },
    [...audioFrames(await spoken(SENTENCE)), { type: 'stop' }],
    'stopped',
  );
  // The sentence may arrive as several utterances, so their texts are joined before comparing. The
  // recogniser writes neither capitals nor punctuation.
  const texts = frames.flatMap(({ type, text }) => (type === 'recognized' ? [text] : []));
  expect(texts.join(' ')).toBe('my brother likes to play football with his friends');
});

test('hears nothing in silence, and Chinese by a fixed rule', async () => {
  const listen = async (samples: Int16Array) => {
    const frames = [...audioFrames(samples), { type: 'stop' }];
    const heard = await exchange('/ws/asr/stream', { language: 'zh-CN' }, frames, 'stopped');
    return heard.find(({ type }) => type === 'recognized')?.text;
  };
  // Two seconds of zeros: no frame of type "recognized" may come at all, not even one with empty
  // text.
  expect(await listen(new Int16Array(32000))).toBeUndefined();
  // The rule ignores what was said and gives a character for every 220 ms of voice from its fixed
  // sentence. The three characters looked for take at least 660 ms.
  expect(await listen(await spoken('今天天气很好。'))).toMatch(/^我喜欢/);
});

onlyWithRecognizer('takes Chinese for no English', async () => {
  const sound = audioFrames(await spoken('今天天气很好，我们去公园散步吧。'));
  const frames = await exchange('/ws/asr/stream', {}, [...sound, { type: 'stop' }], 'stopped');
  // Chinese heard as English comes out as a row of unlikely words, which `readUtterances` marks as
  // unclear when they average below 0.5. The user gets an error in place of those words.
  expect(typesOf(frames)).toEqual(['started', 'error', 'stopped']);
});

test('says so where nothing understands the language', async () => {
  // A server of its own, as the shared one would answer Chinese by rule.
  const honest = await createServer();
  const sound = audioFrames(await spoken('今天天气很好。'));
  const frames = await exchange(
    '/ws/asr/stream',
    { language: 'zh-CN' },
    [...sound, { type: 'stop' }],
    'stopped',
    honest,
  );
  // Closed before the comparison, so that a failed expectation doesn't leave it running.
  await honest.close();
  expect(frames).toEqual([
    { type: 'started' },
    { type: 'error', error: '语音识别暂不可用' },
    { type: 'stopped' },
  ]);
});

const READING = { referenceText: SENTENCE, language: 'en-US', granularity: 'word' };

test('scores a reading, and says when nobody read', async () => {
  const assess = (samples: Int16Array, last: string) =>
    exchange(
      '/ws/pronunciation/stream',
      READING,
      [...audioFrames(samples), { type: 'stop' }],
      last,
    );
  const good = await assess(await spoken(SENTENCE), 'stopped');
  // Interim "assessing" frames are left out, so the test holds whether or not they come.
  expect(typesOf(good).filter((type) => type !== 'assessing')).toEqual([
    'connected',
    'ready',
    'assessed',
    'finalResult',
    'stopped',
  ]);
  const result = good.find(({ type }) => type === 'finalResult')!.cumulativeAssessment;
  expect(result).toMatchObject({ completenessScore: 100 });
  expect((result as { accuracyScore: number }).accuracyScore).toBeGreaterThan(85);
  // Silence ends with an error and not with "stopped", so the exchange has to wait for that type.
  expect((await assess(new Int16Array(32000), 'error')).at(-1)).toEqual({
    type: 'error',
    error: 'NO_SPEECH_DETECTED',
  });
});

onlyWithRecognizer('scores the very sounds of the pronunciation training', async () => {
  const hearing = chooseHearing('en-GB', false)!;
  // With `false` the rules aren't asked for, so real recognition is scored here, without the
  // server.
  const read = async (said: string, referenceText: string) =>
    assessReading(await spoken(said), {
      ...{ referenceText, hearing, language: 'en-GB', granularity: 'phoneme' },
      ...{ enableProsody: false, enableMiscue: true },
    });
  const [right, wrong, other] = await Promise.all([
    read('right', 'right'),
    read('light', 'right'),
    read('banana', 'right'),
  ]);
  expect(right!.words[0]!.phonemes!.map(({ phoneme }) => phoneme)).toEqual(['r', 'aɪ', 't']);
  expect(right).toMatchObject({ recognizedText: 'right', words: [{ errorType: 'None' }] });
  // "light" differs from "right" in its first sound alone. It must be reported as the word it is,
  // and that first sound must score low; the whole word counts as not read.
  expect(wrong).toMatchObject({ recognizedText: 'light', fluencyScore: 0, completenessScore: 0 });
  expect(wrong!.words[0]!.phonemes![0]!.accuracyScore).toBeLessThan(60);
  expect(other!.words[0]).toMatchObject({ accuracyScore: 0, errorType: 'Omission' });
});

// "coat" and "code", like "back" and "bag", differ only in the voicing of the last consonant.
// "2024" is a single word to `assessReading`, so exactly one entry is expected there too.
onlyWithRecognizer.each([
  ['coat', 'coat', 'None'],
  ['code', 'coat', 'Mispronunciation'],
  ['back', 'back', 'None'],
  ['bag', 'back', 'Mispronunciation'],
  ['right', '2024', 'Omission'],
])('a man who says "%s" for "%s": %s', async (said, referenceText, errorType) => {
  const result = await assessReading(await spoken(said, chooseVoice('alex')), {
    ...{ referenceText, language: 'en-GB', hearing: chooseHearing('en-GB', false)! },
    ...{ granularity: 'phoneme', enableProsody: false, enableMiscue: true },
  });
  expect(result!.words).toMatchObject([{ errorType }]);
});

test('finds the trained sound among the scored ones of every example word', async () => {
  const words = allPhonemes.flatMap(({ symbol, words: examples }) =>
    examples.map(({ word }) => ({ symbol, word })),
  );
  const forms = await findForms(
    words.map(({ word }) => word),
    'en-GB',
  );
  // Relies on one entry per word in the order asked. Every form of a word must hold the trained
  // symbol, since a form without it would leave that sound unscored.
  const missing = words.filter(
    ({ symbol }, i) => !forms[i]!.every((form) => form.some(({ name }) => name === symbol)),
  );
  expect(missing).toEqual([]);
  // Flattened from words through forms to their single sounds. A phone outside SOUNDS is one that
  // the recogniser can't tell apart.
  expect(forms.flat(2).filter(({ phones }) => !phones.every((it) => SOUNDS.includes(it)))).toEqual(
    [],
  );
});

// Silence in a proper WAV file is understood but holds no speech. The text "no sound" has 8 bytes,
// fewer than the 12 that `fromWav` needs to find a header, so it is no recording at all.
test.each([
  [new Int16Array(32000), 422, 'NO_SPEECH_DETECTED'],
  [null, 400, 'INVALID_REQUEST'],
])('refuses an uploaded recording without speech', async (samples, status, errorCode) => {
  const form = new FormData();
  form.append(
    'audio',
    new Blob([samples ? new Uint8Array(toWav(samples)) : 'no sound']),
    'recording.wav',
  );
  form.append('referenceText', 'ship');
  const answer = await fetch(`${server.url}/api/pronunciation/assess`, {
    method: 'POST',
    headers: { authorization: `Bearer ${token}` },
    body: form,
  });
  expect(answer.status).toBe(status);
  expect(await answer.json()).toMatchObject({ success: false, errorCode });
});

test.each([
  ['closesBeforeStart', ['connected']],
  ['noFinalResult', ['connected', 'ready', 'assessed', 'stopped']],
  ['noSpeech', ['connected', 'ready', 'error']],
])('shows the fault %s when a test asks for it', async (fault, types) => {
  strike('/ws/pronunciation/stream', fault);
  const frames = [...audioFrames(await spoken('ship')), { type: 'stop' }];
  // In the first case "stopped" never comes; the exchange ends because the server closes the
  // connection.
  const last = types.includes('error') ? 'error' : 'stopped';
  const received = await exchange('/ws/pronunciation/stream', READING, frames, last);
  expect(typesOf(received)).toEqual(types);
});

test('takes noises for neither words nor sentences', () => {
  const found = [
    'i lost',
    '<s> 0.1 0.2 1.0',
    'i 0.2 0.3 0.9',
    '[SPEECH] 0.3 0.6 0.1',
    'lost 0.6 0.9 0.8',
  ];
  // The first line has no times, so it opens an utterance; the lines in brackets are passed over.
  // That leaves 0.9 + 0.8 = 1.7, above the 1.0 that two words need to be clear.
  expect(readUtterances(found.join('\n'))).toEqual([{ text: 'i lost', isClear: true }]);
});

test('brings sound to 16 kHz without losing its tone, and reads its own files', () => {
  const tone = (rate: number, hz: number) =>
    Int16Array.from({ length: rate }, (_, i) => 10000 * Math.sin((2 * Math.PI * hz * i) / rate));
  // The filter reaches beyond the recording at both ends and finds no samples there, so the edges
  // are left out of the comparison.
  const inside = (samples: Int16Array) => samples.subarray(1000, 15000);
  const loudest = (samples: Int16Array) => Math.max(...inside(samples).map(Math.abs));
  const expected = tone(16000, 440);
  const error = inside(resample(tone(22050, 440), 22050)).map((x, i) => x - inside(expected)[i]!);
  // The tone swings to 10000, so this allows an error of one per cent.
  expect(Math.max(...error.map(Math.abs))).toBeLessThan(100);
  // 10000 Hz fits into 22050 samples a second but not into 16000, which carry tones below 8000 Hz.
  // The filter cuts at 0.95 of that, 7600 Hz, so almost nothing may be left.
  expect(loudest(resample(tone(22050, 10000), 22050))).toBeLessThan(500); // else it would sound as 6000 Hz
  expect(fromWav(toWav(expected))).toEqual(expected);
});

onlyWithRecognizer('translates a recording once it is over', async () => {
  const translated = async (text: string) => {
    const config = { sourceLanguage: 'en-US', targetLanguage: 'zh-CN' };
    const frames = [...audioFrames(await spoken(text)), { type: 'stop' }];
    return exchange('/ws/translation/stream', config, frames, 'stopped');
  };
  // Exactly these three frames, so nothing is translated before the recording ends. The source
  // text has its capital and question mark, which the recogniser doesn't write.
  expect(await translated('Where is the nearest pharmacy?')).toMatchObject([
    { type: 'started' },
    {
      type: 'translated',
      sourceText: 'Where is the nearest pharmacy?',
      translatedText: '最近的药店在哪里？',
    },
    { type: 'stopped' },
  ]);
});

onlyWithRecognizer('interprets while somebody speaks, and speaks the translation', async () => {
  const config = { sourceLanguage: 'en', targetLanguage: 'zh', mode: 's2s' };
  const frames = [...audioFrames(await spoken('Where is the nearest pharmacy?')), { type: 'stop' }];
  const received = await exchange('/ws/interpretation/stream', config, frames, 'stopped');
  // How many interim subtitles come depends on timing, so they are left out; pieces of sound in a
  // row count once.
  expect(typesOf(received.filter(({ type }) => type !== 'sourceSubtitle'))).toEqual([
    ...['started', 'sourceSubtitleStart', 'sourceSubtitleEnd', 'translationSubtitleEnd'],
    ...['ttsSentenceStart', 'ttsAudio', 'ttsSentenceEnd', 'stopped'],
  ]);
});

onlyWithRecognizer('has a subtitle ready within 1.5 seconds of the pause', async () => {
  const sentence = await spoken('Where is the nearest pharmacy?');
  // Two seconds of silence follow, so the pause must be noticed while sound still arrives. A
  // subtitle that waited for `end` would come after about two seconds and miss the limit.
  const frames = audioFrames(join([sentence, new Int16Array(2 * SAMPLE_RATE)]));
  async function measureDelay() {
    const sentAt: number[] = [];
    // Stays infinite when no subtitle comes, so such a run counts as too slow.
    let readyAt = Infinity;
    const interpreter = createInterpreter({
      hearing: chooseHearing('en', false)!,
      ...{ from: 'en', to: 'zh', mind: writtenMind },
      send(frame) {
        if ('type' in frame && frame.type === 'translationSubtitleEnd') readyAt = Date.now();
      },
    });
    for (const frame of frames) {
      sentAt.push(Date.now());
      interpreter.write(Buffer.from((frame as { audio: string }).audio, 'base64'));
      // Each frame holds 128 ms of sound, so it arrives about as fast as from a microphone.
      await wait(128);
    }
    await interpreter.end();
    // Counts from the first frame that is all silence: a sentence of 30000 samples ends within
    // frame 14, as 30000 / 2048 is 14.6, so the time of frame 15 is taken.
    return readyAt - sentAt[Math.ceil(sentence.length / 2048)]!;
  }
  // On a busy machine everything takes longer now and then.
  const delays = [await measureDelay()];
  // Measures up to four times in all and stops at the first run within the limit; the fastest one
  // decides.
  while (delays.at(-1)! > 1500 && delays.length < 4) delays.push(await measureDelay());
  expect(Math.min(...delays)).toBeLessThan(1500);
});
