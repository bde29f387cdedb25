import { lazyView } from '../lazyView';

export const PresentSheet = lazyView(async () => ({
  default: (await import('./views')).PresentSheet,
}));
export const WordCardPager = lazyView(async () => ({
  default: (await import('./views')).WordCardPager,
}));
PresentSheet.prefetch();
WordCardPager.prefetch();
