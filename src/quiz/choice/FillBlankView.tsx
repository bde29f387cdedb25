/*
 * Puts a BlankChoice under its task line; answering is spread after question, so its props win
 * where both have the same name.
 */
import { useI18n } from '@/i18n';

import { BlankChoice } from './BlankChoice';
import { QuestionFrame } from '../QuestionFrame';
import type { CheckedViewProps } from '../viewProps';

export function FillBlankView({ question, ...answering }: CheckedViewProps<'fill_blank'>) {
  const { t } = useI18n();
  return (
    <QuestionFrame task={t('exercise.fillBlank.prompt')} styles={answering.styles}>
      <BlankChoice {...question} {...answering} />
    </QuestionFrame>
  );
}
