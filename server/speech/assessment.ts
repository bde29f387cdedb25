import type { AssessedWord, PronunciationResult } from '@/api/speech';

import { align, resemblance, type HeardSound } from './alignment';
import { wordThatSounds, type Phones } from './pronunciations';
import type { VoiceActivity } from './voiceActivity';
import type { Judgement } from './wordJudge';

export interface AssessmentSettings {
  granularity: 'phoneme' | 'word';
  enableProsody: boolean;
  /** Whether left-out and added words are named as such. */
  enableMiscue: boolean;
}
export interface ReferenceWord {
  text: string;
  /** Every accepted way to say it, the usual one first. */
  ways: readonly Phones[];
  /** What a closer look at its sounds gave, where there was one. */
  judgement?: Judgement;
}

const MISPRONOUNCED_BELOW = 60;
const SECOND_OPINION = 2;
const LEFT_OUT_BELOW = 35;
/** The same where a closer look says that it was said. */
const SURELY_LEFT_OUT_BELOW = 20;
const SHORTEST_ADDED_WORD = 3; // fewer sounds are breath and noise

interface HeardWord extends ReferenceWord {
  phones: Phones;
  scores: number[];
  accuracy: number;
  /** Also when it was said badly. */
  isSaid: boolean;
  from: number;
  to: number;
}

/** Compares what was heard with the text that was to be read. The same sounds always score the same. */
export function assess(
  reference: readonly ReferenceWord[],
  heard: readonly HeardSound[],
  voice: VoiceActivity,
  settings: AssessmentSettings,
): PronunciationResult {
  const words = placeWords(reference, heard);
  const right = words.filter(({ accuracy }) => accuracy >= MISPRONOUNCED_BELOW);
  const strays = findStrays(words, heard);
  const accuracy = mean(words.map((word) => word.accuracy));
  const completeness = (100 * right.length) / Math.max(1, words.length);
  const fluency = right.length === 0 ? 0 : rateFluency(voice, right.length);
  const prosody = right.length === 0 ? 0 : clamp(40 + 12 * voice.liveliness);
  const overall = settings.enableProsody
    ? 0.55 * accuracy + 0.15 * fluency + 0.2 * completeness + 0.1 * prosody
    : 0.6 * accuracy + 0.2 * fluency + 0.2 * completeness;
  const inOrder = [
    ...words.map((word) => ({
      at: word.from,
      entry: describe(word, settings),
      text: textOf(word, heard),
    })),
    ...strays.map(({ at, text, isAdded }) => ({
      at,
      entry: isAdded ? addedWord(text) : null,
      text,
    })),
  ].sort((a, b) => a.at - b.at);
  return {
    pronunciationScore: Math.round(overall),
    accuracyScore: Math.round(accuracy),
    fluencyScore: Math.round(fluency),
    completenessScore: Math.round(completeness),
    ...(settings.enableProsody && { prosodyScore: Math.round(prosody) }),
    words: inOrder.flatMap(({ entry }) =>
      entry && (settings.enableMiscue || entry.errorType !== 'Insertion') ? [entry] : [],
    ),
    recognizedText: inOrder.flatMap(({ text }) => text || []).join(' '),
  };
}

function placeWords(
  reference: readonly ReferenceWord[],
  heard: readonly HeardSound[],
): HeardWord[] {
  const places = align(
    reference.map(({ ways }) => ways[0] ?? []),
    heard,
  );
  let at = 0;
  let end = 0;
  return reference.map((word) => {
    const usual = word.ways[0] ?? [];
    const own = places.slice(at, (at += usual.length));
    const found = own.filter((place) => place !== null);
    const from = found[0] ?? end;
    const to = found.length > 0 ? found.at(-1)! + 1 : end;
    end = to;
    const sound = soundsOf(heard, from, to).join(' ');
    const otherWay = word.ways.find((way) => way.join(' ') === sound);
    const scores = otherWay
      ? otherWay.map(() => 100)
      : own.map((place, i) =>
          place === null ? 0 : 100 * resemblance(usual[i]!, heard[place]!.phone),
        );
    const isSaid = word.judgement
      ? word.judgement.isSaid && mean(scores) >= SURELY_LEFT_OUT_BELOW
      : mean(scores) >= LEFT_OUT_BELOW;
    const phones = word.judgement?.sounds.map(({ name }) => name) ?? otherWay ?? usual;
    const points = (word.judgement ? rateSounds(word.judgement, scores) : scores).map((score) =>
      isSaid ? score : 0,
    );
    return {
      ...word,
      phones,
      scores: points,
      accuracy: rateWord(points),
      isSaid,
      from,
      to,
    };
  });
}

/** Two opinions: that of the closer look, and whether the sound was heard in the reading itself. */
function rateSounds({ sounds }: Judgement, scores: readonly number[]): number[] {
  let at = 0;
  return sounds.map(({ phones, doubt }) => {
    const isHeard = scores.slice(at, (at += phones.length)).every((score) => score === 100);
    const likelihood = 1 / (1 + (isHeard ? doubt / SECOND_OPINION : doubt * SECOND_OPINION));
    if (likelihood < 0.5) return 2 * likelihood * (MISPRONOUNCED_BELOW - 1);
    // Rising fast: much of the doubt that is left is the recogniser's own.
    return MISPRONOUNCED_BELOW + Math.sqrt(2 * likelihood - 1) * (100 - MISPRONOUNCED_BELOW);
  });
}

/** One swapped sound makes another word of it, however good the rest is. */
function rateWord(points: readonly number[]): number {
  const swapped = points.filter((score) => score > 0 && score < MISPRONOUNCED_BELOW);
  return swapped.length > 0 ? Math.min(...swapped, mean(points)) : mean(points);
}

/** Other words among the sounds that belong to no word of the text. */
function findStrays(words: readonly HeardWord[], heard: readonly HeardSound[]) {
  const said = words.filter((word) => word.isSaid);
  const ends = [0, ...said.map(({ to }) => to)];
  const starts = [...said.map(({ from }) => from), heard.length];
  return ends.flatMap((from, gap) => {
    const to = starts[gap]!;
    const sounds = soundsOf(heard, from, to);
    // Breath at either end is often taken for a sound.
    const text = [sounds, sounds.slice(1), sounds.slice(0, -1), sounds.slice(1, -1)]
      .filter(({ length }) => length >= SHORTEST_ADDED_WORD)
      .map(wordThatSounds)
      .find(Boolean);
    const replacesWord = words.some((word) => !word.isSaid && word.from >= from && word.to <= to);
    return text ? [{ at: from, text, isAdded: !replacesWord }] : [];
  });
}

const addedWord = (word: string): AssessedWord => ({
  word,
  accuracyScore: 0,
  errorType: 'Insertion',
});

const describe = (
  word: HeardWord,
  { granularity, enableMiscue }: AssessmentSettings,
): AssessedWord => ({
  word: word.text,
  accuracyScore: Math.round(word.accuracy),
  errorType:
    !word.isSaid && enableMiscue
      ? 'Omission'
      : word.accuracy < MISPRONOUNCED_BELOW
        ? 'Mispronunciation'
        : 'None',
  ...(granularity === 'phoneme' && {
    phonemes: word.phones.map((phoneme, i) => ({
      phoneme,
      accuracyScore: Math.round(word.scores[i]!),
    })),
  }),
});

/** "ship" read as "sheep" was heard as "sheep"; a slip that makes no word is forgiven. */
function textOf(
  { text, isSaid, scores, accuracy, judgement, from, to }: HeardWord,
  heard: readonly HeardSound[],
): string {
  if (!isSaid) return '';
  const isRight = judgement
    ? accuracy >= MISPRONOUNCED_BELOW
    : scores.every((score) => score === 100);
  if (isRight) return text;
  return judgement?.twin ?? wordThatSounds(soundsOf(heard, from, to)) ?? text;
}

/** Long pauses and a slow pace take from it; a single word has neither. */
function rateFluency({ from, to, pausesMs }: VoiceActivity, words: number): number {
  const hesitations = pausesMs.filter((pause) => pause > 400).length;
  const wordsPerSecond = words / ((to - from) / 16000);
  const slowness = words === 1 ? 0 : Math.max(0, 1.5 - wordsPerSecond) * 40;
  return clamp(100 - 12 * hesitations - slowness);
}

const soundsOf = (heard: readonly HeardSound[], from: number, to: number): Phones =>
  heard.slice(from, to).map(({ phone }) => phone);
const clamp = (score: number) => Math.max(0, Math.min(100, score));
const mean = (values: readonly number[]) =>
  values.length === 0 ? 0 : values.reduce((sum, value) => sum + value, 0) / values.length;
