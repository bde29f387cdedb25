/*
 * Takes a flashcard through three stages: the word, its meaning after a turn, and the reading
 * aloud, which is offered once the card is turned. useSpokenAnswer judges the reading and reports
 * to onAnswer; skipping in RecordControl reports to the same callback directly. After the answer
 * the recorder goes, and the score is shown if there is a result.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTTS } from '@/audio';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { QuestionFrame, RecordControl, ScoreCircle, useSpokenAnswer, Verdict, WORD } from '@/quiz';
import type { Theme } from '@/theme';

import type { ExerciseViewProps } from '../exerciseViewProps';
import { FlipCard } from './FlipCard';

/**
 * Keeps the other settings of WORD and replaces just the longest duration.
 */
const SHORT_WORD = { ...WORD, maxDuration: 8000 };

/** A word to turn over, and then to read aloud. */
export function FlashcardView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: ExerciseViewProps<'flashcard'>) {
  const { t } = useI18n();
  // Nothing sets it back to false, so a card stays turned for as long as it is mounted.
  const [isFlipped, setIsFlipped] = useState(false);
  // Shared by the card's audio button and the recorder: the recorder stops it on start, so the
  // word isn't played into the recording.
  const tts = useTTS();
  // Called here and not beside the recorder, so the result outlives the recorder, which disappears
  // with the answer. 60 points pass, 59 don't.
  const spoken = useSpokenAnswer({
    ...{ text: question.word, kind: SHORT_WORD, passMark: 60, onAnswer },
  });
  const own = createOwnStyles(theme);
  // A skipped card has no result and so gets neither circle nor verdict. A result without a score
  // is shown as 0.
  return (
    <QuestionFrame task={t('exercise.flashcard.learnWord')} styles={styles}>
      <FlipCard
        item={question}
        tts={tts}
        isFlipped={isFlipped}
        onFlip={() => setIsFlipped(true)}
        styles={styles}
        theme={theme}
      />
      {isFlipped && !isAnswered ? (
        <View style={own.reading}>
          <Text style={own.prompt}>{t('exercise.flashcard.readAloudPrompt')}</Text>
          <RecordControl
            spoken={spoken}
            isAnswered={false}
            idleText={t('exercise.flashcard.tapToRead')}
            recordingText={t('exercise.flashcard.recording')}
            onStart={tts.stop}
            onAnswer={onAnswer}
            styles={styles}
            theme={theme}
          />
        </View>
      ) : null}
      {isAnswered && spoken.result ? (
        <>
          <ScoreCircle
            score={spoken.result.pronunciationScore ?? 0}
            styles={styles}
            theme={theme}
          />
          <Verdict isCorrect={spoken.isCorrect} />
        </>
      ) : null}
    </QuestionFrame>
  );
}

const createOwnStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    reading: { gap: spacing.md },
    prompt: {
      ...typography.textStyles.body,
      textAlign: 'center',
      color: colors.text.secondary,
    },
  });
