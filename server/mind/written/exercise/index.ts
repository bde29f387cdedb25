/*
 * Explains an exercise in Chinese after it has been answered. A note stored under the item's id
 * wins; without one, explainFields picks an explainer by the item's type and builds lines from its
 * own fields, helped by the dictionary, the reading hints and the adventure scenes. The fields are
 * read through textOf, listOf and recordsOf, which turn missing or wrongly typed values into empty
 * ones. Explainers may therefore return empty strings, which are filtered out before the lines are
 * joined.
 */
import { ADVENTURE_SCENES, isAdventure } from '../../../content/adventures';
import { EXERCISE_NOTES } from '../../../content/exerciseNotes';
import { findWord } from '../../../dictionary';
import type { ExerciseRequest } from '../../types';
import { findAdventurePartner } from '../chat/adventure';
import { findScene } from '../chat/scenes';
import { describeStress, hintAtReading } from './readingHints';

type Item = ExerciseRequest['question'];

/**
 * The order of the names is the order of preference: the first field holding a non-empty string
 * wins, and numbers, nulls and missing fields are passed over.
 */
const textOf = (item: Item, ...names: string[]): string =>
  (names.map((name) => item[name]).find((value) => typeof value === 'string' && value !== '') as
    string | undefined) ?? '';

const listOf = (item: Item, name: string): unknown[] => {
  // A field that isn't an array counts as an empty list, so callers can map over it without a
  // check.
  const value = item[name];
  return Array.isArray(value) ? value : [];
};

const isText = (value: unknown): value is string => typeof value === 'string';
const recordsOf = (item: Item, name: string): Item[] =>
  listOf(item, name).filter((it): it is Item => typeof it === 'object' && it !== null);

/** Written for this very item by somebody who has solved it; there is one for all items with a single answer. */
export function findExerciseNote({ id }: Item): string | null {
  // The own-property check keeps an id such as "constructor" from finding something inherited by
  // the object.
  return isText(id) && Object.hasOwn(EXERCISE_NOTES, id) ? (EXERCISE_NOTES[id] ?? null) : null;
}

/** The note of the item, or else what its own fields tell. */
export const explainWrittenExercise = ({ question, isCorrect }: ExerciseRequest): string =>
  findExerciseNote(question) ?? explainFields(question, isCorrect).filter(Boolean).join('\n');

function explainFields(item: Item, isCorrect: boolean): string[] {
  switch (item.type) {
    case 'matching_pairs':
      return ['正确的配对：', ...listPairs(item)];
    case 'timed_match':
      return ['正确的配对：', ...recordsOf(item, 'rounds').flatMap(listPairs)];
    case 'flashcard':
    case 'perfect_pronunciation':
      return explainWord(item);
    case 'dialogue_speaking':
      return explainDialogue(item, isCorrect);
    case 'adventure':
      return explainAdventure(item);
    default:
      // Types without a case of their own are told apart by their data: an item with a non-empty
      // answer is explained as a choice, any other as a sentence.
      return textOf(item, 'answer') ? explainChoice(item) : explainSentence(item, isCorrect);
  }
}

const listPairs = (item: Item): string[] =>
  recordsOf(item, 'pairs').map((pair) => `${textOf(pair, 'english')} ${textOf(pair, 'chinese')}`);

function explainWord(item: Item): string[] {
  const word = textOf(item, 'word', 'targetWord');
  // Slashes are taken off because the line below adds its own pair. "/həˈloʊ/" becomes "həˈloʊ"
  // and is shown as "读作 /həˈloʊ/，重音在第二个音节。", since one vowel stands before the stress mark and one
  // after it.
  const phonetic = textOf(item, 'phonetic').replaceAll('/', '');
  // The item's own meaning goes before the dictionary's. If neither has one, the word stands alone
  // without a colon.
  const meaning = textOf(item, 'meaningCn') || findWord(word)?.entry.meaningCn || '';
  const sounds = [phonetic && `读作 /${phonetic}/`, describeStress(phonetic)].filter(Boolean);
  const example = [textOf(item, 'exampleSentence'), textOf(item, 'exampleSentenceCn')].join(' ');
  return [
    `${word}${meaning && `：${meaning}`}`,
    sounds.length > 0 ? `${sounds.join('，')}。` : '',
    textOf(item, 'tips'),
    example.trim() && `例句：${example.trim()}`,
  ];
}

/**
 * The opening words go on the first hint only, and no hints means no line at all.
 */
const introduceHints = ([first, ...others]: readonly string[], isCorrect: boolean): string[] =>
  first ? [`${isCorrect ? '想读得更自然，' : '再读一遍时，'}${first}`, ...others] : [];

function explainSentence(item: Item, isCorrect: boolean): string[] {
  // The field that holds the sentence differs between items, so three names are tried in turn.
  const sentence = textOf(item, 'expectedEnglish', 'sentence', 'audio');
  const others = listOf(item, 'acceptableAnswers').filter(isText);
  return [
    [sentence, textOf(item, 'sentenceCn')].filter(Boolean).join('\n'),
    others.length > 0 ? `意思一样的说法还有：${others.join(' / ')}` : '',
    ...introduceHints(hintAtReading([sentence]), isCorrect),
  ];
}

function explainDialogue(item: Item, isCorrect: boolean): string[] {
  // Only the learner's own lines are explained. Their hints are asked for together, so the limits
  // on words and links apply to the whole dialogue and not to each line.
  const own = recordsOf(item, 'lines').filter(({ speaker }) => speaker === 'user');
  return [
    ...own.map((line) => `${textOf(line, 'text')} ${textOf(line, 'textCn')}`),
    ...introduceHints(hintAtReading(own.map((line) => textOf(line, 'text'))), isCorrect),
  ];
}

/** For each objective a sentence that reaches it. */
function explainAdventure(item: Item): string[] {
  const title = textOf(item, 'scenarioTitle');
  const objectives = listOf(item, 'objectives').filter(isText);
  // Without a known adventure there are no examples to add, and the bare objectives are returned.
  if (!isAdventure(title)) return objectives;
  // The assertions here and below rely on the content fitting together: a title that isAdventure
  // accepts needs a scene for its partner, and each objective's step must exist in that scene, or
  // this throws.
  const { steps } = findScene(findAdventurePartner(title))!;
  // Examples are matched to the item's objectives by position, so both lists must keep the same
  // order. An objective beyond the end of the examples gets an empty one.
  const examples = ADVENTURE_SCENES[title]!.objectives.map(({ step }) => steps[step]!.example);
  return [
    '每个目标都可以用一句话完成：',
    ...objectives.map((objective, at) => `${objective}：${examples[at] ?? ''}`),
  ];
}

/** An item that isn't written about: what its options mean tells most of it. */
function explainChoice(item: Item): string[] {
  const answer = textOf(item, 'answer');
  const meanings = listOf(item, 'options')
    .filter(isText)
    .flatMap((option) => {
      // Options that the dictionary can't explain are left out instead of being listed without a
      // meaning.
      const meaning = findWord(option)?.entry.meaningCn;
      return meaning ? [`${option}：${meaning}`] : [];
    });
  return [
    `正确答案是 ${answer}。`,
    textOf(item, 'explanation'),
    textOf(item, 'sentenceCn'),
    ...meanings,
  ];
}
