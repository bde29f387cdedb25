/*
 * Checks when the reading log sends a report and how many seconds it adds, with a scripted app
 * state and answers given by hand. Fake timers move `Date.now` as well, which the log counts by.
 */
import type { BookProgressReport } from '@/api/classics';
import type { AppStateName } from '@/platform/appState/types';

import { createReadingLog } from './readingLog';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each report as "paragraph.sentence +seconds". */
function open() {
  const sent: string[] = [];
  const answers: { arrive(): void; fail(): void }[] = [];
  let tell: (state: AppStateName) => void = () => {};
  const log = createReadingLog({
    chapterNumber: 2,
    appState: {
      current: () => 'active',
      onChange(listener) {
        tell = listener;
        return () => {
          tell = () => {};
        };
      },
    },
    send: ({ paraIndex, sentenceIndex, addedSeconds }: BookProgressReport) => {
      sent.push(`${paraIndex}.${sentenceIndex} +${addedSeconds}`);
      return new Promise<void>((arrive, fail) => answers.push({ arrive, fail }));
    },
  });
  log.start();
  return {
    log,
    sent,
    setState: (state: AppStateName) => tell(state),
    async answer(how: 'arrive' | 'fail') {
      // Answers the oldest report still waiting; the awaits then let the log's own handlers run
      // before the test goes on.
      answers.shift()![how]();
      await Promise.resolve();
      await Promise.resolve();
    },
  };
}

const seconds = (count: number) => jest.advanceTimersByTime(count * 1000);

it('saves now and then, on leaving the foreground and at the end', async () => {
  const { log, sent, answer, setState } = open();
  log.allowSaves();
  log.setPosition({ paraIndex: 3, sentenceIndex: 1 });
  seconds(15);
  await answer('arrive');
  seconds(5);
  setState('background');
  seconds(600);
  setState('active');
  seconds(9);
  log.stop();
  seconds(60);
  // The 600 seconds in the background count for nothing.
  expect(sent).toEqual(['3.1 +15', '3.1 +5', '3.1 +9']);
});

it('says nothing before it knows where the chapter was left, and loses no time by that', () => {
  const { log, sent, setState } = open();
  seconds(20);
  setState('background');
  seconds(60);
  setState('active');
  seconds(2);
  expect(sent).toEqual([]);
  log.setPosition({ paraIndex: 9, sentenceIndex: 0 });
  log.allowSaves();
  log.stop();
  // 20 seconds before the background and 2 after it, kept while saving wasn't allowed.
  expect(sent).toEqual(['9.0 +22']);
});

it('sends no more while a save waits, and the seconds of a failed one with the next', async () => {
  const { log, sent, answer } = open();
  log.allowSaves();
  seconds(50);
  expect(sent).toEqual(['0.0 +15']);
  await answer('fail');
  seconds(10);
  // The ticks at 30 and 45 seconds were skipped, as the first report was unanswered. At 60, the 45
  // seconds since then join the 15 that failed.
  expect(sent).toEqual(['0.0 +15', '0.0 +60']);
  seconds(4000);
  log.stop();
  // 4000 seconds have gathered, but one report carries at most 3600.
  expect(sent.at(-1)).toBe('0.0 +3600');
});
