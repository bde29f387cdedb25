import { useEffect, useRef } from 'react';

const TICK_MS = 200;

/** The longer the button is held, the farther each step goes. */
const stepOf = (tick: number) => (tick <= 3 ? 5 : tick <= 6 ? 10 : 15);

/** A tap seeks once, a finger that stays seeks on and on. */
export function useLongPressSeek(seek: (seconds: number) => void) {
  const press = useRef<{ timer: ReturnType<typeof setInterval>; ticks: number } | null>(null);
  const end = () => {
    clearInterval(press.current?.timer);
    press.current = null;
  };
  useEffect(() => end, []);
  return {
    onPressIn() {
      end();
      const mine = { timer: setInterval(() => seek(stepOf(++mine.ticks)), TICK_MS), ticks: 0 };
      press.current = mine;
    },
    onPressOut() {
      if (press.current?.ticks === 0) seek(5);
      end();
    },
  };
}
