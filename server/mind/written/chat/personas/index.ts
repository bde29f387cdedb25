import type { Partner } from '../../../types';
import { ALEX } from './alex';
import { EMMA } from './emma';
import { JACK } from './jack';
import { MARGARET } from './margaret';
import { MIA } from './mia';
import { MIKE } from './mike';
import { OLIVER } from './oliver';
import type { Persona } from './persona';
import { SOPHIE } from './sophie';

const PERSONAS: Readonly<Record<string, Persona | undefined>> = {
  mia: MIA,
  alex: ALEX,
  emma: EMMA,
  mike: MIKE,
  sophie: SOPHIE,
  jack: JACK,
  oliver: OLIVER,
  margaret: MARGARET,
};

/** Whoever has no character of their own is one of those who speak that English. */
export const personaOf = ({ characterId = '', variant }: Partner): Persona =>
  PERSONAS[characterId] ?? (variant === 'british' ? MARGARET : ALEX);

export type { Persona };
