/**
 * Lists the preset voices, each with the key of its translated name, and tells by exact comparison
 * whether an id is among them. An id that isn't listed is no preset.
 */
export interface InterpretationVoice {
  id: string;
  nameKey:
    | 'interpretation.voice.vv'
    | 'interpretation.voice.xiaoai'
    | 'interpretation.voice.jingqiangkanye';
}

/** The speaker's own. */
export const INTERPRETATION_VOICE_CLONE = '';

export const INTERPRETATION_VOICES: readonly InterpretationVoice[] = [
  { id: 'zh_female_vv_uranus_bigtts', nameKey: 'interpretation.voice.vv' },
  { id: 'zh_female_xiaoai_uranus_bigtts', nameKey: 'interpretation.voice.xiaoai' },
  { id: 'zh_male_jingqiangkanye_emo_mars_bigtts', nameKey: 'interpretation.voice.jingqiangkanye' },
];

export const isPreset = (voice: string) => INTERPRETATION_VOICES.some(({ id }) => id === voice);
