import { useI18n } from '@/i18n';

import type { GrammarQuizProps } from './quizProps';
import { WordOrderQuiz } from './WordOrderQuiz';

/** All words of a sentence, to be put in order; the last one completes the answer. */
export function SentenceReorderQuiz(props: GrammarQuizProps) {
  const { t } = useI18n();
  const { words = [] } = props.question;
  return (
    <WordOrderQuiz
      {...props}
      task={t('learn.arrangeWords')}
      bank={words}
      onChange={(placed) => {
        if (placed.length === words.length) props.onSelect(placed.join(' '));
      }}
    />
  );
}
