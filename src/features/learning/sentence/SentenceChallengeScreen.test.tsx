/*
 * Tests the sentence challenge through its real screen, with the server's reply replaced and a
 * test database beneath. Each case submits a sentence, waits for the text that the reply should
 * bring up, then checks what was stored and which XP was earned.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';

import { readEarnedXp } from '../../../../test/earnedXp';
import { connectScreenSessions, renderScreen } from '../../../../test/screens';

import { apiClient, type SentenceEvaluation } from '@/api';
import { getSentenceHistory } from '@/database';
import { createTestDatabase, wordId } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { endSession, startSession } from '@/session';

import { SentenceChallengeScreen } from './SentenceChallengeScreen';

jest.mock('@/services/reminders', () => ({}));

const ANNA = 'anna' as UserId;
const Stack = createNativeStackNavigator();
const evaluate = jest.spyOn(apiClient, 'evaluateSentence');

beforeEach(async () => {
  // The failing cases log their error on purpose; this keeps it out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  connectScreenSessions();
  // The word must be in the database before the screen opens, since the screen looks it up by its
  // id.
  await createTestDatabase([{ word: 'able' }]);
  await startSession(ANNA);
});
afterEach(() => endSession());

async function submit(sentence: string) {
  // A real navigator is needed because the hook reads the route's params and the navigation
  // object.
  renderScreen(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="SentenceChallenge"
          component={SentenceChallengeScreen}
          initialParams={{ wordId: wordId('able') }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The input appears once the word has loaded, so the placeholder that quotes it is waited for.
  fireEvent.changeText(await screen.findByPlaceholderText(/"able"/), sentence);
  fireEvent.press(screen.getByRole('button', { name: '提交评估' }));
}

/**
 * An overall score of 0 is falsy yet valid, so a mere truthiness check on it would fail the first
 * test.
 */
const scores = { grammarScore: 8, usageScore: 7, naturalScore: 9, overallScore: 0 };

test('shows and keeps the scores, a zero among them', async () => {
  evaluate.mockResolvedValue({ ...scores, feedback: '很好', improvedSentence: '' });
  // The spaces around the sentence must be gone both in the request and in the history.
  await submit('  I am able.  ');
  await screen.findByText('很好');
  screen.getByText('7/10');
  expect(screen.queryByText('更地道的表达')).toBeNull();
  expect(evaluate.mock.lastCall![0]).toMatchObject({ word: 'able', sentence: 'I am able.' });
  const history = await getSentenceHistory(ANNA, wordId('able'));
  expect(history).toMatchObject([{ sentence: 'I am able.', overallScore: 0 }]);
  expect(await readEarnedXp()).toEqual(['sentence_done']);
});

test.each([
  ['refuses', { success: false, error: '稍后再试' }, '稍后再试'],
  ['refuses without a word', { success: false }, '评估失败，请稍后重试'],
  ['gives no score', { success: true }, '评估失败，请稍后重试'],
])('takes it for a failure when the server %s', async (_, reply, message) => {
  // The cast is needed because these replies lack the fields of an evaluation.
  evaluate.mockResolvedValue(reply as unknown as SentenceEvaluation);
  await submit('I am able.');
  await screen.findByText(message);
  // After a failure the learner's text is still in the input, ready to be sent again.
  screen.getByDisplayValue('I am able.');
  expect(await getSentenceHistory(ANNA, wordId('able'))).toEqual([]);
  expect(await readEarnedXp()).toEqual([]);
});
