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
PresentSheet.prefetch();
SwipeRow.prefetch();
WordCardPager.prefetch();
