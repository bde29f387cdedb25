import type { ReactNode } from 'react';

import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { DrillPage } from './DrillPage';
import { Verdict, type VerdictText } from './Verdict';
import type { ViewProps } from './viewProps';

interface ListeningPageProps extends ViewProps {
  prompt: string;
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
  theme,
}: ListeningPageProps) {
  const { t } = useI18n();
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
      {isCorrect === null ? null : (
        <Verdict
          isCorrect={isCorrect}
          {...describeAnswer(isCorrect)}
          styles={styles}
          theme={theme}
        />
      )}
    </DrillPage>
  );
}
