import type { LanguageModelSettings } from './model/languageModel';
import { createModelMind } from './model/modelMind';
import type { Mind } from './types';
import { writtenMind } from './written';

export { describePartner } from './prompts/partner';
export type * from './types';
export { noteWords } from './written/notes';
export type { LanguageModelSettings };

/** Without a language model everything is answered from written texts and by rule. */
export const createMind = (
  languageModel: LanguageModelSettings | null,
  log: (line: string) => void,
): Mind => (languageModel ? createModelMind(languageModel, writtenMind, log) : writtenMind);
