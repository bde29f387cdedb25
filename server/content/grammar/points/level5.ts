import type { PointContent } from '../authoring';
import { cleft_sentence } from './cleft_sentence';
import { comparison_structures } from './comparison_structures';
import { compound_complex } from './compound_complex';
import { formal_subjunctive } from './formal_subjunctive';
import { inversion } from './inversion';
import { result_purpose_clauses } from './result_purpose_clauses';

/** By the codes of the catalogue, as are the files. */
export const LEVEL_5: Readonly<Record<string, PointContent>> = {
  inversion,
  cleft_sentence,
  comparison_structures,
  result_purpose_clauses,
  compound_complex,
  formal_subjunctive,
};
