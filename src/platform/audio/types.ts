/** 16 kHz, one channel, signed 16-bit little-endian: the unit of every stream. */
export const SAMPLE_RATE = 16000;
export const BYTES_PER_MS = (SAMPLE_RATE * 2) / 1000;
export const CHUNK_BYTES = 4096; // 128 ms

export type Samples = Float32Array<ArrayBuffer>;

/** The microphone in chunks of CHUNK_BYTES; only the last one is shorter. */
export interface Microphone {
  start(onChunk: (bytes: Uint8Array) => void, onError: (error: Error) => void): Promise<void>;
  /** Delivers the last chunk, then resolves. */
  stop(): Promise<void>;
}

export interface RecordingOptions {
  fileName: string;
  /** The folder's uri; without it the file lies among the recordings. */
  folder?: string;
  /** What can't be written is left out; a recording without a file fails when it is stopped. */
  isFileOptional?: boolean;
  onChunk(base64: string): void;
  /** The recording can't go on as it should; it still has to be stopped or cancelled. */
  onError?(error: Error): void;
}
/** The microphone into a WAV file and, at the same time, to a listener. */
export interface Recorder {
  start(options: RecordingOptions): Promise<void>;
  /** Delivers the last, shorter chunk first; then resolves. */
  stop(): Promise<{ uri: string; durationMs: number }>;
  /** Stops and leaves no file; also ends a start that is still under way. */
  cancel(): Promise<void>;
}

export interface PcmQueue {
  enqueue(samples: Samples): void;
  /** Milliseconds of sound handed over and not yet played. */
  pendingMs(): number;
  /** Silent at once. What wasn't heard yet stays queued, and so does what comes meanwhile. */
  pause(): void;
  /** Goes on where it was paused. */
  resume(): void;
  /** Drops everything queued and ends a pause; the queue takes new buffers afterwards. */
  stop(): void;
  close(): Promise<void>;
}

/** A location, a web address, or a packaged sound as its import gives it. */
export type SoundSource = string | number;
export interface PlayerStatus {
  loaded: boolean;
  playing: boolean;
  /** True in the one report of the sound's end. */
  finished: boolean;
  position: number;
  duration: number;
  /** Why the source can't be played; null again with the next source. */
  error: string | null;
}
export interface FilePlayer {
  /** Replaces the source, paused at its start. A source that can't be loaded shows in the status. */
  load(source: SoundSource): void;
  /** Starts again from the beginning when the sound had ended. */
  play(): void;
  pause(): void;
  seekTo(seconds: number): Promise<void>;
  status(): PlayerStatus;
  onStatus(listener: (status: PlayerStatus) => void): () => void;
  /** Afterwards `load` throws an error whose message holds "released". */
  release(): void;
}

/** What differs between the platforms below the microphone. */
export interface PcmSource {
  start(onBytes: (bytes: Uint8Array) => void, onError: (error: Error) => void): Promise<void>;
  /** Resolves after the last onBytes. */
  stop(): Promise<void>;
}

export interface WavFile {
  append(bytes: Uint8Array): void;
  /** Completes the header; gives the location. */
  finish(): string;
  discard(): void;
}
