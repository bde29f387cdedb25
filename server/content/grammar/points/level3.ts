import type { PointContent } from '../authoring';
import { have_something_done } from './have_something_done';
import { passive_basic } from './passive_basic';
import { passive_tenses } from './passive_tenses';
import { relative_adverbs } from './relative_adverbs';
import { relative_pronouns } from './relative_pronouns';
import { restrictive_non_restrictive } from './restrictive_non_restrictive';
import { subject_verb_agreement } from './subject_verb_agreement';

/** By the codes of the catalogue, as are the files. */
export const LEVEL_3: Readonly<Record<string, PointContent>> = {
  passive_basic,
  passive_tenses,
  have_something_done,
  relative_pronouns,
  relative_adverbs,
  restrictive_non_restrictive,
  subject_verb_agreement,
};
