/*
 * Runs a practice as a small state machine over the speech, microphone and playback devices. A
 * start generates the drills and puts the first on its opening step; from there the ends of
 * sounds, the learner's answers and changes of the assessment move drillStep on to feedback. Going
 * on from feedback adds the result and begins the next drill, or stores the results and shows the
 * summary. The store holds what the views need, while the recording and its judgement stay in the
 * assessment's own store, so that one must be reset between attempts. Call open before use and its
 * returned function at the end.
 */
import { createStore } from 'zustand/vanilla';

import {
  type createAudioPlayer,
  type createPronunciationAssessment,
  type createTTS,
} from '@/audio';
import { feedbackCorrect, feedbackWrong, preloadQuizSounds } from '@/quiz';
import type { Phoneme } from '@/data/phonemeRecords';
import { getPhonemeProgress } from '@/database/phonemeProgress';
import { i18n } from '@/i18n';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';
import { tryGetSession } from '@/session';
import { toast } from '@/stores/toastStore';

import { createDrillSounds, type DrillStep } from './createDrillSounds';
import {
  generateSessionDrills,
  type PhonemeDrill,
  type SessionDrills,
} from './generateSessionDrills';
import { buildSpeakResult, type DrillResult, judgeDrill } from './results';
import { savePractice } from './savePractice';
import { fetchWordsAhead } from './soundsOf';

const log = createLog('PhonemePractice');

const BEFORE_FIRST_MS = 500;
const BEFORE_NEXT_MS = 400;
const BEFORE_RETRY_MS = 300;
export const MAX_RECORDING_MS = 3000;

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

/**
 * Spread into the first state and again before each drill, so an old answer can't be counted for a
 * new one.
 */
const UNANSWERED = { selectedOption: null, selectedAnswer: null, isCorrect: null };
/**
 * Gives null before a session exists or when the index is past the last drill.
 */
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
  /** The learner waits for the database: further taps do nothing. */
  let isBusy = false;
  // Lets a start that was waiting for the database notice that the screen has closed meanwhile.
  let isOpen = false;

  const current = () => getDrill(get());
  // The drill and step are passed as functions because a sound ends long after it was started and
  // must see the state of that moment.
  const sounds = createDrillSounds({
    speech,
    getDrill: current,
    getStep: () => get().drillStep,
    setStep: (drillStep) => set({ drillStep }),
  });

  function fallSilent() {
    sounds.stop();
    void recordings.store.getState().stop();
  }

  /** Takes away the last attempt with its recording. */
  function clearAttempt() {
    fallSilent();
    // Resetting drops the recordingUri, and the subscription made in open then deletes the file.
    assessment.store.getState().reset();
  }

  // The session must already be in the store with a valid index, since the drill is read from
  // there.
  function beginDrill(delayMs: number) {
    set(UNANSWERED);
    sounds.begin(current()!, delayMs);
  }

  function startPractice(
    phoneme: Phoneme,
    getPhoneme: (symbol: string) => Phoneme | undefined,
    masteryLevel?: string,
  ) {
    const made = generateSessionDrills(phoneme, getPhoneme, masteryLevel, random);
    // Null and an empty list are treated alike: the learner is warned and the state stays as it
    // was.
    if (!made?.drills.length) {
      toast.bottom.warning(i18n.t('phonemePractice.dataNotReady'));
      return;
    }
    clearAttempt();
    preloadQuizSounds();
    // Not awaited, so the practice begins while words are still being fetched.
    void fetchWordsAhead(made.drills);
    set({
      mode: 'session',
      session: { targetPhoneme: phoneme, ...made, currentIndex: 0, results: [] },
      tipExpanded: true,
    });
    beginDrill(BEFORE_FIRST_MS);
  }

  // Shared by both listening drills; with correctIndex 0, choosing option 1 gives isCorrect false.
  // The step changes along with the answer, which keeps a second tap from answering again.
  function answer(isCorrect: boolean, chosen: Partial<PracticeState>) {
    if (isCorrect) feedbackCorrect();
    else feedbackWrong();
    set({ ...chosen, isCorrect, drillStep: 'feedback' });
  }

  // Runs on every change of the assessment and takes a spoken drill from record to assessing, then
  // to feedback, or back to record after an error.
  function followAssessment() {
    const drill = current();
    const { mode, drillStep } = get();
    const { isRecording, isAssessing, result, error } = assessment.store.getState();
    if (mode !== 'session' || drill?.type !== 'speak') return;
    // The recording may end by itself, when its time is up.
    if (drillStep === 'record' && isAssessing) return set({ drillStep: 'assessing' });
    // Accepting a result only while assessing gives the feedback sound once, and later changes of
    // the assessment are ignored.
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
    // An answer counts only if each word of the drill was heard to its end at least once; an
    // unanswered drill has isCorrect null.
    return drill && isCorrect !== null && sounds.wasHeard()
      ? { drillType: drill.type, correct: isCorrect }
      : null;
  }

  async function goOn(result: DrillResult | null) {
    const { session } = get();
    // While results are being stored the step is still feedback, so without the busy check another
    // tap would store them again.
    if (!session || isBusy) return;
    const results = result ? [...session.results, result] : session.results;
    const next = session.currentIndex + 1;
    // Of ten drills, index 8 leads on to 9; from 9, next is 10 and the practice finishes.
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
      // A failure is only logged, so the learner still reaches the summary with the results held
      // in memory.
      log.error('保存发音练习结果失败:', error);
    }
    isBusy = false;
    set({ mode: 'summary', session });
    // Comes after the change of mode, so the last drill keeps its judgement while in view and
    // followAssessment ignores the reset.
    assessment.store.getState().reset();
  }

  return {
    store,
    /** Takes the devices into use; call what it gives when the screen closes. */
    open() {
      isOpen = true;
      speech.open();
      recordings.open();
      // Run in this order on closing. The subscription ends last, so changes made while the
      // devices close still pass through it.
      const ends = [
        speech.close,
        recordings.close,
        sounds.open(),
        assessment.open(),
        assessment.store.subscribe((now, before) => {
          // The practice owns the recordings: once the assessment lets go of a file or replaces
          // it, the old one is deleted.
          if (before.recordingUri && before.recordingUri !== now.recordingUri)
            files.delete(before.recordingUri);
          followAssessment();
        }),
      ];
      return () => {
        isOpen = false;
        for (const end of ends) end();
      };
    },
    async startFromIntro(phoneme: Phoneme, getPhoneme: (symbol: string) => Phoneme | undefined) {
      if (isBusy) return;
      // Set before the first await, so a second tap in the same moment already returns.
      isBusy = true;
      const userId = tryGetSession()?.userId;
      // Without a user, or when reading fails, the practice starts without a mastery level.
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
    playStandard: sounds.playStandard,
    playSDWord: sounds.playSDWord,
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
      // The step isn't checked, so the learner may speak before the example has ended. A recording
      // that is starting, running or being assessed blocks another.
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
      // Set before stopping, so that followAssessment accepts the result however soon it comes.
      set({ drillStep: 'assessing' });
      stop().catch((error: unknown) => log.error('停止录音失败:', error));
    },
    playRecording() {
      const { recordingUri } = assessment.store.getState();
      const { isPlaying, play: playFile, stop } = recordings.store.getState();
      // A second tap stops the playback instead of starting it again.
      if (isPlaying) return void stop();
      if (!recordingUri) return;
      sounds.stop();
      void playFile(recordingUri);
    },
    retry() {
      // Refused during storing, because the attempt has already been added to the results.
      if (current()?.type !== 'speak' || get().drillStep !== 'feedback' || isBusy) return;
      clearAttempt();
      beginDrill(BEFORE_RETRY_MS);
    },
    goNext() {
      // The result is taken before goOn runs, since goOn clears the assessment that it is built
      // from.
      if (get().drillStep === 'feedback') void goOn(toResult());
    },
    /** Past a word that can't be recorded or judged; it isn't counted. */
    skip() {
      const { isInitializing, isRecording } = assessment.store.getState();
      // Passing null adds no result, yet on the last drill it still finishes the practice.
      if (get().drillStep === 'record' && !isInitializing && !isRecording) void goOn(null);
    },
    toggleTip: () => set(({ tipExpanded }) => ({ tipExpanded: !tipExpanded })),
    fallSilent,
  };
}

export type PhonemePractice = ReturnType<typeof createPhonemePractice>;
