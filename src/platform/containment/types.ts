import type { ViewStyle } from 'react-native';

/** For a row of a long list: what changes in it, or around it, isn't laid out or painted together. */
export type Containment = Pick<ViewStyle, 'overflow'>;
