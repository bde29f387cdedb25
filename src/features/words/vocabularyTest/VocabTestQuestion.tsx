/*
 * Draws the current question from its props and keeps no state of its own. A tap on an option or
 * on the skip button goes out through `onAnswer`, and the choice comes back as `selectedOption`
 * with `showFeedback`, which marks the options and locks further taps. The two shared values move
 * the word card alone, while the options stay in place.
 */
import { ScrollView } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { getOptionMark, OptionRow, ProgressBar } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { CATProgress, CATQuestion } from '@/services/vocabularyTest';
import { useTheme } from '@/theme';

import type { TestStyles } from './styles';

interface VocabTestQuestionProps {
  currentQuestion: CATQuestion;
  /**
   * Its `currentQuestion` is a count from zero, unlike the prop of that name: 4 is shown as
   * question 5. `progressPercent` runs to 100 and is divided for the bar, so 40 becomes 0.4.
   */
  progress: CATProgress;
  /**
   * Null until an answer is given, then an option's id or "SKIP". As both share this field, no
   * option may have "SKIP" as its id.
   */
  selectedOption: string | null;
  /**
   * Reveals the marks and disables the options and the skip button together, so that a second
   * answer can't be tapped while the first is being shown.
   */
  showFeedback: boolean;
  fadeAnim: SharedValue<number>;
  slideAnim: SharedValue<number>;
  onAnswer(optionId: string): Promise<void>;
  styles: TestStyles;
}

/** One word with four meanings to choose from. */
export function VocabTestQuestion({
  currentQuestion,
  progress,
  selectedOption,
  showFeedback,
  fadeAnim,
  slideAnim,
  onAnswer,
  styles,
}: VocabTestQuestionProps) {
  const { theme } = useTheme();
  const { colors } = theme;
  const { t } = useI18n();
  // Reading the shared values inside this callback lets Reanimated follow them and restyle the
  // card without rendering the component again.
  const cardMotion = useAnimatedStyle(() => ({
    opacity: fadeAnim.get(),
    transform: [{ translateX: slideAnim.get() }],
  }));
  const isSkipped = selectedOption === 'SKIP';
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.question}>
      <Text style={styles.questionNumber}>
        {t('vocabTest.questionNumber', { n: progress.currentQuestion + 1 })}
      </Text>
      <ProgressBar progress={progress.progressPercent / 100} height={4} />
      <Animated.View style={[styles.wordCard, cardMotion]}>
        <Text style={styles.word} role="heading">
          {currentQuestion.word}
        </Text>
        {currentQuestion.phoneticUs ? (
          <Text style={styles.phonetic}>{currentQuestion.phoneticUs}</Text>
        ) : null}
      </Animated.View>
      <Text style={styles.prompt}>{t('vocabTest.questionPrompt')}</Text>
      {currentQuestion.options.map(({ id, text }) => (
        <OptionRow
          key={id}
          letter={id}
          text={text}
          mark={getOptionMark(id, selectedOption, currentQuestion.correctOptionId, showFeedback)}
          wrongIcon="close"
          isLocked={showFeedback}
          onPress={() => void onAnswer(id)}
          styles={styles}
          theme={theme}
        />
      ))}
      <Tappable
        disabled={showFeedback}
        onPress={() => void onAnswer('SKIP')}
        style={[styles.skip, isSkipped && styles.skipped]}
      >
        <Icon
          name="help-outline"
          size={18}
          color={isSkipped ? colors.text.inverse : colors.text.tertiary}
        />
        <Text style={[styles.skipText, isSkipped && styles.skippedText]}>
          {t('vocabTest.dontKnow')}
        </Text>
      </Tappable>
    </ScrollView>
  );
}
