import { Pressable, ScrollView, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { CATProgress, CATQuestion } from '@/services/vocabularyTest';
import { useTheme } from '@/theme';

import type { TestStyles } from './styles';

interface VocabTestQuestionProps {
  currentQuestion: CATQuestion;
  progress: CATProgress;
  selectedOption: string | null;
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
  const { colors } = useTheme().theme;
  const { t } = useI18n();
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
      <View style={styles.progressTrack}>
        <View style={[styles.progressFill, { width: `${progress.progressPercent}%` }]} />
      </View>
      <Animated.View style={[styles.wordCard, cardMotion]}>
        <Text style={styles.word} role="heading">
          {currentQuestion.word}
        </Text>
        {currentQuestion.phoneticUs ? (
          <Text style={styles.phonetic}>{currentQuestion.phoneticUs}</Text>
        ) : null}
      </Animated.View>
      <Text style={styles.prompt}>{t('vocabTest.questionPrompt')}</Text>
      {currentQuestion.options.map(({ id, text, isCorrect }) => {
        const mark = !showFeedback
          ? null
          : isCorrect
            ? RIGHT
            : id === selectedOption
              ? WRONG
              : PASSED_OVER;
        const color = mark?.color && { color: colors[mark.color] };
        return (
          <Pressable
            key={id}
            role="button"
            disabled={showFeedback}
            onPress={() => void onAnswer(id)}
            style={({ pressed }) => [
              styles.option,
              mark && styles[mark.look],
              pressed && styles.pressed,
            ]}
          >
            <View style={styles.optionBadge}>
              <Text style={[styles.optionId, color]}>{id}</Text>
            </View>
            <Text
              style={[styles.optionText, mark && styles[mark.textLook], color]}
              numberOfLines={2}
            >
              {text}
            </Text>
            {mark?.icon ? <Icon name={mark.icon} size={20} color={colors[mark.color]} /> : null}
          </Pressable>
        );
      })}
      <Pressable
        role="button"
        disabled={showFeedback}
        onPress={() => void onAnswer('SKIP')}
        style={({ pressed }) => [
          styles.skip,
          isSkipped && styles.skipped,
          pressed && styles.pressed,
        ]}
      >
        <Icon
          name="help-outline"
          size={18}
          color={isSkipped ? colors.text.inverse : colors.text.tertiary}
        />
        <Text style={[styles.skipText, isSkipped && styles.skippedText]}>
          {t('vocabTest.dontKnow')}
        </Text>
      </Pressable>
    </ScrollView>
  );
}

const RIGHT = {
  look: 'rightOption',
  textLook: 'rightText',
  color: 'success',
  icon: 'check-circle',
} as const;
const WRONG = {
  look: 'wrongOption',
  textLook: 'wrongText',
  color: 'error',
  icon: 'close',
} as const;
const PASSED_OVER = {
  look: 'otherOption',
  textLook: 'otherText',
  color: null,
  icon: null,
} as const;
