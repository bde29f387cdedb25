import type { MatchingPair } from '@/services/quiz';

/** The items of the thirteen kinds that only exercises have; the other twelve are those of the quizzes. */

interface Item<Type extends string> {
  readonly type: Type;
  readonly id: string;
}

/** Build an English sentence from tiles, guided by a hint. */
export interface ArrangeWordsItem extends Item<'arrange_words'> {
  readonly hint: string;
  readonly correctWords: readonly string[];
  /** The tiles: the words of the sentence and two that don't belong. */
  readonly shuffledWords: readonly string[];
}

/** Hear one of two similar words and pick it. */
export interface MinimalPairsItem extends Item<'minimal_pairs'> {
  readonly targetWord: string;
  readonly pairWord: string;
  /** The target first. */
  readonly options: readonly [targetWord: string, pairWord: string];
}

/** Hear a sentence and pick the word that its written form lacks. */
export interface ListenFillItem extends Item<'listen_fill'> {
  readonly sentence: string;
  readonly sentenceCn: string;
  readonly blankSentence: string;
  readonly options: readonly string[];
  readonly answer: string;
}

/** Say the English translation of a Chinese sentence. */
export interface SpeakTranslationItem extends Item<'speak_translation'> {
  readonly sentenceCn: string;
  readonly expectedEnglish: string;
  readonly acceptableAnswers: readonly string[];
}

/** Learn a word on a card, then read it aloud. */
export interface FlashcardItem extends Item<'flashcard'> {
  readonly word: string;
  /** American, between slashes. */
  readonly phonetic: string;
  readonly meaningCn: string;
  readonly exampleSentence: string;
  readonly exampleSentenceCn: string;
}

/** Fill the blank of the sentence that follows a passage. */
export interface ImmersiveFillItem extends Item<'immersive_fill'> {
  readonly passage: string;
  readonly blankSentence: string;
  readonly options: readonly string[];
  readonly answer: string;
  readonly explanation: string;
}

/** Answer a question about a passage. */
export interface ImmersiveReadingItem extends Item<'immersive_reading'> {
  readonly passage: string;
  readonly questionText: string;
  readonly options: readonly string[];
  readonly answer: string;
  readonly explanation: string;
}

export interface ImmersiveDialogueLine {
  readonly speaker: string;
  readonly text: string;
}

/** Choose the line that a dialogue lacks. */
export interface ImmersiveDialogueItem extends Item<'immersive_dialogue'> {
  readonly context: string;
  readonly dialogue: readonly ImmersiveDialogueLine[];
  readonly blankLineIndex: number;
  readonly options: readonly string[];
  readonly answer: string;
}

export interface DialogueLine {
  /** "user" lines are read aloud by the learner. */
  readonly speaker: 'ai' | 'user';
  readonly text: string;
  readonly textCn: string;
}

/** Play one role of a dialogue. */
export interface DialogueSpeakingItem extends Item<'dialogue_speaking'> {
  readonly title: string;
  readonly lines: readonly DialogueLine[];
}

export interface MatchRound {
  readonly pairs: readonly MatchingPair[];
}

/** Match words with their meanings against the clock. */
export interface TimedMatchItem extends Item<'timed_match'> {
  readonly rounds: readonly MatchRound[];
}

export interface ComprehensionQuestion {
  readonly question: string;
  readonly options: readonly string[];
  readonly answer: string;
}

/** Listen to a short radio talk, then answer questions about it. */
export interface DuoRadioItem extends Item<'duo_radio'> {
  readonly title: string;
  readonly transcript: string;
  readonly transcriptCn: string;
  readonly comprehensionQuestions: readonly ComprehensionQuestion[];
}

export interface StoryDialogueElement {
  readonly elementType: 'dialogue';
  /** "Narrator" for narration. */
  readonly speaker: string;
  readonly text: string;
  readonly textCn: string;
}

export interface StoryTrueFalseElement {
  readonly elementType: 'exercise';
  readonly exerciseType: 'true_false';
  readonly question: string;
  readonly answer: boolean;
  readonly explanation: string;
}

export interface StoryChoiceElement {
  readonly elementType: 'exercise';
  readonly exerciseType: 'comprehension' | 'meaning' | 'fill_blank';
  readonly question: string;
  readonly options: readonly string[];
  readonly answer: string;
}

export type StoryExerciseElement = StoryTrueFalseElement | StoryChoiceElement;
export type StoryElement = StoryDialogueElement | StoryExerciseElement;

/** Read a story bit by bit and answer the questions in it. */
export interface StoryItem extends Item<'story'> {
  readonly title: string;
  readonly storyElements: readonly StoryElement[];
}

/** Reach three goals in a free conversation. */
export interface AdventureItem extends Item<'adventure'> {
  readonly scenarioTitle: string;
  readonly scenarioDescription: string;
  readonly character: string;
  readonly objectives: readonly string[];
  readonly openingLine: string;
}

export type ExerciseOnlyItem =
  | ArrangeWordsItem
  | MinimalPairsItem
  | ListenFillItem
  | SpeakTranslationItem
  | FlashcardItem
  | ImmersiveFillItem
  | ImmersiveReadingItem
  | ImmersiveDialogueItem
  | DialogueSpeakingItem
  | TimedMatchItem
  | DuoRadioItem
  | StoryItem
  | AdventureItem;
