import {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const SHAKE = [10, -10, 10, 0].map((offset) => withTiming(offset, { duration: 50 }));

/** Shakes a view as one shakes one's head. */
export function useShake() {
  const offset = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return { style, shake: () => offset.set(withSequence(...SHAKE)) };
}
