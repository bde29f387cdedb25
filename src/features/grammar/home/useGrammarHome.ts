/*
 * Joins the fixed catalogue with the learner's progress for the home screen. The counts by unit
 * become progressMap and levelProgress; the statuses of points are asked for by the open unit's
 * code, so pointStatusMap follows expandedUnit.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { GrammarCategoryProgress, GrammarPointProgress } from '@/api/grammar';
import {
  GRAMMAR_LEVELS,
  type GrammarCategory,
  type GrammarPoint,
  totalGrammarPoints,
} from '@/data/grammarCatalogue';
import type { AppNavigation } from '@/navigation/types';
import { useGrammarCategories, useGrammarCategoryPoints } from '@/session/queries/grammarQueries';

import { isFirstTime, sum, toLevelProgress, toProgressMap } from './progress';

/**
 * Shared empty lists keep the default the same object in each render while there is no data.
 */
const NO_UNITS: readonly GrammarCategoryProgress[] = [];
const NO_POINTS: readonly GrammarPointProgress[] = [];

/** The catalogue with the learner's progress; the server adds counts to it, but no units and no points. */
export function useGrammarHome() {
  const navigation = useNavigation<AppNavigation>();
  const [expandedUnit, setExpandedUnit] = useState<string | null>(null);
  const { data: units = NO_UNITS } = useGrammarCategories();
  const { data: points = NO_POINTS } = useGrammarCategoryPoints(expandedUnit ?? undefined);
  const progressMap = toProgressMap(units);
  const pointStatusMap = new Map(points.map((point) => [point.code, point]));
  return {
    levels: GRAMMAR_LEVELS,
    totalPoints: totalGrammarPoints,
    learnedCount: sum(units.map(({ learnedCount }) => learnedCount)),
    progressMap,
    levelProgress: toLevelProgress(progressMap),
    pointStatusMap,
    expandedUnit,
    // A single code is held, so opening one unit closes the other, and toggling the open one
    // leaves none open.
    toggleUnit: (code: string) => setExpandedUnit((open) => (open === code ? null : code)),
    // A point without an entry in pointStatusMap counts as a first time.
    handlePointPress: (point: GrammarPoint, unit: GrammarCategory) =>
      navigation.navigate('GrammarLesson', {
        pointCode: point.code,
        categoryCode: unit.code,
        isFirstTime: isFirstTime(pointStatusMap.get(point.code)),
      }),
  };
}
