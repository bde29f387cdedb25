/*
 * Types the props that renderStep hands to a step view, with the step narrowed to one kind by its
 * `type`.
 */
import type { Theme } from '@/theme';

import type { ScenarioStep } from '../../data';
import type { Styles } from '../styles';
import type { ScenarioPlay } from '../useScenarioPlay';

export interface StepProps<Step> {
  step: Step;
  play: ScenarioPlay;
  styles: Styles;
  theme: Theme;
}

export type StepPropsOf<Type extends ScenarioStep['type']> = StepProps<
  Extract<ScenarioStep, { type: Type }>
>;
