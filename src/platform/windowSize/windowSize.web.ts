import { Dimensions, useWindowDimensions } from 'react-native';

import type { WindowSize } from './types';

// In a wide browser window the page shows a column as wide as a phone; public/index.html has the same two numbers.
const WIDEST_PHONE = 600;
const COLUMN = 430;

const toColumn = ({ width, height }: WindowSize): WindowSize => ({
  width: width > WIDEST_PHONE ? COLUMN : width,
  height,
});

export const getWindowSize = (): WindowSize => toColumn(Dimensions.get('window'));

export const useWindowSize = (): WindowSize => toColumn(useWindowDimensions());
