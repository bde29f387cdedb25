/*
 * Plays a learner's whole way through the root screens on a test database: from the map to a root,
 * into a lesson, back again and to the map. Real navigation is used because both screens reload on
 * focus, and that reload is what the test relies on. The steps build on each other and cannot be
 * reordered.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { readEarnedXp } from '../../../test/earnedXp';
import { connectScreenSessions, renderScreen } from '../../../test/screens';

import { updateWordProgress } from '@/database';
import { createTestDatabase, wordId } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import type { AppScreens } from '@/navigation/screens';
import { endSession, startSession } from '@/session';

import { RootDetailScreen } from './detail/RootDetailScreen';
import { RootMapScreen } from './map/RootMapScreen';

const ANNA = 'anna' as UserId;
const Stack = createNativeStackNavigator<AppScreens>();
const stack = createNavigationContainerRef<AppScreens>();
/**
 * Stands in for the lesson screen; the test itself marks the word as learned.
 */
const NOTHING = () => null;

test('a root shines once all its words are learned, and is rewarded once', async () => {
  connectScreenSessions();
  const family = (root: string, words: string[]) => words.map((word) => ({ word, root }));
  await createTestDatabase([
    ...family('spect', ['aspect', 'inspect', 'respect', 'prospect']),
    ...family('port', ['export', 'import', 'support']),
  ]);
  const learn = (word: string) =>
    updateWordProgress(ANNA, wordId(word), { status: 'learned' }, null);
  // Leaves 'prospect' as the one new word, hence 3/4 on the map and (1) on the button.
  for (const word of ['aspect', 'inspect', 'respect']) await learn(word);
  await startSession(ANNA);
  renderScreen(
    <NavigationContainer ref={stack}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {/* A library without roots of its own. */}
        <Stack.Screen name="RootMap" component={RootMapScreen} initialParams={{ tag: '小学' }} />
        <Stack.Screen name="RootDetail" component={RootDetailScreen} />
        <Stack.Screen name="LevelLearn" component={NOTHING} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  // Counted without ever having been opened.
  await screen.findByText('3/4');
  const field = screen.getByLabelText('搜索词根...');
  fireEvent.changeText(field, 'sp');
  await waitFor(() => expect(screen.queryByText('port')).toBeNull());
  // The same element as before the search, so the reload did not replace the field.
  expect(screen.getByLabelText('搜索词根...')).toBe(field);

  fireEvent.press(screen.getByText('spect'));
  fireEvent.press(await screen.findByRole('button', { name: '学习未学单词 (1)' }));
  expect(stack.getCurrentRoute()).toMatchObject({
    name: 'LevelLearn',
    params: { tag: 'root:spect', levelIndex: 0, wordIds: ['prospect'] },
  });
  await learn('prospect');
  // The first return lights the root, the second finds it lit already. Going to LevelLearn in
  // between takes the focus away, so that each return loads anew.
  for (let visit = 1; visit <= 2; visit++) {
    act(() => stack.goBack());
    await screen.findByText('4/4 已学');
    expect(screen.queryByRole('button', { name: /学习未学单词/ })).toBeNull();
    act(() => stack.navigate('LevelLearn', { tag: 'root:spect', levelIndex: 0, wordIds: [] }));
  }
  // The detail page has loaded three times by now, twice with all words learned, but the reward
  // appears once.
  expect(await readEarnedXp()).toEqual(['root_lit']);

  act(() => stack.dispatch(StackActions.popToTop()));
  await screen.findByText(/已点亮 1/);
  fireEvent.press(screen.getByRole('tab', { name: '未点亮' }));
  // Checked without waiting, because the filter needs no load.
  expect(screen.queryByText('spect')).toBeNull();
  await endSession();
});
