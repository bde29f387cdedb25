import type { GrammarQuestion } from '@/api/grammar';
import type { Theme } from '@/theme';

import type { GrammarStyles } from '../styles';

/** What every question view gets. A view serves one question, and tells its answer without judging it. */
export interface GrammarQuizProps {
  question: GrammarQuestion;
  /** What the view has told last. */
  selectedAnswer: string | null;
  /** Judged: the view is locked and shows what was right. */
  isAnswered: boolean;
  isCorrect: boolean;
  onSelect(answer: string): void;
  /** The learner has begun, though there is no whole answer yet. */
  onTouch(): void;
  /** `createStyles(theme)` of this feature. */
  styles: GrammarStyles;
  theme: Theme;
}
