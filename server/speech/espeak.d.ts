declare module '@echogarden/espeak-ng-emscripten' {
  export interface ESpeak {
    /** 0 when the voice exists; otherwise the old one stays. */
    set_voice(name: string): number;
    /** Words per minute. */
    set_rate(rate: number): void;
    /** 0 to 99. */
    set_pitch(pitch: number): void;
    synthesize(text: string, take: (samples: Int16Array | null) => void): void;
    synthesize_ipa(text: string): { code: number; ipa: string };
  }
  export default function load(): Promise<{ eSpeakNGWorker: new () => ESpeak | Promise<ESpeak> }>;
}
