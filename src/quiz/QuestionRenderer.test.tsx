/*
 * Plays questions through the real session hook and renderer, with the file player, speech and
 * pronunciation assessment replaced by fakes. `Host` joins hook and renderer as a screen would,
 * and a table pairs question bodies with taps or typing that answer them rightly or wrongly. The
 * fakes keep their state at module level, so it is reset before each test. Time moves only when a
 * test advances the fake timers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { create } from 'zustand';

import { createScriptedPlayer as mockCreatePlayer } from '../../test/fakes/filePlayer';
import { renderScreen } from '../../test/screens';

import type { PronunciationResult } from '@/api';
import { Button } from '@/components/Button';
import type { WordId } from '@/ids';
import type { QuestionBody, QuizQuestion } from '@/services/quiz';

import type { SessionResult } from './useQuestionSession';
import { QuestionRenderer } from './QuestionRenderer';
import { useQuestionSession } from './useQuestionSession';

jest.mock('@/platform/audio/filePlayer', () => ({
  // The arrow puts off the lookup until a player is made: Jest hoists this factory above the
  // imports, so the import may not be ready when it runs.
  createFilePlayer: () => mockCreatePlayer(),
}));
/**
 * Jest lets a hoisted factory use outer variables only if their names start with `mock`.
 */
const mockSpeech = { spoken: [] as string[], error: null as string | null };
/**
 * A store rather than a plain object like `mockSpeech`, because a new result has to redraw the
 * view that is already on the screen.
 */
const mockUseReading = create(() => ({
  ...{ result: null as PronunciationResult | null, error: null as string | null },
  ...{ isRecording: false, start: async () => {}, stop: async () => {}, reset() {} },
}));
jest.mock('@/audio', () => {
  const speak = async (_id: string, text: string) => void mockSpeech.spoken.push(text);
  const stop = () => {};
  return {
    useTTS: () => ({ speak, stop, ...mockSpeech }),
    usePronunciationAssessment: () => mockUseReading(),
  };
});

beforeEach(() => {
  jest.useFakeTimers();
  mockSpeech.spoken = [];
  mockSpeech.error = null;
  mockUseReading.setState({ result: null, error: null });
});
afterEach(() => jest.useRealTimers());

const CHOICE = { options: ['苹果', '梨'], answer: '苹果' };
const SENTENCE = { sentence: 'I like apples.', sentenceCn: '我喜欢苹果。' };
const WORD = {
  ...{ targetWord: 'apple', phonetic: '', weakPhonemes: [] },
  ...{ exampleSentence: '', tips: '' },
};

/**
 * The conditional type goes through the union member by member; a plain `Omit` on the union would
 * keep only the fields that all bodies share.
 */
type Content = QuestionBody extends infer Body
  ? Body extends QuestionBody
    ? Omit<Body, 'id'>
    : never
  : never;

/**
 * The word's id is derived from the question's, so "q1" gives "word of q1", which the tests look
 * for in `wrongWordIds`.
 */
const ask = (body: Content, id = 'q1'): QuizQuestion => ({
  ...{ type: body.type, wordId: `word of ${id}` as WordId, word: 'apple' },
  question: { id, ...body } as QuestionBody,
});

interface HostProps {
  questions: readonly QuizQuestion[];
  onComplete?(result: SessionResult): void;
}

/**
 * The Check button is there only while the view says it can submit and no answer is in; a press
 * runs whatever the view has put in `submitRef`.
 */
function Host({ questions, onComplete = () => {} }: HostProps) {
  const run = useQuestionSession({ questions, onComplete });
  const isAnswered = run.phase === 'feedback';
  return (
    <>
      {run.currentQuestion ? (
        <QuestionRenderer question={run.currentQuestion} isAnswered={isAnswered} {...run} />
      ) : null}
      {run.canSubmit && !isAnswered ? (
        <Button label="Check" onPress={() => run.submitRef.current?.()} />
      ) : null}
    </>
  );
}

/**
 * Takes the first of several buttons with this name, and throws when there is none.
 */
const tap = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name })[0]!);
const tapAll = (...names: string[]) => names.forEach(tap);
/**
 * Finds the field by a label that ends in three dots, which works because `AnswerInput` uses its
 * placeholder as label.
 */
const enter = (text: string) => {
  fireEvent.changeText(screen.getByLabelText(/\.\.\.$/), text);
  tap('Check');
};
/**
 * Inside `act`, so that what the timers change is drawn before the next expectation.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * The fake `start` records nothing, so the score is put into the store by hand after the tap.
 */
const read = (pronunciationScore: number) => {
  pass(600); // until the sentence to repeat has been heard
  tap(/^点击/);
  const result = { pronunciationScore, words: [] } as unknown as PronunciationResult;
  act(() => mockUseReading.setState({ result }));
};

/** Texts and icons arrive a moment after the first picture. */
async function show(host: ReactElement) {
  renderScreen(host);
  await act(async () => {});
}

/**
 * The last entry is null where no wrong ending exists. Spoken kinds are tested at their limits: 60
 * passes and 59 fails, or 70 and 69 for `perfect_pronunciation`. In `sentence_shuffle` the second
 * tap on "not" has to take it out again, or the sentence would be wrong.
 */
const KINDS: [Content, right: () => void, wrong: (() => void) | null][] = [
  [
    { type: 'meaning_choice', sentence: 'An apple a day', ...CHOICE },
    () => tap('苹果'),
    () => tap('梨'),
  ],
  [{ type: 'listen_choice', audio: 'apple', ...CHOICE }, () => tap('苹果'), () => tap('梨')],
  [
    { type: 'read_respond', sentence: 'An apple a day', highlightWord: 'apple', ...CHOICE },
    () => tap('苹果'),
    () => tap('梨'),
  ],
  [
    { type: 'fill_blank', sentence: 'An _____ a day', ...CHOICE },
    () => tapAll('梨', '苹果', 'Check'),
    () => tapAll('梨', 'Check'),
  ],
  [
    { type: 'complete_translation', sentenceCn: '苹果', sentenceEn: '_____', answer: 'apple' },
    () => enter(' Apple '),
    () => enter('apples'),
  ],
  [
    {
      ...{ type: 'matching_pairs' },
      pairs: [
        { id: '1', english: 'one', chinese: '一' },
        { id: '2', english: 'two', chinese: '二' },
      ],
    },
    () => tapAll('one', '二', '一', 'two', '二'), // the first match is wrong, and costs nothing
    null,
  ],
  [
    {
      ...{ type: 'word_puzzle', word: 'apple', meaningCn: '苹果', correctParts: ['ap', 'ple'] },
      parts: [
        { id: 'p_1', text: 'ple', isDistractor: false },
        { id: 'p_0', text: 'ap', isDistractor: false },
      ],
    },
    () => tapAll('ap', 'ple', '检查拼写'),
    () => tapAll('ple', 'ap', '检查拼写'),
  ],
  [
    {
      ...{ type: 'sentence_shuffle', sentenceCn: '我喜欢它们' },
      ...{ correctWords: ['I', 'like', 'them'], shuffledWords: ['them', 'like', 'I', 'not'] },
    },
    () => tapAll('not', 'not', 'I', 'like', 'them', 'Check'),
    () => tapAll('I', 'them', 'like', 'Check'),
  ],
  [
    { type: 'translation', sentenceCn: '我喜欢苹果。', answer: 'I like apples.' },
    () => enter('i like apples'),
    () => enter('I love apples'),
  ],
  [
    { type: 'dictation', ...SENTENCE, words: ['apples', 'I', 'like'] },
    () => tapAll('I', 'like', 'apples', 'Check'),
    () => tapAll('I', 'apples', 'Check'),
  ],
  [{ type: 'read_aloud', ...SENTENCE }, () => read(60), () => read(59)],
  [{ type: 'listen_repeat', ...SENTENCE }, () => read(60), () => read(59)],
  [{ type: 'perfect_pronunciation', ...WORD }, () => read(70), () => read(69)],
];

/**
 * Makes two cases of each kind, or one where there is no wrong way.
 */
const cases = KINDS.flatMap(([body, right, wrong]) => [
  { type: body.type, verdict: 'right', body, answer: right, correctCount: 1 },
  ...(wrong ? [{ type: body.type, verdict: 'wrong', body, answer: wrong, correctCount: 0 }] : []),
]);

// The verdict stays for 1500 ms: at 1499 the run must not be over, one more millisecond ends it.
// With a single question the longest combo equals the correct count, 1 or 0. Comparing all calls
// also proves that `onComplete` ran just once.
test.each(cases)('$type, answered $verdict', async ({ body, answer, correctCount }) => {
  const onComplete = jest.fn();
  const questions = [ask(body)];
  await show(<Host questions={questions} onComplete={onComplete} />);
  answer();
  pass(1499);
  expect(onComplete).not.toHaveBeenCalled();
  pass(1);
  expect(onComplete.mock.calls).toEqual([
    [
      {
        ...{ correctCount, totalCount: 1, comboMax: correctCount },
        wrongWordIds: correctCount ? [] : ['word of q1'],
      },
    ],
  ]);
});

// Both questions are of the same type, so React would keep the first view and its chosen words if
// nothing forced a new one. The hint and the missing Check button show that nothing was carried
// over.
test('every question starts afresh, and speaks for itself', async () => {
  const dictation = { type: 'dictation', words: ['one', 'two'], sentenceCn: '' } as const;
  const questions = [
    ask({ ...dictation, sentence: 'one' }),
    ask({ ...dictation, sentence: 'two' }, 'q2'),
  ];
  await show(<Host questions={questions} />);
  tapAll('two', 'Check');
  expect(screen.getByText('0/1 个词正确')).toBeVisible();
  pass(1500);
  expect(mockSpeech.spoken).toEqual(['one', 'two']);
  expect(screen.getByText('点击下方词块组成你听到的句子')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Check' })).toBeNull();
});

test.each([
  ['no sound', { type: 'listen_choice', audio: 'apple', ...CHOICE } as const, '没有声音'],
  ['no connection', { type: 'read_aloud', ...SENTENCE } as const, /^网络连接失败/],
])('a question can be skipped when there is %s', async (_, body, reason) => {
  const onComplete = jest.fn();
  const questions = [ask(body)];
  // Has to be set before drawing: the fake `useTTS` copies it at each render, and changing it
  // later redraws nothing.
  mockSpeech.error = '没有声音';
  await show(<Host questions={questions} onComplete={onComplete} />);
  // Here failing speech alone offers no way to skip; that comes only after the tap.
  if (body.type === 'read_aloud') {
    expect(screen.queryByText('跳过')).toBeNull();
    tap(/^点击/);
  }
  expect(screen.getByText(reason)).toBeVisible();
  tap('跳过');
  pass(1500);
  // Skipping counts as a wrong answer, so the word is listed.
  expect(onComplete).toHaveBeenCalledWith(
    expect.objectContaining({ wrongWordIds: ['word of q1'] }),
  );
});
