/*
 * Shows the result of a finished run: a verdict with the score, the counts and the time, a line
 * for each section, and the questions that were missed with their right answers. The totals come
 * ready from the result, while the section figures and the mistakes are worked out here from the
 * paper and the answers.
 */
import { View } from 'react-native';

import type { ExamPaper } from '@/api/exams';
import { Button } from '@/components/Button';
import { Figures } from '@/components/Figures';
import { ListRow, RowPanel } from '@/components/ListRow';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { formatClock } from '@/formatClock';
import { useI18n } from '@/i18n';
import { getPercentColor, useTheme } from '@/theme';

import { type ExamResult, isRight } from './createExamRun';
import type { ExamStyles } from './styles';

interface ExamReportProps {
  exam: ExamPaper;
  result: ExamResult;
  onRetry(): void;
  onBack(): void;
  styles: ExamStyles;
}

/**
 * Both limits are inclusive: 80 is excellent, 79 and 60 are good, 59 needs work.
 */
const EXCELLENT = 80;
const GOOD = 60;

/** How it went: as a whole, by sections, and what was wrong. */
export function ExamReport({ exam, result, onRetry, onBack, styles }: ExamReportProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  // The score is rounded, so 299 right answers of 300 show as 100%. That is why isPerfect below
  // compares the counts instead of the score.
  const { score, correctCount, totalQuestions, timeElapsed, answers } = result;
  const { questions } = exam;
  const verdict = score >= EXCELLENT ? 'excellent' : score >= GOOD ? 'good' : 'needsWork';
  // A set keeps the order in which its entries first came, so the sections are listed as the paper
  // brings them, each once.
  const sections = [...new Set(questions.map(({ section }) => section))];
  // A question without an entry in the answers counts as a mistake too, because isRight then
  // compares undefined with the right place.
  const mistakes = questions.filter((question) => !isRight(question, answers));
  return (
    <Screen
      onBack={onBack}
      scrolls
      contentStyle={styles.report}
      footer={
        <>
          <Button label={t('exam.retry')} icon="replay" onPress={onRetry} />
          <Button label={t('exam.backToList')} look="quiet" size="small" onPress={onBack} />
        </>
      }
    >
      <RunEnd
        title={t(`exam.${verdict}`)}
        figure={`${score}%`}
        figureColor={getPercentColor(score, theme.colors)}
        isPerfect={correctCount === totalQuestions}
      />
      <Figures
        isPanel
        figures={[
          [correctCount, t('exam.correct')],
          [totalQuestions - correctCount, t('exam.wrong')],
          [formatClock(timeElapsed), t('exam.time')],
        ]}
      />
      <RowPanel>
        {sections.map((section) => {
          // Sections are matched by their text, which also serves as title and key. Four right
          // answers to five questions of a section show as 4/5.
          const asked = questions.filter((question) => question.section === section);
          const right = asked.filter((question) => isRight(question, answers));
          return (
            <ListRow key={section} title={section} value={`${right.length}/${asked.length}`} />
          );
        })}
      </RowPanel>
      {mistakes.length > 0 ? (
        <View style={styles.mistakes}>
          <Text style={styles.sectionTitle} role="heading">
            {t('exam.wrong')}
          </Text>
          {mistakes.map(({ id, question, options, answer }) => (
            <View key={id}>
              <Text style={styles.asked}>{question}</Text>
              <Text style={styles.answer}>{options[answer]}</Text>
            </View>
          ))}
        </View>
      ) : null}
    </Screen>
  );
}
