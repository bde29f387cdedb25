/*
 * Loads one text and holds the state of both ways to practise it. Dictation and quiz each have a
 * hook of their own below, and both run whatever the mode, so neither loses its progress on a
 * switch. Sound goes through one shared player, which is stopped before new speech, a change of
 * mode or leaving. When a run ends, its score is worked out here and sent to the server.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { apiClient } from '@/api';
import type { ListeningQuizQuestion, ListeningResult, ListeningSentence } from '@/api/listening';
import { useStreamingTTS } from '@/audio';
import { useDataLoader } from '@/components/loaders/useDataLoader';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import { useI18n } from '@/i18n';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';

import { compareSentences } from './compareSentences';

export const SPEED_OPTIONS = [0.5, 0.75, 1, 1.25, 1.5] as const;

type Mode = ListeningResult['mode'];

/**
 * 2 of 3 gives 67. The total must be above 0, since 0 / 0 would give NaN.
 */
const toPercent = (right: number, total: number) => Math.round((right / total) * 100);

/** One text to listen to: written down sentence by sentence, or heard whole and asked about. */
export function useListeningPractice() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute<RouteProp<AppScreens, 'ListeningPractice'>>();
  // The server can name this screen without a text.
  const params = route.params as AppScreens['ListeningPractice'] | undefined;
  const materialId = String(params?.materialId ?? '');
  const loader = useDataLoader(async () => {
    // Without an id no request is made; the load fails with a readable message instead.
    if (!materialId) throw new Error(t('listening.noMaterials'));
    return apiClient.getListeningMaterialDetail(materialId);
  }, [materialId]);
  const { reload } = loader;
  // Starts the first load, and another whenever the loader hands out a new reload.
  useEffect(() => {
    void reload();
  }, [reload]);
  const material = loader.data;
  const sentences = material?.sentences ?? [];
  const questions = material?.questions ?? [];

  const tts = useStreamingTTS();
  const [mode, setMode] = useState<Mode>('dictation');
  const [speed, setSpeed] = useState(1);

  // The part keeps the speech keys of one text apart: text 12 has listening_12_0 for its first
  // sentence and listening_12_all for the whole.
  function play(part: number | 'all', text: string) {
    tts.stop(); // asked for the same once more it would only fall silent
    void tts.speak(`listening_${materialId}_${part}`, text, SYSTEM_VOICE.EN);
  }

  return {
    loader,
    material,
    sentences,
    questions,
    tts,
    mode,
    switchMode(next: Mode) {
      tts.stop();
      setMode(next);
    },
    speed,
    // The player gets the rate directly; the state is there for the chips, which mark the chosen
    // speed.
    setSpeed(next: number) {
      tts.setRate(next);
      setSpeed(next);
    },
    playSentence(index: number) {
      const sentence = sentences[index];
      if (sentence) play(index, sentence.en);
    },
    playAll: () => play('all', sentences.map(({ en }) => en).join(' ')),
    dictation: useDictation(materialId, sentences),
    quiz: useListeningQuiz(materialId, questions),
    goBack() {
      tts.stop();
      if (navigation.canGoBack()) navigation.goBack();
    },
  };
}

export type ListeningPractice = ReturnType<typeof useListeningPractice>;

/**
 * Sent without waiting, and a failure is swallowed, so it neither holds up nor disturbs the result
 * on screen.
 */
const report = (result: ListeningResult) => {
  apiClient.updateListeningProgress(result).catch(() => {}); // The learner has seen the score.
};

function useDictation(materialId: string, sentences: readonly ListeningSentence[]) {
  const [currentSentenceIndex, setCurrentSentenceIndex] = useState(0);
  const [userInput, setUserInput] = useState('');
  /** For every sentence that was judged, whether it was right. */
  const [dictationResults, setDictationResults] = useState<readonly boolean[]>([]);
  const [isDictationDone, setIsDictationDone] = useState(false);
  const current = sentences[currentSentenceIndex];
  const correctCount = dictationResults.filter(Boolean).length;
  return {
    currentSentenceIndex,
    userInput,
    setUserInput,
    showAnswer: dictationResults.length > currentSentenceIndex,
    isDictationDone,
    correctCount,
    checkDictation() {
      if (!current) return;
      // Keeps the verdicts of earlier sentences and puts this one at its own place. At index 2 two
      // are kept and a third added, so checking again replaces it instead of counting twice.
      // showAnswer follows from the length: 3 > 2 opens the solution, and at index 3 it closes by
      // itself.
      const judged = dictationResults.slice(0, currentSentenceIndex);
      setDictationResults([...judged, compareSentences(userInput.trim(), current.en)]);
    },
    nextSentence() {
      if (currentSentenceIndex < sentences.length - 1) {
        setCurrentSentenceIndex(currentSentenceIndex + 1);
        setUserInput('');
        return;
      }
      setIsDictationDone(true);
      // The last verdict is already in correctCount, because the button to move on appears only in
      // a render after the check. 3 right of 4 gives 75.
      const dictationScore = toPercent(correctCount, sentences.length);
      report({ materialId, mode: 'dictation', dictationScore });
    },
  };
}

function useListeningQuiz(materialId: string, questions: readonly ListeningQuizQuestion[]) {
  /** The place of the chosen option, by the place of its question. */
  const [selectedAnswers, setSelectedAnswers] = useState<Partial<Record<number, number>>>({});
  const [showQuizResults, setShowQuizResults] = useState(false);
  // An unanswered question gives undefined, which equals no place and so counts as wrong.
  const correctCount = questions.filter(({ answer }, i) => selectedAnswers[i] === answer).length;
  return {
    selectedAnswers,
    showQuizResults,
    correctCount,
    isComplete: questions.every((_, i) => selectedAnswers[i] !== undefined),
    selectAnswer(questionIndex: number, optionIndex: number) {
      // Answers are frozen once the results show, so the count on screen stays the one that was
      // reported.
      if (!showQuizResults)
        setSelectedAnswers({ ...selectedAnswers, [questionIndex]: optionIndex });
    },
    submitQuiz() {
      // Reports a quiz once, and keeps a total of 0 away from toPercent.
      if (showQuizResults || questions.length === 0) return;
      setShowQuizResults(true);
      const quizScore = toPercent(correctCount, questions.length);
      report({ materialId, mode: 'comprehension', quizScore });
    },
  };
}
