/*
 * Draws one multiple-choice question with the parts of the quizzes, then marks and locks its
 * options once one is chosen. It keeps no answer of its own: the selected place comes in as a
 * prop, and a press goes out through onSelect.
 */
import { View } from 'react-native';

import type { ExamQuestion } from '@/api/exams';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import {
  AnswerOptionAnimation,
  createStyles as createQuestionStyles,
  getOptionMark,
  letterOf,
  OptionRow,
  QuestionFrame,
  QuestionScroll,
  Verdict,
} from '@/quiz';
import { useTheme } from '@/theme';

import type { ExamStyles } from './styles';

interface ExamQuestionViewProps {
  /**
   * The option texts serve as React keys below, so they have to differ within a question.
   */
  question: ExamQuestion;
  selectedOption: number | null;
  onSelect(option: number): void;
  styles: ExamStyles;
}

/** Draw it with another key for each question. */
export function ExamQuestionView({
  question: { section, type, question, options, answer },
  selectedOption,
  onSelect,
  styles,
}: ExamQuestionViewProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  // The quiz styles are the base; only the look of the question type is replaced by that of an
  // exam section.
  const look = { ...createQuestionStyles(theme), questionType: styles.section };
  // Compared with null because place 0 is a real choice.
  const isAnswered = selectedOption !== null;
  const isWord = type === 'vocabulary';
  // Answers are places, but getOptionMark compares texts: with options "wrong" and "right", place
  // 1 becomes "right". A place outside the list becomes null.
  const chosen = isAnswered ? (options[selectedOption] ?? null) : null;
  return (
    <QuestionScroll isAnswered={isAnswered} styles={look}>
      <QuestionFrame task={section} styles={look}>
        <View style={look.promptCard}>
          <Text style={isWord ? styles.word : look.promptText}>{question}</Text>
          <Text style={look.promptSubText}>
            {t(isWord ? 'exam.selectMeaning' : 'exam.fillBlank')}
          </Text>
        </View>
        <View style={styles.options}>
          {options.map((option, place) => (
            <AnswerOptionAnimation
              key={option}
              isRevealed={isAnswered}
              isCorrectAnswer={place === answer}
              isSelected={place === selectedOption}
            >
              <OptionRow
                letter={letterOf(place)}
                text={option}
                mark={getOptionMark(option, chosen, options[answer] ?? '', isAnswered)}
                isLocked={isAnswered}
                onPress={() => onSelect(place)}
                styles={{ ...look, ...styles }}
                theme={theme}
              />
            </AnswerOptionAnimation>
          ))}
        </View>
        <Verdict isCorrect={isAnswered ? selectedOption === answer : null} />
      </QuestionFrame>
    </QuestionScroll>
  );
}
