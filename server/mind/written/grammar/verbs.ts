/** The verbs that learners use, in all their forms. */

const REGULAR =
  'add agree allow answer arrive ask bake belong borrow bore brush call carry celebrate change chat check ' +
  'clean climb close collect complain cook copy cough count cry dance decide describe discuss download dream dress ' +
  'dry earn end enjoy enter explain fail finish fish fix follow happen hate help hike hope hug hurry ' +
  'imagine improve invite join jog joke jump kick kiss knock laugh learn like listen live look love ' +
  'marry memorize mention miss move need notice open order paint pass phone pick plan plant play practise practice ' +
  'prefer prepare promise pull push rain receive relax remember repair repeat rest return review save scream seem share ' +
  'shop shout skate ski skip smile snow start stay stop study surf taste thank touch train travel treat try turn ' +
  'type use visit wait walk want wash watch whisper wish wonder work worry yell';

/** base past participle */
const IRREGULAR =
  'be was been,beat beat beaten,become became become,begin began begun,bite bit bitten,blow blew blown,break broke broken,' +
  'bring brought brought,build built built,buy bought bought,catch caught caught,choose chose chosen,' +
  'come came come,cost cost cost,cut cut cut,do did done,draw drew drawn,drink drank drunk,drive drove driven,' +
  'eat ate eaten,fall fell fallen,feed fed fed,feel felt felt,fight fought fought,find found found,fly flew flown,' +
  'forget forgot forgotten,get got got,give gave given,go went gone,grow grew grown,have had had,hear heard heard,' +
  'hide hid hidden,hit hit hit,hold held held,hurt hurt hurt,keep kept kept,know knew known,leave left left,' +
  'lend lent lent,let let let,lie lay lain,lose lost lost,make made made,mean meant meant,meet met met,pay paid paid,' +
  'put put put,read read read,ride rode ridden,run ran run,say said said,see saw seen,sell sold sold,' +
  'send sent sent,sing sang sung,sit sat sat,sleep slept slept,speak spoke spoken,spend spent spent,' +
  'stand stood stood,steal stole stolen,swim swam swum,take took taken,teach taught taught,tell told told,' +
  'think thought thought,throw threw thrown,understand understood understood,wake woke woken,wear wore worn,' +
  'win won won,write wrote written';

/**
 * One verb in five forms, in lower case: write, writes, wrote, written, writing. The field names
 * double as the names of the forms that can be asked for, so a new field also needs its own map in
 * FORMS.
 */
export interface Verb {
  base: string;
  third: string;
  past: string;
  participle: string;
  ing: string;
}

/** The last consonant is written twice: "stopped", but "visited". */
const DOUBLING = new Set(
  'beat begin chat cut forget get hit hug jog let plan put run shop sit skip stop swim win prefer'.split(
    ' ',
  ),
);

/**
 * Spells the -ed or -ing form of a verb; the order of the tests matters. Doubling comes first:
 * "plan" gives "planned" and "planning".
 */
const withEnding = (base: string, ending: 'ed' | 'ing'): string => {
  if (DOUBLING.has(base) && base !== 'beat') return base + base.slice(-1) + ending;
  // Has to come before the rule that drops a final e, which would turn "lie" into "liing".
  if (base === 'lie') return ending === 'ing' ? 'lying' : 'lied';
  // Only -ed changes the y, and only after a consonant: "studied" but "studying", and "played"
  // with its y kept.
  if (ending === 'ed' && /[^aeiou]y$/.test(base)) return `${base.slice(0, -1)}ied`;
  // A single final e gives way: "dance" becomes "dancing". "see" keeps both of its own in
  // "seeing", and "be" is excepted to give "being".
  if (/[^e]e$/.test(base) && base !== 'be') return base.slice(0, -1) + ending;
  return base + ending;
};

/**
 * Spells the form used after "he". "have" and "be" follow no pattern and are settled first. Then
 * "cry" gives "cries" while "play" gives "plays", and "go", "wash" and "miss" take -es.
 */
const thirdOf = (base: string): string => {
  if (base === 'have') return 'has';
  if (base === 'be') return 'is';
  if (/[^aeiou]y$/.test(base)) return `${base.slice(0, -1)}ies`;
  return base + (/(s|x|z|ch|sh|o)$/.test(base) ? 'es' : 's');
};

/**
 * Built while the module loads, so the ending helpers and DOUBLING must be defined above it, and
 * the maps below. The word lists are split on single spaces and commas: a doubled or trailing
 * separator would create an empty verb, and with it an empty alternative in the patterns made by
 * anyVerb, which fits anywhere.
 */
const VERBS: readonly Verb[] = [
  ...REGULAR.split(' ').map((base) => ({
    base,
    past: withEnding(base, 'ed'),
    participle: withEnding(base, 'ed'),
  })),
  ...IRREGULAR.split(',').map((forms) => {
    const [base = '', past = '', participle = ''] = forms.split(' ');
    return { base, past, participle };
  }),
].map((verb) => ({ ...verb, third: thirdOf(verb.base), ing: withEnding(verb.base, 'ing') }));

/**
 * Were two verbs to share a form, the later one in the list would win.
 */
const byForm = (form: keyof Verb): ReadonlyMap<string, Verb> =>
  new Map(VERBS.map((verb) => [verb[form], verb]));

/**
 * Indexed once per form, because the same text can mean different things: "found" is known as a
 * past form, leading to "find", but not as a base. Keys are in lower case, hence the lowering in
 * verbOf.
 */
const FORMS = {
  base: byForm('base'),
  third: byForm('third'),
  past: byForm('past'),
  participle: byForm('participle'),
  ing: byForm('ing'),
};

/** The verb of which the text is the given form. */
export const verbOf = (text: string, form: keyof Verb): Verb | undefined =>
  FORMS[form].get(text.toLowerCase());

/** For patterns: every verb in one form, without "be". */
export const anyVerb = (form: keyof Verb): string =>
  VERBS.filter(({ base }) => base !== 'be')
    .map((verb) => verb[form])
    .join('|');
