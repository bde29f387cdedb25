import { CHARACTERS } from '../../content/characters';
import type { Partner } from '../types';

const LEVELS: Record<Partner['level'], string> = {
  starter:
    'a beginner: the 500 commonest words, present tense, one or two sentences of up to 8 words',
  elementary: 'elementary: everyday words, short sentences, at most three of them',
  cet4: 'intermediate: everyday English with a few less common words, at most four sentences',
  cet6: 'upper intermediate: natural English with idioms that the context explains',
  ielts7_tem8: 'advanced: rich, precise English',
  native: 'close to a native speaker: talk as you would among natives',
};

const STYLES: Record<Partner['style'], string> = {
  formal: 'polite and formal, without contractions',
  casual: 'friendly and relaxed, with contractions',
  slang: 'very informal, with harmless everyday slang',
};

/** Who the partner is and how they talk. */
export function describePartner(partner: Partner, learnedWords: readonly string[] = []): string {
  const { scene, level, variant, style } = partner;
  const character = CHARACTERS.find(({ id }) => id === partner.characterId);
  return [
    scene
      ? `You play this part: ${scene.role}. The situation: ${scene.situation}`
      : `You are ${character?.name ?? 'Sam'}, a warm and witty partner for English conversation.`,
    character && !scene
      ? `About you: ${character.description} You live in ${character.accent}. You like to say "${character.catchphrase}"`
      : '',
    `The learner is Chinese; their English is ${LEVELS[level]}. Keep to that.`,
    `Speak ${variant} English, ${STYLES[style]}.`,
    learnedWords.length > 0
      ? `Use these words where they fit naturally: ${learnedWords.join(', ')}.`
      : '',
  ]
    .filter(Boolean)
    .join('\n');
}
