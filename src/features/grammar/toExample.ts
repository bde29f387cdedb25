import type { GrammarExample, GrammarSections } from '@/api/grammar';

type Example = NonNullable<GrammarSections['examples']>[number];

/** Servers write an example in three ways. */
export function toExample(example: Example): Partial<GrammarExample> & { en: string } {
  if (typeof example === 'string') return { en: example };
  return 'en' in example ? example : { en: example.sentence, cn: example.translation };
}
