import { CHARACTERS } from '../../../content/characters';
import type { ChatRequest, Memory } from '../../types';
import type { Line } from './line';
import { Listener } from './listener';
import { remember } from './memory';
import { type Persona, personaOf } from './personas';

/** Everything a reply is made from. */
export interface Talk {
  readonly request: ChatRequest;
  readonly listener: Listener;
  readonly persona: Persona;
  /** The partner's. */
  readonly name: string;
  /** With what the newest words told. */
  readonly memory: Memory;
}

export const isSpokenTo = ({ turns }: ChatRequest): boolean => turns.at(-1)?.from === 'learner';

export const openTalk = (request: ChatRequest): Talk => ({
  request,
  listener: new Listener(request.partner, request.turns),
  persona: personaOf(request.partner),
  name: CHARACTERS.find(({ id }) => id === request.partner.characterId)?.name ?? 'Sam',
  memory: isSpokenTo(request) ? remember(request.memory, request.turns) : request.memory,
});

export const listOf = <T>(item: T | null | undefined): T[] =>
  item === null || item === undefined ? [] : [item];

/** Puts names or words in place of their marks, in both languages. */
export const fill = ([en, zh]: Line, mark: string, value: string): Line => [
  en.replace(mark, value),
  zh.replace(mark, value),
];
