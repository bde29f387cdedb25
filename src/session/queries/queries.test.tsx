/*
 * Runs the query hooks against a mocked `apiClient`, inside a real query client and a real
 * navigator, so that caching and focus behave as in the app. Each test gets its surroundings from
 * `setUp`, renders hooks in the Home screen, and then counts requests or looks into the cache. The
 * last test needs no screen and checks how replies turn into errors.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { apiClient } from '@/api/apiClient';
import type { BookProgress } from '@/api/classics';

import { apiQuery, getErrorMessage } from './apiQuery';
import {
  classicsKeys,
  useAllBookProgress,
  useBookProgress,
  useClassicsBooks,
  useClassicsChapter,
  useRecentReadings,
  useUpdateBookProgress,
} from './classicsQueries';
import { useGrammarCategories, useGrammarCategoryPoints } from './grammarQueries';

type Screens = { Home: undefined; Other: undefined };
const Stack = createNativeStackNavigator<Screens>();

function setUp() {
  // A new client for each test keeps cached data from leaking into the next. Without retries a
  // failure shows at once, and an infinite `gcTime` leaves no cleanup timers running after the
  // test.
  const queryClient = new QueryClient({
    defaultOptions: {
      queries: { retry: false, gcTime: Infinity },
      mutations: { gcTime: Infinity },
    },
  });
  const navigation = createNavigationContainerRef<Screens>();
  // The hook is rendered within Home, so it has a screen whose focus can be lost and regained.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => children}</Stack.Screen>
          <Stack.Screen name="Other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  );
  return { queryClient, navigation, wrapper };
}

// The spies sit on the shared `apiClient` object and would otherwise last into the next test.
afterEach(() => jest.restoreAllMocks());

test('a screen fetches once when it opens, and again each time it comes back', async () => {
  const fetch = jest
    .spyOn(apiClient, 'getGrammarCategories')
    .mockResolvedValue({ success: true, data: [{ code: 'u1', learnedCount: 2 }] });
  const { navigation, wrapper } = setUp();
  const { result, rerender } = renderHook(() => useGrammarCategories(), { wrapper });
  await waitFor(() => expect(result.current.data).toEqual([{ code: 'u1', learnedCount: 2 }]));
  // Rendering again must not count as coming back.
  rerender({});
  expect(fetch).toHaveBeenCalledTimes(1);
  // Home stays mounted beneath Other, so the second request comes from the regained focus and not
  // from a new mount.
  act(() => navigation.navigate('Other'));
  expect(fetch).toHaveBeenCalledTimes(1);
  act(() => navigation.goBack());
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
});

test('nothing is asked for without a name', () => {
  const points = jest.spyOn(apiClient, 'getGrammarCategoryPoints');
  const chapter = jest.spyOn(apiClient, 'getClassicsChapter');
  const { wrapper } = setUp();
  // The missing category becomes an empty code, and chapter 0 likewise counts as none.
  renderHook(() => [useGrammarCategoryPoints(), useClassicsChapter('emma', 0)], { wrapper });
  expect([points, chapter].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});

test('pages follow their cursor until there is none', async () => {
  // The first call has no cursor and gets 'next'; the second sends 'next' and gets null, which
  // ends the paging.
  const fetch = jest
    .spyOn(apiClient, 'getClassicsBooks')
    .mockImplementation(async ({ cursor } = {}) => ({
      success: true,
      data: { books: [], nextCursor: cursor ? null : 'next' },
    }));
  const { wrapper, queryClient } = setUp();
  const { result } = renderHook(() => useClassicsBooks(), { wrapper });
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
  expect(fetch.mock.calls.map(([filters]) => filters?.cursor)).toEqual([null, 'next']);
  // Written out in full to pin the defaults: no level becomes 'all', and the limit is 20.
  expect(queryClient.getQueryData(['classics', 'list', 'all', 20])).toBeDefined();
});

test('a saved position is the new progress, and the lists of books follow', async () => {
  const progress: BookProgress = {
    slug: 'emma',
    status: 'reading',
    progressPercent: 0.5,
    lastChapter: 2,
    lastParaIndex: 3,
    readSeconds: 60,
    chapters: {},
  };
  const one = jest
    .spyOn(apiClient, 'getClassicsBookProgress')
    .mockResolvedValue({ success: true, data: null });
  const all = jest
    .spyOn(apiClient, 'getClassicsAllProgress')
    .mockResolvedValue({ success: true, data: { progress: [] } });
  const recent = jest
    .spyOn(apiClient, 'getClassicsRecentReadings')
    .mockResolvedValue({ success: true, data: { books: [] } });
  // The first save fails and later ones succeed, so one test covers both outcomes.
  jest
    .spyOn(apiClient, 'updateClassicsBookProgress')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ success: true, data: progress });

  const { wrapper, queryClient } = setUp();
  const { result } = renderHook(
    () => {
      // Mounted only so that their queries are active and an invalidation fetches them again.
      useAllBookProgress();
      useRecentReadings(5);
      useRecentReadings(10);
      return { book: useBookProgress('emma'), save: useUpdateBookProgress('emma') };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.book.data).toBeNull());
  const report = { chapterNumber: 2, paraIndex: 3, sentenceIndex: 0, addedSeconds: 60 };
  act(() => result.current.save.mutate(report));
  await waitFor(() => expect(result.current.save.isError).toBe(true));
  // One request for both limits of recent readings shows that they share a query. The failed save
  // has fetched nothing again.
  expect([one, all, recent].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);

  act(() => result.current.save.mutate(report));
  await waitFor(() => expect(all).toHaveBeenCalledTimes(2));
  expect(queryClient.getQueryData(classicsKeys.bookProgress('emma'))).toEqual(progress);
  // The book's own progress is still at one request, so the new value came from the save's reply;
  // the two lists were each fetched once more.
  expect([one, all, recent].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 2]);
});

test('a reply without success fails with its message only', async () => {
  // Sends a made-up reply through `apiQuery`; `success` is false unless the reply overrides it.
  const ask = (reply: object) => apiQuery(async () => ({ success: false, ...reply }));
  await expect(ask({ message: 'm' })).rejects.toThrow('m');
  // The `error` field isn't shown to the learner: without a `message` the general text takes its
  // place.
  await expect(ask({ error: 'e' })).rejects.toThrow('请求失败');
  // An error without text gets the general message, and a thrown value that is no `Error` gets
  // another.
  expect([new Error('m'), new Error(''), 'text'].map(getErrorMessage)).toEqual([
    'm',
    '请求失败',
    '未知错误',
  ]);
});
