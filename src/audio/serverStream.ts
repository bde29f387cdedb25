import { isInvalidTokenWsError, tokenManager } from '@/api';
import type { Log } from '@/log';
import { tryGetSession } from '@/session';

const CONNECT_MS = 10_000;
const REFUSED_TOKEN = 'INVALID_TOKEN';

/** A JSON message; `type` names it. */
export interface Frame {
  type: string;
}

/** What speech streams say. */
export interface StreamFrame extends Frame {
  text?: string;
  /** A `PcmAudioChunk`: base64 of 16 kHz, 16-bit PCM. */
  audio?: string;
  error?: string;
  code?: string;
}

export interface ServerStreamOptions<Received extends Frame = StreamFrame> {
  path: string;
  /** The feature's settings, sent right after the token. */
  config?: object;
  /** Gives the one frame that is sent in place of the token and the settings. */
  handshake?(token: string): Frame & Record<string, unknown>;
  log: Log;
  /** What the errors say. Without a text for the time-out it waits as long as it takes. */
  texts: { signedOut: string; timeout?: string; lost: string };
  /** The first frames were sent; once more when the token had to be renewed. */
  onOpen?(): void;
  onFrame(frame: Received): void;
  /**
   * The server ended the open stream and nothing went wrong; the reason is mostly empty. Without it that is a
   * failure too.
   */
  onClose?(reason: string): void;
  /** The stream could not be opened, or ended without being closed here. Comes at most once, and last. */
  onFail(error: Error): void;
}

export interface ServerStream {
  /** Does nothing, and gives false, while the stream isn't open. */
  send(type: string, fields?: object): boolean;
  isOpen(): boolean;
  /** Ends it as if the server had gone. */
  fail(): void;
  /** Nothing is reported afterwards. */
  close(): void;
}

/**
 * Audio to or from the API server over a socket of the session. A token that has run out is renewed
 * once, with a second socket that the caller doesn't notice.
 */
export function openServerStream<Received extends Frame = StreamFrame>(
  options: ServerStreamOptions<Received>,
): ServerStream {
  const { path, config, handshake, log, texts, onOpen, onFrame, onClose, onFail } = options;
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

  const isOpen = () => socket !== undefined && socket.readyState === socket.OPEN;

  function send(type: string, fields: object = {}) {
    if (!isOpen()) return false;
    socket?.send(JSON.stringify({ type, ...fields }));
    return true;
  }

  function parse(data: unknown): Received | null {
    const text = data instanceof ArrayBuffer ? new TextDecoder().decode(data) : data;
    if (typeof text === 'object') return text as Received | null;
    if (typeof text !== 'string') return null;
    try {
      return JSON.parse(text) as Received;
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
    let isGreeted = false;
    socket = session.openWebSocket(path);
    let isBroken = false;
    if (texts.timeout) connectTimer = setTimeout(() => fail(new Error(texts.timeout)), CONNECT_MS);
    socket.onopen = () => {
      clearTimeout(connectTimer);
      token = tokenManager.peek();
      if (!token) return fail(new Error(texts.signedOut));
      if (handshake) {
        const first = handshake(token);
        send(first.type, first);
      } else {
        send('auth', { token });
        send('config', { config });
      }
      isGreeted = true;
      onOpen?.();
    };
    socket.onmessage = ({ data }) => {
      const frame = parse(data);
      if (!frame) return;
      if (mayRenewToken && isInvalidTokenWsError(frame)) return void renewToken(token ?? '');
      onFrame(frame);
    };
    socket.onerror = (event) => {
      isBroken = true;
      log.error('WebSocket 错误:', event);
    };
    socket.onclose = ({ reason }) => {
      // For the next stream; where it can't be renewed, that signs the user out.
      if (token && reason.includes(REFUSED_TOKEN)) tokenManager.invalidate(token).catch(() => {});
      if (!isGreeted || isBroken || !onClose) return fail(new Error(texts.lost));
      close();
      onClose(reason);
    };
  }

  // Later, so that the caller has the stream before it hears of it.
  queueMicrotask(() => {
    if (!isOver) connect(true);
  });
  return { send, isOpen, close, fail: () => fail(new Error(texts.lost)) };
}
