import { MIA_SCHOOL, MIA_SCHOOL_1 } from './miaSchool';
import type { ScenarioArc, ScenarioChapter } from './types';

export type * from './types';

export const SCENARIO_ARCS: readonly ScenarioArc[] = [MIA_SCHOOL];

export const SCENARIO_CHAPTERS: Readonly<Partial<Record<string, ScenarioChapter>>> = {
  [MIA_SCHOOL_1.id]: MIA_SCHOOL_1,
};

export const getChapter = (chapterId: string): ScenarioChapter | undefined =>
  Object.hasOwn(SCENARIO_CHAPTERS, chapterId) ? SCENARIO_CHAPTERS[chapterId] : undefined;

export const getArc = (arcId: string): ScenarioArc | undefined =>
  SCENARIO_ARCS.find(({ id }) => id === arcId);

export const getArcChapters = (arcId: string): ScenarioChapter[] =>
  getArc(arcId)?.chapters.flatMap((id) => getChapter(id) ?? []) ?? [];
