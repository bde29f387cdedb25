import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A view that comes to its place once, when it is first shown. */
export interface EntranceProps {
  /** Where it starts; what is left out stays as it is. */
  from: { opacity?: number; scale?: number; translateY?: number };
  durationMs: number;
  delayMs?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
