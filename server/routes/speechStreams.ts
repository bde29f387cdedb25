/*
 * Serves three sockets: speech to text, text to speech, and the assessment of a reading while it
 * is recorded. On each, a "config" frame sets up state that lives in the closure of that
 * connection, and later frames work on it until "stop" or "synthesize" asks for a result. Slow
 * work goes through answer, so that a failure reaches the client as an error frame.
 */
import { socketRoute, type SocketRoute } from '../sockets';
import { chooseHearing, NOT_ENGLISH, type Transcript } from '../speech/hearing';
import { createPreview, type Preview } from '../speech/preview';
import { assessReading, type ReadingTask } from '../speech/reading';
import { fromBytes, join, SAMPLE_RATE } from '../speech/samples';
import { chooseVoice, speak } from '../speech/voices';
import { answer, configOf, has, refuseToListen, sendSounds, soundOf, start } from './streams';

const recognition = socketRoute('/ws/asr/stream', (connection) => {
  let transcript: Transcript | null = null;

  async function finish() {
    // Cleared before the wait, so that audio arriving meanwhile is dropped and neither a second
    // "stop" nor a closing socket ends the same transcript twice.
    const ending = transcript;
    transcript = null;
    // Awaited so that "stopped" is sent only after the transcript has ended.
    await ending?.end();
    if (!has(connection, 'silentAfterStop')) connection.send({ type: 'stopped' });
  }

  connection.onClose(() => void transcript?.end());
  connection.onMessage((type, message) => {
    if (type === 'config') {
      const language = configOf(message).optionalText('language') ?? 'auto';
      const hearing = chooseHearing(language, connection.server.ruledHearing);
      // A new config replaces the running transcript; its end is not waited for.
      void transcript?.end();
      transcript =
        hearing?.openTranscript({
          onPartial: (text) => connection.send({ type: 'recognizing', text }),
          onUtterance: (text) => connection.send({ type: 'recognized', text }),
          onForeign: () => connection.send({ type: 'error', error: NOT_ENGLISH }),
        }) ?? null;
      // Without a hearing the client gets "started" first and then the error, and its audio goes
      // nowhere because transcript is null.
      start(connection, 'started');
      if (!hearing) refuseToListen(connection);
    } else if (type === 'audio') transcript?.write(soundOf(message));
    else if (type === 'stop') answer(connection, finish());
  });
});

const synthesis = socketRoute('/ws/tts/stream', (connection) => {
  let voice = chooseVoice('');
  // While undefined, sendSounds falls back to its own default size.
  let chunkSamples: number | undefined;

  async function say(text: string) {
    // "completed" is left out when sendSounds gives false, for instance because the socket closed
    // halfway.
    if (await sendSounds(connection, speak(text, voice), chunkSamples))
      connection.send({ type: 'completed' });
  }

  connection.onMessage((type, message) => {
    if (type === 'config') {
      const config = configOf(message);
      voice = chooseVoice(config.optionalText('voice') ?? '', config.optionalNumber('speed') ?? 1);
      // At 16 kHz this makes 0.04 * 16000 = 640 samples a frame, and the large size below 8000.
      // With both faults on, the large one wins.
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

  // Takes the task as an argument, so a config that comes during the wait can't change what is
  // being assessed.
  async function finish(reading: ReadingTask) {
    preview?.end();
    const result = has(connection, 'noSpeech') ? null : await assessReading(join(sounds), reading);
    if (has(connection, 'silentAfterStop')) return;
    // This error is the last frame of the answer: no "stopped" follows it.
    if (!result) return connection.send(NO_SPEECH);
    // Emptied before the result is split, so "assessed" and "finalResult" both show no words.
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
      // Leaves before task is set, so after a refused first config a "stop" is not answered.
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
      // The preview runs the same assessment on the sound it is given but passes on only the
      // recognized text. It holds its own reading, not the variable task.
      preview = createPreview(
        async (sound) => (await assessReading(sound, reading))?.recognizedText ?? '',
        (recognizedText) => connection.send({ type: 'assessing', recognizedText }),
      );
      start(connection, 'ready');
    } else if (type === 'audio') {
      const sound = fromBytes(soundOf(message));
      // Kept even before a config has come, while the preview hears only what follows it.
      sounds.push(sound);
      preview?.add(sound);
    } else if (type === 'stop' && task) answer(connection, finish(task));
  });
  connection.send({ type: 'connected' });
});

/** Frames are JSON; sound is base64 of 16 kHz, 16-bit PCM. */
export const speechStreams: readonly SocketRoute[] = [recognition, synthesis, assessment];
