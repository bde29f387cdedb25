import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

/** A piece of a text that can be touched by itself. Pages have hundreds of them, so it is as light as can be. */
export interface TextRunProps {
  style?: StyleProp<TextStyle>;
  onPress?(): void;
  /** Gets how far down the screen the finger is. A long press is no press. */
  onLongPress?(screenY: number): void;
  children: ReactNode;
}
