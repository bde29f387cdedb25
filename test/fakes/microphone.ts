import { CHUNK_BYTES, type PcmSource } from '@/platform/audio/types';

/** A microphone that hears what the test says. */
export interface ScriptedMicrophone extends PcmSource {
  isOpen: boolean;
  /** While true, opening it takes as long as the test wants; false lets it open. */
  setHeld(isHeld: boolean): void;
  /** Whole chunks, each of samples with one value. */
  hear(...values: number[]): void;
  breakOff(): void;
}

export function createScriptedMicrophone(): ScriptedMicrophone {
  let onBytes: (bytes: Uint8Array) => void = () => {};
  let onError: (error: Error) => void = () => {};
  let letOpen: (() => void) | null = null;
  let isHeld = false;
  return {
    isOpen: false,
    setHeld(next) {
      isHeld = next;
      if (!next) letOpen?.();
    },
    async start(...listeners) {
      if (isHeld) await new Promise<void>((resolve) => (letOpen = resolve));
      [onBytes, onError] = listeners;
      this.isOpen = true;
    },
    async stop() {
      this.isOpen = false;
    },
    hear(...values) {
      for (const value of values)
        onBytes(new Uint8Array(new Int16Array(CHUNK_BYTES / 2).fill(value).buffer));
    },
    breakOff: () => onError(new Error('the microphone was taken away')),
  };
}
