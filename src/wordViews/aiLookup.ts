import type { AiWordLookup } from '@/api';
import type { LocalWord, WordInflection, WordMeaning } from '@/database';
import type { WordId } from '@/ids';

/** Begins the id of a word that the server explained because the dictionary lacks it. */
export const AI_LOOKUP_ID_PREFIX = 'ai:';
/** Begins the id of a word whose look-up is still under way. */
export const PENDING_LOOKUP_ID_PREFIX = 'pending:';

export const isPendingLookupId = (id?: string | null): boolean =>
  !!id?.startsWith(PENDING_LOOKUP_ID_PREFIX);

/** Such a word is only in memory: it has no progress, can't be a favourite and has no further details. */
export const isAiLookupId = (id?: string | null): boolean =>
  !!id?.startsWith(AI_LOOKUP_ID_PREFIX) || isPendingLookupId(id);

/** Lets word views draw the server's answer like a word of the dictionary. */
export function aiLookupToLocalWord(lookup: Partial<AiWordLookup>, word: string): LocalWord {
  const meanings = (lookup.meanings ?? []).map(({ pos, definition }, index): WordMeaning => ({
    id: `ai-m-${index}`,
    pos: pos || '',
    meaningCn: definition,
    meaningEn: null,
    exampleEn: null,
    exampleCn: null,
    orderIndex: index,
    register: null,
  }));
  const notes: WordInflection[] = lookup.notes
    ? [{ id: 'ai-notes', inflection: lookup.notes, type: 'ai_notes' }]
    : [];
  return {
    id: `${AI_LOOKUP_ID_PREFIX}${word.toLowerCase()}` as WordId,
    word,
    phoneticUs: lookup.phonetic ?? null,
    phoneticUk: null,
    audioUrlUs: lookup.audioUrlUs ?? null,
    audioUrlUk: lookup.audioUrlUk ?? null,
    audioAiExplanationUrl: null,
    pos: lookup.partOfSpeech ?? null,
    meaningCn: lookup.meaning || '',
    meaningEn: null,
    level: null,
    meanings: JSON.stringify(meanings),
    examples: '[]',
    etymology: null,
    collocations: '[]',
    inflections: JSON.stringify(notes),
    tags: '[]',
    syncedAt: Date.now(),
  };
}

/** For a look-up that failed or gave nothing. */
export const emptyAiLookupWord = (text: string): LocalWord => aiLookupToLocalWord({}, text);
