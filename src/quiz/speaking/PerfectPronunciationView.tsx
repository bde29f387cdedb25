/*
 * Lets the learner hear one word, study its sounds and hints, and then say it for a score. The
 * word goes both to useQuestionSpeech for playback and to useSpokenAnswer as the text to be
 * matched; RecordControl ties them together by stopping playback before a recording starts. The
 * phonetic spelling, weak sounds, example and tips are each left out when the question has none.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AudioButton } from '@/components/AudioButton';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { QuestionFrame } from '../QuestionFrame';
import { RecordControl } from './RecordControl';
import { useQuestionSpeech } from '../useQuestionSpeech';
import { useSpokenAnswer, WORD } from './useSpokenAnswer';
import type { QuestionViewProps } from '../viewProps';

export function PerfectPronunciationView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: QuestionViewProps<'perfect_pronunciation'>) {
  const { t } = useI18n();
  const { id, targetWord, phonetic, weakPhonemes, exampleSentence, tips } = question;
  // The prefix keeps this id apart from those of other kinds of question, such as `lr_` or
  // `dictation_`. The hook and the button must be given the same one.
  const speechId = `pp_${id}`;
  const tts = useQuestionSpeech(speechId, targetWord);
  // Uses the WORD settings, which ask for scores by phoneme and allow 10 seconds, where SENTENCE
  // goes by word and allows 15. The mark is inclusive: 70 passes, 69.9 doesn't.
  const spoken = useSpokenAnswer({ text: targetWord, kind: WORD, passMark: 70, onAnswer });
  // Built from the theme on each render because colours, spacing and font sizes come from it; a
  // sheet made once for the module couldn't follow a change of theme.
  const own = createOwnStyles(theme);
  return (
    <QuestionFrame task={t('exercise.perfectPronunciation.prompt')} styles={styles}>
      <View style={[styles.promptCard, own.card]}>
        <AudioButton tts={tts} id={speechId} text={targetWord} size={52} />
        <Text style={own.word}>{targetWord}</Text>
        {phonetic ? <Text style={own.phonetic}>{phonetic}</Text> : null}
      </View>
      {weakPhonemes.length > 0 ? (
        <View style={own.phonemes}>
          {weakPhonemes.map((symbol) => (
            <Text key={symbol} style={own.phoneme}>{`/${symbol}/`}</Text>
          ))}
        </View>
      ) : null}
      {exampleSentence ? <Text style={own.example}>{exampleSentence}</Text> : null}
      {tips ? <Tips tips={tips} theme={theme} /> : null}
      <RecordControl
        spoken={spoken}
        isAnswered={isAnswered}
        idleText={t('exercise.perfectPronunciation.tapToRecord')}
        recordingText={t('exercise.flashcard.recording')}
        onStart={tts.stop}
        onAnswer={onAnswer}
        styles={styles}
        theme={theme}
      />
    </QuestionFrame>
  );
}

/** Advice that the learner can open. */
function Tips({ tips, theme }: { tips: string; theme: Theme }) {
  const { t } = useI18n();
  // Closed at first, so the learner sees the advice on request. The state belongs to this
  // component and is lost when it unmounts, for example when a question has no tips.
  const [isOpen, setIsOpen] = useState(false);
  const own = createOwnStyles(theme);
  return (
    <>
      <Tappable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={own.toggle}>
        <Icon name="lightbulb" size={16} color={theme.colors.primary} />
        <Text style={own.toggleText}>
          {t(
            isOpen
              ? 'exercise.perfectPronunciation.hideTips'
              : 'exercise.perfectPronunciation.showTips',
          )}
        </Text>
      </Tappable>
      {isOpen ? <Text style={own.tips}>{tips}</Text> : null}
    </>
  );
}

/**
 * Shared by the view and Tips, which each call it with the theme. The two digits put after a
 * colour are its alpha in hex: `18` is 24 of 255, about 9% opaque, and `10` is 16 of 255, about
 * 6%. This needs theme colours written as `#RRGGBB`; a named or `rgb()` colour would give an
 * invalid string. The phoneme labels hide their overflow because iOS doesn't clip a text's
 * background to its rounded corners otherwise.
 */
const createOwnStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    card: { alignItems: 'center', gap: spacing.sm },
    word: {
      fontSize: fontScale(32),
      fontWeight: typography.fontWeight.bold,
      textAlign: 'center',
      color: colors.text.primary,
    },
    phonetic: { fontSize: fontScale(16), color: colors.text.tertiary },
    phonemes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.sm },
    phoneme: {
      paddingVertical: spacing.xs,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.sm,
      overflow: 'hidden',
      color: colors.warning,
      backgroundColor: `${colors.warning}18`,
    },
    example: {
      ...typography.textStyles.body,
      fontStyle: 'italic',
      textAlign: 'center',
      color: colors.text.secondary,
    },
    toggle: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      gap: spacing.xs,
      minHeight: 44,
      paddingHorizontal: spacing.md,
    },
    toggleText: { ...typography.textStyles.caption, color: colors.primary },
    tips: {
      ...typography.textStyles.body,
      padding: spacing.spacing[3],
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      borderRadius: spacing.borderRadius.sm,
      color: colors.text.primary,
      backgroundColor: `${colors.primary}10`,
    },
  });
