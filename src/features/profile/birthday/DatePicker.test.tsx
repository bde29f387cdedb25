/*
 * Turns the wheels of a DatePicker and checks the reported days: a day that the new month lacks
 * becomes its last one, and rows passed on the way aren't reported. Host stores the date as an
 * owner has to, so a turn starts from the result of the one before.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { renderScreen } from '../../../../test/screens';

import { DatePicker } from './DatePicker';
import { formatDay, toDay } from './days';

const reported = jest.fn();

function Host({ start }: { start: Date }) {
  const [date, setDate] = useState(start);
  return (
    <DatePicker
      value={date}
      maximumDate={new Date(2025, 5, 1)}
      onDateChange={(next) => {
        reported(formatDay(toDay(next)));
        setDate(next);
      }}
    />
  );
}

const wheel = (name: string) => screen.getByLabelText(name);
/** Turns a wheel over several rows to the last of them. */
function turn(name: string, ...rows: number[]) {
  // The last child of the labelled element gets the scroll events; a row is 50 high, so row 3 lies
  // at offset 150.
  const scroller = wheel(name).children.at(-1) as Parameters<typeof fireEvent>[0];
  for (const row of rows)
    fireEvent.scroll(scroller, { nativeEvent: { contentOffset: { x: 0, y: row * 50 } } });
  act(() => jest.runAllTimers());
}

beforeEach(() => {
  jest.useFakeTimers();
  reported.mockClear();
});
afterEach(() => jest.useRealTimers());

it.each([
  [2023, '2023-02-28'],
  [2024, '2024-02-29'],
  [2000, '2000-02-29'],
])('turns 31 March %d to February: %s', async (year, february) => {
  renderScreen(<Host start={new Date(year, 2, 31)} />);
  await act(async () => {});
  turn('月', 3, 2, 1); // Past April and back: only where it rests counts.
  expect(reported.mock.calls).toEqual([[february]]);
  expect(wheel('日').props['aria-valuetext']).toBe(february.slice(-2));
  // February is row 1 and already chosen, so no second report may come.
  turn('月', 1);
  expect(reported).toHaveBeenCalledTimes(1);
  // The rows 0 to 75 stand for 1950 to 2025, so row 500 ends on 2025, where 29 February becomes
  // the 28th.
  turn('年', 500); // Beyond the end.
  expect(reported).toHaveBeenLastCalledWith('2025-02-28');
});
