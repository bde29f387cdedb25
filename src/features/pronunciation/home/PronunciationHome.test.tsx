/*
 * Checks that the open pronunciation home raises its count of practised sounds after a sync.
 * Results are saved to a test database, and the reload is called by hand.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';

import { connectScreenSessions, renderScreen } from '../../../../test/screens';

import { savePhonemeSessionResult } from '@/database/phonemeProgress';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { endSession, getUserStoreState, startSession } from '@/session';

import { PronunciationHomeScreen } from './PronunciationHomeScreen';

// The view is made once, because useSyncExternalStore needs the same snapshot while nothing
// changes.
jest.mock('@/audio', () => {
  const view = { isLoading: false, isPlaying: false, currentMessageId: null };
  const tts = { open() {}, close() {}, subscribe: () => () => {}, getView: () => view };
  return { createTTS: () => tts };
});
jest.mock('@/services/reminders', () => ({}));

const ANNA = 'anna' as UserId;

afterEach(endSession);

it('counts the sounds practised elsewhere as soon as they have arrived', async () => {
  connectScreenSessions();
  await createTestDatabase([]);
  await startSession(ANNA);
  const practise = (symbol: string) =>
    savePhonemeSessionResult(ANNA, symbol, [{ accuracyScore: 90 }]);
  await practise('ɪ');
  renderScreen(
    <NavigationContainer>
      <PronunciationHomeScreen />
    </NavigationContainer>,
  );
  // Waits for the first count before more is saved; otherwise the 2 could come from the first
  // load.
  await screen.findByText('1');

  await practise('e');
  // Moves progressRevision, on which the screen's loader depends.
  await act(() => getUserStoreState()!.reloadAfterSync());
  expect(await screen.findByText('2')).toBeVisible();
});
