import type { ViewStyle } from 'react-native';

/** For a view that moves its content by itself: what lies outside is hidden and can't be scrolled into it. */
export type Clipping = Pick<ViewStyle, 'overflow'>;
