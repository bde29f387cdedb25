/*
 * Tests the pager against a simulated list under fake timers. The list reports its movements
 * through handleScroll, as a real one would, and seen records what the pager passes to onPage.
 */
import { createPager } from './createPager';

const WIDTH = 100;

// The pager's rests and delays are timeouts, so the tests move the clock by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A list that moves as it is told, half a page every 50 ms. */
function open() {
  const seen: number[] = [];
  const pager = createPager();
  let offset = 0;
  let timer: ReturnType<typeof setInterval> | undefined;
  const moveTo = (x: number) => {
    offset = x;
    pager.handleScroll(x);
  };
  pager.setView({
    width: WIDTH,
    onPage: (page) => seen.push(page),
    scrollTo(x, isAnimated) {
      // A new scroll replaces the one under way, or two intervals would pull the list to different
      // places.
      clearInterval(timer);
      if (!isAnimated) return moveTo(x);
      timer = setInterval(() => {
        if (offset === x) return clearInterval(timer);
        moveTo(offset + Math.sign(x - offset) * Math.min(WIDTH / 2, Math.abs(x - offset)));
      }, 50);
    },
  });
  return { pager, seen, moveTo };
}

it('follows a swipe once most of a page is seen, and when it rests', () => {
  const { pager, seen, moveTo } = open();
  pager.handleTouch();
  // At 79 the next page is 0.21 of a width away, just over the 0.2 allowed; at 80 it counts.
  [30, 60, 79].forEach(moveTo);
  expect(pager.getPage()).toBe(0);
  moveTo(80);
  expect(seen).toEqual([1]);
  // 1.7 pages is too far from 2 to count while moving, so page 2 is seen only after the rest of
  // 100 ms.
  moveTo(170);
  jest.advanceTimersByTime(100);
  expect(seen).toEqual([1, 2]);
});

it('counts every tap on "next", however quickly they follow each other', () => {
  const { pager, seen } = open();
  for (let tap = 0; tap < 3; tap++) {
    pager.turnTo(pager.getPage() + 1, { isAnimated: true });
    // Shorter than the way to a page, so the next tap comes mid-turn.
    jest.advanceTimersByTime(60);
  }
  expect(pager.getPage()).toBe(3);
  jest.advanceTimersByTime(1000);
  expect([pager.getPage(), seen]).toEqual([3, [3]]);
});

it('lets the last of several turns win, and the learner over all', () => {
  const { pager, seen, moveTo } = open();
  const onMove = jest.fn();
  pager.turnTo(0, { delayMs: 50, onMove });
  pager.turnTo(4, { delayMs: 150 });
  expect(pager.getPage()).toBe(4);
  jest.advanceTimersByTime(300);
  expect(onMove).not.toHaveBeenCalled();
  expect(seen).toEqual([4]);
  pager.turnTo(9, { isAnimated: true });
  jest.advanceTimersByTime(60);
  // Drops the target of 9, so the scroll to 500 counts as page 5.
  pager.handleTouch();
  moveTo(500);
  expect(pager.getPage()).toBe(5);
});
