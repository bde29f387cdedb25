/*
 * Holds the course of a lesson. The route names the point, the query brings its explanation and
 * questions, and useGrammarRun hands over a result, which is sent off through useReport. The stage
 * is derived on each render from the result, isFirstTime, hasStarted and the explanation, so there
 * is no separate stage to keep in step.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import type { GrammarExplanation, GrammarSections } from '@/api/grammar';
import { getGrammarPointByCode } from '@/data/grammarCatalogue';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useGrammarLesson as useLessonQuery } from '@/session/queries/grammarQueries';
import { invalidateGrammarCache } from '@/session/queries/invalidateGrammarCache';

import { useGrammarRun } from '../run/useGrammarRun';
import { useReport } from '../run/useReport';

const MASTERED_FROM_STARS = 4;

/** Only what is told part by part fits on the tips card. */
const toSections = (explanation: GrammarExplanation | null | undefined): GrammarSections | null =>
  (typeof explanation === 'object' && explanation?.sections) || null;

/** One lesson: first the tips for whoever is new to the point, then the questions, then the stars. */
export function useGrammarLesson() {
  const navigation = useNavigation<AppNavigation>();
  const params = useRoute<RouteProp<AppScreens, 'GrammarLesson'>>().params ?? {};
  const { pointCode = '', categoryCode, isFirstTime = false } = params;
  const lesson = useLessonQuery(pointCode);
  const explanation = toSections(lesson.data?.explanation);
  // The id from the route wins; the loaded lesson fills in when the route has none.
  const pointId = params.pointId ?? lesson.data?.point?.id;
  // Turns true by the start button, or during render as soon as a lesson arrives without sections,
  // and is not set back.
  const [hasStarted, setHasStarted] = useState(false);
  // Tips that a later fetch brings must not interrupt the questions.
  if (!hasStarted && lesson.data && !explanation) setHasStarted(true);
  const [showTipsModal, setShowTipsModal] = useState(false);

  const { submitResult, isUnsaved } = useReport('GrammarLesson');
  // incorrectCount is taken out so that the saved result lacks it. Without an id no report is
  // sent, and isUnsaved below says so. Four stars count as mastered, three don't.
  const run = useGrammarRun(lesson.data?.questions, ({ incorrectCount, ...result }) => {
    if (pointId === undefined) return;
    const isMastered = result.starRating >= MASTERED_FROM_STARS;
    const report = { pointId, pointCode, isMastered, result };
    submitResult((learner) => learner.saveGrammarResult('grammar_lesson', report));
  });
  const showsTips = isFirstTime && !hasStarted && explanation !== null;

  return {
    ...run,
    lesson,
    point: getGrammarPointByCode(pointCode)?.point,
    explanation,
    stage: run.result ? 'result' : showsTips ? 'tips' : 'quiz',
    showTipsModal,
    isUnsaved: isUnsaved || pointId === undefined,
    handleStartQuiz: () => setHasStarted(true),
    handleShowTips: () => setShowTipsModal(true),
    handleCloseTips: () => setShowTipsModal(false),
    // hasStarted stays as it is, so a retry doesn't lead back to the tips.
    handleRetry() {
      run.restart();
      void invalidateGrammarCache();
    },
    handleDone: () => navigation.goBack(),
    handleOpenDetail() {
      // Closes the sheet first, so that it isn't open on the way back from the detail.
      setShowTipsModal(false);
      navigation.navigate('GrammarDetail', { pointCode, categoryCode, pointId });
    },
    handleOpenPractice: () =>
      navigation.navigate('GrammarPractice', { pointCode, categoryCode, pointId }),
  } as const;
}
