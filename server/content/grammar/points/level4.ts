import type { PointContent } from '../authoring';
import { future_continuous_perfect } from './future_continuous_perfect';
import { gerund_usage } from './gerund_usage';
import { gerund_vs_infinitive } from './gerund_vs_infinitive';
import { infinitive_usage } from './infinitive_usage';
import { modal_perfect } from './modal_perfect';
import { participle_as_modifier } from './participle_as_modifier';
import { past_participle } from './past_participle';
import { perfect_continuous } from './perfect_continuous';
import { phrasal_verbs } from './phrasal_verbs';
import { present_participle } from './present_participle';
import { unreal_conditional } from './unreal_conditional';
import { used_to } from './used_to';
import { wish_if_only } from './wish_if_only';
import { zero_article } from './zero_article';

/** By the codes of the catalogue, as are the files. */
export const LEVEL_4: Readonly<Record<string, PointContent>> = {
  infinitive_usage,
  gerund_usage,
  gerund_vs_infinitive,
  phrasal_verbs,
  present_participle,
  past_participle,
  participle_as_modifier,
  unreal_conditional,
  wish_if_only,
  modal_perfect,
  used_to,
  future_continuous_perfect,
  perfect_continuous,
  zero_article,
};
