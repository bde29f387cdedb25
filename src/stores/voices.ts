/*
 * Turns a character of the speech API into the flat shape of a voice, with an empty string where
 * the character has no avatar or description.
 */
import type { Character } from '@/api/speech';

/** A character offered as a voice of speech synthesis. */
export interface Voice {
  id: string;
  name: string;
  gender: string;
  language: string;
  variant: Character['variant'];
  accent: string;
  avatar: string;
  sampleAudio: string;
  description: NonNullable<Character['description']>;
  voiceEngineId: string;
}

/**
 * No sample is read from the character, so sampleAudio begins empty.
 */
export const toVoice = (character: Character): Voice => ({
  id: character.id,
  name: character.name,
  gender: character.gender,
  language: character.language,
  variant: character.variant,
  accent: character.accent,
  avatar: character.avatar ?? '',
  sampleAudio: '',
  description: character.description ?? '',
  voiceEngineId: character.voiceEngineId,
});
