/**
 * Lets TypeScript type the default import of MP3 and WAV files.
 */
declare module '*.mp3' {
  /** Fits `SoundSource`. */
  const source: string | number;
  export default source;
}
declare module '*.wav' {
  /** Fits `SoundSource`. */
  const source: string | number;
  export default source;
}
