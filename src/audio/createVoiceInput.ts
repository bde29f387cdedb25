import { createStore } from 'zustand/vanilla';

import { i18n, type PlainTextKey } from '@/i18n';
import { toast } from '@/stores/toastStore';

import type { RecordingActions, SharedCell } from './createRecording';

const CANCEL_DISTANCE = 80;
const SHORTEST_MS = 1000;

export interface VoiceMessage {
  text: string;
  /** The recording; it stays on the device for whoever refers to it. */
  filePath: string;
  duration: number;
}

export interface VoiceInputState {
  showVoiceModal: boolean;
  /** Letting go now would throw the recording away. */
  isInCancelZone: boolean;
  isKeyboardVisible: boolean;
}

export interface VoiceInputHost extends Pick<
  RecordingActions,
  'stop' | 'cancel' | 'deleteFile' | 'setPendingAction'
> {
  start(): Promise<void>;
  durationShared: Pick<SharedCell<number>, 'get'>;
  onVoiceMessageSend?(message: VoiceMessage): void;
}

/** Press, speak, let go: what the finger on the microphone button means. */
export function createVoiceInput() {
  let host: VoiceInputHost;
  let startY = 0;
  let isOverlayGone = true;
  let notice: string | null = null;

  const store = createStore<VoiceInputState>()(() => ({
    showVoiceModal: false,
    isInCancelZone: false,
    isKeyboardVisible: false,
  }));
  const { getState: get, setState: set } = store;

  function showNotice() {
    if (notice) toast.bottom.error(notice);
    notice = null;
  }

  /** Tells it when the overlay has gone, which a late text may find done already. */
  function queueNotice(text: string) {
    notice = text;
    if (isOverlayGone) showNotice();
  }

  function hide(key?: PlainTextKey) {
    set({ showVoiceModal: false });
    if (key) queueNotice(i18n.t(key));
  }

  async function send() {
    const { stop, deleteFile, durationShared, onVoiceMessageSend } = host;
    const duration = durationShared.get();
    const stopped = await stop().catch(() => null);
    if (!stopped) return hide('voiceRecord.stopFailed');
    hide();
    const text = (await stopped.textPromise)?.trim();
    if (text) return onVoiceMessageSend?.({ text, filePath: stopped.filePath, duration });
    deleteFile(stopped.filePath);
    queueNotice(stopped.whyNoText?.() ?? i18n.t('voiceRecord.noText'));
  }

  async function drop(key?: PlainTextKey) {
    await host.cancel();
    hide(key);
  }

  return {
    store,
    /** What it works with from now on. */
    setHost(next: VoiceInputHost) {
      host = next;
    },
    press(pageY: number) {
      startY = pageY;
      isOverlayGone = false;
      set({ showVoiceModal: true, isInCancelZone: false });
      host.start().catch(() => hide('voiceRecord.startFailed'));
    },
    move(pageY: number) {
      set({ isInCancelZone: pageY - startY < -CANCEL_DISTANCE });
    },
    release() {
      const { setPendingAction, durationShared } = host;
      const isShort = durationShared.get() < SHORTEST_MS;
      if (get().isInCancelZone) setPendingAction(undefined, () => drop());
      else if (isShort) setPendingAction('voiceRecord.tooShort', drop);
      else setPendingAction(undefined, send);
    },
    overlayGone() {
      isOverlayGone = true;
      showNotice();
    },
    setKeyboardVisible: (isKeyboardVisible: boolean) => set({ isKeyboardVisible }),
  };
}
