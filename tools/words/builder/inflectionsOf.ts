import type { Entry } from './entry';
import type { Spellings } from './sources/readScowl';

export interface Inflection {
  code: string;
  form: string;
  type: string;
}

/** The source's code of a form, its type, and the parts of speech that have it. */
const FORMS: [code: string, type: string, pos: string[]][] = [
  ['3', 'third_person', ['v.', 'aux.']],
  ['s', 'plural', ['n.']],
  ['p', 'past', ['v.', 'aux.']],
  ['d', 'past_participle', ['v.', 'aux.']],
  ['i', 'present_participle', ['v.', 'aux.']],
  ['r', 'comparative', ['adj.', 'adv.']],
  ['t', 'superlative', ['adj.', 'adv.']],
];

/** The word's own forms, checked against the large word list: the source invents some. */
export function inflectionsOf(entry: Entry, spellings: Spellings): Inflection[] {
  return FORMS.flatMap(([code, type, pos]) => {
    const form = entry.forms[code];
    if (!form || form === entry.key || !spellings.isListed(form)) return [];
    return entry.meanings.some((meaning) => pos.includes(meaning.pos))
      ? [{ code, form, type }]
      : [];
  });
}
