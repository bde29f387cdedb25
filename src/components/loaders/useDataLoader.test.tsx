/*
 * Checks the loading hook with promises that the tests settle by hand, so that answers can arrive
 * late, fail or come out of order. The hook loads nothing by itself: each test calls reload and
 * then looks at the state that the hook returns.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useDataLoader } from './useDataLoader';

/** Answers in the order the test decides. */
function createLoads() {
  // Keyed by name: a second load of the same name takes the place of the first, whose promise can
  // then no longer be settled.
  const waiting: Record<string, { resolve(value: string): void; reject(error: unknown): void }> =
    {};
  const load = (name: string) =>
    new Promise<string>((resolve, reject) => {
      waiting[name] = { resolve, reject };
    });
  return { load, waiting };
}

// Both loads are under way when the new answer arrives first. The old one then finds that another
// reload has become current and leaves the state alone.
it('drops the late answer of a library that is no longer chosen', async () => {
  const { load, waiting } = createLoads();
  const { result, rerender } = renderHook(
    ({ tag }: { tag: string }) => useDataLoader(() => load(tag), [tag]),
    {
      initialProps: { tag: 'old' },
    },
  );
  expect(result.current).toMatchObject({ isLoading: true, error: null });
  // The void keeps act from waiting for the load, which ends only when a later line settles it.
  await act(async () => void result.current.reload());
  rerender({ tag: 'new' });
  await act(async () => void result.current.reload());
  await act(async () => waiting.new!.resolve('new words'));
  await act(async () => waiting.old!.resolve('old words'));
  expect(result.current).toMatchObject({ data: 'new words', isLoading: false });
});

// The load function is a new one at each render, but the empty dependency list keeps reload the
// same, so the one taken at the start works throughout.
it('keeps the last data beside the error of a failed reload', async () => {
  const { load, waiting } = createLoads();
  const { result } = renderHook(() => useDataLoader(() => load('a')));
  const { reload } = result.current;
  await act(async () => void reload());
  await act(async () => waiting.a!.resolve('first'));
  // An Error gives its own message; anything else that is thrown gives the fixed text.
  for (const [failure, text] of [
    [new Error('offline'), 'offline'],
    ['a text', '加载失败'],
  ]) {
    await act(async () => void reload());
    // The old error goes as soon as the next load starts, not when it ends.
    expect(result.current.error).toBeNull();
    await act(async () => waiting.a!.reject(failure));
    expect(result.current).toMatchObject({ data: 'first', error: text, isLoading: false });
  }
  expect(result.current.reload).toBe(reload);
});

it("takes a reply's data, and a reply that says no as a failure", async () => {
  const replies = [
    { success: true, data: ['a post'] },
    { success: false, error: 'No such community' },
  ];
  // Each load takes the next reply from the list, so two reloads use it up.
  const { result } = renderHook(() => useDataLoader(async () => replies.shift()!));
  await act(() => result.current.reload());
  expect(result.current).toMatchObject({ data: ['a post'], error: null });
  await act(() => result.current.reload());
  expect(result.current).toMatchObject({ data: ['a post'], error: 'No such community' });
});
