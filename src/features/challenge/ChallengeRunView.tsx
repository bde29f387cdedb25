/*
 * Draws a challenge while it is being played: the clock, score and progress on top, then the combo
 * and the current question. The run object owns the state and the questions; this view subscribes
 * to its store and passes answers back through `run.answer`. It keeps no state of its own, so
 * nothing here has to be reset between questions.
 */
import { View } from 'react-native';
import { useStore } from 'zustand';

import { HeaderButton } from '@/components/HeaderButton';
import { Icon } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { formatClock } from '@/formatClock';
import { useI18n } from '@/i18n';
import { createStyles as createQuestionStyles, ProgressBar, QuestionScroll } from '@/quiz';
import { useTheme } from '@/theme';

import { ChallengeQuestionView } from './ChallengeQuestionView';
import type { ChallengeRun } from './createChallengeRun';
import type { ChallengeStyles } from './styles';

interface ChallengeRunViewProps {
  run: ChallengeRun;
  onBack(): void;
  styles: ChallengeStyles;
}

/** From then on the clock is red. */
const LAST_SECONDS = 60;

export function ChallengeRunView({ run, onBack, styles }: ChallengeRunViewProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  // Subscribes to the whole state, so each change of it, `secondsLeft` included, draws the view
  // again.
  const { currentIndex, isAnswered, score, combo, secondsLeft } = useStore(run.store);
  const { error, text } = theme.colors;
  // Red begins at exactly 60 seconds; at 61 the clock still has the text colour.
  const clockColor = secondsLeft <= LAST_SECONDS ? error : text.primary;
  // Undefined when the index is past the last question; the question area then stays empty.
  const question = run.questions[currentIndex];
  const questionStyles = createQuestionStyles(theme);
  // Keyed by index, the scroll view and the question in it are mounted afresh for each question,
  // so neither scroll position nor local state carries over. The bar counts the current question
  // as reached: the first of 10 shows 1/10 and a progress of 0.1. A combo is named from 2 upwards.
  return (
    <Screen onBack={onBack}>
      <View style={styles.run}>
        <View style={styles.runTop}>
          <View style={styles.clock}>
            <View style={styles.wayOut}>
              <HeaderButton icon="close" label={t('common.close')} onPress={onBack} />
            </View>
            <Icon name="timer" size={20} color={clockColor} />
            <Text style={[styles.clockText, { color: clockColor }]}>
              {formatClock(secondsLeft)}
            </Text>
          </View>
          <Text style={styles.runScore}>{score}</Text>
          <Text style={styles.count}>{`${currentIndex + 1}/${run.questions.length}`}</Text>
        </View>
        <ProgressBar progress={(currentIndex + 1) / run.questions.length} height={4} />
        <Text style={styles.combo}>
          {combo > 1 ? t('dailyChallenge.combo', { count: combo }) : ''}
        </Text>
        {question ? (
          <QuestionScroll key={currentIndex} isAnswered={isAnswered} styles={questionStyles}>
            <ChallengeQuestionView
              question={question}
              isAnswered={isAnswered}
              onAnswer={run.answer}
              styles={questionStyles}
              theme={theme}
            />
          </QuestionScroll>
        ) : null}
      </View>
    </Screen>
  );
}
