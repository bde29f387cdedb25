/*
 * Picks the learner's name and a few facts out of the newest turn and later puts them back into
 * sentences. remember merges what it finds into a new Memory, whose facts askAgain and tellKnown
 * fill into templates. FACTS, RECALLED and KNOWN must share their topic keys, since a fact without
 * a template is passed over. Only the English of a fact is stored, so its Chinese is looked up
 * again each time.
 */
import { capitalize } from '../../../capitalize';
import type { Memory, Turn } from '../../types';
import { articleFor } from '../grammar/nouns';
import type { Line } from './line';
import { findThings } from './things';

/** Words that follow "I'm" or stand alone and are no name. */
const NO_NAME =
  /^(?:a|an|the|not|so|very|really|fine|good|great|ok|okay|yes|no|tired|happy|sad|hungry|bored|sick|busy|sorry|in|at|from|here|going|doing|just|also|still|too|afraid|sure|glad|back|home|hello|hi|hey|nothing|my|your|it|what|why|who|never|maybe|student|chinese|ready|done|late|excited|nervous|angry|lonely|scared|well|learning|studying|playing|eating|reading|watching|working|call|name|is|and|me|i|you)$/i;

export const ASK_NAME: Line = ['By the way, what should I call you?', '对了，我该怎么称呼你？'];

const toName = (text: string | undefined): string | null => {
  const name = text
    ?.trim()
    .split(/\s+/)
    .slice(0, 2)
    .filter((part) => !NO_NAME.test(part));
  // An empty array is truthy, hence the check of its length. Null lets remember fall back through
  // ?? on the name it already has.
  if (!name || name.length === 0) return null;
  return name.map(capitalize).join(' ');
};

function findName(text: string, wasAsked: boolean): string | null {
  const told =
    /\b(?:my name(?:'s| is)?|my english name is|(?:you can |please |just )?call me)\s+([a-z]+(?: [A-Z][a-z]+)?)/i.exec(
      text,
    );
  // A match ends the search even if toName turns it down: "call me back" gives null, and the
  // looser patterns below are not tried.
  if (told) return toName(told[1]);
  // Only a name is written with a capital after "I'm".
  const introduced = /\bI(?:'m| am) ([A-Z][a-z]+(?: [A-Z][a-z]+)?)(?=$|[.!,])/.exec(text);
  if (introduced) return toName(introduced[1]);
  // Looks only at the piece up to the first mark. "Anna, and you?" gives "Anna,", and the comma
  // must go because the pattern ends in a full stop or an exclamation mark at most.
  const short = /^(?:i'm |i am |it's |it is )?([a-z]+(?: [a-z]+)?)[.!]?$/i.exec(
    text
      .split(/(?<=[.!?,])/)[0]
      ?.replace(',', '')
      .trim() ?? '',
  );
  // Unless the name was asked for, a bare answer such as "Blue" would pass for one.
  return wasAsked && short ? toName(short[1]) : null;
}

const FACTS: readonly (readonly [topic: string, pattern: RegExp])[] = [
  [
    'pet',
    /\bi have (?:a|an|two|three) (?:\w+ )?(cat|dog|rabbit|hamster|bird|parrot|turtle|tortoise|goldfish|cats|dogs)\b/i,
  ],
  [
    'likes',
    /\b(?:i (?:really |also )?(?:like|love)|my favou?rite \w+ is) (?:playing |eating |watching |reading |the )?([a-z' -]+)/i,
  ],
  ['dream', /\bi (?:want|would like|hope) to (?:be|become) an? ([a-z ]+)/i],
  ['home', /\bi(?:'m from| am from| come from| live in) ([a-z ]+)/i],
];

/** What is worth keeping of the learner's newest words. */
export function remember(memory: Memory, turns: readonly Turn[]): Memory {
  const text = turns.at(-1)?.text ?? '';
  // Counts on the learner's words being the last turn and the partner's question standing directly
  // before them.
  const wasAsked = turns.at(-2)?.text.includes(ASK_NAME[0]) ?? false;
  const name = findName(text, wasAsked) ?? memory.name;
  const facts = { ...memory.facts };
  for (const [topic, pattern] of FACTS) {
    const thing = findThings(pattern.exec(text)?.[1] ?? '')[0];
    // Each topic holds one value, so a newer pet takes the place of the older one.
    if (thing) facts[topic] = thing.en;
  }
  return { ...memory, ...(name && { name }), ...(Object.keys(facts).length > 0 && { facts }) };
}

const RECALLED: Readonly<Record<string, Line>> = {
  pet: ['How is your {thing}?', '你的{thing}怎么样？'],
  likes: ['Do you still like {thing} so much?', '你还那么喜欢{thing}吗？'],
  dream: ['Do you still want to be a {thing} one day?', '你将来还想当{thing}吗？'],
  home: ['How are things in {thing}?', '{thing}那边怎么样？'],
};

const KNOWN: Readonly<Record<string, Line>> = {
  pet: ['You have a {thing}.', '你养了{thing}。'],
  likes: ['You like {thing}.', '你喜欢{thing}。'],
  dream: ['You want to be a {thing}.', '你想当{thing}。'],
  home: ['You are from {thing}.', '你来自{thing}。'],
};

const fill = (lines: Readonly<Record<string, Line>>, { facts = {} }: Memory): Line[] =>
  Object.entries(facts).flatMap(([topic, value]) => {
    const [line, thing] = [lines[topic], findThings(value)[0]];
    if (!line || !thing) return [];
    const article = articleFor(thing.en);
    // Templates with "a {thing}" get the fitting article first; the second replace then finds
    // nothing left and serves those without an article, such as "You like {thing}."
    return [
      [
        line[0].replace('a {thing}', `${article} ${thing.en}`).replace('{thing}', thing.en),
        line[1].replace('{thing}', thing.zh),
      ] as const,
    ];
  });

/** A question that shows that the learner was listened to. */
export const askAgain = (memory: Memory): Line | undefined => fill(RECALLED, memory)[0];

/** Everything that is known, for "What do you know about me?" */
export const tellKnown = (memory: Memory): Line[] => [
  ...(memory.name ? [[`You are ${memory.name}.`, `你是${memory.name}。`] as const] : []),
  ...fill(KNOWN, memory),
];
