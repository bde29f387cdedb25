/*
 * Introduces an exam before it begins: its name, description and size, with a button to start. The
 * paper's loader decides what is seen: a waiting view at first, then the introduction, an error or
 * the empty state. Nothing starts until the button hands the paper to onStart.
 */
import { View } from 'react-native';

import type { ExamPaper } from '@/api/exams';
import { Button } from '@/components/Button';
import { Figures } from '@/components/Figures';
import { Icon } from '@/components/icons/Icon';
import type { DataLoader } from '@/components/loaders/useDataLoader';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { localizeExam } from '../localizeExam';
import type { ExamStyles } from './styles';

interface ExamIntroProps {
  /**
   * Data can be null even after loading has ended, which stands for an exam without questions.
   */
  paper: DataLoader<ExamPaper | null>;
  /**
   * Receives the paper itself, so the caller need not check for null again.
   */
  onStart(exam: ExamPaper): void;
  onBack(): void;
  styles: ExamStyles;
}

/** What is to come, once the paper is there. */
export function ExamIntro({ paper, onStart, onBack, styles }: ExamIntroProps) {
  const { t, effectiveLanguage } = useI18n();
  const { primary } = useTheme().theme.colors;
  const exam = paper.data;
  // Without a paper both are empty strings, so the title is blank rather than undefined.
  const { name = '', description = '' } = exam
    ? localizeExam(exam.examType, effectiveLanguage)
    : {};
  // Only a first load gets this view with its own message; with a paper already there, a reload
  // stays in the screen below.
  if (!exam && paper.isLoading)
    return (
      <Screen title="">
        <LoadingView message={t('exam.generating')} />
      </Screen>
    );
  // Handles the remaining cases through the loader. The start button is drawn only with a paper,
  // and the child function checks for null again because its type allows it.
  return (
    <Screen
      title={name}
      loader={paper}
      empty={{
        icon: 'quiz',
        title: t('exam.noQuestions'),
        message: t('exam.noQuestionsDesc'),
        action: <Button label={t('common.confirm')} onPress={onBack} />,
      }}
      scrolls
      contentStyle={styles.intro}
      footer={exam ? <Button label={t('exam.startExam')} onPress={() => onStart(exam)} /> : null}
    >
      {(loaded) =>
        loaded && (
          <>
            <View style={styles.disc}>
              <Icon name="quiz" size={48} color={primary} />
            </View>
            <Text style={styles.title} role="heading">
              {t('exam.mockExam')}
            </Text>
            <Text style={styles.description}>{description}</Text>
            <Figures
              isPanel
              figures={[
                [loaded.totalQuestions, t('exam.questions')],
                [loaded.timeLimit, t('exam.minutes')],
                [loaded.examType.sections.length, t('exam.sections')],
              ]}
            />
          </>
        )
      }
    </Screen>
  );
}
