import { findWord, loadDictionary } from '../../../dictionary';

/** What a search among similar words would miss or get wrong. */
const KNOWN: Readonly<Record<string, string>> = {
  dont: "don't",
  doesnt: "doesn't",
  didnt: "didn't",
  cant: "can't",
  isnt: "isn't",
  im: "I'm",
  ive: "I've",
  becuase: 'because',
  beacuse: 'because',
  becouse: 'because',
  tommorow: 'tomorrow',
  tomorow: 'tomorrow',
  favorate: 'favourite',
  favourate: 'favourite',
  beautifull: 'beautiful',
  beatiful: 'beautiful',
  intresting: 'interesting',
  studing: 'studying',
  writting: 'writing',
  swiming: 'swimming',
  runing: 'running',
  shoping: 'shopping',
  wich: 'which',
  alot: 'a lot',
  freind: 'friend',
  goed: 'went',
  eated: 'ate',
  buyed: 'bought',
  catched: 'caught',
  teached: 'taught',
  runned: 'ran',
  swimmed: 'swam',
  thinked: 'thought',
  maked: 'made',
  drinked: 'drank',
  childs: 'children',
  childrens: 'children',
  peoples: 'people',
  mans: 'men',
  gooder: 'better',
  badder: 'worse',
};

/** Said by everybody and in no dictionary of ours. */
const FINE =
  /^(ok|okay|haha+|hehe+|lol|yeah|yep|yup|nope|hmm+|wow|bye|hi+|hey|ugh|oops|gonna|wanna|gotta|kinda|btw|thx|pls|omg|emoji|selfie|wifi|app|vlog|anime|manga|minecraft|lego|kpop)$/;

/** Names of Chinese people, dishes and places stay as they are. */
const PINYIN =
  /^(?:(?:[bpmfdtnlgkhjqxrzcsyw]|zh|ch|sh)?(?:iang|iong|uang|ang|eng|ing|ong|iao|ian|uai|uan|ai|ei|ao|ou|an|en|in|un|ia|ie|iu|ua|uo|ui|ue|a|o|e|i|u|v)){2,4}$/;

const MOST_COMMON = 6;

function* changesOf(word: string): Generator<string> {
  const letters = 'abcdefghijklmnopqrstuvwxyz';
  for (let at = 0; at <= word.length; at += 1) {
    const [before, after] = [word.slice(0, at), word.slice(at)];
    if (after.length > 1) yield before + after.charAt(1) + after.charAt(0) + after.slice(2);
    if (after) yield before + after.slice(1);
    for (const letter of letters) {
      yield before + letter + after;
      if (after) yield before + letter + after.slice(1);
    }
  }
}

/** The word that was meant, or null when the spelling is right or nothing is close. */
export function mendSpelling(text: string): string | null {
  const word = text.toLowerCase();
  if (Object.hasOwn(KNOWN, word)) return KNOWN[word] ?? null;
  if (!/^[a-z]{4,}$/.test(text) || FINE.test(word) || PINYIN.test(word)) return null;
  // The plurals of some words are in no table: "ones", "thousands".
  if (findWord(word) ?? findWord(word.replace(/s$/, '')) ?? findWord(word.replace(/ies$/, 'ie')))
    return null;
  const { words, forms } = loadDictionary();
  let best: { text: string; band: number } | null = null;
  for (const candidate of changesOf(word)) {
    const entry = words.get(candidate) ?? forms.get(candidate)?.entry;
    if (!entry || entry.band > MOST_COMMON || candidate.length < 4) continue;
    if (!best || entry.band < best.band) best = { text: candidate, band: entry.band };
  }
  return best?.text ?? null;
}
