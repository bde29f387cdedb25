/*
 * Lays out the parts that listening drills share: a prompt, the drill's own content, a verdict and
 * a button to go on. The result is read from the practice object and turned into words by the
 * drill's describeAnswer callback.
 */
import type { ReactNode } from 'react';

import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { Verdict, type VerdictProps } from '@/quiz';

import { DrillPage } from './DrillPage';
import type { ViewProps } from './viewProps';

/** Whether the answer was right, and what was heard. */
export type VerdictText = Pick<VerdictProps, 'title' | 'explanation'>;

interface ListeningPageProps extends ViewProps {
  prompt: string;
  /**
   * Called during render, and only once isCorrect is true or false, so an implementation needn't
   * handle an unanswered drill.
   */
  describeAnswer(isCorrect: boolean): VerdictText;
  children: ReactNode;
}

/** The frame of a drill in which something is heard and answered. */
export function ListeningPage({
  prompt,
  describeAnswer,
  children,
  practice,
  styles,
}: ListeningPageProps) {
  const { t } = useI18n();
  // Null means not answered yet. Verdict is rendered even then, but without title or explanation,
  // since spreading null adds no props.
  const { isCorrect } = practice;
  return (
    <DrillPage
      practice={practice}
      styles={styles}
      footer={
        <Button label={t('phonemePractice.listen.continue')} onPress={practice.handleNextDrill} />
      }
    >
      <Text style={styles.prompt}>{prompt}</Text>
      {children}
      <Verdict isCorrect={isCorrect} {...(isCorrect === null ? null : describeAnswer(isCorrect))} />
    </DrillPage>
  );
}
