import type { Theme } from '@/theme';

import type { PracticeStyles } from '../styles';
import type { PhonemePracticeView } from '../usePhonemePractice';

/** Every view of the practice screen draws a part of the same practice. */
export interface ViewProps {
  practice: PhonemePracticeView;
  styles: PracticeStyles;
  theme: Theme;
}
