import { lazyView } from '@/components/lazyView';

export { WordCard, type WordCardProps } from './WordCard';
/** Cards are drawn by few screens; these wait for them, all others needn't. */
export const WordCardPager = lazyView(async () => ({
  default: (await import('./WordCardPager')).WordCardPager,
}));
WordCardPager.prefetch();
