import type { PointContent } from '../authoring';
import { adverbs } from './adverbs';
import { can_could } from './can_could';
import { coordinating_conjunctions } from './coordinating_conjunctions';
import { correlative_conjunctions } from './correlative_conjunctions';
import { it_usage } from './it_usage';
import { must_have_to } from './must_have_to';
import { past_continuous } from './past_continuous';
import { past_perfect } from './past_perfect';
import { personal_possessive_pronouns } from './personal_possessive_pronouns';
import { present_perfect } from './present_perfect';
import { present_perfect_vs_past } from './present_perfect_vs_past';
import { quantifiers } from './quantifiers';
import { reflexive_demonstrative } from './reflexive_demonstrative';
import { should_may_might } from './should_may_might';
import { subordinating_conjunctions } from './subordinating_conjunctions';
import { will_would } from './will_would';

/** By the codes of the catalogue, as are the files. */
export const LEVEL_2: Readonly<Record<string, PointContent>> = {
  personal_possessive_pronouns,
  reflexive_demonstrative,
  quantifiers,
  it_usage,
  can_could,
  must_have_to,
  should_may_might,
  will_would,
  coordinating_conjunctions,
  subordinating_conjunctions,
  correlative_conjunctions,
  adverbs,
  past_continuous,
  present_perfect,
  present_perfect_vs_past,
  past_perfect,
};
