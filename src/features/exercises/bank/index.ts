import { completeTranslation } from './items/complete_translation';
import { dictation } from './items/dictation';
import { fillBlank } from './items/fill_blank';
import { listenChoice } from './items/listen_choice';
import { listenRepeat } from './items/listen_repeat';
import { matchingPairs } from './items/matching_pairs';
import { meaningChoice } from './items/meaning_choice';
import { perfectPronunciation } from './items/perfect_pronunciation';
import { readAloud } from './items/read_aloud';
import { readRespond } from './items/read_respond';
import { sentenceShuffle } from './items/sentence_shuffle';
import { translation } from './items/translation';
import type { ExerciseItem, ExerciseQuestion, ExerciseType } from './types';

export type { ExerciseItem, ExerciseQuestion, ExerciseType } from './types';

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
  arrange_words: [],
  minimal_pairs: [],
  listen_fill: [],
  listen_repeat: listenRepeat,
  speak_translation: [],
  flashcard: [],
  immersive_fill: [],
  immersive_reading: [],
  immersive_dialogue: [],
  dialogue_speaking: [],
  timed_match: [],
  perfect_pronunciation: perfectPronunciation,
  duo_radio: [],
  story: [],
  adventure: [],
};

/** Any item of the type that wasn't seen yet, or any at all once all were; null for a type without items. */
export function getRandomQuestion(
  type: string,
  seenIds: readonly string[] = [],
): ExerciseQuestion | null {
  if (!Object.hasOwn(EXERCISE_BANK, type)) return null;
  const items: readonly ExerciseQuestion[] = EXERCISE_BANK[type as ExerciseType];
  const unseen = items.filter(({ id }) => !seenIds.includes(id));
  const candidates = unseen.length > 0 ? unseen : items;
  return candidates[Math.floor(Math.random() * candidates.length)] ?? null;
}
