import { createStore } from 'zustand/vanilla';

import {
  type createAudioPlayer,
  type createPronunciationAssessment,
  type createTTS,
} from '@/audio';
import { feedbackCorrect, feedbackWrong, preloadQuizSounds } from '@/components/quiz';
import type { WordVoice } from '@/data/phonemes';
import type { Phoneme, PhonemeWord } from '@/data/phonemeRecords';
import { getPhonemeProgress } from '@/database/phonemeProgress';
import { i18n } from '@/i18n';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';
import { tryGetSession } from '@/session';
import { toast } from '@/stores/toastStore';

import { createWordPlayer, type PlaybackEnd } from './createWordPlayer';
import {
  generateSessionDrills,
  type PhonemeDrill,
  type SessionDrills,
} from './generateSessionDrills';
import { buildSpeakResult, type DrillResult, judgeDrill } from './results';
import { savePractice } from './savePractice';
import { fetchWordsAhead, soundsOf } from './soundsOf';

const log = createLog('PhonemePractice');

const BEFORE_FIRST_MS = 500;
const BEFORE_NEXT_MS = 400;
const BEFORE_RETRY_MS = 300;
const BETWEEN_WORDS_MS = 800;
export const MAX_RECORDING_MS = 3000;

export type DrillStep =
  | 'listen'
  | 'record'
  | 'assessing'
  | 'playing'
  | 'playing_first'
  | 'playing_second'
  | 'choosing'
  | 'feedback';

export interface PhonemePracticeSession extends SessionDrills {
  targetPhoneme: Phoneme;
  currentIndex: number;
  /** Of the answered drills, in their order. */
  results: DrillResult[];
}

export interface PracticeState {
  mode: 'intro' | 'session' | 'summary';
  session: PhonemePracticeSession | null;
  drillStep: DrillStep;
  /** Whether the tips are open over the words to say. */
  tipExpanded: boolean;
  /** The answer to a listening drill: which option, or whether the words were the same. */
  selectedOption: number | null;
  selectedAnswer: boolean | null;
  isCorrect: boolean | null;
}

interface PracticeDevices {
  speech: ReturnType<typeof createTTS>;
  assessment: ReturnType<typeof createPronunciationAssessment>;
  recordings: ReturnType<typeof createAudioPlayer>;
  random?: () => number;
}

const UNANSWERED = { selectedOption: null, selectedAnswer: null, isCorrect: null };
const FIRST_STEPS = {
  speak: 'listen',
  listen_identify: 'playing',
  same_different: 'playing_first',
} as const;

const getDrill = ({ session }: PracticeState): PhonemeDrill | null =>
  session?.drills[session.currentIndex] ?? null;

/** One visit to a sound: its introduction, a session of drills, the summary. */
export function createPhonemePractice({ speech, assessment, recordings, random }: PracticeDevices) {
  const store = createStore<PracticeState>()(() => ({
    mode: 'intro',
    session: null,
    drillStep: 'playing',
    tipExpanded: true,
    ...UNANSWERED,
  }));
  const { getState: get, setState: set } = store;
  const words = createWordPlayer(speech);
  /** The next word to be played; there is never more than one. */
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** The learner waits for the database: further taps do nothing. */
  let isBusy = false;
  let isOpen = false;
  let unheard = new Set<PhonemeWord>();

  const current = () => getDrill(get());
  const isSounding = () => speech.getView().isPlaying || speech.getView().isLoading;

  function later(ms: number, act: () => void) {
    clearTimeout(timer);
    timer = setTimeout(act, ms);
  }

  function fallSilent() {
    clearTimeout(timer);
    words.stop();
    void recordings.store.getState().stop();
  }

  /** Takes away the last attempt with its recording. */
  function clearAttempt() {
    fallSilent();
    assessment.store.getState().reset();
  }

  function playWordAudio(
    id: string,
    word: PhonemeWord,
    voice: WordVoice,
    onEnd?: (end: PlaybackEnd) => void,
  ) {
    clearTimeout(timer);
    words.play(id, word.word, voice, (end) => {
      if (end === 'heard') unheard.delete(word);
      if (end === 'failed') toast.error(i18n.t('common.networkError'));
      onEnd?.(end);
    });
  }

  function beginDrill(delayMs: number) {
    const drill = current()!;
    unheard = new Set(soundsOf(drill).map(([word]) => word));
    set({ ...UNANSWERED, drillStep: FIRST_STEPS[drill.type] });
    later(delayMs, () => (drill.type === 'same_different' ? playBoth() : playWord()));
  }

  /** The word of a drill that has only one. */
  function playWord() {
    const drill = current();
    if (!drill || drill.type === 'same_different') return;
    const word = drill.type === 'speak' ? drill.word : drill.playWord;
    playWordAudio(`word_${word.word}`, word, 'sonia', () => {
      const { drillStep } = get();
      if (drillStep === 'listen') set({ drillStep: 'record' });
      if (drillStep === 'playing') set({ drillStep: 'choosing' });
    });
  }

  function playBoth() {
    const drill = current();
    if (drill?.type !== 'same_different') return;
    const { word1, word2, voice1, voice2 } = drill;
    const choose = () => set({ drillStep: 'choosing' });
    playWordAudio(`sd_w1_${word1.word}`, word1, voice1, (end) => {
      if (end === 'failed') return choose();
      later(BETWEEN_WORDS_MS, () => {
        set({ drillStep: 'playing_second' });
        playWordAudio(`sd_w2_${word2.word}`, word2, voice2, choose);
      });
    });
  }

  function startPractice(
    phoneme: Phoneme,
    getPhoneme: (symbol: string) => Phoneme | undefined,
    masteryLevel?: string,
  ) {
    const made = generateSessionDrills(phoneme, getPhoneme, masteryLevel, random);
    if (!made?.drills.length) {
      toast.bottom.warning(i18n.t('phonemePractice.dataNotReady'));
      return;
    }
    clearAttempt();
    preloadQuizSounds();
    void fetchWordsAhead(made.drills);
    set({
      mode: 'session',
      session: { targetPhoneme: phoneme, ...made, currentIndex: 0, results: [] },
      tipExpanded: true,
    });
    beginDrill(BEFORE_FIRST_MS);
  }

  function answer(isCorrect: boolean, chosen: Partial<PracticeState>) {
    if (isCorrect) feedbackCorrect();
    else feedbackWrong();
    set({ ...chosen, isCorrect, drillStep: 'feedback' });
  }

  function followAssessment() {
    const drill = current();
    const { mode, drillStep } = get();
    const { isRecording, isAssessing, result, error } = assessment.store.getState();
    if (mode !== 'session' || drill?.type !== 'speak') return;
    // The recording may end by itself, when its time is up.
    if (drillStep === 'record' && isAssessing) return set({ drillStep: 'assessing' });
    if (drillStep !== 'assessing' || isRecording || isAssessing) return;
    if (result) {
      if (judgeDrill(drill, result).passed) feedbackCorrect();
      else feedbackWrong();
      set({ drillStep: 'feedback' });
    } else if (error !== null) set({ drillStep: 'record' });
  }

  /** What the learner has made of the current drill; null when there is nothing to count. */
  function toResult(): DrillResult | null {
    const drill = current();
    const { isCorrect } = get();
    if (drill?.type === 'speak') {
      const { result } = assessment.store.getState();
      return result && buildSpeakResult(drill, result);
    }
    return drill && isCorrect !== null && unheard.size === 0
      ? { drillType: drill.type, correct: isCorrect }
      : null;
  }

  async function goOn(result: DrillResult | null) {
    const { session } = get();
    if (!session || isBusy) return;
    const results = result ? [...session.results, result] : session.results;
    const next = session.currentIndex + 1;
    if (next < session.drills.length) {
      clearAttempt();
      set({ session: { ...session, currentIndex: next, results }, tipExpanded: false });
      return beginDrill(BEFORE_NEXT_MS);
    }
    await finishPractice({ ...session, results });
  }

  /** The last drill stays in view until the results are stored. */
  async function finishPractice(session: PhonemePracticeSession) {
    isBusy = true;
    fallSilent();
    try {
      await savePractice(session.targetPhoneme.symbol, session.results);
    } catch (error) {
      log.error('保存发音练习结果失败:', error);
    }
    isBusy = false;
    set({ mode: 'summary', session });
    assessment.store.getState().reset();
  }

  return {
    store,
    /** Takes the devices into use; call what it gives when the screen closes. */
    open() {
      isOpen = true;
      speech.open();
      recordings.open();
      const ends = [
        speech.close,
        recordings.close,
        words.open(),
        assessment.open(),
        assessment.store.subscribe((now, before) => {
          if (before.recordingUri && before.recordingUri !== now.recordingUri)
            files.delete(before.recordingUri);
          followAssessment();
        }),
      ];
      return () => {
        isOpen = false;
        clearTimeout(timer);
        for (const end of ends) end();
      };
    },
    async startFromIntro(phoneme: Phoneme, getPhoneme: (symbol: string) => Phoneme | undefined) {
      if (isBusy) return;
      isBusy = true;
      const userId = tryGetSession()?.userId;
      const progress = await (userId ? getPhonemeProgress(userId, phoneme.symbol) : null)?.catch(
        (error: unknown) => log.error('获取音素进度失败:', error),
      );
      isBusy = false;
      if (isOpen) startPractice(phoneme, getPhoneme, progress?.masteryLevel);
    },
    restart(getPhoneme: (symbol: string) => Phoneme | undefined) {
      const { session } = get();
      if (session) startPractice(session.targetPhoneme, getPhoneme);
    },
    /** Plays the word of the drill once more, or stops it. */
    playStandard: () => (isSounding() ? speech.getView().stop() : playWord()),
    /** The same for one of two words. */
    playSDWord(n: 1 | 2) {
      const drill = current();
      const { drillStep } = get();
      if (drill?.type !== 'same_different' || !['choosing', 'feedback'].includes(drillStep)) return;
      if (isSounding()) return speech.getView().stop();
      const word = drill[`word${n}`];
      playWordAudio(`sd_replay_${word.word}_${n}`, word, drill[`voice${n}`]);
    },
    selectSameDifferent(selectedAnswer: boolean) {
      const drill = current();
      if (drill?.type === 'same_different' && get().drillStep === 'choosing')
        answer(drill.isSame === selectedAnswer, { selectedAnswer });
    },
    selectOption(selectedOption: number) {
      const drill = current();
      if (drill?.type === 'listen_identify' && get().drillStep === 'choosing')
        answer(drill.correctIndex === selectedOption, { selectedOption });
    },
    startRecording() {
      const drill = current();
      const { isInitializing, isRecording, isAssessing, start } = assessment.store.getState();
      if (drill?.type !== 'speak' || isInitializing || isRecording || isAssessing) return;
      fallSilent(); // the microphone would hear it
      set({ drillStep: 'record' });
      start({
        ...{ referenceText: drill.word.word, mode: 'once', language: 'en-GB' },
        ...{ granularity: 'phoneme', enableProsody: false, enableMiscue: true },
        maxDuration: MAX_RECORDING_MS,
      }).catch((error: unknown) => log.error('开始录音失败:', error));
    },
    stopRecording() {
      const { isRecording, stop } = assessment.store.getState();
      if (!isRecording) return;
      set({ drillStep: 'assessing' });
      stop().catch((error: unknown) => log.error('停止录音失败:', error));
    },
    playRecording() {
      const { recordingUri } = assessment.store.getState();
      const { isPlaying, play: playFile, stop } = recordings.store.getState();
      if (isPlaying) return void stop();
      if (!recordingUri) return;
      words.stop();
      void playFile(recordingUri);
    },
    retry() {
      if (current()?.type !== 'speak' || get().drillStep !== 'feedback' || isBusy) return;
      clearAttempt();
      beginDrill(BEFORE_RETRY_MS);
    },
    goNext() {
      if (get().drillStep === 'feedback') void goOn(toResult());
    },
    /** Past a word that can't be recorded or judged; it isn't counted. */
    skip() {
      const { isInitializing, isRecording } = assessment.store.getState();
      if (get().drillStep === 'record' && !isInitializing && !isRecording) void goOn(null);
    },
    toggleTip: () => set(({ tipExpanded }) => ({ tipExpanded: !tipExpanded })),
    fallSilent,
  };
}

export type PhonemePractice = ReturnType<typeof createPhonemePractice>;
