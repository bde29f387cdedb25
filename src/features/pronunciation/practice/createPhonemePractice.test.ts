/*
 * Drives whole visits to the sound θ through the real practice, audio and database code, with
 * fakes for the player, microphone, files, network and clock. Each test gets a new database and
 * practice, moves the held clock by exact delays, and reports the end of a sound by hand, since
 * nothing really plays. Helpers answer listening drills and speak words, while the tests check the
 * steps, the stored progress and the recordings left behind. Where results are stored, the real
 * clock comes back before the outcome is read.
 */
import type { ScriptedPlayer } from '../../../../test/fakes/filePlayer';
import { createMemoryKeyValue } from '../../../../test/fakes/memoryKeyValue';
import type { ScriptedMicrophone } from '../../../../test/fakes/microphone';

import { apiClient } from '@/api';
import { createAudioPlayer, createPronunciationAssessment, createTTS } from '@/audio';
import { getPhonemeBySymbol } from '@/data/phonemes';
import { getPhonemeProgress, savePhonemeSessionResult } from '@/database/phonemeProgress';
import { getDatabase } from '@/database/databaseManager';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { recordingsFolder } from '@/platform/audio/wavFile';
import { files } from '@/platform/files/files';
import { useToastStore } from '@/stores/toastStore';
import { createUserStore } from '@/stores/userStore';

import { createPhonemePractice, type PhonemePractice } from './createPhonemePractice';

/**
 * The factories of jest.mock are hoisted above the imports and may only use outer variables whose
 * names begin with "mock".
 */
const mockPlayers: ScriptedPlayer[] = [];
let mockMicrophone: ScriptedMicrophone;
jest.mock('@/platform/audio/filePlayer', () => {
  const { createScriptedPlayer } = jest.requireActual('../../../../test/fakes/filePlayer');
  // push returns the new length, so length minus one is the index of the player just added.
  return { createFilePlayer: () => mockPlayers[mockPlayers.push(createScriptedPlayer()) - 1] };
});
jest.mock('@/platform/audio/pcmSource', () => ({
  createPcmSource: () =>
    (mockMicrophone = jest
      .requireActual('../../../../test/fakes/microphone')
      .createScriptedMicrophone()),
}));
jest.mock('@/platform/permissions/permissions', () => ({
  permissions: { get: async () => ({ granted: true }) },
}));
jest.mock('@/platform/appState/appState', () => ({
  appState: jest.requireActual('../../../../test/fakes/device').createFakeAppState(),
}));
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});
const mockUserStore = createUserStore('anna' as UserId, createMemoryKeyValue());
jest.mock('@/session', () => ({
  tryGetSession: () => ({ userId: 'anna' }),
  getUserStoreState: () => mockUserStore.getState(),
}));
jest.mock('@/audio', () => ({
  ...jest.requireActual('@/audio/sounds'),
  ...jest.requireActual('@/audio/createTTS'),
  ...jest.requireActual('@/audio/createAudioPlayer'),
  ...jest.requireActual('@/audio/createPronunciationAssessment'),
}));
jest.mock('@/quiz', () => ({
  ...{ feedbackCorrect() {}, feedbackWrong() {}, preloadQuizSounds() {} },
}));

const ANNA = 'anna' as UserId;
const THINK = getPhonemeBySymbol('θ')!;
const assess = jest.spyOn(apiClient, 'assessPronunciationOnce');
const report = jest.spyOn(apiClient, 'reportPhonemePracticeDone');
const download = jest.spyOn(globalThis, 'fetch');

let speech: ReturnType<typeof createTTS>;
let practice: PhonemePractice;
let close: () => void;

/**
 * The async variant lets promises settle between timers, so even pass(0) is enough for pending
 * work to go on.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const step = () => practice.store.getState().drillStep;
const drill = () => {
  const { session } = practice.store.getState();
  return session!.drills[session!.currentIndex]!;
};
const playing = () => (speech.getView().isPlaying ? speech.getView().currentMessageId : null);
/**
 * Index 0 is the first player made in the test, the one that speech plays through.
 */
async function endSound() {
  mockPlayers[0]!.report({ finished: true, playing: false });
  await pass(0);
}
const recordings = () => files.list(recordingsFolder());

beforeAll(() => files.ready());
beforeEach(async () => {
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockReturnValue();
  await createTestDatabase();
  // These three stay real, so asynchronous work that relies on them can go on while the clock is
  // held.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  useToastStore.getState().reset();
  mockPlayers.length = 0;
  // The file store outlives a test, so its audio cache is emptied before each one.
  files.delete(files.uriOf('cache', 'audio'));
  download.mockImplementation(async () => new Response(new Uint8Array([1, 2])));
  report.mockResolvedValue({ success: true });
  const made = {
    speech: (speech = createTTS()),
    assessment: createPronunciationAssessment(),
    recordings: createAudioPlayer(),
    // A fixed number makes the choice of drills repeatable.
    random: () => 0.9,
  };
  practice = createPhonemePractice(made);
  close = practice.open();
});
afterEach(() => {
  close();
  jest.useRealTimers();
});

async function start() {
  await practice.startFromIntro(THINK, getPhonemeBySymbol);
}

/** Answers the drill in view and gives what was played until then. */
async function listen(isRight = true): Promise<(string | null)[]> {
  const heard: (string | null)[] = [];
  const current = drill();
  // Comparing takes two rounds and identifying takes one. 800 ms covers the delay before a drill,
  // 500 or 400, as well as the pause between two words.
  while (step() !== 'choosing') {
    await pass(800);
    heard.push(playing());
    await endSound();
  }
  // Comparing isRight with isSame gives the button to press: for a wrong answer to different
  // words, false === false gives true, "the same".
  if (current.type === 'same_different') practice.selectSameDifferent(isRight === current.isSame);
  if (current.type === 'listen_identify')
    practice.selectOption(isRight ? current.correctIndex : 1 - current.correctIndex);
  return heard;
}

/**
 * Says one word into the microphone. The reply is queued before the recording starts, and its
 * entry "x" has no effect on the judging, which uses recognizedText and the score of "th"; ending
 * the recording is left to the caller.
 */
async function say(recognizedText: string, score: number) {
  assess.mockResolvedValueOnce({
    success: true,
    data: {
      ...{ pronunciationScore: 80, fluencyScore: 80, completenessScore: 80, accuracyScore: 70 },
      recognizedText,
      words: [
        { word: 'x', accuracyScore: 70, phonemes: [{ phoneme: 'th', accuracyScore: score }] },
      ],
    },
  });
  practice.startRecording();
  await pass(0);
  mockMicrophone.hear(1000, 1000);
}

test('leads through a session: listening, speaking, the stored result', async () => {
  await start();
  // One millisecond short of the delay before the first drill, to show that nothing sounds early;
  // 799 below does the same for the pause between words.
  await pass(499);
  expect(playing()).toBeNull();
  const first = drill();
  if (first.type !== 'same_different') throw new Error('The first drill is to compare');
  await pass(1);
  expect(playing()).toBe(`sd_w1_${first.word1.word}`);
  practice.selectSameDifferent(true); // too early
  await endSound();
  await pass(799);
  expect([step(), playing()]).toEqual(['playing_first', null]);
  await pass(1);
  expect([step(), playing()]).toEqual(['playing_second', `sd_w2_${first.word2.word}`]);
  await endSound();
  practice.selectSameDifferent(true);
  expect(practice.store.getState()).toMatchObject({ drillStep: 'feedback', isCorrect: true });

  // Drills 1 to 5 complete the six listening drills. Only the one at i = 1 is answered wrongly,
  // hence 5 correct of 6 in the stored progress. The second goNext finds the step no longer on
  // feedback and does nothing.
  for (let i = 1; i < 6; i++) {
    practice.goNext();
    practice.goNext(); // a second tap
    await listen(i !== 1);
  }
  // Four words are spoken, the last heard as "banana". The expected lastScore of 52.5 is three
  // words at an accuracy of 70 and one at 0; the scores listed here are those of θ alone.
  for (const [i, score] of [90, 50, 70, 80].entries()) {
    practice.goNext();
    await pass(400);
    const current = drill();
    if (current.type !== 'speak') throw new Error('The last drills are to speak');
    expect(step()).toBe('listen');
    await endSound();
    expect(step()).toBe('record');
    await say(i === 3 ? 'banana' : current.word.word, score);
    if (i === 0)
      await pass(3000); // ends by itself
    else practice.stopRecording();
    await pass(0);
    expect([i, step()]).toEqual([i, 'feedback']);
    // The recording of the previous word has gone by now, because moving on resets the assessment.
    expect(recordings()).toHaveLength(1);
  }
  practice.goNext();
  // Here the step is still on feedback while the results are being stored, so only the busy flag
  // keeps them from being stored and reported twice.
  practice.goNext();
  jest.useRealTimers();
  await new Promise((resolve) => setTimeout(resolve, 100));

  const { mode, session } = practice.store.getState();
  expect(mode).toBe('summary');
  expect(session?.results).toHaveLength(10);
  expect(recordings()).toHaveLength(0);
  expect(await getPhonemeProgress(ANNA, 'θ')).toMatchObject({
    ...{ practiceCount: 1, totalWordCount: 4, lastScore: (3 * 70) / 4 },
    ...{ listenTotalCount: 6, listenCorrectCount: 5 },
  });
  expect(mockUserStore.getState().todayStats.phonemePracticedCount).toBe(1);
  expect(report.mock.calls).toEqual([['θ']]);
});

// After three good sessions the drills are four for listening and five for speaking, instead of
// six and four for a new learner. The second start returns at once, as the first is still reading
// the progress.
test('asks for as much listening as the learner still needs', async () => {
  for (let i = 0; i < 3; i++) await savePhonemeSessionResult(ANNA, 'θ', [{ accuracyScore: 85 }]);
  await Promise.all([start(), start()]); // a second tap
  expect(
    practice.store
      .getState()
      .session?.drills.map(({ id }) => id)
      .join(),
  ).toBe('sd_0,sd_1,li_0,li_1,speak_0,speak_1,speak_2,speak_3,speak_4');
});

// A replay is still sounding when the learner moves on. It must be stopped, and its end must not
// be taken for that of the next drill's first word.
test('waits for the very word, not for a sound that still plays', async () => {
  await start();
  await listen();
  practice.playSDWord(1);
  await pass(0);
  expect(playing()).toMatch(/^sd_replay_/);
  practice.goNext();
  expect([step(), playing()]).toEqual(['playing_first', null]);
  await pass(400);
  expect([step(), playing()]).toEqual(['playing_first', expect.stringMatching(/^sd_w1_/)]);
});

test('lets the learner go on when no word can be heard, without counting it', async () => {
  // The download and the synthesis both have to fail, otherwise the word could still be heard.
  download.mockRejectedValue(new Error('offline'));
  jest.spyOn(apiClient, 'synthesizeSpeech').mockRejectedValue(new Error('offline'));
  await start();
  await pass(500);
  // The failed first word leads straight to choosing, without trying the second.
  expect(step()).toBe('choosing');
  expect(useToastStore.getState().current.top?.type).toBe('error');
  practice.selectSameDifferent(true);
  practice.goNext();
  // The answer was accepted, but a word remained unheard, so the drill leaves no result.
  expect(practice.store.getState().session).toMatchObject({ currentIndex: 1, results: [] });
});

test('shows the summary when the result could not be stored', async () => {
  await start();
  const session = practice.store.getState().session!;
  // With a single drill left in the session, the next goNext finishes it.
  practice.store.setState({ session: { ...session, drills: session.drills.slice(0, 1) } });
  await listen();
  // Dropped only now, so that the start could still read the progress and just the storing fails.
  await (await getDatabase()).execute('DROP TABLE phoneme_progress');
  practice.goNext();
  jest.useRealTimers();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(practice.store.getState().mode).toBe('summary');
});
