import type { Theme } from '@/theme';

import type { createStyles } from './styles';
import type { useWordHome } from './useWordHome';

/** What every part of the word home is drawn from. */
export interface HomePartProps {
  home: ReturnType<typeof useWordHome>;
  theme: Theme;
  styles: ReturnType<typeof createStyles>;
}
