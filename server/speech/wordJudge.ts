import { compareSayings } from './comparison';
import { mixUps } from './confusions';
import { weighVoice } from './voicing';
import { phonesOf, type Sound, type Twin, type WordForm } from './wordForms';

export interface Judgement {
  /** Well or badly; false when the recording holds something else. */
  isSaid: boolean;
  /** `doubt`: how likely something else was said in its place, if 1 is how likely it was right. */
  sounds: (Sound & { doubt: number })[];
  /** The word that fits better, as "sink" for "think". */
  twin?: string;
}

/** How likely a mix-up is before anything was heard, if the right word is 1. */
const TO_A_WORD = 0.8;
const TO_NO_WORD = 0.005;
/** So much better a saying must fit to be believed e times as much. */
const DOUBT = 200;
const SURE = 5;
/** For every sound of the word. */
const LEAD_OVER_ANYTHING = 120;

/** Lets the recogniser choose: was it this word, or did a mixed-up sound make another one of it? */
export async function judgeWord(
  samples: Int16Array,
  forms: readonly WordForm[],
  twins: readonly Twin[],
): Promise<Judgement> {
  const usual = forms[0]!;
  const ways = forms.map(phonesOf);
  const known = new Set(ways.map(String));
  const others = [
    ...twins.map(({ word, form }) => ({
      ...{ word, phones: phonesOf(form) },
      at: firstDifference(usual, form),
    })),
    ...forms.flatMap((form) =>
      mixUps(phonesOf(form)).map(({ phones, at, word }) => ({
        ...{ phones, word },
        at: Math.min(soundAt(form, at), usual.length - 1),
      })),
    ),
  ].filter(({ phones }) => !known.has(String(phones)) && known.add(String(phones)));
  const sayings = [...ways, ...others.map(({ phones }) => phones)];
  // Once more sound by sound, to learn where each of them lies.
  const spelled = ways[0]!.map((phone) => [phone]);
  const {
    fits: [, ...fits],
    anything,
    places: [places = []],
  } = await compareSayings(samples, [spelled, ...sayings.map((phones) => [phones])]);
  const voiceFor = weighVoice(samples, ways[0]!, places);
  const right = Math.max(...fits.slice(0, ways.length));
  const doubts = usual.map(() => 0);
  let heard = { word: undefined as string | undefined, odds: 0 };
  others.forEach(({ at, word, phones }, i) => {
    const lead = (fits[ways.length + i]! - right) / DOUBT;
    const odds = Math.max(-SURE, Math.min(SURE, lead)) + voiceFor(phones);
    doubts[at]! += (word ? TO_A_WORD : TO_NO_WORD) * Math.exp(odds);
    if (word && odds > heard.odds) heard = { word, odds };
  });
  const lead = (Math.max(...fits) - anything) / ways[0]!.length;
  return {
    isSaid: lead > LEAD_OVER_ANYTHING,
    sounds: usual.map((sound, i) => ({ ...sound, doubt: doubts[i]! })),
    twin: heard.word,
  };
}

/** The sound that holds the phone at this place. */
function soundAt(form: WordForm, place: number): number {
  let end = 0;
  return form.findIndex(({ phones }) => (end += phones.length) > place);
}

const firstDifference = (form: WordForm, other: WordForm) =>
  Math.max(
    0,
    form.findIndex(({ name }, i) => name !== other[i]?.name),
  );
