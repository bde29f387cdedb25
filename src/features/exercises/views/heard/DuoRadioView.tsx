/*
 * Shows the talk with its play button and a transcript that can be opened, then one question at a
 * time, and the verdict at the end. `useRadio` decides when listening gives way to questions and
 * when the next question comes; the view passes it the chosen options. The parent sets
 * `isAnswered` once the hook has reported the result, and only then does the verdict appear.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { getOptionMark, OptionRow, QuestionFrame, SpeakerButton, Verdict } from '@/quiz';
import type { Theme } from '@/theme';

import type { ExerciseViewProps } from '../exerciseViewProps';
import { useRadio } from './useRadio';

/** A short radio talk, then questions about it. Where there is no sound, the talk can be read. */
export function DuoRadioView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: ExerciseViewProps<'duo_radio'>) {
  const { title, transcript, transcriptCn, comprehensionQuestions: questions } = question;
  const radio = useRadio(question, onAnswer);
  const { tts, phase, index, chosen, rightCount, isPassed } = radio;
  // Separate from the phase, so the text can be opened while listening as well as beside the
  // questions.
  const [isTextShown, setIsTextShown] = useState(false);
  // Undefined when the talk has no questions, hence the second check before the question is drawn.
  const asked = questions[index];
  const own = createOwnStyles(theme);
  // Playing comes first, so a replay during the questions also shows as playing. The last text
  // covers more than loading: it also stands in the short pause between the end of the talk and
  // the first question.
  const status = tts.isPlaying
    ? '正在播放...'
    : phase === 'answering'
      ? '点击重新播放'
      : '正在加载...';
  // A choice locks the options at once, before `isAnswered`, because the question stays for a
  // moment with its marks. After the last one the index no longer moves, so that question remains
  // above the verdict. With 2 of 3 right, the verdict says 2/3 and counts as correct, as half is
  // enough.
  return (
    <QuestionFrame task={title} styles={styles}>
      <View style={own.card}>
        <SpeakerButton
          tts={tts}
          id={radio.speechId}
          text={transcript}
          icon={tts.isPlaying ? 'pause' : 'play-arrow'}
          styles={styles}
          theme={theme}
        />
        <Text style={own.status}>{status}</Text>
        <Tappable
          aria-expanded={isTextShown}
          onPress={() => setIsTextShown(!isTextShown)}
          style={own.toggle}
        >
          <Text style={own.toggleText}>{isTextShown ? '隐藏原文' : '查看原文'}</Text>
        </Tappable>
        {isTextShown ? (
          <>
            <Text style={own.transcript}>{transcript}</Text>
            <Text style={own.translation}>{transcriptCn}</Text>
          </>
        ) : null}
      </View>
      {phase === 'answering' && asked ? (
        <>
          <Text style={own.status}>{`问题 ${index + 1}/${questions.length}`}</Text>
          <Text style={own.question}>{asked.question}</Text>
          <View style={own.options}>
            {asked.options.map((option) => (
              <OptionRow
                key={option}
                text={option}
                mark={getOptionMark(option, chosen, asked.answer, isAnswered)}
                isLocked={isAnswered || chosen !== null}
                onPress={() => radio.choose(option)}
                styles={styles}
                theme={theme}
              />
            ))}
          </View>
        </>
      ) : null}
      <Verdict
        isCorrect={isAnswered ? isPassed : null}
        title={`答对 ${rightCount}/${questions.length} 题`}
      />
    </QuestionFrame>
  );
}

/**
 * The toggle has a minimum height so that its small text still has a tap area of comfortable size.
 */
const createOwnStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    status: { ...typography.textStyles.caption, textAlign: 'center', color: colors.text.tertiary },
    toggle: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.md },
    toggleText: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
    transcript: { ...typography.textStyles.body, color: colors.text.primary },
    translation: { ...typography.textStyles.caption, color: colors.text.tertiary },
    question: {
      fontSize: fontScale(20),
      lineHeight: fontScale(28),
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    options: { gap: spacing.spacing[3] },
  });
