/*
 * Turns text into MP3 speech and scores a recording of somebody reading a text aloud. Both answer
 * in one piece; an assessment passes from the uploaded WAV through a choice of hearing for the
 * language to assessReading.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { bytes, ok, Refusal, unsuccessful } from '../http/reply';
import { route, type Call, type Route } from '../http/route';
import { chooseHearing, NOBODY_LISTENS } from '../speech/hearing';
import { assessReading } from '../speech/reading';
import { fromWav } from '../speech/samples';
import { chooseVoice, speakMp3 } from '../speech/voices';

function recordingOf({ files }: Pick<Call, 'files'>): Int16Array {
  const file = files.find(({ field }) => field === 'audio');
  const sound = file && fromWav(file.bytes);
  // One refusal covers both a missing "audio" field and a file that fromWav gives nothing for.
  if (!sound)
    throw new Refusal(
      400,
      'INVALID_REQUEST',
      '"audio" must be a WAV file: 16 kHz, one channel, 16 bit',
    );
  return sound;
}

export const speechRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.TTS_SYNTHESIZE, async ({ body }) => {
    const voice = chooseVoice(body.optionalText('voice') ?? '');
    const sound = await speakMp3(body.text('text'), voice, body.optionalText('phonemeIpa') ?? '');
    return bytes(sound, 'audio/mpeg');
  }),
  route('POST', ENDPOINTS.PRONUNCIATION_ASSESS, async (call) => {
    const { body, server } = call;
    const recording = recordingOf(call);
    const referenceText = body.text('referenceText');
    const language = body.optionalText('language') ?? 'en-US';
    const hearing = chooseHearing(language, server.ruledHearing);
    // Having no hearing for the language is answered as an unsuccessful result in the caller's
    // language, not thrown as a Refusal.
    if (!hearing) return unsuccessful(NOBODY_LISTENS[call.language], 'SPEECH_RECOGNITION_MISSING');
    // The switches arrive as text and have opposite defaults: with both left out, prosody is off
    // and miscue is on. Any granularity but "word" means "phoneme".
    const result = await assessReading(recording, {
      referenceText,
      language,
      hearing,
      granularity: body.optionalText('granularity') === 'word' ? 'word' : 'phoneme',
      enableProsody: body.optionalText('enableProsody') === 'true',
      enableMiscue: body.optionalText('enableMiscue') !== 'false',
    });
    if (!result) throw new Refusal(422, 'NO_SPEECH_DETECTED', 'Nobody spoke in the recording');
    return ok(result);
  }),
];
