import type { Ref } from 'react';
import {
  type ColorValue,
  type StyleProp,
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextProps,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { toTextShade, useThemeMode } from '@/theme';
import { MAX_FONT_SCALE } from '@/theme/scale';

/** Bright colours are for areas and pictograms: letters get the shade of them that can be read. */
export function Text({ style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  const mode = useThemeMode();
  const color = findColor(style);
  const shade = typeof color === 'string' ? toTextShade(color, mode) : color;
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={shade === color ? style : [style, { color: shade }]}
      {...props}
    />
  );
}

/** The colour that counts: the last one of all that are given. */
function findColor(style: StyleProp<TextStyle>): ColorValue | undefined {
  if (!style || typeof style !== 'object') return undefined;
  if (!Array.isArray(style)) return 'color' in style ? style.color : undefined;
  for (let i = style.length - 1; i >= 0; i--) {
    const color = findColor(style[i] as StyleProp<TextStyle>);
    if (color !== undefined) return color;
  }
  return undefined;
}

export const TextInput = (props: TextInputProps & { ref?: Ref<NativeTextInput> }) => (
  <NativeTextInput maxFontSizeMultiplier={MAX_FONT_SCALE} {...props} />
);

/** How much larger than designed all these letters are, for boxes that must hold a number of lines. */
export const useTextScale = () => Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);

export const AnimatedText = Animated.createAnimatedComponent(Text);
