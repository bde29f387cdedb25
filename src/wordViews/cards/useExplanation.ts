import { useEffect, useRef, useState } from 'react';

import { apiClient, getErrorMessage } from '@/api';
import { useTTS } from '@/audio';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import type { ParsedLocalWord } from '@/database';
import { createLog } from '@/log';

import { toExplanationRequest } from './explanationRequest';

const log = createLog('WordCard');

interface Explanation {
  text: string;
  audioUrl?: string;
}

/**
 * A spoken lesson about one word: its recording, or one that the server writes once and that is kept while the
 * card lives. `isWanted` says whether the learner looks at the card's back now: an answer that comes later stays
 * silent.
 */
export function useExplanation(parsed: ParsedLocalWord, isWanted: boolean) {
  const aiTts = useTTS();
  const aiExplanation = useRef<Explanation | null>(null);
  const isAsking = useRef(false);
  const [isGeneratingAi, setIsGeneratingAi] = useState(false);
  const [aiError, setAiError] = useState<string | null>(null);
  const isStillWanted = useRef(false);
  useEffect(() => {
    isStillWanted.current = isWanted;
    return () => {
      isStillWanted.current = false;
    };
  }, [isWanted]);

  const { word, audioAiExplanationUrl } = parsed.word;
  const soundId = `ai_explanation_${word}`;
  const play = ({ text, audioUrl }: Explanation) =>
    audioUrl ? aiTts.playUrl(soundId, audioUrl) : aiTts.speak(soundId, text, SYSTEM_VOICE.ZH);

  async function generate() {
    isAsking.current = true;
    setIsGeneratingAi(true);
    setAiError(null);
    try {
      const reply = await apiClient.generateWordExplanation(toExplanationRequest(parsed));
      const { success, explanation: text, audioUrl, error } = reply;
      if (success && text) {
        aiExplanation.current = { text, audioUrl };
        if (isStillWanted.current) void play(aiExplanation.current);
      } else setAiError(error || '生成解说失败');
    } catch (error) {
      log.error('AI 讲解失败:', error);
      setAiError(getErrorMessage(error));
    }
    isAsking.current = false;
    setIsGeneratingAi(false);
  }

  return {
    aiTts,
    isGeneratingAi,
    aiError,
    /** Starts the lesson, or stops the one that is heard. */
    async handleAiExplanation() {
      if (audioAiExplanationUrl) await aiTts.playUrl(soundId, audioAiExplanationUrl);
      else if (aiExplanation.current) await play(aiExplanation.current);
      else if (!isAsking.current) await generate();
    },
  };
}
