import { useEffect, useEffectEvent, useState } from 'react';

import { useTTS } from '@/audio';
import { SYSTEM_VOICE } from '@/data/conversationOptions';

import type { ExerciseItem } from '../../bank';

const PASS_MARK = 60;
/** After a line that was heard, and after one that the learner has read. */
const HEARD_PAUSE_MS = 800;
const READ_PAUSE_MS = 1500;

interface LineScore {
  lineIndex: number;
  score: number;
}

interface DialogueInput {
  dialogue: ExerciseItem<'dialogue_speaking'>;
  isAnswered: boolean;
  onAnswer(isCorrect: boolean): void;
}

/** Walks through a dialogue: speaks the lines of the other side and waits for the scores of the learner's. */
export function useDialogue({ dialogue, isAnswered, onAnswer }: DialogueInput) {
  const { id, lines } = dialogue;
  const { speak, stop, isLoading, isPlaying } = useTTS();
  const [currentLine, setCurrentLine] = useState(0);
  const [lineScores, setLineScores] = useState<readonly LineScore[]>([]);
  const line = lines[currentLine];
  const isUserLine = line?.speaker === 'user';
  const isScored = lineScores.some(({ lineIndex }) => lineIndex === currentLine);
  const average =
    lineScores.reduce((sum, { score }) => sum + score, 0) / Math.max(lineScores.length, 1);

  const isPassed = average >= PASS_MARK;

  const heardText = isUserLine ? undefined : line?.text;
  useEffect(() => {
    if (heardText === undefined) return;
    void speak(`ds_${id}_${currentLine}`, heardText, SYSTEM_VOICE.EN);
    return stop; // Asked twice for the same line it would fall silent.
  }, [speak, stop, id, currentLine, heardText]);

  const goOn = useEffectEvent(() => {
    if (currentLine < lines.length - 1) setCurrentLine(currentLine + 1);
    else onAnswer(isPassed);
  });
  const isSilent = !isLoading && !isPlaying;
  const isDone = !isAnswered && (isUserLine ? isScored : isSilent);
  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(goOn, isUserLine ? READ_PAUSE_MS : HEARD_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isDone, isUserLine, currentLine]);

  return {
    currentLine,
    isUserLine,
    isScored,
    average,
    isPassed,
    getScore: (at: number) => lineScores.find(({ lineIndex }) => lineIndex === at)?.score,
    /** Only the first score of a line counts. */
    scoreLine(score: number) {
      if (!isScored) setLineScores([...lineScores, { lineIndex: currentLine, score }]);
    },
  };
}
