import { AccessibilityInfo } from 'react-native';

import type { Focus } from './types';

const moveTo: Focus['moveTo'] = (view) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

export const focus: Focus = {
  moveTo,
  enterLayer(layer) {
    moveTo(layer);
    return () => {}; // The system returns to where the reader was, as it can be reached again.
  },
  getCoverProps: (isCovered) => ({
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
  }),
};
