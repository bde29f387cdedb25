/*
 * Sets a grammar list that the mocked server never updates against results the learner has just
 * saved, so whatever differs from `stale` must come from the outbox. The hook is followed through
 * four states: results waiting, a fetch with them still waiting, a fetch during which they are
 * delivered, and a fetch after delivery.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { createFakeAppState, createFakeNetwork } from '../../../test/fakes/device';
import { connectScreenSessions } from '../../../test/screens';

import { apiClient } from '@/api/apiClient';
import type { GrammarPointProgress } from '@/api/grammar';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { processOutbox } from '@/sync';
import { connectSync } from '@/sync/device';

import { endSession, startSession } from '../registry';
import { useGrammarCategoryPoints } from './grammarQueries';

const ANNA = 'anna' as UserId;

afterEach(async () => {
  await endSession();
  jest.restoreAllMocks();
});

test('a result shows at once, and stays when the list is fetched before or while it is delivered', async () => {
  connectScreenSessions();
  connectSync({ network: createFakeNetwork(), appState: createFakeAppState() });
  await createTestDatabase();
  const session = await startSession(ANNA);
  const stale: GrammarPointProgress[] = [
    { code: 'articles', status: 'learning' },
    { code: 'plurals', status: 'mastered', starRating: 5 },
  ];
  const fetch = jest
    .spyOn(apiClient, 'getGrammarCategoryPoints')
    .mockResolvedValue({ success: true, data: { points: stale } });
  jest.spyOn(apiClient, 'submitGrammarLesson').mockResolvedValue({});
  const { result } = renderHook(() => useGrammarCategoryPoints('nouns'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={session.queryClient}>{children}</QueryClientProvider>
    ),
  });
  await waitFor(() => expect(result.current.data).toEqual(stale));

  // Four stars or more make a result mastered: the 4 for `articles` does, the 2 for `plurals`
  // doesn't.
  const report = (pointCode: string, starRating: number) => ({
    pointId: pointCode,
    pointCode,
    isMastered: starRating >= 4,
    result: { score: 80, totalCount: 10, correctCount: 8, starRating },
  });
  await act(async () => {
    const { saveGrammarResult } = session.userStore.getState();
    await saveGrammarResult('grammar_lesson', report('articles', 4));
    await session.record('grammar_lesson', report('plurals', 2));
  });
  // A weaker result takes nothing away: `plurals` had 5 stars and gets 2, so it stays mastered
  // with 5, while its practice score of 80 is still added.
  const shown = [
    { code: 'articles', status: 'mastered', practiceScore: 80, starRating: 4 },
    { code: 'plurals', status: 'mastered', practiceScore: 80, starRating: 5 },
  ];
  await waitFor(() => expect(result.current.data).toEqual(shown));
  await act(() => result.current.refetch());
  expect(result.current.data).toEqual(shown);

  // Delivery happens inside the fetch, yet the reply is the old list. A look into the outbox after
  // the reply would no longer find the two entries; only those read before the fetch can keep the
  // results on show.
  fetch.mockImplementationOnce(async () => {
    expect(await processOutbox(ANNA)).toBe(2);
    return { success: true, data: { points: stale } };
  });
  await act(() => result.current.refetch());
  expect(result.current.data).toEqual(shown);
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.data).toEqual(stale)); // from here on its word counts
});
