import { useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useStore } from 'zustand';

import { useAudioPlayer, useStreamingTTS } from '@/audio';
import { createHoldHandlers } from '@/audio/createHoldHandlers';
import { useTranslationSettings } from '@/stores/appSelectors';

import { createTranslationState, type TranslationResult } from './createTranslationState';

/** The cards of this visit, and everything that is said on their screen: one sound at a time. */
export function useTranslationState() {
  const durationShared = useSharedValue(0);
  const volumeHistoryShared = useSharedValue<number[]>([]);
  const [translator] = useState(() =>
    createTranslationState({ durationShared, volumeHistoryShared }),
  );
  useEffect(() => translator.open(), [translator]);
  const state = useStore(translator.store);
  const player = useAudioPlayer();
  const tts = useStreamingTTS();
  const { autoPlay, voiceZh, voiceEn } = useTranslationSettings();

  function silence() {
    tts.stop();
    void player.stop();
  }

  function speak({ id, translatedText, targetLanguageCode }: TranslationResult) {
    void player.stop();
    void tts.speak(id, translatedText, targetLanguageCode === 'zh-CN' ? voiceZh : voiceEn);
  }

  const lastSpoken = useRef('');
  const newest = state.results.at(-1);
  useEffect(() => {
    if (!autoPlay || newest?.status !== 'done' || newest.id === lastSpoken.current) return;
    lastSpoken.current = newest.id;
    // Asked for a second time, it would stop.
    if (tts.currentMessageId !== newest.id) speak(newest);
    // Only a new card, or the switch, lets it speak.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [autoPlay, newest]);

  // Else the microphone would hear it.
  useEffect(() => {
    if (state.showVoiceModal) silence();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [state.showVoiceModal]);
  const [voicePanResponder] = useState(() => createHoldHandlers(translator.gesture));

  const playingCard = state.results.find(({ audioUri }) => audioUri === player.currentUri);
  return {
    ...state,
    ...translator,
    durationShared,
    volumeHistoryShared,
    voicePanResponder,
    playingVoiceId: player.isPlaying ? (playingCard?.id ?? null) : null,
    playingTTSId: tts.isPlaying ? tts.currentMessageId : null,
    /** Speaks the translation, or stops it. */
    playHistoryTTS: speak,
    handlePlayVoice({ audioUri }: TranslationResult) {
      const isPlaying = player.isPlaying && player.currentUri === audioUri;
      silence();
      if (audioUri && !isPlaying) void player.play(audioUri);
    },
  };
}
