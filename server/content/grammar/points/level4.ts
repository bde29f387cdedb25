import type { PointContent } from '../authoring';

/** By the codes of the catalogue, as are the files. */
export const LEVEL_4: Readonly<Record<string, PointContent>> = {};
