import { lazyView } from '../lazyView';

export const PresentSheet = lazyView(async () => ({
  default: (await import('./views')).PresentSheet,
}));
export const SwipeRow = lazyView(async () => ({
  default: (await import('./views')).SwipeRow,
}));
export const PagePile = lazyView(async () => ({
  default: (await import('./views')).PagePile,
}));
export const CropArea = lazyView(async () => ({
  default: (await import('./views')).CropArea,
}));
PresentSheet.prefetch();
SwipeRow.prefetch();
PagePile.prefetch();
CropArea.prefetch();
