import type { PointContent } from '../authoring';
import { simple_present } from './simple_present';

/** By the codes of the catalogue, as are the files. */
export const LEVEL_1: Readonly<Record<string, PointContent>> = { simple_present };
