/*
 * Translates speech over two sockets: one gathers a whole recording and translates it after
 * "stop", the other hands sound to an interpreter that sends its results as it goes. Both are set
 * up by a "config" frame, fed by "audio" and finished by "stop", with their state in the closure
 * of the connection.
 */
import type { Fields } from '../http/fields';
import { socketRoute, type Connection, type SocketRoute } from '../sockets';
import { chooseHearing, NOT_ENGLISH, type Transcript } from '../speech/hearing';
import { createInterpreter } from '../speech/interpreter';
import { translateSpeech, writeDown } from '../speech/speechTranslation';
import { chooseVoice, speak } from '../speech/voices';
import { answer, configOf, has, refuseToListen, sendSounds, soundOf, start } from './streams';

/**
 * A missing language counts as English, as does any that doesn't start with "zh".
 */
const languageOf = (config: Fields, name: string) =>
  config.optionalText(name)?.startsWith('zh') ? 'zh' : 'en';

/** One recording, translated as a whole once it is over. */
const translation = socketRoute('/ws/translation/stream', (connection) => {
  let transcript: Transcript | null = null;
  let languages: { from: 'zh' | 'en'; to: 'zh' | 'en' } = { from: 'en', to: 'zh' };
  // Filled by onUtterance and read only in finish, so the order of speaking is the order of the
  // lines.
  const said: string[] = [];
  let isForeign = false;

  async function finish() {
    // Taken out before the wait, so that later audio is dropped and the transcript is not ended
    // twice.
    const ending = transcript;
    transcript = null;
    // Must be awaited before said is read: utterances that arrive while the transcript ends still
    // belong to the text.
    await ending?.end();
    if (has(connection, 'silentAfterStop')) return;
    const { from, to } = languages;
    const sourceText = said.map((text) => writeDown(text, from)).join('\n');
    // Foreign speech is an error only if nothing at all was written down; otherwise what was
    // understood is translated.
    if (!sourceText && isForeign) return connection.send({ type: 'error', error: NOT_ENGLISH });
    // Silence skips the mind and gives an empty text, so the client gets "stopped" alone.
    const translatedText = sourceText
      ? await translateSpeech(connection.server.mind, sourceText, to)
      : '';
    // Null stands for a failed translation and is kept apart from the empty text of silence. The
    // error shows the source text, and no "stopped" follows.
    if (translatedText === null)
      return connection.send({ type: 'error', error: `暂时无法翻译：${sourceText}` });
    if (translatedText)
      connection.send({ type: 'translated', sourceText, translatedText, detectedLanguage: from });
    connection.send({ type: 'stopped' });
  }

  connection.onClose(() => void transcript?.end());
  connection.onMessage((type, message) => {
    if (type === 'config') {
      const config = configOf(message);
      languages = {
        from: languageOf(config, 'sourceLanguage'),
        to: languageOf(config, 'targetLanguage'),
      };
      // Only the source language decides who listens; the target matters first in finish.
      const hearing = chooseHearing(languages.from, connection.server.ruledHearing);
      void transcript?.end();
      transcript =
        hearing?.openTranscript({
          onPartial() {},
          onUtterance: (text) => void said.push(text),
          onForeign: () => (isForeign = true),
        }) ?? null;
      // Sent even when nobody can listen, so the refusal comes after "started".
      start(connection, 'started');
      if (!hearing) refuseToListen(connection);
    } else if (type === 'audio') transcript?.write(soundOf(message));
    else if (type === 'stop') answer(connection, finish());
  });
});

/**
 * The sound goes out as "ttsAudio" between a start and an end frame, which lets the client tell
 * one spoken sentence from the next. The undefined keeps the default chunk size of sendSounds.
 */
async function speakTo(connection: Connection, text: string, speakerId: string): Promise<void> {
  connection.send({ type: 'ttsSentenceStart' });
  await sendSounds(connection, speak(text, chooseVoice(speakerId)), undefined, 'ttsAudio');
  connection.send({ type: 'ttsSentenceEnd' });
}

/** A lecture or a meeting, sentence by sentence while it goes on. */
const interpretation = socketRoute('/ws/interpretation/stream', (connection) => {
  let interpreter: ReturnType<typeof createInterpreter> | null = null;

  async function finish() {
    const ending = interpreter;
    interpreter = null;
    await ending?.end();
    if (!has(connection, 'silentAfterStop')) connection.send({ type: 'stopped' });
  }

  connection.onClose(() => void interpreter?.end());
  connection.onMessage((type, message) => {
    if (type === 'config') {
      const config = configOf(message);
      const from = languageOf(config, 'sourceLanguage');
      const hearing = chooseHearing(from, connection.server.ruledHearing);
      // Here the refusal comes instead of "started", and no interpreter is made.
      if (!hearing) return refuseToListen(connection);
      // Only the mode "s2s" gives the interpreter a speak function. Otherwise the spread of false
      // adds no property, and the results are not spoken by speakTo.
      const isHeard = config.optionalText('mode') === 's2s';
      const speakerId = config.optionalText('speakerId') ?? '';
      interpreter = createInterpreter({
        ...{ hearing, from, to: languageOf(config, 'targetLanguage') },
        mind: connection.server.mind,
        send: connection.send,
        ...(isHeard && { speak: (text: string) => speakTo(connection, text, speakerId) }),
      });
      start(connection, 'started');
    } else if (type === 'audio') interpreter?.write(soundOf(message));
    else if (type === 'stop') answer(connection, finish());
  });
});

/** Frames are JSON; sound is base64 of 16 kHz, 16-bit PCM. */
export const translationStreams: readonly SocketRoute[] = [translation, interpretation];
