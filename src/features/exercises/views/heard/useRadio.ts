/*
 * Moves from listening to the questions and through them with timers, and reports one result after
 * the last choice.
 */
import { useEffect, useState } from 'react';

import { useQuestionSpeech } from '@/quiz';

import type { ExerciseItem } from '../../bank';

const HEARD_PAUSE_MS = 800;
const NEXT_PAUSE_MS = 500;

/** A radio talk and the questions about it, one after the other. */
export function useRadio(
  { id, transcript, comprehensionQuestions: questions }: ExerciseItem<'duo_radio'>,
  onAnswer: (isCorrect: boolean) => void,
) {
  const speechId = `dr_${id}`;
  const tts = useQuestionSpeech(speechId, transcript);
  const [phase, setPhase] = useState<'listening' | 'answering'>('listening');
  // Turns false again if loading or playing starts within the pause, and the cleanup then cancels
  // the timer, so the questions don't open over the talk.
  const isHeard = phase === 'listening' && !tts.isLoading && !tts.isPlaying;
  useEffect(() => {
    if (!isHeard) return;
    const timer = setTimeout(() => setPhase('answering'), HEARD_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isHeard]);

  const [index, setIndex] = useState(0);
  const [answers, setAnswers] = useState<readonly string[]>([]);
  const countRight = (given: readonly string[]) =>
    given.filter((option, at) => option === questions[at]?.answer).length;
  // With three questions, the first answer gives 1 > 0 and the timer moves to index 1, where 1 > 1
  // is false until the next answer.
  const isNextDue = answers.length > index && index < questions.length - 1;
  useEffect(() => {
    if (!isNextDue) return;
    const timer = setTimeout(() => setIndex((at) => at + 1), NEXT_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isNextDue]);

  return {
    tts,
    speechId,
    phase,
    index,
    chosen: answers[index] ?? null,
    rightCount: countRight(answers),
    isPassed: countRight(answers) >= questions.length / 2,
    // Must be called once per question; the view sees to that by locking the options. It counts
    // from `all`, since `answers` doesn't have the new option yet. Half is enough: 2 of 4 passes,
    // 2 of 5 doesn't.
    choose(option: string) {
      const all = [...answers, option];
      setAnswers(all);
      if (all.length === questions.length) onAnswer(countRight(all) >= questions.length / 2);
    },
  };
}
