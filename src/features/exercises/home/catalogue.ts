/*
 * Decides what the exercise home screen offers, and in which order. The screen walks through the
 * categories and their kinds as they stand here, and starts a session with the `type` of the row
 * that was tapped. The compiler rejects a type that doesn't exist, but not one that is missing
 * here: such a kind would simply have no row.
 */
import type { IconName } from '@/components/icons/Icon';

import type { ExerciseType } from '../bank';
import { MISTAKE_REVIEW } from '../session/createExerciseSession';

interface ExerciseKind {
  /**
   * The review has no items in the bank, so it is no ExerciseType and has to be allowed
   * separately. It is passed to the session in the same way as the others. The home screen also
   * uses this value as the key of the row and for its texts, `exercise.types.<type>` and the same
   * with `_desc`.
   */
  type: ExerciseType | typeof MISTAKE_REVIEW;
  icon: IconName;
}

interface ExerciseCategory {
  /**
   * Completes the text key `exercise.categories.<categoryKey>`, so a new category needs a caption
   * there too.
   */
  categoryKey:
    'reading' | 'writing' | 'listening' | 'speaking' | 'comprehensive' | 'advanced' | 'review';
  items: readonly ExerciseKind[];
}

/** Every kind of exercise, in the order in which they are offered. */
export const EXERCISE_CATALOGUE: readonly ExerciseCategory[] = [
  {
    categoryKey: 'reading',
    items: [
      { type: 'meaning_choice', icon: 'translate' },
      { type: 'fill_blank', icon: 'text-fields' },
      { type: 'read_respond', icon: 'menu-book' },
      { type: 'immersive_fill', icon: 'auto-stories' },
      { type: 'immersive_dialogue', icon: 'forum' },
      { type: 'immersive_reading', icon: 'chrome-reader-mode' },
    ],
  },
  {
    categoryKey: 'writing',
    items: [
      { type: 'translation', icon: 'edit' },
      { type: 'sentence_shuffle', icon: 'sort' },
      { type: 'complete_translation', icon: 'edit-note' },
      { type: 'arrange_words', icon: 'reorder' },
    ],
  },
  {
    categoryKey: 'listening',
    items: [
      { type: 'dictation', icon: 'hearing' },
      { type: 'listen_choice', icon: 'headphones' },
      { type: 'listen_fill', icon: 'spatial-audio-off' },
      { type: 'minimal_pairs', icon: 'compare' },
      { type: 'duo_radio', icon: 'podcasts' },
    ],
  },
  {
    categoryKey: 'speaking',
    items: [
      { type: 'read_aloud', icon: 'record-voice-over' },
      { type: 'listen_repeat', icon: 'replay' },
      { type: 'speak_translation', icon: 'mic' },
      { type: 'dialogue_speaking', icon: 'people' },
      { type: 'perfect_pronunciation', icon: 'graphic-eq' },
    ],
  },
  {
    categoryKey: 'comprehensive',
    items: [
      { type: 'matching_pairs', icon: 'compare-arrows' },
      { type: 'timed_match', icon: 'timer' },
      { type: 'flashcard', icon: 'style' },
    ],
  },
  {
    categoryKey: 'advanced',
    items: [
      { type: 'story', icon: 'auto-stories' },
      { type: 'adventure', icon: 'explore' },
    ],
  },
  { categoryKey: 'review', items: [{ type: MISTAKE_REVIEW, icon: 'refresh' }] },
];
