import { PanResponder } from 'react-native';

/** What a finger that holds a button does; `pageY` is where it is. */
export interface HoldGesture {
  press(pageY: number): void;
  move(pageY: number): void;
  /** Also when the system takes the finger away. */
  release(): void;
}

/** For the button itself. It keeps the touch, wherever the finger goes. */
export const createHoldHandlers = (
  { press, move, release }: HoldGesture,
  claims: () => boolean = () => true,
) =>
  PanResponder.create({
    onStartShouldSetPanResponder: claims,
    onMoveShouldSetPanResponder: claims,
    onPanResponderTerminationRequest: () => false,
    onShouldBlockNativeResponder: () => true,
    onPanResponderGrant: ({ nativeEvent }) => press(nativeEvent.pageY),
    onPanResponderMove: ({ nativeEvent }) => move(nativeEvent.pageY),
    onPanResponderRelease: release,
    onPanResponderTerminate: release,
  }).panHandlers;
