import type { Ref } from 'react';
import {
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextProps,
  useWindowDimensions,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { MAX_FONT_SCALE } from '@/theme/scale';

export const Text = (props: TextProps & { ref?: Ref<NativeText> }) => (
  <NativeText maxFontSizeMultiplier={MAX_FONT_SCALE} {...props} />
);

export const TextInput = (props: TextInputProps & { ref?: Ref<NativeTextInput> }) => (
  <NativeTextInput maxFontSizeMultiplier={MAX_FONT_SCALE} {...props} />
);

/** How much larger than designed all these letters are, for boxes that must hold a number of lines. */
export const useTextScale = () => Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);

export const AnimatedText = Animated.createAnimatedComponent(Text);
