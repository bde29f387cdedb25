/*
 * Runs an episode from loading to results with the one chat object that useStoryPractice returns,
 * handed down to every part. While the phase is not 'completed', the screen holds a header with
 * the progress and, below it, the title, the transcript and the panel for the question that waits.
 * Once it is 'completed', the review card takes the place of all that.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { HeaderButton } from '@/components/HeaderButton';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { ProgressBar } from '../ProgressBar';
import { AnswerPanel } from './answers/AnswerPanel';
import { FinishSection } from './FinishSection';
import { ReviewCard } from './ReviewCard';
import { createStyles } from './styles';
import { TitleBar } from './TitleBar';
import { TranscriptItem } from './transcript/TranscriptItem';
import { type StoryChat, useStoryPractice } from './useStoryPractice';

/** One episode, played like a chat with voices that stops to ask, and what the learner made of it. */
export function StoryChatScreen() {
  const chat = useStoryPractice();
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  // With nothing loaded the total is 0 and the share is set to 0, as 0 / 0 would be NaN; 3 of 12
  // items give 0.25.
  const { phase, progressCurrent, totalItems, color, loader } = chat;
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (phase === 'completed') return <ReviewCard chat={chat} />;
  return (
    <Screen
      loader={loader}
      empty={null}
      top={
        <View style={styles.header}>
          <HeaderButton icon="close" label={t('common.close')} onPress={chat.handleBack} />
          <ProgressBar share={totalItems > 0 ? progressCurrent / totalItems : 0} color={color} />
        </View>
      }
    >
      {() => <Episode chat={chat} />}
    </Screen>
  );
}

const SCROLL_AFTER_MS = 100;

function Episode({ chat }: { chat: StoryChat }) {
  const styles = createStyles(useTheme().theme);
  // The answer panel is keyed by progressCurrent, so the next question mounts a fresh one and no
  // chosen option or typed text is carried over.
  const { displayedItems, currentQuestion, answerStep, phase, progressCurrent, practice } = chat;
  const transcript = useRef<ScrollView>(null);
  // The optional call covers a timer that fires while the list isn't mounted.
  const showEnd = () => transcript.current?.scrollToEnd();
  useEffect(() => {
    // Once what is new has its place.
    const timer = setTimeout(showEnd, SCROLL_AFTER_MS);
    // A newer item or phase cancels the pending scroll, so a quick series ends in one.
    return () => clearTimeout(timer);
  }, [displayedItems.length, phase]);
  return (
    <>
      <TitleBar chat={chat} />
      <ScrollView
        ref={transcript}
        onLayout={showEnd} // an answer panel or the keyboard takes its room
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.transcript}
        contentContainerStyle={styles.items}
      >
        {displayedItems.map((item, place) => (
          <TranscriptItem key={place} item={item} place={place} chat={chat} />
        ))}
        {phase === 'finished' ? <FinishSection chat={chat} /> : null}
      </ScrollView>
      {currentQuestion ? (
        <AnswerPanel
          key={progressCurrent}
          question={currentQuestion}
          answerStep={answerStep}
          practice={practice}
        />
      ) : null}
    </>
  );
}
