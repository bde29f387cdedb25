import type { WithSpringConfig } from 'react-native-reanimated';

/** A spring described by tension and friction, as designers give it. */
export const spring = (tension: number, friction: number): WithSpringConfig => ({
  mass: 1,
  stiffness: (tension - 30) * 3.62 + 194,
  damping: (friction - 8) * 3 + 25,
});
