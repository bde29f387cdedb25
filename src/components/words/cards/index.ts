export { WordCard, type WordCardProps } from './WordCard';
export { WordCardPager } from '../../draggable';
