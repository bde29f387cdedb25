import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/components/text';

interface CopyableTextProps {
  text: ReactNode;
  style?: StyleProp<TextStyle>;
}

/** A text that can be selected and copied. */
export const CopyableText = ({ text, style }: CopyableTextProps) => (
  <Text selectable style={style}>
    {text}
  </Text>
);
