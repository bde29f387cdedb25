import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { ScrollView } from 'react-native';

import { apiClient } from '@/api';
import type { BookProgress, ClassicsChapter } from '@/api/classics';

import { expandToFrames, paginate } from './pagination';
import { useReadingPlace } from './useReadingPlace';

const WIDTH = 390;
/**
 * Null means that nobody listens, so the saved place may be restored.
 */
const SILENT = { currentParaIdx: null, currentSentIdx: null };
/** Ten paragraphs of two sentences, numbered 2, 4, 6 and so on; the first page holds one, the others two. */
const CHAPTER = {
  chapterNumber: 2,
  paragraphs: Array.from({ length: 10 }, (_, i) => ({
    index: 2 * i + 2,
    text: '',
    englishSentences: [`One ${i}.`, `Two ${i}.`],
  })),
} as ClassicsChapter;
const cut = (height = 160) =>
  paginate(expandToFrames(CHAPTER.paragraphs), 'original', height, WIDTH);

/**
 * A book left in the second sentence of the given paragraph, which is named by its own number, not
 * its place in the array: 14 is the seventh paragraph.
 */
const leftAt = (lastParaIndex: number, readSeconds = 60): BookProgress => ({
  slug: 'emma',
  status: 'reading',
  progressPercent: 0.5,
  lastChapter: 2,
  lastParaIndex,
  readSeconds,
  chapters: {
    2: { completed: false, lastParaIndex, maxParaIndex: lastParaIndex, lastSentenceIndex: 1 },
  },
});

beforeEach(() => jest.useFakeTimers());
// Without this the saves of one test would be counted in the next.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

type Inputs = Pick<Parameters<typeof useReadingPlace>[0], 'pages' | 'progress' | 'player'>;

function open(first: Partial<Inputs> = {}) {
  const save = jest
    .spyOn(apiClient, 'updateClassicsBookProgress')
    .mockResolvedValue({ success: true, data: leftAt(2) });
  // With an endless `gcTime` no clean-up timer is set for finished mutations.
  const queryClient = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });
  let inputs: Inputs = { pages: cut(), progress: undefined, player: SILENT, ...first };
  const view = renderHook(
    (props: Inputs) => useReadingPlace({ slug: 'emma', chapter: CHAPTER, width: WIDTH, ...props }),
    {
      initialProps: inputs,
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      ),
    },
  );
  // Taken once, from the first render. That is enough because the ref and the pager behind
  // `onScroll` stay the same through later renders.
  const { listProps } = view.result.current;
  let offset = 0;
  const scrollTo = (x: number) => {
    offset = x;
    listProps.onScroll({ nativeEvent: { contentOffset: { x, y: 0 } } } as never);
  };
  listProps.ref.current = { scrollTo: ({ x }: { x: number }) => scrollTo(x) } as ScrollView;
  return {
    /** The page that the list shows, and the one that the reader believes in. */
    see: () => [offset / WIDTH, view.result.current.currentPage],
    swipeTo: (page: number) => act(() => scrollTo(page * WIDTH)),
    // Changes add up: an input not named keeps its value from the change before.
    change: (next: Partial<Inputs>) => view.rerender((inputs = { ...inputs, ...next })),
    pass: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
    // Unmounting sends the last save, and advancing by 0 ms lets pending promises run before the
    // calls are read. A save reads like `14.1 +5`: paragraph 14, sentence 1, five seconds added.
    async close() {
      view.unmount();
      await jest.advanceTimersByTimeAsync(0);
      return save.mock.calls.map(
        ([, { paraIndex, sentenceIndex, addedSeconds }]) =>
          `${paraIndex}.${sentenceIndex} +${addedSeconds}`,
      );
    },
  };
}

it('comes to where the chapter was left, though what it knows changes before the list moves', async () => {
  const reader = open();
  await reader.pass(1000);
  reader.change({ progress: leftAt(14) });
  await reader.pass(100);
  reader.change({ progress: leftAt(14, 75) });
  // 100 + 40 ms is still short of the 150 ms after which the list moves.
  await reader.pass(40);
  reader.change({ pages: cut(90) });
  await reader.pass(100);
  // New pages begin the wait anew, so the list still rests on page 0 while the hook already names
  // page 7 as the current one.
  expect(reader.see()).toEqual([0, 7]);
  await reader.pass(1000);
  expect(reader.see()).toEqual([7, 7]);
  reader.swipeTo(2);
  // The place is restored once; progress that arrives later must not pull the reader away from
  // page 2.
  reader.change({ progress: leftAt(6) });
  await reader.pass(1000);
  expect(reader.see()).toEqual([2, 2]);
});

it('reports nothing that would overwrite a place it does not know yet', async () => {
  const slow = open();
  await slow.pass(40_000);
  expect(await slow.close()).toEqual([]);

  const left = open();
  await left.pass(5000);
  left.change({ progress: leftAt(14) });
  // The saved place counts as soon as it is known, even though the list had no time to move there.
  expect(await left.close()).toEqual(['14.1 +5']);
});

it('reports the last sentence of the page in view, and no place before there is one', async () => {
  const reader = open({ progress: null });
  await reader.pass(1000);
  reader.swipeTo(2);
  await reader.pass(1000);
  // Page 2 holds the fourth and fifth paragraphs, numbered 8 and 10, so its last sentence is 10.1.
  expect(await reader.close()).toEqual(['10.1 +2']);
  jest.restoreAllMocks();
  expect(await open({ progress: null }).close()).toEqual(['0.0 +0']);
});

it('stays with the sentence that is spoken', async () => {
  const reader = open({ progress: null });
  // The player counts by place in the array: 6 is the seventh paragraph, numbered 14.
  reader.change({ player: { currentParaIdx: 6, currentSentIdx: 0 } });
  await reader.pass(500);
  const [page] = reader.see();
  expect(page).toBeGreaterThan(1);
  // Swiping away doesn't last while a sentence is spoken: the changed page makes the hook turn
  // back.
  reader.swipeTo(0);
  await reader.pass(1000);
  expect(reader.see()).toEqual([page, page]);
});
