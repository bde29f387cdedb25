/*
 * Tests the classics screens together, from the shelves at home to a book's detail, against a
 * served application. Reading progress is written through the API client before a screen opens,
 * failures come from server faults or a replaced client method, and the route shows where a press
 * has led.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { serveScreens } from '../../../test/openScreen';

import { apiClient } from '@/api';
import { ENDPOINTS } from '@/api/endpoints';

import { ClassicsBookDetailScreen } from './detail/ClassicsBookDetailScreen';
import { ClassicsHomeScreen } from './home/ClassicsHomeScreen';
import { ClassicsBookshelfScreen } from './shelf/ClassicsBookshelfScreen';

const { CLASSICS_BOOKS } = ENDPOINTS;
const app = serveScreens();
const SCREENS = {
  ClassicsHome: ClassicsHomeScreen,
  ClassicsBookshelf: ClassicsBookshelfScreen,
  ClassicsBookDetail: ClassicsBookDetailScreen,
};
const addFault = (path: string, times: number) =>
  app.server.faults.add({ path, kind: 'status', status: 500, times, userId: app.userId });
/**
 * Asks for the route anew at each call, so that waitFor sees the navigation once it has happened.
 */
const route = () => app.navigation.getCurrentRoute();
/** The first two chapters hold one position each; the book is left in the second. */
const read = async (slug: string) => {
  // One update is awaited before the next, so chapter 2 is surely the last one written.
  for (const chapterNumber of [1, 2])
    await apiClient.updateClassicsBookProgress(slug, {
      ...{ chapterNumber, paraIndex: 2, sentenceIndex: 0, addedSeconds: 90 },
    });
};

it('goes on with the book that was read last', async () => {
  await read('king-midas');
  app.open(SCREENS, 'ClassicsHome');
  fireEvent.press(await screen.findByText('继续阅读'));
  await waitFor(() =>
    expect(route()).toMatchObject({
      name: 'ClassicsReader',
      params: { slug: 'king-midas', chapterNumber: 2 },
    }),
  );
});

it('shows the shelves that it can get, and a way to try again when there are none', async () => {
  const ask = jest.spyOn(apiClient, 'getClassicsBooks');
  // Taken before the method is replaced: calling the method on apiClient from inside the
  // replacement would call the replacement again, without end.
  const getBooks = ask.getMockImplementation()!;
  // The replacement looks in this set at each call, so taking a level out lets its next request
  // through.
  const failing = new Set<string | undefined>(['beginner', 'intermediate', 'advanced']);
  ask.mockImplementation(async (filters) =>
    failing.has(filters?.level) ? { success: false, message: '书架维护中' } : getBooks(filters),
  );
  app.open(SCREENS, 'ClassicsHome');
  await screen.findByText('书架维护中', {}, { timeout: 10_000 });
  failing.delete('beginner');
  fireEvent.press(screen.getByText('重试'));
  await screen.findByText('不来梅的音乐家');
  expect(screen.getByText('读一本书，走进一段人生')).toBeTruthy();
  // The intermediate level is still failing, so its heading must be absent while the beginner
  // shelf is shown.
  expect(screen.queryByText(/^中级/)).toBeNull();
});

it('tells a failed shelf from an empty one', async () => {
  // The shelf has to offer another try while it fails, and show its books once the faults are used
  // up.
  addFault(CLASSICS_BOOKS, 2);
  app.open(SCREENS, 'ClassicsBookshelf', { level: 'beginner' });
  fireEvent.press(await screen.findByText('重试'));
  fireEvent.press(await screen.findByText('不来梅的音乐家'));
  await waitFor(() => expect(route()?.name).toBe('ClassicsBookDetail'));
});

it('offers to go on in a book, or to begin at any chapter', async () => {
  // Two chapters of 90 seconds make 180 seconds, the 3 minutes expected below.
  await read('sindbad');
  app.open(SCREENS, 'ClassicsBookDetail', { slug: 'sindbad' });
  await screen.findByText('继续第 2 章');
  expect(screen.getByText(/% · 已读 3 分钟/)).toBeTruthy();
  fireEvent.press(screen.getByText('地图上没有的小岛'));
  await waitFor(() => expect(route()?.params).toEqual({ slug: 'sindbad', chapterNumber: 1 }));
});
