/*
 * Gathers the item lists into one table by exercise type and draws random questions from it. The
 * caller keeps track of what was seen and passes those ids in; nothing is remembered here between
 * calls.
 */
import { adventure } from './items/adventure';
import { arrangeWords } from './items/arrange_words';
import { completeTranslation } from './items/complete_translation';
import { dialogueSpeaking } from './items/dialogue_speaking';
import { dictation } from './items/dictation';
import { duoRadio } from './items/duo_radio';
import { fillBlank } from './items/fill_blank';
import { flashcard } from './items/flashcard';
import { immersiveDialogue } from './items/immersive_dialogue';
import { immersiveFill } from './items/immersive_fill';
import { immersiveReading } from './items/immersive_reading';
import { listenChoice } from './items/listen_choice';
import { listenFill } from './items/listen_fill';
import { listenRepeat } from './items/listen_repeat';
import { matchingPairs } from './items/matching_pairs';
import { meaningChoice } from './items/meaning_choice';
import { minimalPairs } from './items/minimal_pairs';
import { perfectPronunciation } from './items/perfect_pronunciation';
import { readAloud } from './items/read_aloud';
import { readRespond } from './items/read_respond';
import { sentenceShuffle } from './items/sentence_shuffle';
import { speakTranslation } from './items/speak_translation';
import { story } from './items/story';
import { timedMatch } from './items/timed_match';
import { translation } from './items/translation';
import type { ExerciseItem, ExerciseQuestion, ExerciseType } from './types';

export type { ExerciseItem, ExerciseQuestion, ExerciseType } from './types';

/**
 * Each type must have a list, and that list may hold only items of its own type, so a forgotten or
 * swapped list doesn't compile.
 */
type ExerciseBank = { readonly [Type in ExerciseType]: readonly ExerciseItem<Type>[] };

/** Every item that is built into the app, by its type. */
export const EXERCISE_BANK: ExerciseBank = {
  translation,
  sentence_shuffle: sentenceShuffle,
  dictation,
  listen_choice: listenChoice,
  read_aloud: readAloud,
  matching_pairs: matchingPairs,
  fill_blank: fillBlank,
  meaning_choice: meaningChoice,
  complete_translation: completeTranslation,
  read_respond: readRespond,
  arrange_words: arrangeWords,
  minimal_pairs: minimalPairs,
  listen_fill: listenFill,
  listen_repeat: listenRepeat,
  speak_translation: speakTranslation,
  flashcard,
  immersive_fill: immersiveFill,
  immersive_reading: immersiveReading,
  immersive_dialogue: immersiveDialogue,
  dialogue_speaking: dialogueSpeaking,
  timed_match: timedMatch,
  perfect_pronunciation: perfectPronunciation,
  duo_radio: duoRadio,
  story,
  adventure,
};

/** Any item of the type that wasn't seen yet, or any at all once all were; null for a type without items. */
export function getRandomQuestion(
  type: string,
  seenIds: readonly string[] = [],
): ExerciseQuestion | null {
  // The type may be any string, so it is checked before the cast below. Looking at own keys only
  // keeps inherited names such as "toString" from passing as a type.
  if (!Object.hasOwn(EXERCISE_BANK, type)) return null;
  const items: readonly ExerciseQuestion[] = EXERCISE_BANK[type as ExerciseType];
  const unseen = items.filter(({ id }) => !seenIds.includes(id));
  // Once everything was seen the whole list is used again, so questions repeat instead of running
  // out.
  const candidates = unseen.length > 0 ? unseen : items;
  // Random is below 1, so 10 candidates give an index from 0 to 9. An empty list gives index 0,
  // which reads undefined and becomes null.
  return candidates[Math.floor(Math.random() * candidates.length)] ?? null;
}
