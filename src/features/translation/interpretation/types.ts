import type { Frame } from '@/audio/serverStream';
import type { InterpretationMode, SubtitleSegment } from '@/services/interpretationRecordService';

export interface InterpretationConfig {
  /** "zh" or "en". */
  sourceLanguage: string;
  targetLanguage: string;
  mode: InterpretationMode;
  /** A preset voice; without it the translation has the speaker's own. */
  speakerId?: string;
}

export interface InterpretationState {
  isInitializing: boolean;
  isActive: boolean;
  /** The server listens. */
  isConnected: boolean;
  /** An `ErrorCode`, or what the server says. */
  error: string | null;
  /** Those of the last session stay until the next one. */
  segments: readonly SubtitleSegment[];
}

/** Each has its text under "interpretation.error.". */
export const ErrorCode = {
  MIC_PERMISSION_DENIED: 'ERR_MIC_PERMISSION',
  NO_ACCESS_TOKEN: 'ERR_NO_AUTH',
  CONNECT_TIMEOUT: 'ERR_CONNECT_TIMEOUT',
  CONNECT_FAILED: 'ERR_CONNECT_FAILED',
  SERVER: 'ERR_SERVER',
  START_FAILED: 'ERR_START_FAILED',
} as const;

/** What the server says while it interprets. */
export interface InterpretationFrame extends Frame {
  text?: string;
  startTime?: number;
  endTime?: number;
  speakerChanged?: boolean;
  /** A `PcmAudioChunk` of the spoken translation. */
  audio?: string;
  error?: string;
}
