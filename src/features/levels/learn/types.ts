import type { LearnStyles } from './styles';
import type { useLevelLearn } from './useLevelLearn';

/** What every part of the level screen gets. */
export interface LearnPartProps {
  learn: ReturnType<typeof useLevelLearn>;
  styles: LearnStyles;
}
