/** 16 kHz, one channel, signed 16-bit little-endian: the unit of every stream. */
export const SAMPLE_RATE = 16000;
export const CHUNK_BYTES = 4096; // 128 ms

export interface Recorder {
  start(options: {
    fileName: string;
    onChunk(base64: string): void;
    onError?(error: Error): void;
  }): Promise<void>;
  /** Delivers the last, shorter chunk first; then resolves. */
  stop(): Promise<{ uri: string; durationMs: number }>;
  /** Stops and leaves no file. */
  cancel(): Promise<void>;
}

export interface PcmQueue {
  enqueue(samples: Float32Array): void;
  /** Milliseconds of sound handed over and not yet played. */
  pendingMs(): number;
  /** Drops everything queued; the queue takes new buffers afterwards. */
  stop(): void;
  close(): Promise<void>;
}

export type PlayerStatus = {
  loaded: boolean;
  playing: boolean;
  finished: boolean;
  position: number;
  duration: number;
  error: string | null;
};
export interface FilePlayer {
  load(uri: string): void;
  play(): void;
  pause(): void;
  seekTo(seconds: number): Promise<void>;
  onStatus(listener: (status: PlayerStatus) => void): () => void;
  release(): void;
}

/** What differs between the platforms below the recorder. */
export interface PcmSource {
  start(onBytes: (bytes: Uint8Array) => void, onError: (error: Error) => void): Promise<void>;
  /** Resolves after the last onBytes. */
  stop(): Promise<void>;
}
export interface WavFile {
  append(bytes: Uint8Array): void;
  /** Completes the header; gives the location. */
  finish(): Promise<string>;
  discard(): Promise<void>;
}
