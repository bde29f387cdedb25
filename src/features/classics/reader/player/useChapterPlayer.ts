/*
 * Ties a chapter player to a component's life and turns its store into plain values for the
 * screen. Commands go straight to the player, its store changes, and the hook renders anew.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import type { ClassicsChapter } from '@/api/classics';

import type { ChapterPlayer } from '../chapterPlayer';
import { createChapterPlayer } from './createChapterPlayer';
import { countSentences, findNextSentence, findPreviousSentence } from './sentenceSteps';

/** The open chapter's own player; it falls silent when the chapter is left. */
export function useChapterPlayer(slug: string, chapter: ClassicsChapter): ChapterPlayer {
  // Made once per mount, so a later `slug` doesn't reach it.
  const [player] = useState(() => createChapterPlayer(slug, chapter));
  // Without this, the player would step through the chapter as it was at first.
  useEffect(() => player.setChapter(chapter), [player, chapter]);
  // The effect returns `close` as its cleanup, so it runs on unmount.
  useEffect(() => player.close, [player]);
  const { sentence, phase } = useStore(player.store);
  const { paragraphs } = chapter;
  const paragraph = sentence ? paragraphs[sentence.paraIdx] : undefined;
  // The idle state carries the phase "loading" too, so the phase alone would show an idle player
  // as loading.
  const is = (wanted: typeof phase) => sentence !== null && phase === wanted;
  return {
    track: sentence?.track ?? null,
    currentParaIdx: sentence?.paraIdx ?? null,
    currentSentIdx: sentence?.sentIdx ?? null,
    currentSentCountInPara: countSentences(paragraph),
    currentHighlightSentence: paragraph?.englishSentences?.[sentence?.sentIdx ?? 0] ?? null,
    isLoading: is('loading'),
    isPlaying: is('playing'),
    isPaused: is('paused'),
    canPrev: sentence !== null && findPreviousSentence(paragraphs, sentence) !== null,
    canNext: sentence !== null && findNextSentence(paragraphs, sentence) !== null,
    playFromSentence: player.play,
    playPrev: player.playPrev,
    playNext: player.playNext,
    pause: player.pause,
    resume: player.resume,
    stop: player.stop,
  };
}
