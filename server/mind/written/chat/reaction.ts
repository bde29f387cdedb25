import { findWord } from '../../../dictionary';
import { verbOf } from '../grammar/verbs';
import { isFitting, NO, repeatsVerb, YES } from './fit';
import type { Line } from './line';
import type { Asked, Listener } from './listener';
import type { Persona } from './personas';
import type { Subject } from './questions';
import { reflect } from './reflection';
import { REMARKS } from './remarks';
import { SMALL_TALK } from './smallTalk';
import { listOf } from './talk';
import { echo, fillThing, findThings, type Thing } from './things';

export interface Reaction {
  lines: readonly Line[];
  mood?: 'glad' | 'sorry';
  subject?: Subject;
  /** Needs no word of the character's own before it, as a greeting or comfort in grief. */
  standsAlone?: boolean;
  /** No place for a joke or a story. */
  isGrave?: boolean;
  /** Nothing was understood, so nothing may be built on it. */
  isLost?: boolean;
}

/** What a good listener says to a statement. The text comes mended. */
export function react(listener: Listener, persona: Persona, text: string): Reaction {
  const plain = withoutGreeting(text)
    .replace(/[.!?…]+$/, '')
    .trim();
  const things = findThings(text);
  const subject = things[0]?.topic;
  const { pending } = listener;

  const smallTalk = SMALL_TALK.find(({ hears }) => hears.test(plain));
  if (smallTalk) return { lines: listOf(listener.choose(smallTalk.say)), standsAlone: true };

  const remark = REMARKS.find(({ hears }) => hears.test(text));
  // "I like fishing with my father" is about fishing.
  const liked = things.findLast(({ topic }) => topic !== 'family' && topic !== 'friends');
  const remarked = remark && listener.chooseFresh(fillThing(remark.say, liked));
  if (remark?.mood === 'sorry' && remarked)
    return {
      lines: [remarked],
      mood: 'sorry',
      subject: remark.subject ?? subject,
      standsAlone: remark.isGrave,
      isGrave: remark.isGrave,
    };

  if (!isIntelligible(text))
    return { lines: listOf(listener.choose(persona.unclear)), isLost: true };

  const thing = things.find(isWorthNaming);
  const named = thing ? [echo(thing, text)] : [];
  // Where anything is an answer, a remark on what was said is the better reply.
  const isBetter = remarked && (remark?.isNews || pending?.question.fits === 'anything');
  // To such a question a long answer without any known thing may be about something else.
  const isVague =
    pending?.question.fits === 'anything' && things.length === 0 && reflect(text).length > 0;
  const isAnswer = pending && !isBetter && !isVague && isFitting(pending, plain);
  const answered = isAnswer && answerTo(pending, plain);
  if (answered) return { lines: [...named, answered], subject: subject ?? pending.subject };
  if (remark && remarked)
    return {
      lines: isNamedIn(remarked, things) ? [remarked] : [...named, remarked],
      mood: remark.mood,
      subject: remark.subject ?? subject,
      standsAlone: remark.isGrave,
      isGrave: remark.isGrave,
    };
  // What happened may have been sad: nothing playful is built on it.
  if (isOfThePast(text) && !/\bborn\b/i.test(text))
    return {
      lines: listOf(listener.choose(HEARD_OF_THE_PAST)),
      subject,
      standsAlone: true,
      isGrave: true,
    };
  const reflected = listener.choose(reflect(text));
  if (reflected) return { lines: [reflected], subject, standsAlone: true };
  return { lines: named.length > 0 ? named : listOf(pickUpWord(text)), subject };
}

const HEARD_OF_THE_PAST: readonly Line[] = [
  ['Thank you for telling me. How was that for you?', '谢谢你告诉我。那时候你感觉怎么样？'],
  ['I see. How do you feel about it now?', '我明白了。现在你怎么看这件事？'],
  ["I'm listening. What happened then?", '我在听。后来呢？'],
  ['I understand. What was on your mind at that moment?', '我懂。那一刻你在想什么？'],
  [
    'Thank you for sharing that. What do you remember most?',
    '谢谢你跟我说这些。你印象最深的是什么？',
  ],
];

const PAST =
  /\b(?:were|did|didn't)\b|(?<!\b(?:am|is|are|be|very|so|too|really|an?|the|get|feel) |'(?:m|s|re) )\b(?!(?:need|speed|bleed|feed|seed|indeed|hundred)\b)\w{3,}ed\b/i;

const isOfThePast = (text: string): boolean =>
  PAST.test(text) ||
  (text.toLowerCase().match(/[a-z]+/g) ?? []).some((word) => {
    const verb = verbOf(word, 'past');
    return verb !== undefined && verb.base !== word;
  });

/** "Hi, nice to meet you" */
const withoutGreeting = (text: string): string =>
  text.replace(/^(?:hi|hello|hey)(?: \w+)?[,.!] +(?=\S)/i, '');

const isNamedIn = ([en]: Line, things: readonly Thing[]): boolean =>
  things.some((thing) => en.toLowerCase().includes(thing.en.toLowerCase()));

/** Too general to show that anybody listened; and "Your English!" would sound like a judgement. */
const GENERAL =
  /^(?:songs?|music|singing|books?|reading|story|stories|games?|films?|movies?|tv|videos?|computers?|phones?|internet|apps?|work|jobs?|company|customers?|class|classes|school|students?|teachers?|home|house|rooms?|bed|sleep|sports?|exercise|weather|friends?|family|animals?|pets?|pictures?|clothes|trip|words|weekend)$/i;
const isWorthNaming = ({ topic, en }: Thing): boolean => topic !== 'english' && !GENERAL.test(en);

const NEGATIVE = /\b(?:not|never|hate|nothing|nobody|can't)\b|n't\b/i;

function answerTo({ question }: Asked, text: string): Line | undefined {
  const { ask, yes, no, then } = question;
  const other = /\bmore than (\w+)/.exec(ask[0])?.[1];
  if (other && text.toLowerCase().includes(other) && !YES.test(text)) return no;
  if (no && (NO.test(text) || NEGATIVE.test(text))) return no;
  if (YES.test(text)) return yes ?? (text.includes(' ') ? then : undefined);
  if (NO.test(text) || (!yes && NEGATIVE.test(text))) return undefined;
  return yes && repeatsVerb(ask[0], text) ? yes : then;
}

function isIntelligible(text: string): boolean {
  const words = text.match(/[a-z']+/gi) ?? [];
  const known = words.filter(
    (word) => /^(?:i|a|i'm|it's)$/i.test(word) || findWord(word) || /^[A-Z]/.test(word),
  );
  const isNumber = words.length === 0 && /\d/.test(text);
  return isNumber || (words.length > 0 && known.length > words.length / 2);
}

const RAREST_BAND = 8;

const TIME =
  /^(?:today|tomorrow|yesterday|tonight|morning|afternoon|evening|night|time|thing|things|(?:\w+day)s?|\w+ember|january|february|march|april|june|july|august|october)$/;

/** The last noun of the sentence, named with its meaning: proof of having listened, and no more than that. */
function pickUpWord(text: string): Line | null {
  for (const found of (text.match(/[a-z]{4,}/gi) ?? []).reverse()) {
    const word = found.toLowerCase();
    if (TIME.test(word)) continue;
    const entry = findWord(word)?.entry;
    if (entry?.meanings[0]?.pos !== 'n.' || entry.band > RAREST_BAND) continue;
    const meaning = entry.meaningCn.split(/[；，、]/)[0] ?? '';
    return [
      `You said "${word}". Tell me a little more about that.`,
      `你提到了“${meaning}”（${word}），再多说一点吧。`,
    ];
  }
  return null;
}
