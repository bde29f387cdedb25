import { createLog } from '@/log';
import { fromBase64 } from '@/platform/audio/pcm';

import { openServerStream } from './serverStream';

const log = createLog('StreamingTTS');

/** One text on its way from the server. */
export interface Synthesis {
  /** 16 kHz, 16-bit PCM, in order; as long as nothing is missing the whole is their sum. */
  readonly chunks: readonly Uint8Array[];
  readonly state: 'opening' | 'speaking' | 'completed' | Error;
  close(): void;
}

/** Has the server speak a text; `onChange` comes after every new chunk and state. */
export function startSynthesis(text: string, voice: string, onChange: () => void): Synthesis {
  const chunks: Uint8Array[] = [];
  let state: Synthesis['state'] = 'opening';
  const become = (next: Synthesis['state']) => {
    state = next;
    onChange();
  };

  const stream = openServerStream({
    path: '/ws/tts/stream',
    config: { voice, speed: 1.1, format: 'pcm' },
    log,
    texts: {
      signedOut: '未登录，请重新登录',
      timeout: '连接超时',
      lost: 'WebSocket 连接失败',
    },
    onFrame({ type, audio, error }) {
      switch (type) {
        case 'started':
          stream.send('synthesize', { text });
          return become('speaking');
        case 'audio':
          if (!audio) return;
          chunks.push(fromBase64(audio));
          return onChange();
        case 'completed':
          stream.close();
          return become('completed');
        case 'error':
          log.error('服务端错误:', error);
          stream.close();
          return become(new Error(error || '合成失败'));
      }
    },
    onFail: become,
  });
  return {
    chunks,
    get state() {
      return state;
    },
    close: stream.close,
  };
}
