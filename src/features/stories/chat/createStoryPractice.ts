import { createStore } from 'zustand/vanilla';

import type { EpisodeConfig, StoryAnswer, StoryOption, StoryQuestion } from '@/api/stories';
import { type AlignedWord, type AudioPlayer, type createAudioPlayer, locateSound } from '@/audio';
import { createLatest } from '@/latest';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';

import { evaluateAnswer } from './evaluateAnswer';
import { fetchEpisodeAhead } from './fetchEpisodeAhead';
import { countStars } from './grading';
import { canPlay, getRightOption, type QuestionOf, type StoryTranscriptItem } from './storyItems';

const log = createLog('StoryPractice');

const AFTER_SOUND_MS = 300;
/** Also after a sound that can't be played: the learner has to read the line. */
const AFTER_SILENT_LINE_MS = 1000;
const AFTER_ANSWER_MS = 500;
/** So long the verdict stands before the story goes on. */
const VERDICT_MS = { choice: 1500, listening: 1500, conversation: 2000, pronunciation: 2500 };
const PASSED_FROM = 60;

export interface EpisodeResult {
  episodeId: string;
  stars: number;
  answers: StoryAnswer[];
}

export interface StoryPracticeState {
  /** "transition": it couldn't be loaded. */
  phase: 'loading' | 'playing' | 'finished' | 'completed' | 'transition';
  error: unknown;
  episodeConfig: EpisodeConfig | null;
  /** The place in the script of the next line, or of the question that waits. */
  progressCurrent: number;
  displayedItems: readonly StoryTranscriptItem[];
  /** It waits for its one answer, or shows what that was worth. */
  currentQuestion: StoryQuestion | null;
  answerStep: 'open' | 'judging' | 'judged';
  answers: readonly StoryAnswer[];
  /** What the story's player was given last: the address of the title or of a line. */
  playingUrl: string | null;
  playingVoiceId: string | null;
}

const BEGINNING: StoryPracticeState = {
  phase: 'loading',
  error: null,
  episodeConfig: null,
  progressCurrent: 0,
  displayedItems: [],
  currentQuestion: null,
  answerStep: 'open',
  answers: [],
  playingUrl: null,
  playingVoiceId: null,
};

interface StoryPracticeOptions {
  episodeId: string;
  loadEpisode(): Promise<EpisodeConfig>;
  storyPlayer: ReturnType<typeof createAudioPlayer>;
  voicePlayer: ReturnType<typeof createAudioPlayer>;
  /** The script has run out, and the learner has answered something. */
  onFinished(result: EpisodeResult): void;
}

/** One run through an episode: it speaks line after line, and stops at each question until it is answered. */
export function createStoryPractice({
  episodeId,
  loadEpisode,
  storyPlayer,
  voicePlayer,
  onFinished,
}: StoryPracticeOptions) {
  const store = createStore<StoryPracticeState>()(() => BEGINNING);
  const { getState: get, setState: set } = store;
  const loads = createLatest();
  /** There is one next thing to happen: a line, or the end of a verdict. */
  let pending: ReturnType<typeof setTimeout> | undefined;
  let isListening = false;
  let isOpen = false;
  const recordings = new Set<string>();

  const isAutoPlaying = () => get().phase === 'playing' && !get().currentQuestion;
  const isBusy = ({ isLoading, isPlaying } = storyPlayer.store.getState()) =>
    isLoading || isPlaying;

  function later(ms: number, step: () => void) {
    clearTimeout(pending);
    pending = setTimeout(step, ms);
  }

  const add = (...items: StoryTranscriptItem[]) =>
    set(({ displayedItems }) => ({ displayedItems: [...displayedItems, ...items] }));

  function play(playingUrl: string) {
    if (isAutoPlaying()) clearTimeout(pending); // the end of this sound leads on
    set({ playingUrl });
    void storyPlayer.store.getState().play(locateSound(playingUrl));
  }

  function handleSoundEnd({ error, currentUri }: AudioPlayer) {
    // What was fetched may be no sound at all, such as the sign-in page of a network.
    if (error !== null && currentUri && currentUri !== get().playingUrl) files.delete(currentUri);
    if (isAutoPlaying()) later(error === null ? AFTER_SOUND_MS : AFTER_SILENT_LINE_MS, advance);
  }

  function advance() {
    // Its end will lead on.
    if (isBusy()) return;
    const { episodeConfig, progressCurrent } = get();
    const { script } = episodeConfig!;
    const next = script.findIndex((line, i) => i >= progressCurrent && canPlay(line));
    const line = script[next];
    if (!line) return finish(script.length);
    add(line);
    if (line.type === 'question')
      return set({ progressCurrent: next, currentQuestion: line, answerStep: 'open' });
    set({ progressCurrent: next + 1 });
    if (line.audioUrl) play(line.audioUrl);
    else later(AFTER_SILENT_LINE_MS, advance);
  }

  function finish(progressCurrent: number) {
    set({ phase: 'finished', progressCurrent });
    const answers = [...get().answers];
    if (answers.length > 0) onFinished({ episodeId, stars: countStars(answers), answers });
  }

  async function handleStart() {
    const load = loads.begin();
    clearTimeout(pending);
    set(BEGINNING);
    let episodeConfig: EpisodeConfig;
    try {
      episodeConfig = await loadEpisode();
    } catch (error) {
      if (loads.isCurrent(load)) set({ phase: 'transition', error });
      return;
    }
    if (!loads.isCurrent(load)) return;
    set({ phase: 'playing', episodeConfig });
    void fetchEpisodeAhead(episodeConfig, () => loads.isCurrent(load));
    if (episodeConfig.title_audio_url) play(episodeConfig.title_audio_url);
    else advance();
  }

  /** The first answer counts: a second tap, or speech that is understood late, finds the question taken. */
  function take(question: StoryQuestion, answerStep: 'judging' | 'judged'): boolean {
    const isWaiting = get().currentQuestion === question && get().answerStep === 'open';
    if (isWaiting) set({ answerStep });
    return isWaiting;
  }

  function goOn() {
    set(({ progressCurrent }) => ({ currentQuestion: null, progressCurrent: progressCurrent + 1 }));
    later(AFTER_ANSWER_MS, advance);
  }

  function handleQuestionComplete(correct: boolean, score?: number) {
    const { currentQuestion, progressCurrent } = get();
    const answer: StoryAnswer = {
      scriptIndex: progressCurrent,
      questionType: currentQuestion!.question_type,
      correct,
      ...(score !== undefined && { score }),
    };
    set(({ answers }) => ({ answers: [...answers, answer] }));
    goOn();
  }

  function addUserDialogue(
    line: string,
    voiceUri?: string,
    pronunciationWords?: readonly AlignedWord[],
  ) {
    if (voiceUri) recordings.add(voiceUri);
    add({ type: 'learner', line, voiceUri, pronunciationWords });
  }

  function deleteRecording(uri: string) {
    recordings.delete(uri);
    files.delete(uri);
  }

  return {
    store,
    /** Takes the players into use and begins the episode; call what it gives when the screen closes. */
    open() {
      isOpen = true;
      storyPlayer.open();
      voicePlayer.open();
      const unfollow = storyPlayer.store.subscribe((now, before) => {
        if (isBusy(before) && !isBusy(now)) handleSoundEnd(now);
      });
      void handleStart();
      return () => {
        isOpen = false;
        unfollow();
        loads.cancel();
        clearTimeout(pending);
        storyPlayer.close();
        voicePlayer.close();
        for (const uri of recordings) deleteRecording(uri);
      };
    },
    handleStart,
    handleFinish: () => set({ phase: 'completed' }),
    /** Plays the title or a line once more. */
    replay(url: string) {
      if (!isListening) play(url);
    },
    handlePlayVoiceMessage(id: string, uri: string) {
      const player = voicePlayer.store.getState();
      if (isListening) return;
      const isStop = id === get().playingVoiceId && player.isPlaying;
      set({ playingVoiceId: isStop ? null : id });
      void (isStop ? player.stop() : player.play(uri));
    },
    /** While the microphone is open, nothing sounds that it could hear. */
    setListening(isOn: boolean) {
      isListening = isOn;
      if (!isOn) return;
      void storyPlayer.store.getState().stop();
      void voicePlayer.store.getState().stop();
    },
    /** Gives why it couldn't be judged; then nothing of it is left, and the question still waits. */
    async handleConversationSubmit(
      question: QuestionOf<'conversation'>,
      text: string,
      voiceUri?: string,
    ): Promise<{ error: unknown } | null> {
      if (!isOpen || !take(question, 'judging')) {
        if (voiceUri) deleteRecording(voiceUri);
        return null;
      }
      const { displayedItems } = get();
      addUserDialogue(text, voiceUri);
      try {
        const { achieved, score, feedback, corrections } = await evaluateAnswer(question, text);
        if (!isOpen) return null;
        set({ answerStep: 'judged' });
        const questionType = 'conversation';
        add({ type: 'evaluation', questionType, correct: achieved, score, feedback, corrections });
        later(VERDICT_MS.conversation, () => handleQuestionComplete(achieved, score));
        return null;
      } catch (error) {
        if (!isOpen) return null;
        log.warn('评估回答失败:', error);
        set({ answerStep: 'open', displayedItems });
        if (voiceUri) deleteRecording(voiceUri);
        return { error };
      }
    },
    handleOptionSubmit(question: QuestionOf<'choice' | 'listening'>, { correct }: StoryOption) {
      if (!take(question, 'judged')) return;
      const { question_type: questionType, options } = question;
      const feedback =
        question.question_type === 'choice'
          ? question.explanation_zh || question.explanation
          : undefined;
      later(VERDICT_MS[questionType], () => {
        const correctAnswer = getRightOption(options);
        add({ type: 'evaluation', questionType, correct, correctAnswer, feedback });
        handleQuestionComplete(correct);
      });
    },
    handlePronunciationSubmit(
      question: QuestionOf<'pronunciation'>,
      { score, words }: { score: number; words: readonly AlignedWord[] },
      voiceUri?: string,
    ) {
      if (!take(question, 'judged')) return;
      if (voiceUri) addUserDialogue(question.sentence, voiceUri, words);
      const correct = score >= PASSED_FROM;
      later(VERDICT_MS.pronunciation, () => {
        add({ type: 'evaluation', questionType: 'pronunciation', correct, score });
        handleQuestionComplete(correct, score);
      });
    },
    /** A recording that no line refers to goes with the others, when the screen closes. */
    keepRecording: (uri: string) => void recordings.add(uri),
    /** Past a question that can't be judged; it isn't counted. */
    skipQuestion(question: StoryQuestion) {
      if (take(question, 'judged')) goOn();
    },
  };
}

export type StoryPractice = ReturnType<typeof createStoryPractice>;
