import type { PointContent } from '../authoring';
import { adverbial_concession_purpose } from './adverbial_concession_purpose';
import { adverbial_reason_result } from './adverbial_reason_result';
import { adverbial_time_condition } from './adverbial_time_condition';
import { exclamatory } from './exclamatory';
import { have_something_done } from './have_something_done';
import { object_clause } from './object_clause';
import { passive_basic } from './passive_basic';
import { passive_tenses } from './passive_tenses';
import { question_tags } from './question_tags';
import { real_conditional } from './real_conditional';
import { relative_adverbs } from './relative_adverbs';
import { relative_pronouns } from './relative_pronouns';
import { reported_speech } from './reported_speech';
import { restrictive_non_restrictive } from './restrictive_non_restrictive';
import { so_neither } from './so_neither';
import { subject_predicative_clause } from './subject_predicative_clause';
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
  reported_speech,
  question_tags,
  exclamatory,
  object_clause,
  subject_predicative_clause,
  so_neither,
  adverbial_time_condition,
  adverbial_reason_result,
  adverbial_concession_purpose,
  real_conditional,
};
