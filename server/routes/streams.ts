import { Fields } from '../http/fields';
import type { Connection } from '../sockets';
import { NOBODY_LISTENS } from '../speech/hearing';
import { toBytes } from '../speech/samples';

/**
 * What a test can switch on for a stream, as a fault of the kind "custom" with one of these names:
 * - neverStarts: no "started" and no "ready"; everything else as usual
 * - closesBeforeStart: closed instead of "started"
 * - silentAfterStop: nothing answers "stop", or, while speaking, follows the first sound
 * - breaksOff: an error frame after the first sound (speaking only)
 * - smallChunks, largeChunks: 40 ms and 500 ms of sound a frame (speaking only)
 * - noFinalResult: "assessed" and "stopped" without "finalResult" (assessment only)
 * - noWords: a result whose list of words is empty (assessment only)
 * - noSpeech: as if nobody had spoken (assessment only)
 * A rejected token, a late or a cut socket are faults of every route.
 */
type StreamFault =
  | 'neverStarts'
  | 'closesBeforeStart'
  | 'silentAfterStop'
  | 'breaksOff'
  | 'smallChunks'
  | 'largeChunks'
  | 'noFinalResult'
  | 'noWords'
  | 'noSpeech';

export const has = (connection: Connection, fault: StreamFault) =>
  connection.isOpen() && connection.hasFault(fault);

export function start(connection: Connection, marker: 'started' | 'ready') {
  if (has(connection, 'closesBeforeStart')) connection.close();
  else if (!has(connection, 'neverStarts')) connection.send({ type: marker });
}

/** A failure while answering is told, not left as silence. */
export function answer(connection: Connection, work: Promise<void>) {
  work.catch((error: unknown) => {
    connection.server.log(`${connection.path} failed: ${String(error)}`);
    connection.send({ type: 'error', error: 'The server failed' });
  });
}

/** The stream has no language of its own; the application's texts for it are Chinese too. */
export const refuseToListen = (connection: Connection) =>
  connection.send({ type: 'error', error: NOBODY_LISTENS['zh-CN'] });

export const soundOf = (message: Fields) => Buffer.from(message.text('audio'), 'base64');
export const configOf = (message: Fields) => new Fields(message.raw.config);

const CHUNK_SAMPLES = 2048;

/** Sends sounds piece by piece; false when nobody wants their end. */
export async function sendSounds(
  connection: Connection,
  sounds: AsyncIterable<Int16Array>,
  chunkSamples = CHUNK_SAMPLES,
  type = 'audio',
): Promise<boolean> {
  for await (const sound of sounds)
    for (let at = 0; at < sound.length; at += chunkSamples) {
      if (!connection.isOpen()) return false;
      const audio = toBytes(sound.subarray(at, at + chunkSamples)).toString('base64');
      connection.send({ type, audio });
      if (has(connection, 'silentAfterStop')) return false;
      if (has(connection, 'breaksOff')) {
        connection.send({ type: 'error', error: 'The voice broke off' });
        return false;
      }
    }
  return true;
}
