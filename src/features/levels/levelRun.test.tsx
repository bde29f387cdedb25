import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';

import { readEarnedXp } from '../../../test/earnedXp';
import { createScriptedPlayer } from '../../../test/fakes/filePlayer';
import { connectScreenSessions, renderScreen } from '../../../test/screens';

import { apiClient } from '@/api';
import { getDatabase, getUserLevelProgress, saveUserLevelProgress } from '@/database';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import type { AppScreens } from '@/navigation/screens';
import { endSession, startSession } from '@/session';

import { useLevelLearn } from './learn/useLevelLearn';
import { useLevelMap } from './map/useLevelMap';
import { useLevelSummary } from './summary/useLevelSummary';

jest.mock('@/audio', () => ({}));
const mockCreatePlayer = createScriptedPlayer;
jest.mock('@/platform/audio/filePlayer', () => ({ createFilePlayer: () => mockCreatePlayer() }));
jest.mock('@/platform/network/network', () => ({
  network: { isConnected: async () => false, onChange: () => () => undefined },
}));

const ANNA = 'anna' as UserId;
const TAG = '四级';
/** Six levels. */
const NAMES = Array.from({ length: 60 }, (_, i) => `w${String(i).padStart(2, '0')}`);
const Stack = createNativeStackNavigator<AppScreens>();
const stack = createNavigationContainerRef<AppScreens>();

/** A screen that shows nothing and tells what its controller gives it. */
function createProbe<Controller>(useController: () => Controller) {
  const probe = {
    now: undefined as unknown as Controller,
    Screen() {
      const controller = useController();
      useLayoutEffect(() => {
        probe.now = controller;
      });
      return null;
    },
  };
  return probe;
}
const map = createProbe(useLevelMap);
const learn = createProbe(useLevelLearn);
const summary = createProbe(useLevelSummary);

beforeEach(async () => {
  connectScreenSessions();
  jest.spyOn(apiClient, 'getWordDetailsBatch').mockRejectedValue(new Error('offline'));
  await createTestDatabase(NAMES.map((word) => ({ word, tags: [TAG] })));
  await startSession(ANNA);
  jest.useFakeTimers({ advanceTimers: true });
});
afterEach(async () => {
  jest.useRealTimers();
  await endSession();
  jest.restoreAllMocks();
});

const openMap = () =>
  renderScreen(
    <NavigationContainer ref={stack}>
      <Stack.Navigator>
        <Stack.Screen name="LevelMap" component={map.Screen} initialParams={{ tag: TAG }} />
        <Stack.Screen name="LevelLearn" component={learn.Screen} />
        <Stack.Screen name="LevelSummary" component={summary.Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
const earnStars = (levelIndex: number, stars: number) =>
  saveUserLevelProgress({
    ...{ userId: ANNA, tag: TAG, levelIndex, stars, comboMax: 0, score: 0, xpEarned: 0 },
    ...{ flashCorrect: 10, flashTotal: 10, challengeCorrect: 18, challengeTotal: 18 },
    ...{ weakWordIds: [], completedAt: 1, updatedAt: 1 },
  });

test('a boss beaten with one star keeps the next level locked and is offered again', async () => {
  for (const levelIndex of [0, 1, 2, 3]) await earnStars(levelIndex, 3);
  openMap();
  await waitFor(() => expect(map.now.loader.data?.nextLevelIndex).toBe(4));
  act(() => map.now.handleContinue());
  await waitFor(() => expect(learn.now.words).toHaveLength(50));

  // Five to learn; the first of them was called known by mistake.
  const [first, ...others] = learn.now.words;
  act(() => learn.now.handleSkipWord(first!));
  act(() => learn.now.handleLearnWord(first!));
  expect(learn.now.cards[0]!.progress?.status).toBe('learned');
  expect([0, 1, 49].map(learn.now.getIndexAfterChoice)).toEqual([1, 2, 1]);
  others.forEach((word, i) =>
    act(() => (i < 4 ? learn.now.handleLearnWord(word) : learn.now.handleSkipWord(word))),
  );
  expect(learn.now.getIndexAfterChoice(49)).toBe(49);
  expect([learn.now.canContinue, learn.now.processedCount]).toEqual([true, 50]);
  act(() => learn.now.handleRecognitionComplete());

  const answer = async (stage: 'stage2Session' | 'stage3Session', answers: boolean[]) => {
    for (const isCorrect of answers) {
      act(() => learn.now[stage].onAnswer(isCorrect));
      await act(async () => jest.advanceTimersByTime(1500));
    }
  };
  await waitFor(() => expect(learn.now.stage2Questions).toHaveLength(5));
  act(() => learn.now.handleStartStage2());
  await answer('stage2Session', [true, true, false, false, false]);
  expect(learn.now.phase).toBe('transition2');
  // Words without sentences are spelled, those just answered wrongly first.
  await waitFor(() => expect(learn.now.stage3Questions).toHaveLength(5));
  const { wrongWordIds } = learn.now.stage2Result!;
  const asked = learn.now.stage3Questions.map(({ wordId }) => wordId);
  expect(asked.slice(0, 3).sort()).toEqual([...wrongWordIds].sort());
  act(() => learn.now.handleStartStage3());
  await answer('stage3Session', [true, true, true, false, false]);

  await waitFor(() => expect(summary.now.outcome?.isSaved).toBe(true));
  expect(summary.now.outcome).toMatchObject({ stars: 1, isBoss: true, xp: 2 * (15 + 2 + 6 + 5) });
  expect(summary.now.result).toMatchObject({ learnedCount: 5, skippedCount: 45, stage3Correct: 3 });
  expect(summary.now.outcome!.weakWords).toHaveLength(5);
  expect(await getUserLevelProgress(ANNA, TAG, 4)).toMatchObject({ stars: 1, xpEarned: 56 });
  expect(await readEarnedXp()).toEqual(['boss_complete']);

  await act(() => summary.now.handleNextLevel());
  await waitFor(() => expect(map.now.loader.data?.totalStars).toBe(13));
  expect(stack.getRootState()?.routes.map(({ name }) => name)).toEqual(['LevelMap']);
  expect(map.now.loader.data).toMatchObject({ nextLevelIndex: 4, currentLevelIndex: 5 });
  expect(map.now.loader.data?.levelNodes[5]?.status).toBe('locked');
});

test('a result that could not be stored earns nothing until it is', async () => {
  openMap();
  await waitFor(() => expect(map.now.loader.data).toBeDefined());
  const { execute } = await getDatabase();
  await execute(`CREATE TRIGGER full BEFORE INSERT ON user_level_progress
    BEGIN SELECT RAISE(ABORT, 'disk full'); END`);
  const right = { stage2Correct: 10, stage2Total: 10, stage3Correct: 8, stage3Total: 8 };
  const result = { learnedCount: 10, skippedCount: 0, ...right, comboMax: 10, wrongWordIds: [] };
  act(() => stack.navigate('LevelSummary', { tag: TAG, levelIndex: 0, result }));
  await waitFor(() => expect(summary.now.outcome?.isSaved).toBe(false));
  expect(await readEarnedXp()).toEqual([]);

  await execute('DROP TRIGGER full');
  act(() => summary.now.handleRetry());
  await waitFor(() => expect(summary.now.outcome?.isSaved).toBe(true));
  expect(await readEarnedXp()).toEqual(['level_complete', 'perfect_level']);
  expect(await getUserLevelProgress(ANNA, TAG, 0)).toMatchObject({ stars: 3, xpEarned: 71 });
  expect(summary.now.outcome!.nextPreviewWords.map(({ word }) => word)).toEqual(
    NAMES.slice(10, 13),
  );
  await act(() => summary.now.handleNextLevel());
  expect(stack.getCurrentRoute()).toMatchObject({ name: 'LevelLearn', params: { levelIndex: 1 } });
});
