import type { CSSProperties, PointerEvent } from 'react';
import { StyleSheet } from 'react-native';

import type { TextRunProps } from './types';

const LONG_PRESS_MS = 500;
/** A finger that moves farther scrolls. */
const STILL = 10;

/** There is one finger that counts. */
let start = { x: 0, y: 0 };
let timer: ReturnType<typeof setTimeout> | undefined;
const endPress = () => clearTimeout(timer);

function startPress({ clientX: x, clientY: y }: PointerEvent, onLongPress: (y: number) => void) {
  endPress();
  start = { x, y };
  timer = setTimeout(() => {
    ignoreClick();
    onLongPress(y);
  }, LONG_PRESS_MS);
}

function followPress({ clientX, clientY }: PointerEvent) {
  if (Math.hypot(clientX - start.x, clientY - start.y) > STILL) endPress();
}

const stopEvent = (event: Event) => event.stopPropagation();

/** When the finger is lifted, the browser clicks on whatever has come under it meanwhile. */
function ignoreClick() {
  window.addEventListener('click', stopEvent, true);
  const listen = () => {
    window.removeEventListener('click', stopEvent, true);
    for (const event of NEXT) window.removeEventListener(event, listen, true);
  };
  for (const event of NEXT) window.addEventListener(event, listen, true);
}
const NEXT = ['pointerdown', 'keydown'] as const;

export const TextRun = ({ style, onPress, onLongPress, children }: TextRunProps) => (
  <span
    style={StyleSheet.flatten(style) as CSSProperties | undefined}
    onClick={onPress}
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
