/*
 * Picks the view for a scenario step by its `type`. The step is taken out of the props on its own
 * so that each case narrows it to the one kind its view accepts, while play, styles and theme are
 * passed on as they came.
 */
import type { ScenarioStep } from '../../data';
import { ChoiceStepView } from './ChoiceStepView';
import { ConversationStepView } from './ConversationStepView';
import { DialogueStepView } from './DialogueStepView';
import { IllustrationStepView } from './IllustrationStepView';
import { ListeningStepView } from './ListeningStepView';
import { NarrationStepView } from './NarrationStepView';
import { ReadAloudStepView } from './ReadAloudStepView';
import type { StepProps } from './stepProps';

/** Nothing for a kind that isn't known. */
export function renderStep({ step, ...props }: StepProps<ScenarioStep>) {
  switch (step.type) {
    case 'narration':
      return <NarrationStepView step={step} {...props} />;
    case 'dialogue':
      return <DialogueStepView step={step} {...props} />;
    case 'illustration':
      return <IllustrationStepView step={step} {...props} />;
    case 'choice':
      return <ChoiceStepView step={step} {...props} />;
    case 'read_aloud':
      return <ReadAloudStepView step={step} {...props} />;
    case 'conversation':
      return <ConversationStepView step={step} {...props} />;
    case 'listening':
      return <ListeningStepView step={step} {...props} />;
    // A kind added to the union without a case of its own still compiles and ends up here, so a
    // new step needs both its view and a line above.
    default:
      return null;
  }
}
