// The screens' own Text brings the animation library along, which would hold up the first picture.
// eslint-disable-next-line no-restricted-imports
import { Text, type TextProps } from 'react-native';

import { MAX_FONT_SCALE } from '@/theme/scale';

export const StartText = (props: TextProps) => (
  <Text maxFontSizeMultiplier={MAX_FONT_SCALE} {...props} />
);
