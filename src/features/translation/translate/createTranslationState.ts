/*
 * Keeps the state of a translator that takes speech while a finger holds, or typed text, and turns
 * both into cards in one store. A press creates a spoken translation, which reports back through
 * callbacks: the recording adds a pending card, the result fills it, and the end removes a card
 * still without text. Letting go frees the microphone state at once, so a new hold can begin while
 * earlier translations still wait. Typed text skips the microphone and goes through a single
 * request. The function that open() returns must run at the end, since it closes unfinished
 * translations and deletes the recordings.
 */
import { createStore } from 'zustand/vanilla';

import { apiClient, getErrorMessage } from '@/api';
import type { HoldGesture } from '@/audio/createHoldHandlers';
import type { SharedCell } from '@/audio/createRecording';
import { addLevel } from '@/audio/volume';
import { i18n } from '@/i18n';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';
import { toast } from '@/stores/toastStore';

import type { LanguageCode } from '../languages';
import {
  createSpokenTranslation,
  type SpokenTranslation,
  type TranslationStreamResult,
} from './createSpokenTranslation';

const log = createLog('useTranslationState');

/**
 * How far the finger has to move up from where it touched. A touch at 500 cancels at 419 but not
 * at 420, because the comparison in move is strict.
 */
const CANCEL_DISTANCE = 80;

/** A card: something typed or said, with its translation. */
export interface TranslationResult {
  id: string;
  sourceText: string;
  /** Of a failed card the reason. */
  translatedText: string;
  detectedLanguage?: string;
  status: 'pending' | 'done' | 'error';
  source: 'voice' | 'text';
  /** The recording. */
  audioUri?: string;
  /** In milliseconds. */
  voiceDuration?: number;
  timestamp: number;
  sourceLanguageCode: LanguageCode;
  targetLanguageCode: LanguageCode;
}

export interface TranslationState {
  sourceLanguage: LanguageCode;
  targetLanguage: LanguageCode;
  isVoiceMode: boolean;
  inputText: string;
  /** The oldest first. */
  results: readonly TranslationResult[];
  /** Shown from the touch on, while the microphone opens too. */
  showVoiceModal: boolean;
  /** Letting go now would throw the recording away. */
  isInCancelZone: boolean;
  isInitializing: boolean;
  isRecording: boolean;
}

interface Meters {
  durationShared: SharedCell<number>;
  volumeHistoryShared: SharedCell<number[]>;
}

/**
 * Spread into the store both at the start of a press and at its end, so that no flag of the
 * previous hold survives.
 */
const NOT_RECORDING = {
  showVoiceModal: false,
  isInCancelZone: false,
  isInitializing: false,
  isRecording: false,
};

let lastCard = 0;
/**
 * The counter keeps ids apart when two cards are made in the same millisecond.
 */
const generateId = () => `tr_${Date.now()}_${++lastCard}`;

/** What the translator shows and does, for as long as its screen is open. */
export function createTranslationState({ durationShared, volumeHistoryShared }: Meters) {
  let isOpen = true;
  let startY = 0;
  /** The one that uses the microphone; earlier ones may still wait for their translation. */
  let current: SpokenTranslation | null = null;
  // Filled by press and emptied by onEnd. It outlives `current`, so that closing the screen also
  // reaches translations whose finger has long been lifted.
  const unfinished = new Set<SpokenTranslation>();
  // What the last release started, a stop or a cancel. The next start waits for it, so two
  // recordings don't compete for the microphone.
  let microphoneFree: Promise<unknown> = Promise.resolve();

  const store = createStore<TranslationState>()(() => ({
    sourceLanguage: 'zh-CN',
    targetLanguage: 'en-US',
    isVoiceMode: true,
    inputText: '',
    results: [],
    ...NOT_RECORDING,
  }));
  const { getState: get, setState: set } = store;

  type NewCard = Partial<TranslationResult> & Pick<TranslationResult, 'source' | 'status'>;
  type Languages = Pick<TranslationResult, 'sourceLanguageCode' | 'targetLanguageCode'>;

  const getLanguages = (): Languages => ({
    sourceLanguageCode: get().sourceLanguage,
    targetLanguageCode: get().targetLanguage,
  });

  // The fields of the card are spread last and so win over the empty defaults. The languages are
  // passed in, because the ones in the store may have changed since the request began.
  function addCard(languages: Languages, card: NewCard): string {
    const id = generateId();
    const added = { id, sourceText: '', translatedText: '', timestamp: Date.now(), ...languages };
    set(({ results }) => ({ results: [...results, { ...added, ...card }] }));
    return id;
  }
  // An id that is no longer in the list changes nothing, so an answer that arrives after its card
  // was removed is harmless.
  const changeCard = (id: string, change: Partial<TranslationResult>) =>
    set(({ results }) => ({
      results: results.map((card) => (card.id === id ? { ...card, ...change } : card)),
    }));

  // The recording belongs to its card and is deleted with it. The address has to be read before
  // the card leaves the list; typed cards have none.
  function removeCard(id: string) {
    const audioUri = get().results.find((card) => card.id === id)?.audioUri;
    if (audioUri) files.delete(audioUri);
    set(({ results }) => ({ results: results.filter((card) => card.id !== id) }));
  }

  function createOwnTranslation(): SpokenTranslation {
    // Read once at the press, so that the request and its card agree even if the languages are
    // switched while the answer is under way.
    const languages = getLanguages();
    /** The card with the recording, as long as it has no text. */
    let pendingCard: string | null = null;
    // Keeps the "no text" notice away when a result did arrive, even if a card is still pending at
    // the end.
    let hasResult = false;

    function leaveMicrophone() {
      // After a release `current` is null or already belongs to a newer press. Without this check
      // a late callback of an old translation would close the window of the new one.
      if (current !== own) return;
      current = null;
      set(NOT_RECORDING);
    }

    const own = createSpokenTranslation(
      {
        sourceLanguage: languages.sourceLanguageCode,
        targetLanguage: languages.targetLanguageCode,
      },
      {
        onChunk(chunk) {
          if (current === own) volumeHistoryShared.set(addLevel(volumeHistoryShared.get(), chunk));
        },
        onTick: (elapsedMs) => current === own && durationShared.set(elapsedMs),
        onRecorded({ filePath, duration }) {
          leaveMicrophone();
          pendingCard = addCard(languages, {
            status: 'pending',
            source: 'voice',
            audioUri: filePath,
            voiceDuration: duration,
          });
        },
        onResult(result: TranslationStreamResult) {
          hasResult = true;
          // Without a pending card the result gets a card of its own, which then has no recording
          // to play.
          if (pendingCard) changeCard(pendingCard, { ...result, status: 'done' });
          else addCard(languages, { ...result, status: 'done', source: 'voice' });
          pendingCard = null;
        },
        onEnd(error) {
          unfinished.delete(own);
          leaveMicrophone();
          // Has to be worked out before the card is removed. An error takes precedence over this
          // notice, and an end with neither stays silent.
          const isMissed = pendingCard !== null && !hasResult;
          if (pendingCard) removeCard(pendingCard);
          const notice = error ?? (isMissed ? i18n.t('voiceRecord.noText') : null);
          if (notice) toast.bottom.error(notice);
        },
      },
    );
    return own;
  }

  async function start(own: SpokenTranslation) {
    try {
      await microphoneFree;
      const isRunning = await own.start();
      // The finger may have been lifted during either wait. Then `current` is no longer this one,
      // and setting the flags would show a recording nobody holds.
      if (isRunning && current === own) set({ isInitializing: false, isRecording: true });
    } catch (error) {
      log.error('Start translation failed:', getErrorMessage(error));
    }
  }

  const gesture: HoldGesture = {
    press(pageY) {
      // A second press during a hold is ignored, so there is at most one `current`.
      if (!isOpen || current) return;
      startY = pageY;
      durationShared.set(0);
      volumeHistoryShared.set([]);
      current = createOwnTranslation();
      unfinished.add(current);
      set({ ...NOT_RECORDING, showVoiceModal: true, isInitializing: true });
      void start(current);
    },
    move(pageY) {
      if (current) set({ isInCancelZone: pageY - startY < -CANCEL_DISTANCE });
    },
    release() {
      const own = current;
      if (!own) return;
      // Read before the reset below, which clears both flags.
      const { isInCancelZone, isRecording } = get();
      current = null;
      set(NOT_RECORDING);
      // Before the microphone runs nothing was said yet.
      microphoneFree = isInCancelZone || !isRecording ? own.cancel() : own.stop();
    },
  };

  async function handleTextTranslate() {
    const text = get().inputText.trim();
    if (!text) return;
    // Taken before the wait, like the text, so that the card names the languages that were really
    // asked for.
    const languages = getLanguages();
    set({ inputText: '' });
    const id = addCard(languages, { status: 'pending', source: 'text', sourceText: text });
    const translatedText = await translate(text, languages);
    if (translatedText) return changeCard(id, { status: 'done', translatedText });
    changeCard(id, { status: 'error', translatedText: i18n.t('translation.failed') });
    // Text typed during the wait is kept; the failed text only returns to an empty field.
    if (!get().inputText.trim()) set({ inputText: text }); // so that it needn't be typed again
  }

  return {
    store,
    gesture,
    handleTextTranslate,
    setInputText: (inputText: string) => set({ inputText }),
    toggleVoiceMode: () => set(({ isVoiceMode }) => ({ isVoiceMode: !isVoiceMode })),
    handleSwitchLanguage() {
      const { isRecording, sourceLanguage, targetLanguage } = get();
      if (!isRecording) set({ sourceLanguage: targetLanguage, targetLanguage: sourceLanguage });
    },
    /** Takes it into use; call what it gives when the screen has closed: its cards die with it. */
    open() {
      // Set again here because an effect can be run, cleaned up and run once more on the same
      // state.
      isOpen = true;
      return () => {
        isOpen = false;
        // Runs over a copy, as onEnd takes entries out of the set. The cards go afterwards,
        // including those that closing may still have added.
        for (const own of [...unfinished]) own.close();
        for (const { id } of get().results) removeCard(id);
      };
    },
  };
}

/** Null when the server can't. */
async function translate(
  text: string,
  { sourceLanguageCode, targetLanguageCode }: Record<`${'source' | 'target'}LanguageCode`, string>,
): Promise<string | null> {
  try {
    const { success, data } = await apiClient.translateBidirectional(
      ...([text, sourceLanguageCode, targetLanguageCode] as const),
      { skipErrorToast: true },
    );
    // An empty translation counts as a failure too, because `||` turns it into null.
    return (success && data?.translatedText) || null;
  } catch (error) {
    log.error('Text translation failed:', getErrorMessage(error));
    return null;
  }
}
