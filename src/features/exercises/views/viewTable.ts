/*
 * Maps each exercise type to the component that draws it, along with the flags isChecked and
 * followsEnd where a type sets them. Types shared with the quiz module take their view from
 * QUESTION_VIEWS, the others from the folders beside this table. Callers with a type from stored
 * data go through findView, which gives null for an unknown one. It asks for own keys only, so
 * that a text such as toString doesn't find something inherited from Object.
 */
import { QUESTION_VIEWS } from '@/quiz';

import type { ExerciseType } from '../bank';
import { ArrangeWordsView } from './ArrangeWordsView';
import { TimedMatchView } from './match/TimedMatchView';
import { StoryView } from './story/StoryView';
import { AdventureView } from './adventure/AdventureView';
import { DialogueSpeakingView } from './spoken/DialogueSpeakingView';
import { DuoRadioView } from './heard/DuoRadioView';
import type { ExerciseView } from './exerciseViewProps';
import { FlashcardView } from './spoken/FlashcardView';
import { ImmersiveDialogueView } from './immersive/ImmersiveDialogueView';
import { ImmersiveFillView } from './immersive/ImmersiveFillView';
import { ImmersiveReadingView } from './immersive/ImmersiveReadingView';
import { ListenFillView } from './heard/ListenFillView';
import { MinimalPairsView } from './heard/MinimalPairsView';
import { SpeakTranslationView } from './spoken/SpeakTranslationView';

/**
 * Ties each key to the view for that same type, so the compiler refuses a table in which a type is
 * missing or has a view made for another type's question. A new member of ExerciseType therefore
 * needs its row below before the code compiles. That link is lost once the type is plain text,
 * which is why findView has to cast.
 */
type ViewTable = { readonly [Type in ExerciseType]: ExerciseView<Type> };

/** Which view draws each type of exercise. */
export const VIEW_TABLE: ViewTable = {
  meaning_choice: { View: QUESTION_VIEWS.meaning_choice },
  listen_choice: { View: QUESTION_VIEWS.listen_choice },
  fill_blank: { View: QUESTION_VIEWS.fill_blank, isChecked: true },
  read_respond: { View: QUESTION_VIEWS.read_respond },
  dictation: { View: QUESTION_VIEWS.dictation, isChecked: true },
  complete_translation: { View: QUESTION_VIEWS.complete_translation, isChecked: true },
  translation: { View: QUESTION_VIEWS.translation, isChecked: true },
  sentence_shuffle: { View: QUESTION_VIEWS.sentence_shuffle, isChecked: true },
  matching_pairs: { View: QUESTION_VIEWS.matching_pairs },
  read_aloud: { View: QUESTION_VIEWS.read_aloud },
  listen_repeat: { View: QUESTION_VIEWS.listen_repeat },
  perfect_pronunciation: { View: QUESTION_VIEWS.perfect_pronunciation },
  arrange_words: { View: ArrangeWordsView, isChecked: true },
  timed_match: { View: TimedMatchView },
  story: { View: StoryView, followsEnd: true },
  minimal_pairs: { View: MinimalPairsView },
  listen_fill: { View: ListenFillView, isChecked: true },
  speak_translation: { View: SpeakTranslationView },
  flashcard: { View: FlashcardView },
  immersive_fill: { View: ImmersiveFillView, isChecked: true },
  immersive_reading: { View: ImmersiveReadingView },
  immersive_dialogue: { View: ImmersiveDialogueView },
  dialogue_speaking: { View: DialogueSpeakingView, followsEnd: true },
  duo_radio: { View: DuoRadioView },
  adventure: { View: AdventureView, followsEnd: true },
};

/** The view of a type, which may be any text: stored questions can be older or newer than this version. */
export const findView = (type: string): ExerciseView | null =>
  Object.hasOwn(VIEW_TABLE, type)
    ? // The type says which view fits the item, which the compiler can't follow.
      (VIEW_TABLE[type as ExerciseType] as unknown as ExerciseView)
    : null;
