import { Fields } from '../http/fields';
import { socketRoute, type Connection, type SocketRoute } from '../sockets';
import { chooseHearing, NOBODY_LISTENS, NOT_ENGLISH, type Transcript } from '../speech/hearing';
import { createPreview, type Preview } from '../speech/preview';
import { assessReading, type ReadingTask } from '../speech/reading';
import { fromBytes, join, SAMPLE_RATE, toBytes } from '../speech/samples';
import { chooseVoice, speak } from '../speech/voices';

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

const has = (connection: Connection, fault: StreamFault) =>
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
const refuseToListen = (connection: Connection) =>
  connection.send({ type: 'error', error: NOBODY_LISTENS['zh-CN'] });

const soundOf = (message: Fields) => Buffer.from(message.text('audio'), 'base64');
const configOf = (message: Fields) => new Fields(message.raw.config);

const recognition = socketRoute('/ws/asr/stream', (connection) => {
  let transcript: Transcript | null = null;

  async function finish() {
    const ending = transcript;
    transcript = null;
    await ending?.end();
    if (!has(connection, 'silentAfterStop')) connection.send({ type: 'stopped' });
  }

  connection.onClose(() => void transcript?.end());
  connection.onMessage((type, message) => {
    if (type === 'config') {
      const language = configOf(message).optionalText('language') ?? 'auto';
      const hearing = chooseHearing(language, connection.server.ruledHearing);
      void transcript?.end();
      transcript =
        hearing?.openTranscript({
          onPartial: (text) => connection.send({ type: 'recognizing', text }),
          onUtterance: (text) => connection.send({ type: 'recognized', text }),
          onForeign: () => connection.send({ type: 'error', error: NOT_ENGLISH }),
        }) ?? null;
      start(connection, 'started');
      if (!hearing) refuseToListen(connection);
    } else if (type === 'audio') transcript?.write(soundOf(message));
    else if (type === 'stop') answer(connection, finish());
  });
});

const CHUNK_SAMPLES = 2048;

/** Sends sounds piece by piece; false when nobody wants their end. */
export async function sendSounds(
  connection: Connection,
  sounds: AsyncIterable<Int16Array>,
  chunkSamples = CHUNK_SAMPLES,
): Promise<boolean> {
  for await (const sound of sounds)
    for (let at = 0; at < sound.length; at += chunkSamples) {
      if (!connection.isOpen()) return false;
      const audio = toBytes(sound.subarray(at, at + chunkSamples)).toString('base64');
      connection.send({ type: 'audio', audio });
      if (has(connection, 'silentAfterStop')) return false;
      if (has(connection, 'breaksOff')) {
        connection.send({ type: 'error', error: 'The voice broke off' });
        return false;
      }
    }
  return true;
}

const synthesis = socketRoute('/ws/tts/stream', (connection) => {
  let voice = chooseVoice('');
  let chunkSamples: number | undefined;

  async function say(text: string) {
    if (await sendSounds(connection, speak(text, voice), chunkSamples))
      connection.send({ type: 'completed' });
  }

  connection.onMessage((type, message) => {
    if (type === 'config') {
      const config = configOf(message);
      voice = chooseVoice(config.optionalText('voice') ?? '', config.optionalNumber('speed') ?? 1);
      if (has(connection, 'smallChunks')) chunkSamples = 0.04 * SAMPLE_RATE;
      if (has(connection, 'largeChunks')) chunkSamples = 0.5 * SAMPLE_RATE;
      start(connection, 'started');
    } else if (type === 'synthesize') answer(connection, say(message.text('text')));
  });
});

const NO_SPEECH = { type: 'error', error: 'NO_SPEECH_DETECTED' };

const assessment = socketRoute('/ws/pronunciation/stream', (connection) => {
  let task: ReadingTask | null = null;
  let preview: Preview | null = null;
  const sounds: Int16Array[] = [];

  async function finish(reading: ReadingTask) {
    preview?.end();
    const result = has(connection, 'noSpeech') ? null : await assessReading(join(sounds), reading);
    if (has(connection, 'silentAfterStop')) return;
    if (!result) return connection.send(NO_SPEECH);
    if (has(connection, 'noWords')) result.words = [];
    const { recognizedText, ...scores } = result;
    connection.send({ type: 'assessed', assessment: scores, recognizedText });
    if (!has(connection, 'noFinalResult'))
      connection.send({ type: 'finalResult', cumulativeAssessment: result });
    connection.send({ type: 'stopped' });
  }

  connection.onClose(() => preview?.end());
  connection.onMessage((type, message) => {
    if (type === 'config') {
      const config = configOf(message);
      const language = config.optionalText('language') ?? 'en-US';
      const hearing = chooseHearing(language, connection.server.ruledHearing);
      if (!hearing) return refuseToListen(connection);
      const reading: ReadingTask = {
        referenceText: config.text('referenceText'),
        language,
        hearing,
        granularity: config.optionalText('granularity') === 'word' ? 'word' : 'phoneme',
        enableProsody: config.raw.enableProsody !== false,
        enableMiscue: config.raw.enableMiscue !== false,
      };
      task = reading;
      preview?.end();
      preview = createPreview(
        async (sound) => (await assessReading(sound, reading))?.recognizedText ?? '',
        (recognizedText) => connection.send({ type: 'assessing', recognizedText }),
      );
      start(connection, 'ready');
    } else if (type === 'audio') {
      const sound = fromBytes(soundOf(message));
      sounds.push(sound);
      preview?.add(sound);
    } else if (type === 'stop' && task) answer(connection, finish(task));
  });
  connection.send({ type: 'connected' });
});

/** Frames are JSON; sound is base64 of 16 kHz, 16-bit PCM. */
export const speechStreams: readonly SocketRoute[] = [recognition, synthesis, assessment];
