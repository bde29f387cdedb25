/*
 * Runs a practice: the loader fetches questions for the route's point, useGrammarRun takes them
 * through to a score, and its callback reports that score if the route gave the point's id.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { apiClient } from '@/api/apiClient';
import { useDataLoader } from '@/components/loaders/useDataLoader';
import { getGrammarPointByCode } from '@/data/grammarCatalogue';
import type { AppScreens } from '@/navigation/screens';

import { useGrammarRun } from '../run/useGrammarRun';
import { useReport } from '../run/useReport';

const QUESTION_COUNT = 10;
/**
 * Inclusive: a score of 80 counts as mastered, 79 doesn't.
 */
const MASTERED_FROM_SCORE = 80;

/** A short drill on one grammar point, with new questions each time. */
export function useGrammarPractice() {
  const navigation = useNavigation();
  const params = useRoute<RouteProp<AppScreens, 'GrammarPractice'>>().params ?? {};
  const { pointCode = '', pointId } = params;
  const loader = useDataLoader(
    () => apiClient.getGrammarPractice(pointCode, QUESTION_COUNT),
    [pointCode],
  );
  // Taken out so that the effect depends on reload and not on the whole loader, whose data and
  // isLoading change with a load and could set off another.
  const { reload } = loader;
  useEffect(() => {
    if (pointCode) void reload();
  }, [pointCode, reload]);

  const { submitResult, isUnsaved } = useReport('GrammarPractice');
  const run = useGrammarRun(loader.data, ({ score, totalCount, correctCount }) => {
    // The id comes from the route alone; without it the run still has its score, but isUnsaved is
    // true.
    if (pointId === undefined) return;
    const isMastered = score >= MASTERED_FROM_SCORE;
    const result = { score, totalCount, correctCount };
    const report = { pointId, pointCode, isMastered, result };
    submitResult((learner) => learner.saveGrammarResult('grammar_practice', report));
  });
  return {
    ...run,
    point: getGrammarPointByCode(pointCode)?.point,
    /** A new start shows its own questions; the old ones serve again only if none arrive. */
    loader: loader.isLoading ? { ...loader, data: undefined } : loader,
    isUnsaved: isUnsaved || pointId === undefined,
    handleRetry() {
      run.restart();
      void reload();
    },
    handleDone: () => navigation.goBack(),
  };
}
