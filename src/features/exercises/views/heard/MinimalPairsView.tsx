/*
 * Plays a word and lets the learner pick it from the options. The options are shuffled once when
 * the view mounts and then keep their order; shuffling on each render would move them under the
 * learner's finger. After the answer, a button for each word appears in that same order, all using
 * the speech of the question, so the words can be played in turn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AudioButton } from '@/components/AudioButton';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import {
  OptionList,
  QuestionFrame,
  SkipQuestion,
  SpeakerButton,
  SpeakerStage,
  useQuestionSpeech,
} from '@/quiz';
import { shuffleArray } from '@/shuffleArray';
import type { Theme } from '@/theme';

import type { ExerciseViewProps } from '../exerciseViewProps';

/** One of two similar words is heard; after the answer the learner can compare both. */
export function MinimalPairsView({ question, ...answering }: ExerciseViewProps<'minimal_pairs'>) {
  const { t } = useI18n();
  const { id, targetWord } = question;
  const { isAnswered, onAnswer, styles, theme } = answering;
  // The bank has the right word first.
  const [words] = useState(() => shuffleArray(question.options));
  // The comparison buttons use ids of their own, such as `mp_a_7` and `mp_b_7` beside `mp_7` for
  // an id of 7. The letter follows the shuffled place and doesn't tell which word was right.
  const speechId = `mp_${id}`;
  const tts = useQuestionSpeech(speechId, targetWord);
  const own = createOwnStyles(theme);
  // The adapted `styles` must come after the `answering` spread, which brings the plain ones and
  // would otherwise replace them. Within `optionText` the own values come last for the same
  // reason.
  return (
    <QuestionFrame task={t('exercise.minimalPairs.prompt')} styles={styles}>
      <SpeakerStage>
        <SpeakerButton tts={tts} id={speechId} text={targetWord} styles={styles} theme={theme} />
      </SpeakerStage>
      {tts.error && !isAnswered ? (
        <SkipQuestion reason={tts.error} onAnswer={onAnswer} theme={theme} />
      ) : null}
      <OptionList
        options={words}
        answer={targetWord}
        {...answering}
        styles={{
          ...styles,
          optionText: { ...styles.optionText, ...own.option },
          optionIcon: own.icon,
        }}
      />
      {isAnswered ? (
        <View style={own.pair}>
          {words.map((word, at) => (
            <AudioButton
              key={word}
              tts={tts}
              id={`mp_${at === 0 ? 'a' : 'b'}_${id}`}
              text={word}
              style={own.compare}
            >
              <Text style={own.word}>{word}</Text>
            </AudioButton>
          ))}
        </View>
      ) : null}
    </QuestionFrame>
  );
}

/**
 * Line height is scaled along with the font size, so the large words keep their proportion at
 * other font scales.
 */
const createOwnStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    option: {
      fontSize: fontScale(24),
      lineHeight: fontScale(32),
      fontWeight: typography.fontWeight.semibold,
      textAlign: 'center',
    },
    // Beside the word, which stays where it is.
    icon: { position: 'absolute', right: spacing.md },
    pair: { flexDirection: 'row', justifyContent: 'center', gap: spacing.lg },
    compare: { flexDirection: 'column', gap: spacing.xs, padding: spacing.sm },
    word: { ...typography.textStyles.caption, color: colors.text.secondary },
  });
