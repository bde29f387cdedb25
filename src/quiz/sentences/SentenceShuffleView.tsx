/*
 * Adapts a sentence shuffle question to WordOrder, adding the translated texts and passing the
 * remaining props through unchanged. The words go in the order given, as shuffledWords is not
 * shuffled again here.
 */
import { useI18n } from '@/i18n';

import type { CheckedViewProps } from '../viewProps';
import { WordOrder } from './WordOrder';

export function SentenceShuffleView({
  question: { sentenceCn, correctWords, shuffledWords },
  ...answering
}: CheckedViewProps<'sentence_shuffle'>) {
  const { t } = useI18n();
  return (
    <WordOrder
      task={t('exercise.sentenceShuffle.prompt')}
      prompt={sentenceCn}
      placeholder={t('exercise.sentenceShuffle.placeholder')}
      correctWords={correctWords}
      shuffledWords={shuffledWords}
      {...answering}
    />
  );
}
