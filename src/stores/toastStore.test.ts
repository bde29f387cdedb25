/*
 * Offers messages through the exported `toast` shortcuts and reads the store back to see what is
 * on screen and what waits behind it. All tests share one store, so each begins with reset(), and
 * fake timers let the gaps and the duplicate window pass without real waiting.
 */
import { toast, useToastStore } from './toastStore';

const shown = () => useToastStore.getState().current.top?.message;
const waiting = () => useToastStore.getState().queue.map((item) => item.message);

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000 });
  useToastStore.getState().reset();
});
afterEach(() => jest.useRealTimers());

it('shows one toast at each position and keeps the five newest waiting', () => {
  toast.info('first');
  toast.bottom.info('below');
  // 'first' stays on screen, so '6' pushes out '1' and '7' pushes out '2'.
  for (const text of ['1', '2', '3', '4', '5', '6', '7']) toast.info(text);
  expect(shown()).toBe('first');
  expect(useToastStore.getState().current.bottom?.message).toBe('below');
  expect(waiting()).toEqual(['3', '4', '5', '6', '7']);
});

it('drops what is on screen or was just offered, but not the same text of another type', () => {
  toast.error('offline');
  toast.error('offline');
  toast.info('offline');
  toast.info('offline');
  expect(waiting()).toEqual(['offline']);
  // At exactly 1000 ms the waiting toast is outside the window, which compares with less than.
  jest.advanceTimersByTime(1000);
  toast.info('offline');
  expect(waiting()).toHaveLength(2);
});

it('goes on after the gap, also when a duplicate is offered meanwhile', () => {
  toast.info('a');
  toast.info('b');
  useToastStore.getState().dismiss('top');
  jest.advanceTimersByTime(200);
  toast.info('b');
  expect(shown()).toBeUndefined();
  jest.advanceTimersByTime(100);
  expect(shown()).toBe('b');
  expect(waiting()).toEqual([]);
});

it('ends the gap with the oldest waiting toast when a new one is accepted', () => {
  toast.info('a');
  toast.info('b');
  useToastStore.getState().dismiss('top');
  toast.info('c');
  expect(shown()).toBe('b');
  // A leftover gap timer would replace 'b' with 'c' here.
  jest.advanceTimersByTime(1000);
  expect(shown()).toBe('b');
});
