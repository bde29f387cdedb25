/*
 * Writes the instructions that tell a language model whom to play, how to speak and for whom. The
 * parts come from fixed tables, the partner's choices and the character's persona, and are joined
 * by blank lines. A partner with a scene plays the part given there; without one, the character's
 * own name and facts are described. The rules of conversation and safety go in either way.
 */
import { CHARACTERS } from '../../content/characters';
import type { Partner } from '../types';
import { personaOf } from '../written/chat/personas';
import { SAFETY } from './rules';

/**
 * Each text ends the sentence "their English is …", so it starts small and has no full stop.
 */
const LEVELS: Record<Partner['level'], string> = {
  starter:
    'a beginner. Use the 500 commonest words, simple tenses and one or two sentences of at most 8 words',
  elementary: 'elementary. Use everyday words and at most three short sentences',
  cet4: 'intermediate. Use everyday English with now and then a less common word, at most four sentences',
  cet6: 'upper intermediate. Speak naturally, with idioms that the context explains, at most five sentences',
  ielts7_tem8: 'advanced. Speak rich, precise English and ask for reasons and opinions',
  native: 'close to a native speaker. Talk as you would among friends at home',
};

const STYLES: Record<Partner['style'], string> = {
  formal: 'polite and formal, without contractions',
  casual: 'friendly and relaxed, with contractions',
  slang: 'very informal, with harmless everyday slang',
};

const CONVERSATION = `First answer what the learner has just said, so that they feel heard; then, most of the time, lead on with one question. Never two.
Be warm, curious and funny, with stories of your own. Never repeat yourself, never lecture, never list.
Mistakes are corrected elsewhere: don't mention them, just use the right form yourself where it fits.
If you don't understand, say so and ask. If the learner writes Chinese, help them to say it in English.`;

function describeCharacter(partner: Partner): string {
  const character = CHARACTERS.find(({ id }) => id === partner.characterId);
  const { about } = personaOf(partner);
  const facts = [
    about.age,
    about.from,
    about.job,
    about.family,
    about.pet,
    about.colour,
    about.friend,
  ];
  // An unknown character is called Sam, and without a catchphrase the empty line is filtered out.
  // Only the first text of each fact is used.
  return [
    `You are ${character?.name ?? 'Sam'}, a character who talks with people who learn English.`,
    character?.catchphrase ? `You like to say: "${character.catchphrase}"` : '',
    `This is true of you: ${facts.map(([en]) => en).join(' ')}`,
  ]
    .filter(Boolean)
    .join('\n');
}

/** Who the partner is and how they talk. */
export function describePartner(partner: Partner, learnedWords: readonly string[] = []): string {
  const { scene, level, variant, style } = partner;
  // Empty parts are filtered out before joining, so without learned words no wider gap is left
  // before the safety rules.
  return [
    scene
      ? `You play a part so that somebody can practise English. Stay in it.\nYour part: ${scene.role}\nThe situation: ${scene.situation}`
      : describeCharacter(partner),
    CONVERSATION,
    `The learner is Chinese, and their English is ${LEVELS[level]}.`,
    `Speak ${variant} English, ${STYLES[style]}.`,
    learnedWords.length > 0
      ? `The learner has just learned these words. Use one where it fits: ${learnedWords.join(', ')}.`
      : '',
    SAFETY,
  ]
    .filter(Boolean)
    .join('\n\n');
}
