/*
 * Holds the state of playing a chapter: how many steps are revealed, the result for each step id,
 * and which translations and listening texts are open. A view reports an answer or a score through
 * a handler, which stores it under the step's id. From these results the hook works out whether
 * the newest step is done, and only then does advanceStep reveal the next one or, after the last,
 * go over to the summary.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useTTS } from '@/audio';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import { useCharacters } from '@/stores/appSelectors';

import { getChapter } from '../data';
import {
  calculateScore,
  getSceneTransition,
  isDone,
  listSteps,
  type StepResult,
  type StepResults,
} from './scenarioRun';

/** By then what is new has its height. */
const SCROLL_AFTER_MS = 100;

type Flags = Readonly<Partial<Record<string, boolean>>>;
/**
 * Shared as the first value of three states. That works because the setters spread it into a new
 * object and leave this one as it is.
 */
const NONE = {};

/** One run through a chapter, which lives as long as its screen. */
export function useScenarioPlay({ chapterId }: { chapterId: string }) {
  const { t } = useI18n();
  const { getCharacterById } = useCharacters();
  const navigation = useNavigation<AppNavigation>();
  const tts = useTTS();
  const scrollViewRef = useRef<ScrollView>(null);
  const [phase, setPhase] = useState<'playing' | 'summary'>('playing');
  const [revealedCount, setRevealedCount] = useState(1);
  const [stepResults, setStepResults] = useState<StepResults>(NONE);
  const [showTranslation, setShowTranslation] = useState<Flags>(NONE);
  const [listeningRevealed, setListeningRevealed] = useState<Flags>(NONE);

  const chapter = getChapter(chapterId);
  const steps = listSteps(chapter);
  // With five steps this turns true at a count of 5. For a chapter without steps it is true from
  // the start, as 1 >= 0.
  const isAllStepsVisible = revealedCount >= steps.length;
  // The newest visible step sits at the count less one: with 3 revealed, it is index 2. An empty
  // list gives undefined here.
  const isCurrentStepDone = isDone(steps[revealedCount - 1]?.step, stepResults);

  const showEnd = () =>
    void setTimeout(() => scrollViewRef.current?.scrollToEnd({ animated: true }), SCROLL_AFTER_MS);
  const addResult = (result: StepResult) => {
    // Built from the latest results, so two reports in a row are both kept. A second report for
    // the same step replaces the first.
    setStepResults((results) => ({ ...results, [result.stepId]: result }));
    showEnd(); // The verdict, and the way on.
  };
  const addChoice = (
    type: 'choice' | 'listening',
    stepId: string,
    selectedOptionId: string,
    correctOptionId: string,
  ) => {
    const correct = selectedOptionId === correctOptionId;
    addResult({ stepId, type, correct, selectedOptionId });
  };

  return {
    t,
    tts,
    getCharacterById,
    chapter,
    visibleSteps: steps.slice(0, revealedCount),
    phase,
    stepResults,
    showTranslation,
    listeningRevealed,
    isCurrentStepDone,
    isAllStepsVisible,
    scrollViewRef,
    advanceStep() {
      if (!isCurrentStepDone) return;
      // Comes after the check above, so the last step has to be done too before the summary shows.
      if (isAllStepsVisible) return setPhase('summary');
      // Counts from the value of this render, so a quick double tap still reveals a single step.
      setRevealedCount(revealedCount + 1);
      showEnd();
    },
    handleChoiceSelect: (stepId: string, selectedOptionId: string, correctOptionId: string) =>
      addChoice('choice', stepId, selectedOptionId, correctOptionId),
    handleListeningSelect(stepId: string, selectedOptionId: string, correctOptionId: string) {
      addChoice('listening', stepId, selectedOptionId, correctOptionId);
      // Opens the text after any answer, right or wrong.
      setListeningRevealed((revealed) => ({ ...revealed, [stepId]: true }));
    },
    handleReadAloudComplete: (stepId: string, score: number) =>
      addResult({ stepId, type: 'read_aloud', score }),
    handleConversationComplete: (stepId: string, score: number) =>
      addResult({ stepId, type: 'conversation', score }),
    // A step without a flag reads as undefined, so its first toggle shows the translation.
    toggleTranslation: (stepId: string) =>
      setShowTranslation((shown) => ({ ...shown, [stepId]: !shown[stepId] })),
    // An empty voice falls back to the system voice as well, which `??` would not do.
    handlePlayTTS: (id: string, text: string, voice: string) =>
      void tts.speak(id, text, voice || SYSTEM_VOICE.EN),
    handleBack() {
      tts.stop();
      navigation.goBack();
    },
    calculateScore: () => calculateScore(stepResults),
    getSceneTransition: (index: number) => getSceneTransition(steps, index),
  };
}

/**
 * Leaves the scroll ref out of what the step views can see through their props; the scrolling
 * after a result is done in here.
 */
export type ScenarioPlay = Omit<ReturnType<typeof useScenarioPlay>, 'scrollViewRef'>;
