/*
 * Joins the practice logic to React for one visit to the screen. The audio devices and the
 * practice are created together on the first render, and their stores are subscribed to here, so a
 * change in any of them renders the screen again. The sound comes from the route's symbol, and the
 * handlers pass the learner's actions on to the practice or, for the intro's words, straight to
 * the speech player.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useStore } from 'zustand';

import { createAudioPlayer, createPronunciationAssessment, createTTS } from '@/audio';
import { PHONEME_AUDIO_URLS, PHONEME_WORD_AUDIO_URLS, type WordVoice } from '@/data/phonemes';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import { useI18n } from '@/i18n';
import type { AppScreens } from '@/navigation/screens';
import { confirm } from '@/stores/confirmStore';

import { createPhonemePractice } from './createPhonemePractice';
import { usePhonemeData } from './usePhonemeData';

/**
 * The practice gets the same device objects that the hook subscribes to; with separate ones the
 * screen would show players that nobody uses.
 */
function createVisit() {
  const devices = {
    speech: createTTS(),
    assessment: createPronunciationAssessment(),
    recordings: createAudioPlayer(),
  };
  return { ...devices, practice: createPhonemePractice(devices) };
}

/** What the practice screen shows and what its controls do. */
export function usePhonemePractice() {
  const { t } = useI18n();
  const navigation = useNavigation();
  const { phonemeSymbol = '' } = useRoute<RouteProp<AppScreens, 'PhonemePractice'>>().params ?? {};
  const { getPhonemeBySymbol } = usePhonemeData();
  // The initializer runs once per mounted screen, so renders share one set of devices.
  const [{ speech, assessment, recordings, practice }] = useState(createVisit);
  // What open gives back becomes the effect's cleanup.
  useEffect(() => practice.open(), [practice]);
  const tts = useSyncExternalStore(speech.subscribe, speech.getView);
  const pronunciation = useStore(assessment.store);
  const audioPlayer = useStore(recordings.store);
  const state = useStore(practice.store);

  // The first record that is found stays, whatever comes from the server later.
  const found = getPhonemeBySymbol(phonemeSymbol);
  const [phoneme, setPhoneme] = useState(found);
  // Setting state during render is allowed here because the condition turns false at once. It
  // catches a symbol that only the server's data knows and that was not found on the first render.
  if (!phoneme && found) setPhoneme(found);

  const [voice, setVoice] = useState<WordVoice>('sonia');
  // Without a session, progress reads 0 of 0 and there is no current drill; index 0 of 10 drills
  // reads 1 of 10.
  const { session } = state;
  const leave = () => {
    practice.fallSilent();
    navigation.goBack();
  };
  return {
    ...state,
    phoneme,
    currentDrill: session?.drills[session.currentIndex] ?? null,
    progress: { current: (session?.currentIndex ?? -1) + 1, total: session?.drills.length ?? 0 },
    ...{ tts, pronunciation, audioPlayer },
    // Does nothing until a sound has been found.
    handleStartFromIntro: () => phoneme && practice.startFromIntro(phoneme, getPhonemeBySymbol),
    handleRestartSession: () => practice.restart(getPhonemeBySymbol),
    handlePlayPhonemeWord(text: string, symbol: string) {
      const url = PHONEME_AUDIO_URLS[symbol];
      if (url) void tts.playUrl(`phoneme_${symbol}`, url);
      else void tts.speak(`phoneme_${symbol}_${text}`, text, SYSTEM_VOICE.EN, symbol);
    },
    /** The voices take turns. */
    handlePlayExample(word: string) {
      const url = PHONEME_WORD_AUDIO_URLS[word]?.[voice];
      if (url) void tts.playUrl(`word_${word}`, url);
      else void tts.speak(`word_${word}`, word, SYSTEM_VOICE.EN);
      // tts is the view of the last render, so this tells whether something was playing before the
      // tap. A tap during playback keeps the voice; otherwise sonia is followed by ryan and the
      // other way round.
      if (!tts.isPlaying) setVoice(voice === 'sonia' ? 'ryan' : 'sonia');
    },
    handlePlayStandard: practice.playStandard,
    handlePlaySDWord: practice.playSDWord,
    handleSelectSameDifferent: practice.selectSameDifferent,
    handleSelectOption: practice.selectOption,
    handleStartRecording: practice.startRecording,
    handleStopRecording: practice.stopRecording,
    handlePlayRecording: practice.playRecording,
    handleRetryDrill: practice.retry,
    handleSkipDrill: practice.skip,
    handleNextDrill: practice.goNext,
    handleToggleTip: practice.toggleTip,
    handleBack: leave,
    // Leaves only after the learner confirms, whereas handleBack leaves at once.
    handleExitSession: () =>
      confirm({
        title: t('phonemePractice.exit.title'),
        message: t('phonemePractice.exit.message'),
        confirmText: t('phonemePractice.exit.confirm'),
        destructive: true,
        onConfirm: leave,
      }),
  };
}

export type PhonemePracticeView = ReturnType<typeof usePhonemePractice>;
