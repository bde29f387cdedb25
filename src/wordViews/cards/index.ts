import { lazyView } from '@/components/lazyView';

/** Its code is apart from that of the screens, which share it. */
export const WordCardPager = lazyView(async () => ({
  default: (await import('./WordCardPager')).WordCardPager,
}));
