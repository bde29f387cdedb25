import { arrangeWords } from './arrange_words';
import { completeTranslation } from './complete_translation';
import { dictation } from './dictation';
import { duoRadio } from './duo_radio';
import { fillBlank } from './fill_blank';
import { immersiveDialogue } from './immersive_dialogue';
import { immersiveFill } from './immersive_fill';
import { immersiveReading } from './immersive_reading';
import { listenChoice } from './listen_choice';
import { listenFill } from './listen_fill';
import { meaningChoice } from './meaning_choice';
import { minimalPairs } from './minimal_pairs';
import { readRespond } from './read_respond';
import { sentenceShuffle } from './sentence_shuffle';
import { story } from './story';
import { translation } from './translation';

/** Why the right answer of an exercise is right and what tempts in the others, by the id of the exercise. */
export const EXERCISE_NOTES: Readonly<Record<string, string>> = {
  ...arrangeWords,
  ...completeTranslation,
  ...dictation,
  ...duoRadio,
  ...fillBlank,
  ...immersiveDialogue,
  ...immersiveFill,
  ...immersiveReading,
  ...listenChoice,
  ...listenFill,
  ...meaningChoice,
  ...minimalPairs,
  ...readRespond,
  ...sentenceShuffle,
  ...story,
  ...translation,
};
