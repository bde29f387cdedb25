// The source's Chinese translations, cleaned: no domain lines, inflection notes or names.
import type { SenseGroup } from './projectTables';

// prettier-ignore
const POS: Record<string, string> = {
  n: 'n.', pl: 'n.', vt: 'v.', vi: 'v.', v: 'v.', vbl: 'v.', aux: 'aux.', a: 'adj.', adj: 'adj.', s: 'adj.',
  ad: 'adv.', adv: 'adv.', prep: 'prep.', conj: 'conj.', pron: 'pron.', num: 'num.', int: 'int.',
  interj: 'int.', art: 'art.',
};
/**
 * Takes the whole of "（go的过去式）"; the match runs on to the next comma or semicolon, so words behind
 * the note go too.
 */
const INFLECTION_NOTE =
  /[（(]?\s*[a-z'-]*\s*的?(?:名词)?(?:过去式|过去分词|现在分词|复数|第三人称单数|动名词|ing形式|比较级|最高级|单数|现在式)[^；;，,]*[）)]?/gi;
/**
 * Has no `g` flag, so `test` keeps no position between calls.
 */
const NAME_GLOSS =
  /姓氏|人名|女子名|男子名|女名|男名|地名|女性名|男性名|商标名|公司名|姓\)|[（(]姓|州名/;
/**
 * The mark may have two more characters before the closing bracket: "（古语）" yields 古.
 */
const REGISTER_NOTE =
  /^\s*[<＜〈（(【[][^>＞〉）)】\]]*([俚口古废])[^>＞〉）)】\]]{0,2}[>＞〉）)】\]]/;
const REGISTERS: Record<string, string> = { 俚: '俚语', 口: '口语', 古: '过时', 废: '过时' };
/** A longer sense is an explanation. */
const MAX_SENSE_LENGTH = 16;
/**
 * The lengths of both senses must stay below this, so with the semicolon the text has 13
 * characters at most.
 */
const MAX_SHORT_MEANING_LENGTH = 13;
const FUNCTION_CHARACTERS = '的地得使人者物性不无非可能被把将';

export const isNameGloss = (text: string) => NAME_GLOSS.test(text);

/** `withFields` keeps the lines that belong to a special field. */
export function readTranslation(text: string | null, withFields = false): SenseGroup[] {
  const groups: SenseGroup[] = [];
  for (const rawLine of (text ?? '').split(/\r?\n/)) {
    const line = withFields ? rawLine.trim().replace(/^\[[^\]]*\]\s*/, '') : rawLine.trim();
    // With `withFields` the label is already cut off here; without it, a labelled line is skipped.
    if (!line || /^\[[^\]]*\]/.test(line)) continue;
    // "vt. & vi. 跑，奔" splits into the marks and "跑，奔", and both marks become one "v.". A line
    // without marks gets the part of speech "", which `chooseMeanings` guesses later.
    const [, marks, rest] = /^((?:[a-z]+\.\s*(?:[&,/]\s*)?)+)(.*)$/i.exec(line) ?? [];
    const poses = marks
      ? [
          ...new Set(
            marks
              .toLowerCase()
              .match(/[a-z]+/g)!
              .map((mark) => POS[mark]),
          ),
        ]
      : [''];
    // One unknown mark drops the whole line, even beside known ones.
    if (poses.includes(undefined)) continue; // abbr., pref. and the like
    const parts = splitSenses(rest ?? line);
    const senses = parts.map(cleanSense).filter(Boolean);
    // Read from the raw part, because `cleanSense` strips leading brackets.
    const register = REGISTERS[REGISTER_NOTE.exec(parts[0]!)?.[1] ?? ''] ?? null;
    for (const pos of poses as string[]) {
      // Later lines of the same part of speech add their senses, but the register of the first
      // line stays.
      const group = groups.find((other) => other.pos === pos);
      if (!group) groups.push({ pos, senses: [...new Set(senses)], register });
      else group.senses = [...new Set([...group.senses, ...senses])];
    }
  }
  return groups.filter((group) => group.senses.length);
}

/** At commas and semicolons that stand outside brackets. */
function splitSenses(text: string): string[] {
  const parts = [''];
  // "跑(快速，猛烈)，奔" gives two parts, not three. A stray closing bracket can't push the depth below
  // zero, where no separator would count any more.
  let depth = 0;
  for (const char of text) {
    if ('([（<【'.includes(char)) depth++;
    if (')]）>】'.includes(char)) depth = Math.max(0, depth - 1);
    if (depth === 0 && ',，;；'.includes(char)) parts.push('');
    else parts[parts.length - 1] += char;
  }
  return parts;
}

function cleanSense(sense: string): string {
  // The order matters: leading brackets go first, then one that never closes, then those with
  // seven or more characters inside, and only what is left gets full-width brackets. "<俚>(美国)钱。"
  // becomes "钱". A leading 的 goes too, except in 的士.
  const text = sense
    .replace(/\s+/g, ' ')
    .replace(/(?<=[\u4e00-\u9fff])\[[^\]]*\]/g, '')
    .trim()
    .replace(INFLECTION_NOTE, '')
    .replace(/^(?:[（(<＜〈【[][^）)>＞〉】\]]*[）)>＞〉】\]]\s*)+/, '')
    .replace(/[（(][^）)]*$/, '')
    .replace(/(\.{2,}|…+|。{2,})/g, '…')
    .replace(/[（(][^）)]{7,}[）)]/g, '')
    .replace(/\(/g, '（')
    .replace(/\)/g, '）')
    .replace(/（）/g, '')
    .replace(/[。.:：、!]+$/, '')
    .replace(/^\[?[a-z]+\.\s*|^(?:[、.:：]|的(?!士))+/, '')
    .trim();
  // Single Latin letters may stay, as in "T恤". Whatever fails here becomes "", which the caller
  // filters out; a sense that is too long is dropped, not cut.
  const isUsable = /[\u4e00-\u9fff]/.test(text) && !/[A-Za-z]{2,}/.test(text) && !isNameGloss(text);
  return isUsable && text.length <= MAX_SENSE_LENGTH ? text : '';
}

/** The first senses, as many as fit on a quiz button. */
export function shortMeaning(senses: readonly string[]): string {
  // Needs at least one sense.
  const first = senses[0]!;
  // A sense that contains the first or is contained in it adds nothing: 跑, 奔跑, 经营 gives "跑；经营".
  const next = senses.slice(1, 3).find((sense) => !first.includes(sense) && !sense.includes(first));
  return next && first.length + next.length < MAX_SHORT_MEANING_LENGTH
    ? `${first}；${next}`
    : first;
}

/** The characters that carry a gloss's meaning. */
export const contentCharacters = (text: string) =>
  new Set(
    [...text].filter((char) => /[\u4e00-\u9fff]/.test(char) && !FUNCTION_CHARACTERS.includes(char)),
  );
