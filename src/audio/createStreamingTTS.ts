import { createStore } from 'zustand/vanilla';

import { getErrorMessage } from '@/api';
import { createLog } from '@/log';
import { appState } from '@/platform/appState/appState';
import { pcmToFloat32 } from '@/platform/audio/pcm';
import { createPcmQueue } from '@/platform/audio/pcmQueue';
import { BYTES_PER_MS, type PcmQueue } from '@/platform/audio/types';
import { files } from '@/platform/files/files';

import { getHashedCacheFile, hasCacheFile, writeCacheFile } from './cacheService';
import { createStretcher } from './createStretcher';
import { startSynthesis, type Synthesis } from './synthesis';

const log = createLog('StreamingTTS');

const MAX_SYNTHESES = 20;
const SLICE_BYTES = 100 * BYTES_PER_MS;
const STEP_MS = 80;
/** Sound handed over ahead of time, so that a busy moment of the application isn't heard. */
const LEAD_MS = 500;
const END_MS = 500;

export interface StreamingTTSState {
  /** The sound isn't whole yet, though it may already be heard. */
  isLoading: boolean;
  isPlaying: boolean;
  currentMessageId: string | null;
  error: string | null;
}

export interface StreamingTTS extends StreamingTTSState {
  /** Speaks a text from its first sound on; asked for the id that is current it stops. Never fails. */
  speak(messageId: string, text: string, voice: string): Promise<void>;
  stop(): void;
  /** How fast it is heard from now on, 1 as it is spoken; the pitch stays. */
  setRate(rate: number): void;
}

/** What is heard: a synthesis, or the same thing read from the cache. */
type Sound = Pick<Synthesis, 'chunks' | 'state'>;

interface Item {
  messageId: string;
  sound: Sound | null;
  /** How many of the sound's chunks were handed over. */
  played: number;
  /** Before this time it isn't over. */
  notBefore: number;
  /** In use from the first change of the rate on: it holds back a little of the sound. */
  stretch?: ReturnType<typeof createStretcher>;
  timer?: ReturnType<typeof setTimeout>;
}

const SILENT = { isLoading: false, isPlaying: false, currentMessageId: null };

const getPcmCacheFile = (text: string, voice: string) =>
  getHashedCacheFile('audio', `streaming_tts_pcm_${text}_${voice}`, 'pcm');

const isOver = ({ state }: Sound) => state === 'completed' || state instanceof Error;
const soundMs = ({ chunks }: Sound) =>
  chunks.reduce((sum, { length }) => sum + length, 0) / BYTES_PER_MS;

function join(chunks: readonly Uint8Array[]): Uint8Array {
  const bytes = new Uint8Array(chunks.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const chunk of chunks) {
    bytes.set(chunk, at);
    at += chunk.length;
  }
  return bytes;
}

function saveToCache(file: string, { chunks }: Sound) {
  try {
    if (chunks.length > 0) writeCacheFile(file, join(chunks));
  } catch (error) {
    log.error('缓存失败:', error); // It is spoken anew the next time.
  }
}

async function readFromCache(file: string): Promise<Sound | null> {
  if (!hasCacheFile(file)) return null;
  try {
    const bytes = await files.readBytes(file);
    const chunks: Uint8Array[] = [];
    for (let at = 0; at < bytes.length; at += SLICE_BYTES)
      chunks.push(bytes.subarray(at, at + SLICE_BYTES));
    return { chunks, state: 'completed' };
  } catch (error) {
    log.error('缓存播放失败:', error);
    return null;
  }
}

/** Speaks texts while the server is still making their sound, one at a time. */
export function createStreamingTTS() {
  let isOpen = true;
  let queue: PcmQueue | null = null;
  let current: Item | null = null;
  let rate = 1;
  /** The texts that the server is speaking, by their cache files; only one of them is heard. */
  const syntheses = new Map<string, Synthesis>();

  const store = createStore<StreamingTTS>()((set) => ({
    ...SILENT,
    error: null,
    stop,
    setRate(next) {
      rate = next;
      if (current) current.notBefore = 0; // reckoned with the old rate
    },
    async speak(messageId, text, voice) {
      const isToggle = current?.messageId === messageId;
      stop();
      if (isToggle || !isOpen) return;
      const item: Item = { messageId, sound: null, played: 0, notBefore: 0 };
      current = item;
      set({ isLoading: true, isPlaying: true, error: null, currentMessageId: messageId });
      const file = getPcmCacheFile(text, voice);
      const stored = await readFromCache(file);
      if (current !== item) return;
      item.sound = stored ?? syntheses.get(file) ?? synthesize(file, text, voice);
      try {
        feed(item);
      } catch (error) {
        fail(error); // The device has no output for it.
      }
    },
  }));
  const { setState: set } = store;

  function synthesize(file: string, text: string, voice: string): Synthesis {
    const others = syntheses.keys();
    while (syntheses.size >= MAX_SYNTHESES) forget(others.next().value!);
    const synthesis = startSynthesis(text, voice, () => {
      const { state } = synthesis;
      if (state === 'completed') saveToCache(file, synthesis);
      if (isOver(synthesis)) syntheses.delete(file);
      if (current?.sound === synthesis) feed(current);
      else if (state instanceof Error) log.warn('speak 失败:', state);
    });
    syntheses.set(file, synthesis);
    return synthesis;
  }

  function forget(file: string) {
    syntheses.get(file)?.close();
    syntheses.delete(file);
  }

  function toHeard(item: Item, chunk: Uint8Array) {
    const samples = pcmToFloat32(chunk);
    if (rate !== 1) item.stretch ??= createStretcher();
    return item.stretch ? item.stretch(samples, rate) : samples;
  }

  /** Hands over what there is, as far as it is needed soon; runs again with every step and change. */
  function feed(item: Item) {
    const { sound } = item;
    if (!sound) return;
    clearTimeout(item.timer);
    queue ??= createPcmQueue();
    const before = item.played;
    while (item.played < sound.chunks.length && queue.pendingMs() < LEAD_MS)
      queue.enqueue(toHeard(item, sound.chunks[item.played++]!));
    const isWaiting = item.played < sound.chunks.length;

    if (isOver(sound) && store.getState().isLoading) {
      set({ isLoading: false });
      item.notBefore = Date.now() + soundMs(sound) / rate - END_MS;
    }
    if (isWaiting || item.played > before) item.timer = setTimeout(() => feed(item), STEP_MS);
    else if (isOver(sound)) {
      item.notBefore = Math.max(item.notBefore, Date.now() + END_MS);
      finish(item, sound.state);
    }
  }

  /** The item ends with its last sound, however long the queue takes for it. */
  function finish(item: Item, result: Sound['state']) {
    const isFailed = result instanceof Error;
    const leftMs = Math.max(queue?.pendingMs() ?? 0, isFailed ? 0 : item.notBefore - Date.now());
    if (leftMs > 0) {
      item.timer = setTimeout(() => finish(item, result), Math.ceil(leftMs));
      return;
    }
    if (isFailed) fail(result);
    else stop();
  }

  function fail(error: unknown) {
    log.error('speak 失败:', error);
    stop();
    set({ error: getErrorMessage(error) });
  }

  function stop() {
    clearTimeout(current?.timer);
    current = null;
    queue?.stop();
    set(SILENT);
  }

  function stopAll() {
    stop();
    for (const file of [...syntheses.keys()]) forget(file);
    // An open output, silent or not, would keep the phone from sleeping.
    void queue?.close().catch(() => {}); // It is silent, which is all that matters now.
    queue = null;
  }

  return {
    store,
    /** Takes the speaker into use; call what it gives when nobody uses it any more. */
    open() {
      isOpen = true;
      let last = appState.current();
      const unsubscribe = appState.onChange((state) => {
        if (last === 'active' && state !== 'active') stopAll();
        last = state;
      });
      return () => {
        isOpen = false;
        unsubscribe();
        stopAll();
      };
    },
  };
}
