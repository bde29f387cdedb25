/*
 * Turns written English into the words of a reader by running a list of replacements over the
 * text, each on the result of the one before. Dates, phone numbers, times, money and units come
 * early and leave plain words, so the later rules for lone years and bare numbers find no digits
 * there. Were bare numbers first, "$5" would become "$ five" and no longer match as money.
 * Abbreviations follow, and the last rules tidy the spaces that others leave.
 */
import { amount, cardinal, digits, ordinal, year } from './englishNumbers';

/** What a text says when it is read aloud: "Dr. Jones paid £5" is "Doctor Jones paid five pounds". */
export const wordEnglish = (text: string): string =>
  RULES.reduce((so, [pattern, say]) => so.replace(pattern, say), text);

/**
 * An optional group that didn't match arrives as undefined, although the type says string; `date`,
 * `clock` and `money` count on that.
 */
type Rule = [pattern: RegExp, say: (match: string, ...groups: string[]) => string];

/**
 * The form with commas is tried first, or "1,500" would match as "1" alone. Put it in brackets
 * inside a longer pattern, as its alternatives would otherwise split the whole of it.
 */
const NUMBER = String.raw`\d{1,3}(?:,\d{3})+(?:\.\d+)?|\d+(?:\.\d+)?`;
const MONTHS =
  'January February March April May June July August September October November December'.split(
    ' ',
  );
/**
 * Holds exactly one capturing group, as does YEAR; the rules take their arguments by position, so
 * another group here would shift them.
 */
const MONTH = String.raw`(${MONTHS.join('|')}|(?:Jan|Feb|Mar|Apr|Jun|Jul|Aug|Sept?|Oct|Nov|Dec)\b\.?)`;
/**
 * Three letters are enough to tell the months apart: "Sept." is cut to "Sep" and finds
 * "September".
 */
const monthOf = (text: string) => MONTHS.find((month) => month.startsWith(text.slice(0, 3)))!;
/**
 * From 1100 to 2099. A lone "1500" is therefore read as a year, "fifteen hundred", but "3000" as
 * an amount.
 */
const YEAR = String.raw`(1[1-9]\d\d|20\d\d)`;

const CURRENCIES: Record<string, [one: string, more: string, part: string]> = {
  $: ['dollar', 'dollars', 'cents'],
  '£': ['pound', 'pounds', 'pence'],
  '€': ['euro', 'euros', 'cents'],
  '¥': ['yuan', 'yuan', 'fen'],
  '￥': ['yuan', 'yuan', 'fen'],
};
const UNITS: Record<string, [one: string, more: string]> = {
  km: ['kilometre', 'kilometres'],
  cm: ['centimetre', 'centimetres'],
  mm: ['millimetre', 'millimetres'],
  m: ['metre', 'metres'],
  kg: ['kilogram', 'kilograms'],
  g: ['gram', 'grams'],
  mg: ['milligram', 'milligrams'],
  l: ['litre', 'litres'],
  L: ['litre', 'litres'],
  ml: ['millilitre', 'millilitres'],
  lb: ['pound', 'pounds'],
  lbs: ['pound', 'pounds'],
  oz: ['ounce', 'ounces'],
  ft: ['foot', 'feet'],
  mph: ['mile an hour', 'miles an hour'],
  'km/h': ['kilometre an hour', 'kilometres an hour'],
  '°C': ['degree Celsius', 'degrees Celsius'],
  '°F': ['degree Fahrenheit', 'degrees Fahrenheit'],
  '°': ['degree', 'degrees'],
  min: ['minute', 'minutes'],
  hrs: ['hour', 'hours'],
};
/**
 * A match that isn't listed here, such as "2/4", stays as it is; the next rule then makes its
 * slash a space. "1/2 an hour" never gets this far, as an earlier rule makes it "half an hour".
 */
const FRACTIONS: Record<string, string> = {
  ...{ '1/2': 'a half', '1/3': 'a third', '2/3': 'two thirds', '1/4': 'a quarter' },
  ...{ '3/4': 'three quarters', '½': 'a half', '¼': 'a quarter', '¾': 'three quarters' },
};

/** Where a sentence ends behind an abbreviation, its full stop stays. */
const ENDS = String.raw`(?:\.(?!\s+[A-Z]|\s*$))?`;
/**
 * Used only before a capital letter, with or without a full stop. "In St. Louis" gets "Saint",
 * while "Baker St. London" was already made "Street." by the rule before, which passes over words
 * such as "In" and "At".
 */
const TITLES: Record<string, string> = {
  ...{ Dr: 'Doctor', Mr: 'Mister', Mrs: 'Missis', Ms: 'Miz', Prof: 'Professor', St: 'Saint' },
  ...{ Capt: 'Captain', Gen: 'General', Sen: 'Senator', Rev: 'Reverend', Sgt: 'Sergeant' },
};
/**
 * "Dr" and "St" are in TITLES too; that rule runs first, so what is left for these is an address.
 * A full stop must follow: it goes in "Smith Ltd. is" but stays at the end of a sentence.
 */
const SHORT: Record<string, string> = {
  ...{
    etc: 'et cetera',
    vs: 'versus',
    approx: 'approximately',
    dept: 'department',
    tel: 'telephone',
  },
  ...{ Jr: 'Junior', Sr: 'Senior', Ave: 'Avenue', Rd: 'Road', Blvd: 'Boulevard', Dr: 'Drive' },
  ...{ St: 'Street', Ltd: 'Limited', Inc: 'Incorporated', Co: 'Company', Mt: 'Mount' },
};

/**
 * Number drops a leading zero, so "2024-03-05" gives "March fifth, twenty twenty four". The
 * callers check the month, but not whether it has such a day.
 */
const date = (month: string, day: string, inYear?: string) =>
  `${month} ${ordinal(Number(day))}${inYear ? `, ${year(Number(inYear))}` : ''}`;
/**
 * Compares the text, not its value: "1" is "one metre", but "1.0" is "one point zero metres".
 */
const count = (text: string, [one, more]: readonly string[]) =>
  `${amount(text)} ${text === '1' ? one : more}`;
/**
 * Serves both "p.m.", which becomes "P M", and initials such as "U.S.", which become "U S".
 */
const letters = (text: string) => [...text.replace(/[^A-Za-z]/g, '').toUpperCase()].join(' ');

/** A short pause between the groups, as people say them. */
const groups = (text: string) => (text.match(/\d+/g) ?? []).map(digits).join(', ');

/**
 * "7:05" is "seven oh five" and "7pm" is "seven P M".
 */
function clock(hour: string, minute: string | undefined, half: string | undefined): string {
  const spoken = cardinal(Number(hour));
  const past = Number(minute ?? 0);
  // Without minutes, "o'clock" is said only if no "am" or "pm" follows: "7:00" is "seven o'clock".
  const minutes = past ? ` ${past < 10 ? 'oh ' : ''}${cardinal(past)}` : half ? '' : " o'clock";
  return `${spoken}${minutes}${half ? ` ${letters(half)}` : ''}`;
}

/**
 * Expects a sign that is a key of CURRENCIES; the rule that calls it matches just those.
 */
function money(sign: string, sum: string, scale?: string): string {
  const [one, more, part] = CURRENCIES[sign]!;
  // With a scale the decimals belong to it: "$2.5 million" is "two point five million dollars".
  if (scale) return `${amount(sum)} ${scale} ${more}`;
  const [whole = '0', parts] = sum.split('.');
  const small = parts?.length === 2 ? Number(parts) : 0;
  // Only two decimals are read as the smaller coin; "$2.5" is "two point five dollars".
  if (parts && parts.length !== 2) return `${amount(sum)} ${more}`;
  // A zero is left out if there are coins to name: "£0.50" is "fifty pence", "£3.50" "three pounds
  // and fifty pence", and "$0" still "zero dollars".
  const words = [
    whole !== '0' || !small ? count(whole, [one, more]) : '',
    small ? `${cardinal(small)} ${part}` : '',
  ];
  return words.filter(Boolean).join(' and ');
}

/**
 * Longest first, so that "km/h" isn't taken for "km" with a slash behind it. It sorts the array it
 * is given, so hand it a fresh one.
 */
const byLength = (names: string[]) => names.sort((a, b) => b.length - a.length).join('|');

/** In this order: what is more particular comes first. */
const RULES: Rule[] = [
  [/(?<=^|[\s(])[-−](?=\d)/g, () => 'minus '],
  [/\s\+\s/g, () => ' plus '],
  [/\s=\s/g, () => ' equals '],
  [
    /\b(\d{4})-(\d\d)-(\d\d)\b/g,
    (all, y, m, d) => (MONTHS[+m! - 1] ? date(MONTHS[+m! - 1]!, d!, y) : all),
  ],
  [
    /\b(\d{1,2})\/(\d{1,2})\/((?:19|20)\d\d)\b/g,
    (all, m, d, y) => (MONTHS[+m! - 1] ? date(MONTHS[+m! - 1]!, d!, y) : all),
  ],
  [
    new RegExp(String.raw`\b${MONTH}\s+(\d{1,2})(?:st|nd|rd|th)?\b(?:,?\s+${YEAR}\b)?`, 'g'),
    (_all, m, d, y) => date(monthOf(m!), d!, y),
  ],
  [
    new RegExp(
      String.raw`\b(?:[Tt]he\s+)?(\d{1,2})(?:st|nd|rd|th)?\s+(?:of\s+)?${MONTH}(?:,?\s+${YEAR}\b)?`,
      'g',
    ),
    (_all, d, m, y) =>
      `the ${ordinal(Number(d))} of ${monthOf(m!)}${y ? `, ${year(Number(y))}` : ''}`,
  ],
  [
    new RegExp(String.raw`\b${MONTH}\s+${YEAR}\b`, 'g'),
    (_all, m, y) => `${monthOf(m!)} ${year(Number(y))}`,
  ],
  [
    new RegExp(String.raw`\b${YEAR}\s?[-–]\s?${YEAR}\b`, 'g'),
    (_all, from, to) => `${year(+from!)} to ${year(+to!)}`,
  ],
  // Phone numbers: a plus, groups, or a long row of digits; and short ones that one calls.
  [
    /\+\d[\d -]{6,}\d|(?<![\d.,£$€¥])(?:\(?\d{2,4}\)?[ -]\d{3,4}[ -]\d{3,4}|0\d{2,3}[ -]\d{7,8}|\d{3}-\d{4}|\d{8,})(?![\d,.]*\d|%)/g,
    groups,
  ],
  [/(?<=\b(?:call|dial|ring|phone)\s)\d{3,7}\b/gi, digits],
  [
    /\b(\d{1,2})(?::([0-5]\d))?\s?([apAP]\.?[mM]\b)(?:\.(?!\s+[A-Z]|\s*$))?/g,
    (_all, h, m, half) => clock(h!, m, half),
  ],
  [/\b([01]?\d|2[0-4]):([0-5]\d)\b/g, (_all, h, m) => clock(h!, m, undefined)],
  [
    new RegExp(String.raw`([$£€¥￥])\s?(${NUMBER})(?:\s?(thousand|million|billion)\b)?`, 'g'),
    (_all, sign, sum, scale) => money(sign!, sum!, scale),
  ],
  [new RegExp(String.raw`\b(${NUMBER})\s?%`, 'g'), (_all, sum) => `${amount(sum!)} percent`],
  [
    new RegExp(String.raw`\b(${NUMBER})\s?(${byLength(Object.keys(UNITS))})(?![A-Za-z])`, 'g'),
    (_all, sum, unit) => count(sum!, UNITS[unit!]!),
  ],
  [/\b1\/2(?= an? )/g, () => 'half'],
  [/\b[123]\/[234]\b|[½¼¾]/g, (all) => FRACTIONS[all] ?? all],
  [/(?<=\d)\/(?=\d)/g, () => ' '],
  [/\b(\d+)(?:st|nd|rd|th)\b/g, (_all, sum) => ordinal(Number(sum))],
  [
    /\b(1[1-9]|20)(\d)0s\b/g,
    (_all, century, tens) =>
      tens === '0'
        ? `${cardinal(Number(`${century}00`))}s`
        : `${cardinal(+century!)} ${cardinal(+tens! * 10).slice(0, -1)}ies`,
  ],
  [/\b(?:No|no|Nos)\.\s?(?=\d)|#(?=\d)/g, () => 'number '],
  [/(?<=\d)\s?[-–]\s?(?=\d)/g, () => ' to '],
  [new RegExp(String.raw`(?<![\d,.])${YEAR}(?![\d,]|\.\d)`, 'g'), (_all, y) => year(Number(y))],
  [new RegExp(NUMBER, 'g'), (all) => ` ${amount(all)} `],
  [/(?<=\b(?!In|At|To|From|Near|And|The|Visit)[A-Z][a-z]+ )St\.(?=\s+[A-Z])/g, () => 'Street.'],
  [/\b(Dr|Mr|Mrs|Ms)\.?(?= and (?:Dr|Mr|Mrs|Ms)\b)/g, (_all, title) => TITLES[title!]!],
  // A title stands before a name, the same letters behind one are an address.
  [
    new RegExp(String.raw`\b(${Object.keys(TITLES).join('|')})\.?\s+(?=[A-Z])`, 'g'),
    (_all, title) => `${TITLES[title!]} `,
  ],
  [
    new RegExp(String.raw`\b(${Object.keys(SHORT).join('|')})(?:\.(?!\s+[A-Z]|\s*$)|(?=\.))`, 'g'),
    (_all, short) => SHORT[short!]!,
  ],
  [new RegExp(String.raw`\b[eE]\.g${ENDS}`, 'g'), () => 'for example'],
  [new RegExp(String.raw`\b[iI]\.e${ENDS}`, 'g'), () => 'that is'],
  [new RegExp(String.raw`\bPh\.?D\b${ENDS}`, 'g'), () => 'P H D'],
  [/\b(?:[A-Z]\.\s?){2,}/g, (all) => `${letters(all)} `],
  [/(?<=\b[A-Z][a-z]+ )([A-Z])\.(?= [A-Z][a-z])/g, (_all, letter) => letter!],
  [/\s?&\s?/g, () => ' and '],
  [/\s+(?=[.,!?;:])/g, () => ''],
  [/ {2,}/g, () => ' '],
];
