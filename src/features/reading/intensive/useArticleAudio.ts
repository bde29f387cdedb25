/*
 * Derives the lit sentence from the playing position: while a sound plays, each render looks up
 * what is spoken and remembers it, and the remembered sentence is handed out only while its own
 * sound plays or loads.
 */
import { useEffect, useState } from 'react';

import type { IntensiveArticle } from '@/api/reading';
import { useTTS } from '@/audio';

import {
  findSpokenSentence,
  getArticleAudioId,
  getExplanationAudioId,
  isSameSentence,
  type SpokenSentence,
} from './spokenSentence';

/** The article read aloud and its explanation, one at a time, and the sentence that is lit meanwhile. */
export function useArticleAudio(article: IntensiveArticle | null | undefined) {
  const ttsState = useTTS();
  const { currentMessageId, isPlaying, isLoading, isFinished, stop } = ttsState;
  const [lit, setLit] = useState<SpokenSentence | null>(null);

  const spoken =
    article && currentMessageId && isPlaying
      ? findSpokenSentence(article, currentMessageId, ttsState.currentTime * 1000)
      : null;
  // This sets state while rendering, so the comparison is needed: without it each render would ask
  // for another. Where nothing new is spoken, as in a general remark, the last sentence stays.
  if (spoken && !isSameSentence(spoken, lit)) setLit(spoken);
  else if (!currentMessageId && lit) setLit(null);
  // After a switch of sound the old sentence has another id and stays dark; on pause it is hidden
  // but kept.
  const isLit = lit?.messageId === currentMessageId && (isPlaying || isLoading);

  useEffect(() => {
    if (isFinished) stop();
  }, [isFinished, stop]);

  const play = (id: string, url: string | null | undefined) => {
    if (url) void ttsState.playUrl(id, url);
  };
  return {
    ttsState,
    highlightParagraphIndex: isLit ? lit!.paragraphIndex : null,
    highlightSentence: isLit ? lit!.sentence : null,
    playFullAudio: () => article && play(getArticleAudioId(article.id), article.audioUrl),
    playExplanation: () =>
      article && play(getExplanationAudioId(article.id), article.explanationAudioUrl),
    togglePlayPause: () => (isPlaying ? ttsState.pause() : ttsState.resume()),
    seekBy: ttsState.seekBy,
  };
}
