import type { Form, FormType } from '../dictionaryWord';
import type { Entry } from './entry';
import type { Spellings } from './sources/readScowl';

const VERBS = ['v.', 'aux.'];
const ADJECTIVES = ['adj.', 'adv.'];
/** The source's code of a form, its type, and the parts of speech that have it. */
const FORMS: [code: string, type: FormType, pos: string[]][] = [
  ['3', 'third_person', VERBS],
  ['s', 'plural', ['n.']],
  ['p', 'past', VERBS],
  ['d', 'past_participle', VERBS],
  ['i', 'present_participle', VERBS],
  ['r', 'comparative', ADJECTIVES],
  ['t', 'superlative', ADJECTIVES],
];

/** The word's own forms, checked against the large word list: the source invents some. */
export function inflectionsOf(entry: Entry, spellings: Spellings): Form[] {
  return FORMS.flatMap(([code, type, pos]) => {
    const text = entry.forms[code];
    const isOwn = entry.meanings.some((meaning) => pos.includes(meaning.pos));
    return text && isOwn && text !== entry.key && spellings.isListed(text) ? [{ text, type }] : [];
  });
}
