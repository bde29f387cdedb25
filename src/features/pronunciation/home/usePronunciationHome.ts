/*
 * Supplies the pronunciation home with its sounds, the learner's progress and the playback. The
 * sounds are split once, when the module loads. One speech object serves all cards, and its
 * current message id tells which of them is sounding.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';

import { createTTS } from '@/audio';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { PHONEME_AUDIO_URLS, phonemeCategories, totalPhonemeCount } from '@/data/phonemes';
import type { Phoneme } from '@/data/phonemeRecords';
import { getAllPhonemeProgress, type PhonemeProgress } from '@/database/phonemeProgress';
import type { AppNavigation } from '@/navigation/types';
import { tryGetSession, useUserStore } from '@/session';

const isVowel = ({ type }: Phoneme) => type === 'vowel';
const phonemes = phonemeCategories.flatMap((category) => category.phonemes);
const vowels = phonemes.filter(isVowel);
/**
 * Takes whatever is not typed as a vowel, so no sound drops out of both lists.
 */
const consonants = phonemes.filter((phoneme) => !isVowel(phoneme));
/**
 * One shared map, so the fallback stays the same object between renders.
 */
const NO_PROGRESS: ReadonlyMap<string, PhonemeProgress> = new Map();

/** The charts of sounds with the learner's progress. */
export function usePronunciationHome() {
  const navigation = useNavigation<AppNavigation>();
  // Passed uncalled, so that useState makes one speech object and keeps it.
  const [speech] = useState(createTTS);
  useEffect(() => {
    speech.open();
    return speech.close;
  }, [speech]);
  const tts = useSyncExternalStore(speech.subscribe, speech.getView);
  // The first view, kept for the cards that are not sounding.
  const [silence] = useState(tts);
  const progressRevision = useUserStore((state) => state.progressRevision); // moves after a pull
  const { data: progressMap = NO_PROGRESS } = useFocusLoader(async () => {
    // Asked at each load; without a session the chart simply shows no progress.
    const session = tryGetSession();
    return session ? getAllPhonemeProgress(session.userId) : NO_PROGRESS;
  }, [progressRevision]);
  return {
    vowels,
    consonants,
    totalPhonemes: totalPhonemeCount,
    progressMap,
    /** Only the sound that is heard draws its card again. */
    getCardTTS: ({ symbol }: Phoneme) =>
      tts.currentMessageId === `phoneme_${symbol}` ? tts : silence,
    handlePhonemePress: ({ symbol }: Phoneme) =>
      navigation.navigate('PhonemePractice', { phonemeSymbol: symbol }),
    /** Whatever sounds already is only stopped. */
    handlePhonemePlay: ({ symbol }: Phoneme) => {
      // A symbol without a recording has no url, and its tap plays nothing.
      const url = PHONEME_AUDIO_URLS[symbol];
      const { isPlaying, stop, playUrl } = speech.getView();
      if (isPlaying) stop();
      else if (url) void playUrl(`phoneme_${symbol}`, url);
    },
  };
}

export type PronunciationHome = ReturnType<typeof usePronunciationHome>;
