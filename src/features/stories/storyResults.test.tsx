/*
 * Plays through the real story screens against a fake server to check how results are kept, sent
 * and shown. Only the chat is replaced, by buttons that report a result at once. The tests share
 * one app and control delivery themselves by calling processOutbox.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createFakeAppState, createFakeNetwork } from '../../../test/fakes/device';
import { serveScreens } from '../../../test/openScreen';

import { apiClient } from '@/api';
import { ENDPOINTS } from '@/api/endpoints';
import { Button } from '@/components/Button';
import { connectSync, processOutbox } from '@/sync';

import { StoryChapterScreen } from './chapter/StoryChapterScreen';
import { StoryDetailScreen } from './detail/StoryDetailScreen';
import { StoryListScreen } from './list/StoryListScreen';
import { useEpisodeReport } from './useEpisodeReport';

// Enough for the learning points: with isPlaying false they never read currentUri. There is no
// play here, so a test can't press a speaker.
jest.mock('@/audio', () => ({ useAudioPlayer: () => ({ isPlaying: false }) }));

const app = serveScreens();
connectSync({ network: createFakeNetwork(), appState: createFakeAppState() });

/** Ends the first episode with as many stars as its button says. */
function Episode() {
  const { report } = useEpisodeReport();
  return [1, 2].map((stars) => (
    <Button
      key={stars}
      label={`${stars} stars`}
      onPress={() => report({ episodeId: 'mia-1', stars, answers: [] })}
    />
  ));
}

const VIEWS = {
  StoryList: StoryListScreen,
  StoryChapter: StoryChapterScreen,
  StoryDetail: StoryDetailScreen,
  StoryChat: Episode,
};

/**
 * Expects the chapter screen to be open. Starting replaces the detail screen with the chat, so a
 * single goBack returns to the episodes.
 */
async function play(stars: number) {
  fireEvent.press(await screen.findByText('Lost on Day One'));
  await screen.findByText('本集知识点');
  fireEvent.press(screen.getByRole('button', { name: 'Start Story' }));
  fireEvent.press(await screen.findByRole('button', { name: `${stars} stars` }));
  act(() => app.navigation.goBack());
}

test('a result shows before the server has it, arrives later, and a worse one lowers nothing', async () => {
  app.open(VIEWS, 'StoryList');
  fireEvent.press(await screen.findByText("Mia's School Year"));
  await screen.findByText('0/10');
  await play(2);
  await screen.findByLabelText('2/3');
  await screen.findByText('1/10');
  // The stars are already on screen while the server's list is still empty, so they come from the
  // device.
  expect((await apiClient.getStoryProgress())!.mia).toEqual([]);

  // The refused POST must count as nothing sent and leave the result waiting. The second play then
  // adds another.
  app.server.faults.add({ path: ENDPOINTS.STORY_PROGRESS, kind: 'unsuccessful', method: 'POST' });
  expect(await processOutbox(app.userId)).toBe(0);
  app.server.faults.clear();
  await play(1);
  // The argument is worked out while the spy still calls the real clock; from then on the time
  // stands still one minute ahead.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  // Both results go out in one pass, and the server keeps 2 stars although the report with 1 star
  // came later.
  await waitFor(async () => expect(await processOutbox(app.userId)).toBe(2));
  expect((await apiClient.getStoryProgress())!.mia).toMatchObject([{ stars: 2 }]);

  act(() => app.navigation.goBack());
  // One completed episode makes the card offer the second, and 10 episodes of 3 stars give the 30.
  await screen.findByText('继续 EP.2 · Table Nine');
  await screen.findByText('2/30');
});

test('without an answer the stories can be asked for again; without a story there is a way back', async () => {
  // The fault is limited to two times, so the request after the button is pressed can succeed. The
  // button gets 5 seconds to appear, longer than the usual wait of the testing library.
  app.server.faults.add({ path: ENDPOINTS.STORY_LIST, kind: 'unsuccessful', times: 2 });
  app.open(VIEWS, 'StoryChapter', { characterId: 'mia' });
  fireEvent.press(await screen.findByRole('button', { name: '重试' }, { timeout: 5000 }));
  await screen.findByText('Lost on Day One');
  act(() => app.navigation.navigate('StoryChapter', { characterId: 'jack' }));
  await screen.findByText('这个角色还没有故事');
});
