/*
 * Mounts single exercises in a small host and plays them through with taps, faked time, scripted
 * sound players and a scripted pronunciation judge. Tests steer three things: synthesizeSpeech
 * resolves or rejects to give sound or none, mockReading delivers a score or an error to the part
 * being read aloud, and pass moves the clock through the pauses. What comes back is read from the
 * screen and from onAnswer. Players, mocks and the refusal flag are shared by the module, so
 * beforeEach has to reset them; the mocked modules stay for the whole run.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StrictMode, useRef, useState } from 'react';

import type { ScriptedPlayer } from '../../../../test/fakes/filePlayer';
import { renderScreen } from '../../../../test/screens';

import { apiClient, type PronunciationResult } from '@/api';
import { files } from '@/platform/files/files';
import { useTheme } from '@/theme';

import { EXERCISE_BANK, type ExerciseItem, type ExerciseQuestion } from '../bank';
import { createStyles } from '../exerciseStyles';
import { findView } from './viewTable';

/**
 * Players in the order in which they were created, so that a test can reach the latest one. The
 * "mock" prefix here and below is required: jest lifts jest.mock above the other code and lets its
 * factories refer to outer variables only under such names.
 */
const mockPlayers: ScriptedPlayer[] = [];
jest.mock('@/platform/audio/filePlayer', () => {
  const { createScriptedPlayer } = jest.requireActual('../../../../test/fakes/filePlayer');
  // push returns the new length, so one less is the index of the player just added: the first call
  // pushes to length 1 and hands out mockPlayers[0].
  return { createFilePlayer: () => mockPlayers[mockPlayers.push(createScriptedPlayer()) - 1] };
});
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});
jest.mock('expo-audio', () => ({}));
jest.mock('react-native-audio-api', () => ({}));
const REFUSED = '请允许使用麦克风';
interface Reading {
  result: PronunciationResult | null;
  error: string | null;
}
/** Of the part that is read aloud now; each has a judge of its own. */
let mockReading: (change: Partial<Reading>) => void;
let mockIsRefused = false;
const mockUseState = useState;
jest.mock('@/audio', () => ({
  ...jest.requireActual('@/audio'),
  usePronunciationAssessment() {
    const [reading, setReading] = mockUseState<Reading>({ result: null, error: null });
    // Set again on every render, so it points at the component that rendered last; once another
    // line mounts a recorder of its own, scores go there. The change is merged, so a result given
    // alone leaves an earlier error standing.
    mockReading = (change) => setReading((before) => ({ ...before, ...change }));
    // Kept in state so that the functions stay the same between renders, as effects may depend on
    // them. They look mockReading up when called, not when created.
    const [actions] = mockUseState(() => ({
      reset: () => mockReading({ result: null, error: null }),
      stop: async () => {},
      async start() {
        // A permitted start resolves without any result; the test delivers one later through
        // score. A refused one both shows the error in the reading and rejects.
        if (!mockIsRefused) return;
        mockReading({ error: REFUSED });
        throw new Error(REFUSED);
      },
    }));
    return { ...reading, ...actions };
  },
}));

const synthesize = jest.spyOn(apiClient, 'synthesizeSpeech');
const onAnswer = jest.fn();

beforeAll(() => files.ready());
beforeEach(() => {
  // Microtasks and nextTick stay real, so promises can still settle while the timers stand still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.spyOn(console, 'error').mockImplementation();
  // The memory store is created once for the whole run, so audio that one test leaves in the cache
  // is removed before the next one decides whether there is sound.
  files.delete(files.uriOf('cache', 'audio'));
  synthesize.mockReset().mockResolvedValue(new Uint8Array([1]));
  mockPlayers.length = 0;
  onAnswer.mockReset();
  mockIsRefused = false;
});
afterEach(() => jest.useRealTimers());

/**
 * Plays the parent of a view: it keeps isAnswered, which the views take as a prop, and passes the
 * verdict on to the onAnswer mock. Without the state change a view would not get to its answered
 * look.
 */
function Host({ question }: { question: ExerciseQuestion }) {
  const { theme } = useTheme();
  const submitRef = useRef<(() => void) | null>(null);
  const [isAnswered, setIsAnswered] = useState(false);
  const { View } = findView(question.type)!;
  return (
    <View
      question={question}
      isAnswered={isAnswered}
      onAnswer={(isCorrect) => {
        setIsAnswered(true);
        onAnswer(isCorrect);
      }}
      styles={createStyles(theme)}
      theme={theme}
      submitRef={submitRef}
      onSubmitReady={() => {}}
    />
  );
}

/**
 * The async variant lets promises settle between timers; act then applies the state changes they
 * caused. pass(0) moves no time and just lets pending work through.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** As development builds mount it: once, away, and again. */
async function show(question: ExerciseQuestion) {
  renderScreen(
    <StrictMode>
      <Host question={question} />
    </StrictMode>,
  );
  await pass(0);
}
const tap = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name })[0]!);
const isSounding = () => mockPlayers.some((player) => player.status().playing);
/**
 * Reports the end on the newest player, so it must follow a step that has already created one;
 * with an empty list it throws.
 */
const finishSound = () => act(() => mockPlayers.at(-1)!.report({ playing: false, finished: true }));
/**
 * Called without a number it delivers a result that has no score, which differs from no result at
 * all.
 */
const score = (pronunciationScore?: number) =>
  act(() => mockReading({ result: { pronunciationScore } as PronunciationResult }));

const { minimal_pairs, listen_fill, duo_radio, dialogue_speaking } = EXERCISE_BANK;
const HEARD = [minimal_pairs[0]!, listen_fill[0]!, duo_radio[0]!, dialogue_speaking[0]!] as const;
const nameOf = (item: ExerciseQuestion) => [item.type, item] as const;

test.each(HEARD.map(nameOf))(
  '%s speaks for itself, also when it is mounted twice',
  async (_, item) => {
    await show(item);
    expect(isSounding()).toBe(true);
  },
);

test.each([minimal_pairs[0]!, listen_fill[0]!].map(nameOf))(
  '%s can be skipped without sound, and shows the answer then',
  async (_, item) => {
    synthesize.mockRejectedValue(new Error('没有声音'));
    await show(item);
    expect(screen.getByText('没有声音')).toBeVisible();
    tap('跳过');
    // Comparing the whole list of calls checks two things at once: the verdict, and that it was
    // reported exactly once.
    expect(onAnswer.mock.calls).toEqual([[false]]);
    expect(screen.getByRole('button', { name: /feel, 正确|seven/ })).toBeVisible();
  },
);

test('the pair shows the right word first only by chance, and both can be compared after the answer', async () => {
  // Fixes the order of the two words: with 0 the wrong one, "fill", comes first. The spy is
  // restored at the end so that later tests get real chance again.
  const chance = jest.spyOn(Math, 'random').mockReturnValue(0);
  const [item] = minimal_pairs;
  await show(item!);
  const words = () => screen.getAllByRole('button', { name: /^(?:feel|fill)$/ });
  expect(words()).toHaveLength(2);
  expect(words()[0]).toHaveAccessibleName('fill');
  tap('fill');
  expect(onAnswer.mock.calls).toEqual([[false]]);
  // Two more buttons bear the same words after the answer, one for each, to hear them side by
  // side.
  expect(words()).toHaveLength(4);
  chance.mockRestore();
});

test('a radio talk without sound leads to its questions, and can be read', async () => {
  synthesize.mockRejectedValue(new Error('没有声音'));
  const item = duo_radio.find(({ comprehensionQuestions }) => comprehensionQuestions.length === 3)!;
  await show(item);
  tap('查看原文');
  expect(screen.getByText(item.transcript)).toBeVisible();
  // Without sound the talk gives way to its questions after a pause, here 800 ms; the later ones
  // of 500 ms lie between two questions.
  await pass(800);
  const [first, second, third] = item.comprehensionQuestions;
  tap(first!.options.find((option) => option !== first!.answer)!);
  tap(first!.answer); // too late
  await pass(500);
  tap(second!.answer);
  await pass(500);
  expect(onAnswer).not.toHaveBeenCalled();
  tap(third!.answer);
  // The first question was missed, and the late tap on its right option didn't count. Two of three
  // are right, which is enough to pass.
  expect(onAnswer.mock.calls).toEqual([[true]]);
  expect(screen.getByText('答对 2/3 题')).toBeVisible();
});

/** Ends with a line of the other side if there are three. */
const dialogueOf = (...speakers: ('ai' | 'user')[]): ExerciseItem<'dialogue_speaking'> => ({
  ...{ type: 'dialogue_speaking', id: 'ds', title: 'Tea' },
  lines: speakers.map((speaker, at) => ({ speaker, text: `Line ${at}`, textCn: `第${at}句` })),
});
const START = '点击开始朗读你的台词';

// The average decides before it is rounded. 80 and 40 give 60 and pass; 59 and 60 give 59.5, shown
// as 60, and fail; a missing score counts as 0, so 100 and none give 50.
test.each([
  [80, 40, true, '60'],
  [59, 60, false, '60'],
  [100, undefined, false, '50'],
])('a dialogue read with %s and %s points: passed %s', async (first, second, isPassed, shown) => {
  await show(dialogueOf('ai', 'user', 'user'));
  finishSound();
  // One millisecond short of the pause, then the last one: this pins the 800 ms after the other
  // side's line. The same is done below with the 1500 ms after a scored line.
  await pass(799);
  expect(screen.queryByText(START)).toBeNull();
  await pass(1);
  tap(START);
  score(first);
  expect(screen.getByRole('button', { name: START })).toBeDisabled();
  await pass(1500);
  tap(START);
  score(second);
  await pass(1499);
  expect(onAnswer).not.toHaveBeenCalled();
  await pass(1);
  expect(onAnswer.mock.calls).toEqual([[isPassed]]);
  expect(screen.getByText(shown)).toBeVisible();
});

test('a dialogue without microphone and sound goes on to its end, each skipped line without points', async () => {
  synthesize.mockRejectedValue(new Error('没有声音'));
  mockIsRefused = true;
  // Each turn of the loop skips one line of the learner: 1500 ms lead to the other side's line,
  // and as that is silent, 800 ms more lead on. The last 800 ms are held back to show that nothing
  // is reported before the closing line is over.
  await show(dialogueOf('user', 'ai', 'user', 'ai'));
  for (const isLast of [false, true]) {
    expect(screen.queryByText('跳过')).toBeNull();
    tap(START);
    await pass(0);
    expect(screen.getByText(REFUSED)).toBeVisible();
    tap('跳过');
    await pass(1500);
    if (!isLast) await pass(800);
  }
  expect(onAnswer).not.toHaveBeenCalled();
  await pass(800);
  expect(onAnswer.mock.calls).toEqual([[false]]);
  // A long wait after the end shows that no timer left over reports a second time.
  await pass(10_000);
  expect(onAnswer).toHaveBeenCalledTimes(1);
});

// The mark itself passes: 60 is enough, 59 isn't, and a result without a score fails.
test.each([
  [60, true],
  [59, false],
  [undefined, false],
])('a flashcard is turned over and then read; %s points: %s', async (points, isPassed) => {
  await show(EXERCISE_BANK.flashcard[0]!);
  expect(isSounding()).toBe(false);
  expect(screen.queryByText('点击开始朗读')).toBeNull();
  tap('翻转查看含义');
  tap('点击开始朗读');
  score(points);
  expect(onAnswer.mock.calls).toEqual([[isPassed]]);
});

test('a translation that nobody can hear is skipped, and its reference is shown', async () => {
  const [item] = EXERCISE_BANK.speak_translation;
  await show(item!);
  expect(screen.queryByText(item!.expectedEnglish)).toBeNull();
  tap('点击开始朗读翻译');
  expect(screen.getByText(/^网络连接失败/)).toBeVisible(); // no result, no error: there is no connection
  tap('跳过');
  expect(onAnswer.mock.calls).toEqual([[false]]);
  expect(screen.getByText(item!.expectedEnglish)).toBeVisible();
});
