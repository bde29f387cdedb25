import type { CSSProperties, PointerEvent } from 'react';
import { StyleSheet } from 'react-native';

import type { TextRunProps } from './types';

const LONG_PRESS_MS = 500;
/** A finger that moves farther scrolls. */
const STILL = 10;

/** There is one finger that counts. */
let press: { x: number; y: number; wasLong: boolean } = { x: 0, y: 0, wasLong: false };
let timer: ReturnType<typeof setTimeout> | undefined;
const endPress = () => clearTimeout(timer);

function startPress({ clientX: x, clientY: y }: PointerEvent, onLongPress: (y: number) => void) {
  endPress();
  const mine: typeof press = { x, y, wasLong: false };
  press = mine;
  timer = setTimeout(() => {
    mine.wasLong = true;
    onLongPress(y);
  }, LONG_PRESS_MS);
}

function followPress({ clientX, clientY }: PointerEvent) {
  if (Math.hypot(clientX - press.x, clientY - press.y) > STILL) endPress();
}

export const TextRun = ({ style, onPress, onLongPress, children }: TextRunProps) => (
  <span
    style={StyleSheet.flatten(style) as CSSProperties | undefined}
    onClick={
      onPress &&
      (() => {
        if (!onLongPress || !press.wasLong) onPress();
      })
    }
    {...(onLongPress && {
      onPointerDown: (event) => startPress(event, onLongPress),
      onPointerMove: followPress,
      onPointerUp: endPress,
      onPointerCancel: endPress,
      // The browser's own answer to a long press.
      onContextMenu: (event) => event.preventDefault(),
    })}
  >
    {children}
  </span>
);
