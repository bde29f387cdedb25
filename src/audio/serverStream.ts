import { isInvalidTokenWsError, tokenManager } from '@/api';
import type { Log } from '@/log';
import { tryGetSession } from '@/session';

const CONNECT_MS = 10_000;

/** One JSON text message; `type` names it. */
export interface StreamFrame {
  type: string;
  text?: string;
  /** A `PcmAudioChunk`: base64 of 16 kHz, 16-bit PCM. */
  audio?: string;
  error?: string;
  code?: string;
}

export interface ServerStreamOptions {
  path: string;
  /** The feature's settings, sent right after the token. */
  config: object;
  log: Log;
  /** What the errors say. Without a text for the time-out it waits as long as it takes. */
  texts: { signedOut: string; timeout?: string; lost: string };
  /** The token and the settings were sent; once more when the token had to be renewed. */
  onOpen?(): void;
  onFrame(frame: StreamFrame): void;
  /** The server ended the open stream and nothing went wrong. Without it that is a failure too. */
  onClose?(): void;
  /** The stream could not be opened, or ended without being closed here. Comes at most once, and last. */
  onFail(error: Error): void;
}

export interface ServerStream {
  /** Does nothing, and gives false, while the stream isn't open. */
  send(type: string, fields?: object): boolean;
  /** Nothing is reported afterwards. */
  close(): void;
}

/**
 * Audio to or from the API server over a socket of the session. A token that has run out is renewed
 * once, with a second socket that the caller doesn't notice.
 */
export function openServerStream(options: ServerStreamOptions): ServerStream {
  const { path, config, log, texts, onOpen, onFrame, onClose, onFail } = options;
  let isOver = false;
  let socket: WebSocket | undefined;
  let connectTimer: ReturnType<typeof setTimeout> | undefined;

  function release() {
    clearTimeout(connectTimer);
    if (!socket) return;
    // The session may already have taken them away: a socket is heard only through these.
    socket.onopen = socket.onmessage = socket.onerror = socket.onclose = null;
    socket.close();
    socket = undefined;
  }

  function close() {
    isOver = true;
    release();
  }

  function fail(error: Error) {
    if (isOver) return;
    close();
    onFail(error);
  }

  function send(type: string, fields: object = {}) {
    if (!socket || socket.readyState !== socket.OPEN) return false;
    socket.send(JSON.stringify({ type, ...fields }));
    return true;
  }

  function parse(data: unknown): StreamFrame | null {
    if (typeof data === 'object') return data as StreamFrame | null;
    if (typeof data !== 'string') return null;
    try {
      return JSON.parse(data) as StreamFrame;
    } catch (error) {
      log.error('解析 WebSocket 消息失败:', error);
      return null;
    }
  }

  async function renewToken(token: string) {
    release();
    try {
      await tokenManager.invalidate(token);
    } catch (error) {
      return fail(error instanceof Error ? error : new Error(String(error)));
    }
    if (!isOver) connect(false);
  }

  function connect(mayRenewToken: boolean) {
    const session = tryGetSession();
    if (!session) return fail(new Error(texts.signedOut));
    let token: string | null = null;
    socket = session.openWebSocket(path);
    let isBroken = false;
    if (texts.timeout) connectTimer = setTimeout(() => fail(new Error(texts.timeout)), CONNECT_MS);
    socket.onopen = () => {
      clearTimeout(connectTimer);
      token = tokenManager.peek();
      if (!token) return fail(new Error(texts.signedOut));
      send('auth', { token });
      send('config', { config });
      onOpen?.();
    };
    const receive = (data: unknown) => {
      const frame = isOver ? null : parse(data);
      if (!frame) return;
      if (mayRenewToken && isInvalidTokenWsError(frame)) return void renewToken(token ?? '');
      onFrame(frame);
    };
    socket.onmessage = ({ data }) => {
      if (data instanceof Blob) void data.text().then(receive);
      else receive(data);
    };
    socket.onerror = (event) => {
      isBroken = true;
      log.error('WebSocket 错误:', event);
    };
    socket.onclose = () => {
      if (!token || isBroken || !onClose) return fail(new Error(texts.lost));
      close();
      onClose();
    };
  }

  // Later, so that the caller has the stream before it hears of it.
  queueMicrotask(() => {
    if (!isOver) connect(true);
  });
  return { send, close };
}
