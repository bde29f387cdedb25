import type { PointContent } from '../authoring';

/** By the codes of the catalogue, as are the files. */
export const LEVEL_5: Readonly<Record<string, PointContent>> = {};
