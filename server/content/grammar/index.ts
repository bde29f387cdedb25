/*
 * Joins the content of the five levels into one read-only lookup from point code to its teaching
 * material.
 */
import type { PointContent } from './authoring';
import { LEVEL_1 } from './points/level1';
import { LEVEL_2 } from './points/level2';
import { LEVEL_3 } from './points/level3';
import { LEVEL_4 } from './points/level4';
import { LEVEL_5 } from './points/level5';

/**
 * Codes must be unique across levels: if two levels held the same key, the Map would keep the
 * later level's content and drop the earlier without an error.
 */
export const GRAMMAR_CONTENT: ReadonlyMap<string, PointContent> = new Map(
  [LEVEL_1, LEVEL_2, LEVEL_3, LEVEL_4, LEVEL_5].flatMap((level) => Object.entries(level)),
);
