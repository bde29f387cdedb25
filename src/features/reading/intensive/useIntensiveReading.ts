/*
 * Runs one article through three steps, held as a number in state: reading, then the quiz, then
 * the summary. The article id comes from the route and feeds the query, the reading clock and the
 * quiz hook, whose finish callback moves on to the summary. A step that lasts is also saved on the
 * server. An article that arrives as null is handed over to another screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { isAppError } from '@/api/errors';
import { feedbackEnterQuiz, preloadQuizSounds } from '@/quiz';
import { useWordLookup } from '@/wordViews/lookup/useWordLookup';
import { useI18n } from '@/i18n';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useIntensiveArticle, useUpdateReadingStep } from '@/session/queries/readingQueries';
import { useCharacters } from '@/stores/appSelectors';

import { useReadingTime } from '../useReadingTime';
import { useArticleAudio } from './useArticleAudio';
import { useReadingQuiz } from './useReadingQuiz';

/** Until the movement to the next step is over. */
const STEP_SAVE_MS = 400;

/**
 * The order matters: goBack subtracts one from the step, and the bare number is what the server
 * stores.
 */
export const STEPS = { reading: 0, quiz: 1, completion: 2 } as const;

/** Places saved by older versions, which counted more steps. */
export const mapOldStep = (step: number): number =>
  step <= STEPS.completion ? step : step === 3 ? STEPS.quiz : STEPS.completion;

/** Leads through an article: reading with sound, questions, summary. */
export function useIntensiveReading() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute<RouteProp<AppScreens, 'IntensiveReading'>>();
  // The server can name this screen without an article.
  const params = route.params as AppScreens['IntensiveReading'] | undefined;
  const articleId = String(params?.articleId ?? '');
  const { data: article, isLoading, error, fetchStatus, refetch } = useIntensiveArticle(articleId);
  // A saved 3 opens the quiz, 4 or more the summary, and 0 to 2 stay as they are. useState reads
  // this on the first render only, so a later change of the route's step moves nothing.
  const [currentStep, setCurrentStep] = useState(mapOldStep(params?.initialStep ?? 0));
  const [showTranslation, setShowTranslation] = useState(false);
  const [readTime, setReadTime] = useState(0);
  const getReadTime = useReadingTime(articleId);
  const { getCharacterById } = useCharacters();
  const quizQuestions = article?.quiz ?? [];
  // Runs once the answers are submitted. The clock is read here, so the summary shows a time that
  // no longer grows.
  const quiz = useReadingQuiz(articleId, quizQuestions, () => {
    setReadTime(getReadTime());
    setCurrentStep(STEPS.completion);
  });
  useSavedStep(articleId, currentStep);

  // Strictly null: undefined, as before the article has loaded, must not send the learner away.
  const hasOnlyText = article === null;
  useEffect(() => {
    // Replacing takes this screen out of the history; otherwise going back would land here and be
    // sent on again.
    if (hasOnlyText) navigation.replace('ReadingDetail', { articleId });
  }, [hasOnlyText, navigation, articleId]);

  function leave() {
    if (navigation.canGoBack()) navigation.goBack();
  }

  return {
    articleId,
    loader: {
      data: article,
      isLoading,
      fetchStatus,
      refetch,
      error: error && !isOffline(error) ? t('intensiveReading.loadError') : error,
    },
    article,
    paragraphs: article?.paragraphs ?? [],
    quizQuestions,
    currentStep,
    showTranslation,
    setShowTranslation,
    readTime,
    teacherCharacter: article?.teacherId ? getCharacterById(article.teacherId) : undefined,
    audio: useArticleAudio(article),
    lookup: useWordLookup(),
    quiz,
    goNext() {
      feedbackEnterQuiz();
      preloadQuizSounds();
      setCurrentStep(STEPS.quiz);
    },
    goBack() {
      // At the summary previousQuestion is not called, so the quiz reopens at the question where
      // it was left. Within the quiz it moves by itself, and only its false at the first question
      // leads back to reading.
      if (currentStep === STEPS.reading) leave();
      else if (currentStep === STEPS.completion || !quiz.previousQuestion())
        setCurrentStep(currentStep - 1);
    },
    goHome: () => navigation.popToTop(),
    goToArticles() {
      // With nothing beneath, the list takes this screen's place. Otherwise this screen is closed
      // first, so it does not stay under the list.
      if (!navigation.canGoBack()) return navigation.replace('ReadingList');
      navigation.goBack();
      navigation.navigate('ReadingList');
    },
  };
}

export type IntensiveReading = ReturnType<typeof useIntensiveReading>;

const isOffline = (error: unknown) => isAppError(error) && error.isNetworkError === true;

/** Keeps on the server how far the learner has come in the article. */
function useSavedStep(articleId: string, step: number) {
  const { mutate: saveStep } = useUpdateReadingStep();
  useEffect(() => {
    if (!articleId) return;
    // A step left within 400 ms has its timer cleared and is not sent, so quick moves end in one
    // save of the last step.
    const timer = setTimeout(() => saveStep({ articleId, step }), STEP_SAVE_MS);
    return () => clearTimeout(timer);
  }, [articleId, step, saveStep]);
}
