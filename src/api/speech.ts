/*
 * Turns calls about characters, voices, translation and pronunciation into requests on the `http`
 * passed in, and gives back the promised reply. No state is kept between calls, so they need no
 * order among themselves. Replies mostly pass through as they come; speech synthesis alone
 * reshapes its own, wrapping the raw buffer as bytes. The assessment of a recording first waits
 * for `createForm`, then posts the form it made.
 */
import type { PhonemeCategory } from '@/data/phonemeRecords';

import type { BilingualText } from './achievement';
import { ENDPOINTS } from './endpoints';
import { type CreateForm, FORM_OPTIONS } from './form';
import type { ApiResponse, Http, RequestMetadata } from './http';
import { buildQuery } from './paths';

/** An AI character; its id is also the id of its voice. */
export interface Character {
  id: string;
  name: string;
  gender: string;
  language: string;
  /** Of its English; null when it speaks Chinese. */
  variant: 'american' | 'british' | null;
  accent: string;
  avatar?: string | null;
  /** By language, or one text for all. */
  description?: BilingualText | string | null;
  voiceEngineId: string;
  /** "conversation" marks chat partners, "reading_teacher" teachers of articles. */
  roles: string[];
  catchphrase?: string | null;
  greetingAudio?: string | null;
  teacherRole?: string | null;
}

export interface SpeechRequest {
  text: string;
  voice: string;
  format: 'mp3';
  phonemeIpa?: string;
}

/** The scores run from 0 to 100. */
export interface PronunciationResult {
  pronunciationScore: number;
  accuracyScore: number;
  fluencyScore: number;
  completenessScore: number;
  /**
   * Optional, and the request asks for prosody only when the caller sets `enableProsody`.
   */
  prosodyScore?: number;
  words: AssessedWord[];
  recognizedText: string;
}

export interface AssessedWord {
  word: string;
  accuracyScore: number;
  /** "None" when missing. */
  errorType?:
    | 'None'
    | 'Mispronunciation'
    | 'Omission'
    | 'Insertion'
    | 'UnexpectedBreak'
    | 'MissingBreak'
    | 'Monotone';
  phonemes?: { phoneme: string; accuracyScore: number }[];
}

/**
 * Only the recording and its text are required. `assessPronunciationOnce` fills in the other
 * options, except the duration, which has no default.
 */
export interface AssessmentRequest {
  audioUri: string;
  referenceText: string;
  language?: string;
  granularity?: 'phoneme' | 'word';
  enableProsody?: boolean;
  enableMiscue?: boolean;
  audioDurationMs?: number;
}

/** Characters and their voices, translation, pronunciation. */
export const speechMethods = (http: Http, createForm: CreateForm) => ({
  // An empty `type` counts as a missing one, so the request then carries no `type` parameter at
  // all.
  getCharacters: (type?: string) =>
    http.get<ApiResponse<Character[]>>(ENDPOINTS.CHARACTERS, type ? { params: { type } } : {}),
  getTTSVoices: (variant?: string) =>
    http.get<ApiResponse>(ENDPOINTS.TTS_VOICES, variant ? { params: { variant } } : {}),
  /** The bytes of an MP3 file. */
  synthesizeSpeech: async (request: SpeechRequest, metadata?: RequestMetadata) =>
    new Uint8Array(
      await http.post<ArrayBuffer>(ENDPOINTS.TTS_SYNTHESIZE, request, {
        responseType: 'arraybuffer',
        metadata,
      }),
    ),
  // The reply has no envelope: `translation` is read from it directly, while
  // `translateBidirectional` has its text under `data`.
  translateText: (text: string, metadata?: RequestMetadata) =>
    http.post<{ translation: string; notes?: string }>(
      ENDPOINTS.CHAT_TRANSLATE,
      { text },
      { metadata },
    ),
  translateBidirectional: (
    text: string,
    sourceLanguage: string,
    targetLanguage: string,
    metadata?: RequestMetadata,
  ) =>
    http.post<ApiResponse<{ translatedText: string }>>(
      ENDPOINTS.TTS_TRANSLATE,
      { text, sourceLanguage, targetLanguage },
      { metadata },
    ),

  assessPronunciationOnce: async ({
    audioUri,
    referenceText,
    language = 'en-US',
    granularity = 'phoneme',
    enableProsody = false,
    enableMiscue = true,
    audioDurationMs,
  }: AssessmentRequest): Promise<ApiResponse<PronunciationResult>> => {
    // Checked before the form is built, so nothing is sent without a recording. As the method is
    // async, the caller gets a rejected promise, not a synchronous throw.
    if (!audioUri) throw new Error('audioUri is empty — AudioRecord.stop() 没有产出录音文件');
    // The flags travel as the texts "true" and "false". A duration of 2500 becomes "2500", while 0
    // is treated like a missing one and gives undefined. The file is announced as WAV whatever
    // `audioUri` points to.
    const form = await createForm({
      audio: { uri: audioUri, type: 'audio/wav', name: 'recording.wav' },
      referenceText,
      language,
      granularity,
      enableProsody: String(enableProsody),
      enableMiscue: String(enableMiscue),
      audio_duration_ms: audioDurationMs ? String(audioDurationMs) : undefined,
    });
    // The spread copies the shared `FORM_OPTIONS` instead of changing it, and the timeout stands
    // last so that it wins over one from there.
    return http.post(ENDPOINTS.PRONUNCIATION_ASSESS, form, { ...FORM_OPTIONS, timeout: 12_000 });
  },
  /** With the version at hand the reply holds no categories when nothing is new. */
  getPhonemeData: (version?: number) =>
    http.get<ApiResponse<{ version: number; categories?: PhonemeCategory[] }>>(
      ENDPOINTS.PHONEMES + buildQuery({ version }),
    ),
  reportPhonemePracticeDone: (phoneme: string) =>
    http.post<unknown>(ENDPOINTS.PHONEME_PRACTICE_DONE, { phoneme }),
});
