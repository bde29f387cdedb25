/*
 * Asks the server for one sentence and gathers the answer in an object that its caller reads again
 * after each `onChange`. A stored sentence goes from "opening" straight to "file"; a live one
 * becomes "live", collects chunks and ends as "whole". Whatever goes wrong ends in "failed", with
 * the reason going to the log alone.
 */
import { openServerStream, type StreamFrame } from '@/audio/serverStream';
import { createLog } from '@/log';
import { fromBase64 } from '@/platform/audio/pcm';

import type { SentencePlace, Track } from '../chapterPlayer';

const log = createLog('SentStream');

export interface SentenceRequest extends SentencePlace {
  slug: string;
  chapterNumber: number;
  track: Track;
}

/** What the server has sent of one sentence so far. */
export interface SentenceSound {
  /** "file": all of it lies at `audioUrl`; otherwise it comes in `chunks`, until it is "whole". */
  readonly state: 'opening' | 'live' | 'whole' | 'file' | 'failed';
  readonly audioUrl: string;
  /** 16 kHz, 16-bit PCM. */
  readonly chunks: readonly Uint8Array[];
  close(): void;
}

interface SoundFrame extends StreamFrame {
  audioUrl?: string;
}

/** Asks for a sentence; `onChange` comes after every new chunk and state. */
export function openSentenceSound(
  { slug, chapterNumber, paraIdx, sentIdx, track }: SentenceRequest,
  onChange: () => void,
): SentenceSound {
  const chunks: Uint8Array[] = [];
  let state: SentenceSound['state'] = 'opening';
  let audioUrl = '';
  const become = (next: SentenceSound['state']) => {
    state = next;
    onChange();
  };
  const end = (next: SentenceSound['state']) => {
    stream.close();
    become(next);
  };
  const fail = (reason: string) => {
    log.error('server error:', reason);
    end('failed');
  };

  const stream = openServerStream<SoundFrame>({
    path: '/ws/classics/sentence-stream',
    handshake: (token) => ({
      ...{ type: 'init', token, slug, chapterNumber },
      ...{ paraIndex: paraIdx, sentenceIndex: sentIdx, track },
    }),
    log,
    texts: { signedOut: '未登录', lost: '连接失败' },
    onFrame(frame) {
      switch (frame.type) {
        case 'cached':
          // Set before the state changes, because the listener may load the address right inside
          // `onChange`.
          audioUrl = frame.audioUrl ?? '';
          return audioUrl ? end('file') : fail('no address');
        case 'started':
          return become('live');
        case 'audio':
          if (state !== 'live' || !frame.audio) return;
          chunks.push(fromBase64(frame.audio));
          return onChange();
        case 'done':
          return end('whole');
        case 'error':
          return fail(frame.error || '合成失败');
      }
    },
    // A close after some sound counts as the end, so a sentence cut short still plays what came.
    // With no chunk there is nothing to play, and it has failed.
    onClose: () => (chunks.length > 0 ? become('whole') : fail('连接失败')),
    onFail: ({ message }) => fail(message),
  });
  return {
    chunks,
    // Getters, since both variables are reassigned later; plain properties would keep their first
    // values. `chunks` needs none: it stays the same array and grows.
    get state() {
      return state;
    },
    get audioUrl() {
      return audioUrl;
    },
    close: stream.close,
  };
}
