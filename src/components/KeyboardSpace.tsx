import { View, type ViewProps } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';

/** Android draws the keyboard over the window: what stands in here ends above it. */
export function KeyboardSpace({ style, ...props }: ViewProps) {
  const paddingBottom = useKeyboardState(({ height }) => height);
  return <View {...props} style={[style, { paddingBottom }]} />;
}
