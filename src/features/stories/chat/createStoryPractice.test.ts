/*
 * Drives the story practice without a screen: each test opens a script, moves a fake clock and
 * reports by hand what becomes of the sounds. The practice is read through its store, the sounds
 * through the sources given to the scripted player, and the saved result through onFinished. The
 * variables for the practice and its close function are shared and set by open, so a test has to
 * call open before anything else.
 */
import type { ScriptedPlayer } from '../../../../test/fakes/filePlayer';

import { apiClient } from '@/api';
import type { EpisodeConfig, StoryScriptLine } from '@/api/stories';
import { createAudioPlayer } from '@/audio';
import { files } from '@/platform/files/files';

import { createStoryPractice, type EpisodeResult } from './createStoryPractice';
import type { QuestionOf } from './storyItems';

const mockPlayers: ScriptedPlayer[] = [];
jest.mock('@/platform/audio/filePlayer', () => {
  const { createScriptedPlayer } = jest.requireActual('../../../../test/fakes/filePlayer');
  // Stores the new player and returns it: the first push gives length 1, hence index 0.
  return { createFilePlayer: () => mockPlayers[mockPlayers.push(createScriptedPlayer()) - 1] };
});
// Only the real player is kept from the audio module; whatever else the practice needs from it is
// replaced here.
jest.mock('@/audio', () => ({
  ...jest.requireActual('@/audio/createAudioPlayer'),
  fetchUrlAhead: async () => {},
  // One address counts as already stored on the device, which makes the two kinds of sound
  // distinguishable.
  locateSound: (url: string) => (url === '/kept' ? 'file:kept.mp3' : url),
}));
jest.mock('@/platform/files/files', () => ({ files: { delete: jest.fn() } }));

const say = (line: string, audioUrl?: string): StoryScriptLine => ({
  ...{ type: 'dialogue', character: 'mia', line, audioUrl },
});
const TALK: QuestionOf<'conversation'> = {
  ...{ type: 'question', question_type: 'conversation', goal: 'Greet Mia', expected_answer: 'Hi' },
};
const CHOICE: QuestionOf<'choice'> = {
  ...{ type: 'question', question_type: 'choice', prompt: 'Who?', explanation: 'She said so.' },
  options: [
    { text: 'Mia', correct: true },
    { text: 'Zoe', correct: false },
  ],
};
const READ: QuestionOf<'pronunciation'> = {
  ...{ type: 'question', question_type: 'pronunciation', sentence: 'I am lost.' },
};
const GOOD = { achieved: true, score: 8, feedback: 'Nice!' };
const VOICE = 'file:spoken.wav';

const loadEpisode = jest.fn<Promise<EpisodeConfig>, []>();
const evaluate = jest.spyOn(apiClient, 'evaluateConversation');
/**
 * The async form also lets promises settle between the timers.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const results: EpisodeResult[] = [];
let practice: ReturnType<typeof createStoryPractice>;
let close: () => void;

async function open(script: StoryScriptLine[], title_audio_url?: string) {
  const config: EpisodeConfig = {
    ...{ episode_id: 'one', title: 'One', title_audio_url, script, learning_points: [] },
  };
  // The reply holds for one load only; a second start needs its own.
  loadEpisode.mockResolvedValueOnce(config);
  const [storyPlayer, voicePlayer] = [createAudioPlayer(), createAudioPlayer()];
  practice = createStoryPractice({
    ...{ episodeId: 'one', loadEpisode, storyPlayer, voicePlayer },
    onFinished: (result) => results.push(result),
  });
  close = practice.open();
  // No time passes, but the load settles and the first step of the script runs.
  await pass(0);
}
const now = () => practice.store.getState();
/**
 * Lines and answers appear as their text, other items as their type, so one string shows the whole
 * transcript in order.
 */
const shown = () =>
  now()
    .displayedItems.map((item) => ('line' in item ? item.line : item.type))
    .join(' ');
/**
 * Undefined until something has sounded, because the player is created on first use.
 */
const heard = () => mockPlayers[0]?.sources.join(' ');
const endSound = () => mockPlayers[0]!.report({ playing: false, finished: true });
const breakSound = () => mockPlayers[0]!.report({ playing: false, error: 'not found' });

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockReturnValue();
  // Both arrays are emptied in place, as the mock and onFinished hold on to these very objects.
  mockPlayers.length = results.length = 0;
  evaluate.mockReset().mockResolvedValue(GOOD);
  jest.mocked(files.delete).mockClear();
});
afterEach(() => {
  // A test may have closed the practice already, so closing twice must do no harm.
  close();
  jest.useRealTimers();
});

test('speaks the title, then every line after the one before, whatever becomes of its sound', async () => {
  await open([say('a', '/a'), say('b'), say('c', '/c'), say('d', '/d'), say('e', '/e')], '/title');
  await pass(60);
  mockPlayers[0]!.report({ position: 1 });
  // While the title is spoken no line is shown yet.
  expect([heard(), shown()]).toEqual(['/title', '']);
  endSound();
  // The pause after a finished sound is 300 ms: nothing at 299, the next line one later.
  await pass(299);
  expect(shown()).toBe('');
  await pass(1);
  expect([heard(), shown()]).toEqual(['/title /a', 'a']);

  endSound();
  await pass(300);
  expect(shown()).toBe('a b');
  await pass(999); // it has no sound: time to read it
  expect(shown()).toBe('a b');
  await pass(1);
  expect(shown()).toBe('a b c');

  breakSound();
  // A broken sound is treated like a missing one, with 1000 ms to read the line.
  await pass(999);
  expect(shown()).toBe('a b c');
  await pass(1);
  expect(shown()).toBe('a b c d');

  // A sound that reports no movement holds the story for at least 4999 ms, and is given up by
  // 6000.
  await pass(4999); // the sound doesn't move
  expect(shown()).toBe('a b c d');
  await pass(1001);
  expect(shown()).toBe('a b c d e');
  endSound();
  await pass(300);
  // The fifth line was the last, so the phase changes without any answer from the learner.
  expect(now()).toMatchObject({ phase: 'finished', progressCurrent: 5 });
  expect(results).toEqual([]); // nothing was answered
});

test('a sound that lies on the device and can not be played is thrown away', async () => {
  await open([say('a', '/kept'), say('b', '/b')]);
  expect([heard(), now().playingUrl]).toEqual(['file:kept.mp3', '/kept']);
  breakSound();
  // The file is deleted by its place on the device, while playingUrl keeps the address from the
  // script.
  expect(files.delete).toHaveBeenCalledWith('file:kept.mp3');
  await pass(1000);
  breakSound();
  // The second broken sound came from an address that isn't stored, so there is no file to delete.
  expect(files.delete).toHaveBeenCalledTimes(1);
});

test('a line that is played again takes the place of the one that sounds, and the story goes on after it', async () => {
  await open([say('a', '/a'), say('b', '/b'), say('c', '/c'), CHOICE, say('d')]);
  endSound();
  await pass(200);
  practice.replay('/a'); // in the pause before the next line
  // The replay began 200 ms into the pause of 300, and the next line now waits for its end,
  // however long that takes.
  await pass(2000);
  expect(shown()).toBe('a');
  endSound();
  await pass(300);
  expect(shown()).toBe('a b');
  practice.replay('/a'); // while a line is spoken
  endSound();
  await pass(300);
  // The line that was cut off by the replay isn't spoken again; the story goes on with the next.
  expect([heard(), shown()]).toEqual(['/a /a /b /a /c', 'a b c']);
  endSound();
  await pass(300);

  practice.replay('/c'); // while a question waits
  endSound();
  // The end of a replay doesn't move the story past an open question; only an answer does.
  await pass(5000);
  expect(shown()).toBe('a b c question');
  practice.handleOptionSubmit(CHOICE, CHOICE.options[0]!);
  await pass(1000);
  practice.replay('/c'); // it still sounds when the story would go on
  // 1000 + 1500 ms is the moment the next line would be due after an answer, but the replay holds
  // it back.
  await pass(1500);
  expect(shown()).toBe('a b c question evaluation');
  endSound();
  await pass(300);
  expect(shown()).toBe('a b c question evaluation d');
});

test('each question takes one answer, and the last one ends the episode with its result', async () => {
  // Neither this question type nor the item type 'song' is known; both are passed over and get no
  // answer.
  const unknown = { type: 'question', question_type: 'drawing' } as never;
  await open([TALK, unknown, { type: 'song' } as never, CHOICE, READ]);
  const first = practice.handleConversationSubmit(TALK, 'Hi Mia');
  // Sent while the first is still being judged, so it is dropped and its recording deleted.
  const second = practice.handleConversationSubmit(TALK, 'Hi again', VOICE);
  await Promise.all([first, second]);
  expect(evaluate).toHaveBeenCalledTimes(1);
  // The goal also serves as its description here, since the question has none of its own.
  expect(evaluate.mock.calls[0]![0]).toEqual({
    ...{ goal: 'Greet Mia', goal_description: 'Greet Mia', expected_answer: 'Hi' },
    ...{ user_answer: 'Hi Mia', difficulty_level: 'cet4' },
  });
  expect(files.delete).toHaveBeenCalledWith(VOICE);
  expect(shown()).toBe('question Hi Mia evaluation');
  // The verdict stays for 2000 ms, and the next item follows 500 ms later.
  await pass(1999);
  expect(now().currentQuestion).toBe(TALK);
  await pass(1);
  expect(now().currentQuestion).toBeNull();
  await pass(500);
  // The progress is the place in the script, so the two items passed over are counted: the choice
  // stands at index 3.
  expect(now()).toMatchObject({ currentQuestion: CHOICE, progressCurrent: 3, answerStep: 'open' });

  // Understood only now, while another question waits.
  await practice.handleConversationSubmit(TALK, 'Hello', VOICE);
  expect(evaluate).toHaveBeenCalledTimes(1);
  practice.handleOptionSubmit(CHOICE, CHOICE.options[1]!);
  // The first choice stands, though this one would be right.
  practice.handleOptionSubmit(CHOICE, CHOICE.options[0]!);
  await pass(2000);

  practice.handlePronunciationSubmit(READ, { score: 60, words: [] }, VOICE);
  practice.handlePronunciationSubmit(READ, { score: 10, words: [] });
  await pass(3000);
  expect(now().phase).toBe('finished');
  // Two of three answers are correct, which gives 2 stars here; a reading with 60 points counts as
  // correct. scriptIndex keeps the gap left by the unknown items.
  expect(results).toEqual([
    {
      ...{ episodeId: 'one', stars: 2 },
      answers: [
        { scriptIndex: 0, questionType: 'conversation', correct: true, score: 8 },
        { scriptIndex: 3, questionType: 'choice', correct: false },
        { scriptIndex: 4, questionType: 'pronunciation', correct: true, score: 60 },
      ],
    },
  ]);
});

test.each<[string, () => void]>([
  ['fails', () => evaluate.mockRejectedValueOnce(new Error('offline'))],
  ['is refused', () => evaluate.mockResolvedValueOnce(undefined)],
])(
  'an answer whose judgement %s leaves no trace; it can be sent again or skipped',
  async (_, fail) => {
    await open([TALK, say('a')]);
    fail();
    expect(await practice.handleConversationSubmit(TALK, 'Hi', VOICE)).toEqual({
      error: expect.any(Error),
    });
    expect(files.delete).toHaveBeenCalledWith(VOICE);
    // The answer is taken out of the transcript and the question is open again.
    expect([shown(), now().answerStep]).toEqual(['question', 'open']);
    practice.skipQuestion(TALK);
    // The second skip must not jump over the line that follows.
    practice.skipQuestion(TALK);
    // A skipped question has no verdict to read, so only the 500 ms remain, and no answer is
    // recorded.
    await pass(500);
    expect([shown(), now().answers]).toEqual(['question a', []]);
  },
);

test('nothing sounds while the microphone is open', async () => {
  await open([say('a', '/a'), READ]);
  endSound();
  await pass(300);
  practice.replay('/a');
  practice.setListening(true);
  // Opening the microphone also stops a sound that is already playing.
  expect(mockPlayers[0]!.status().playing).toBe(false);
  practice.replay('/a');
  practice.handlePlayVoiceMessage('d-0', VOICE);
  // Neither call was obeyed: no new source, and no second player, which the voice message would
  // have needed.
  expect([heard(), mockPlayers.length]).toEqual(['/a /a', 1]);
  practice.setListening(false);
  practice.replay('/a');
  expect(heard()).toBe('/a /a /a');
});

test('closed in the middle, it says and keeps nothing more', async () => {
  await open([TALK, say('a', '/a')]);
  void practice.handleConversationSubmit(TALK, 'Hi', VOICE);
  close();
  await pass(10_000);
  // The answer was shown at once, but the judgement that arrives after closing adds nothing.
  expect([shown(), heard()]).toEqual(['question Hi', undefined]);
  expect(files.delete).toHaveBeenCalledWith(VOICE);

  await open([say('a', '/a'), say('b', '/b')]);
  endSound();
  // Closed within the pause after a line, so its timer must not bring the next one.
  close();
  await pass(10_000);
  expect(shown()).toBe('a');
});

test('an episode that could not be loaded can be asked for again', async () => {
  await open([say('a')]);
  const error = new Error('offline');
  loadEpisode.mockRejectedValueOnce(error);
  await practice.handleStart();
  // A failed load leaves the phase at 'transition' and puts the error in the store.
  expect(now()).toMatchObject({ phase: 'transition', error });
  loadEpisode.mockResolvedValueOnce({ script: [say('b')] } as never);
  await practice.handleStart();
  // The new script starts from its beginning, and nothing of the earlier one is left in the
  // transcript.
  expect([now().phase, shown()]).toEqual(['playing', 'b']);
});
