import { lazyView } from '../lazyView';

export const PresentSheet = lazyView(async () => ({
  default: (await import('./views')).PresentSheet,
}));
export const SwipeRow = lazyView(async () => ({
  default: (await import('./views')).SwipeRow,
}));
export const WordCardPager = lazyView(async () => ({
  default: (await import('./views')).WordCardPager,
}));
export const CropArea = lazyView(async () => ({
  default: (await import('./views')).CropArea,
}));
PresentSheet.prefetch();
SwipeRow.prefetch();
WordCardPager.prefetch();
CropArea.prefetch();
