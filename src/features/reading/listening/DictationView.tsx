/*
 * Shows one dictation sentence at a time, or the result once the run is over. The learner plays
 * the sentence, types it and has it checked; the solution then appears and the button changes from
 * checking to moving on. Which of the two states holds is decided by showAnswer from the practice
 * hook.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { AnswerInput, createStyles as createQuestionStyles } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { PlayButton } from './PlayButton';
import { ResultView } from './ResultView';
import type { ListeningStyles } from './styles';
import type { ListeningPractice } from './useListeningPractice';

/**
 * Shared by both modes, so the screen can swap one view for the other without changing what it
 * passes.
 */
export interface ModeViewProps {
  practice: ListeningPractice;
  styles: ListeningStyles;
  theme: Theme;
}

/** One sentence after the other is heard and written down. */
export function DictationView({ practice, styles, theme }: ModeViewProps) {
  const { t } = useI18n();
  const { sentences, dictation, tts } = practice;
  const { currentSentenceIndex, userInput, showAnswer } = dictation;
  const sentence = sentences[currentSentenceIndex];
  const total = sentences.length;
  // The second test also covers an index without a sentence, so the code below can read
  // sentence.en.
  if (dictation.isDictationDone || !sentence)
    return (
      <ResultView
        title={t('listening.dictationDone')}
        text={t('listening.dictationResult', { correct: dictation.correctCount, total })}
        onBack={practice.goBack}
        styles={styles}
      />
    );
  // Changes just the button's label; nextSentence finds out for itself that the run is over.
  const isLast = currentSentenceIndex === total - 1;
  // Spaces alone count as nothing typed.
  const isEmpty = userInput.trim() === '';
  return (
    <>
      <Text style={styles.caption}>{`${currentSentenceIndex + 1} / ${total}`}</Text>
      <PlayButton
        hint={t('listening.tapToPlay')}
        isPlaying={tts.isPlaying}
        onPress={() => practice.playSentence(currentSentenceIndex)}
        styles={styles}
        theme={theme}
      />
      <AnswerInput
        isTall
        value={userInput}
        placeholder={t('listening.typeWhatYouHear')}
        isLocked={showAnswer}
        onChange={dictation.setUserInput}
        onDone={() => {
          // The button is disabled for empty input, but the keyboard can still report that typing
          // is done, so the same rule is needed here.
          if (!isEmpty) dictation.checkDictation();
        }}
        styles={createQuestionStyles(theme)}
        theme={theme}
      />
      {showAnswer ? (
        <View style={styles.answer} role="status">
          <Text style={styles.caption}>{t('listening.correctAnswer')}</Text>
          <Text style={styles.answerText}>{sentence.en}</Text>
          <Text style={styles.caption}>{sentence.zh}</Text>
        </View>
      ) : null}
      {showAnswer ? (
        <Button
          label={t(isLast ? 'listening.finish' : 'listening.nextSentence')}
          onPress={dictation.nextSentence}
        />
      ) : (
        <Button
          label={t('listening.checkAnswer')}
          isDisabled={isEmpty}
          onPress={dictation.checkDictation}
        />
      )}
    </>
  );
}
