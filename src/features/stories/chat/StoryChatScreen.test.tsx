/*
 * Plays one episode through the real screen against a fake server that is told to fail. The load
 * fails first and is retried by button; then the judging of a typed answer fails once, and the
 * same text is sent again from the field. Sounds come from a scripted player, which the test ends
 * by hand to move the story on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ScriptedPlayer } from '../../../../test/fakes/filePlayer';
import { serveScreens } from '../../../../test/openScreen';

import { ENDPOINTS } from '@/api/endpoints';

import { StoryChatScreen } from './StoryChatScreen';

/**
 * Jest lifts its mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockPlayers: ScriptedPlayer[] = [];
jest.mock('@/platform/audio/filePlayer', () => {
  const { createScriptedPlayer } = jest.requireActual('../../../../test/fakes/filePlayer');
  // push returns the new length, so the first player is stored and read back at 1 - 1 = 0.
  return { createFilePlayer: () => mockPlayers[mockPlayers.push(createScriptedPlayer()) - 1] };
});
jest.mock('expo-audio', () => ({}));
jest.mock('@/platform/audio/pcmQueue', () => ({}));

const app = serveScreens();

/** Ends every sound as soon as it begins, until the learner is asked. */
async function listenTo(text: string) {
  while (!screen.queryByText(text))
    await act(async () => {
      // Until the first sound there is no player, hence the optional call.
      mockPlayers[0]?.report({ playing: false, finished: true });
      // Real time passes here, so the pauses between lines can run out.
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
}

test('what could not be loaded or judged can be tried again, and nothing written is lost', async () => {
  app.server.faults.add({ path: `${ENDPOINTS.STORY_EPISODES}/*`, kind: 'unsuccessful', times: 2 });
  app.open({ StoryChat: StoryChatScreen }, 'StoryChat', {
    characterId: 'mia',
    episodeId: 'mia-1',
  });
  fireEvent.press(await screen.findByRole('button', { name: '重试' }, { timeout: 5000 }));
  await screen.findByText('Lost on Day One');
  await listenTo('告诉 Mia 你迷路了，在找 12 号教室。');

  app.server.faults.add({ path: ENDPOINTS.STORY_EVALUATE, kind: 'unsuccessful' });
  const answer = "I'm lost. I'm looking for Room 12.";
  const field = await screen.findByPlaceholderText('输入消息...');
  fireEvent.changeText(field, answer);
  fireEvent.press(screen.getByRole('button', { name: '发送' }));
  await screen.findByText('评估失败，请重试');
  expect(await screen.findByDisplayValue(answer)).toBeTruthy();
  // The learner's own line has left the transcript again after the failed judgement.
  expect(screen.queryByText('You')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '发送' }));
  await screen.findByText(/Excellent!|Good!/);
  screen.getByText('You');
}, 30_000);
