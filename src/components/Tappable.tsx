import type { Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { pressKeys } from '@/platform/keys/pressKeys';

interface TappableProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** Added while a finger is on it; left out, it turns a little paler. */
  pressedStyle?: StyleProp<ViewStyle>;
}

const PALER: ViewStyle = { opacity: 0.7 };

/**
 * Anything that can be tapped: a button to screen readers unless `role` says otherwise. It shows that it is
 * pressed, and answers the keys of its role.
 */
export const Tappable = ({ style, pressedStyle = PALER, ...props }: TappableProps) => (
  <Pressable
    role="button"
    {...pressKeys}
    {...props}
    style={({ pressed }) => [style, pressed && pressedStyle]}
  />
);
