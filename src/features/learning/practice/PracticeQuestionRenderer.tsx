import type { ComponentType } from 'react';
import { View } from 'react-native';

import { createStyles, MeaningChoiceView, QuestionScroll } from '@/quiz';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { getFillBlankMode } from './getFillBlankMode';
import {
  CollocationChoiceView,
  FillBlankChoiceView,
  ReadRespondView,
  SceneChoiceView,
} from './choiceViews';
import { CompleteTranslationView, FillBlankPuzzleView } from './puzzleViews';
import type { PracticeKind, PracticeQuestion, PracticeViewProps } from './types';
import { UsageJudgeView } from './UsageJudgeView';

interface PracticeQuestionRendererProps {
  question: PracticeQuestion;
  isAnswered: boolean;
  isCorrect: boolean;
  onAnswer(isCorrect: boolean): void;
}

type Mode = Exclude<PracticeKind, 'fill_blank'> | 'fillBlankSpell' | 'fillBlankChoice';

const LABELS: Record<Mode, PlainTextKey> = {
  fillBlankSpell: 'wordPractice.questionType.fillBlankSpell',
  fillBlankChoice: 'wordPractice.questionType.fillBlankChoice',
  complete_translation: 'wordPractice.questionType.completeTranslation',
  read_respond: 'wordPractice.questionType.readRespond',
  scene_choice: 'wordPractice.questionType.sceneChoice',
  collocation_choice: 'wordPractice.questionType.collocationChoice',
  usage_judge: 'wordPractice.questionType.usageJudge',
};

const VIEWS = {
  fillBlankSpell: FillBlankPuzzleView,
  fillBlankChoice: FillBlankChoiceView,
  complete_translation: CompleteTranslationView,
  read_respond: ReadRespondView,
  scene_choice: SceneChoiceView,
  collocation_choice: CollocationChoiceView,
  usage_judge: UsageJudgeView,
} as Record<Mode, ComponentType<PracticeViewProps>>;

/** Draws one question of a review. Give it a new key for each place of the run. */
export function PracticeQuestionRenderer({
  question,
  ...answering
}: PracticeQuestionRendererProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  return (
    <QuestionScroll isAnswered={answering.isAnswered} styles={styles}>
      <View style={CONTENT}>{drawView()}</View>
    </QuestionScroll>
  );

  function drawView() {
    const item = question.question;
    if (item.type === 'meaning_choice')
      return <MeaningChoiceView question={item} {...answering} styles={styles} theme={theme} />;
    const mode = item.type === 'fill_blank' ? getFillBlankMode(item.answer) : item.type;
    const PracticeView = VIEWS[mode];
    return (
      <>
        <Text style={styles.questionType} role="heading">
          {t(LABELS[mode])}
        </Text>
        <PracticeView question={item} {...answering} styles={styles} theme={theme} />
      </>
    );
  }
}

const CONTENT = { gap: 16, paddingTop: 8, paddingBottom: 24 };
