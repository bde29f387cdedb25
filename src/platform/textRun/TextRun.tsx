import { Text } from 'react-native';

import type { TextRunProps } from './types';

/** Stands inside a text view, which limits how far its letters grow. */
export const TextRun = ({ style, onPress, onLongPress, children }: TextRunProps) => (
  <Text
    style={style}
    suppressHighlighting
    onPress={onPress}
    onLongPress={onLongPress && (({ nativeEvent }) => onLongPress(nativeEvent.pageY ?? 0))}
  >
    {children}
  </Text>
);
