/*
 * Finds the partner's reply to a question from the learner. `answer` offers the question to a row
 * of small functions, and the first that doesn't return null decides, so their order settles which
 * reading of an ambiguous question wins. The wording comes from the dictionary, from `askedBack`
 * and from the persona. The `listener` in the talk picks among several lines and tells which are
 * still fresh, which lets a repeated question get a different reply. An answer may also name a
 * subject.
 */
import { CHARACTERS } from '../../../content/characters';
import { findWord } from '../../../dictionary';
import { sayInEnglish } from '../inEnglish';
import {
  ABOUT,
  ABOUT_ME,
  COMMON_FRIENDS,
  FACTS,
  HABITS,
  NO_ANSWER,
  OPINIONS,
  SUBJECT_WORDS,
  USED_UP,
} from './askedBack';
import type { Line } from './line';
import { tellKnown } from './memory';
import type { Subject } from './questions';
import { fill, listOf, type Talk } from './talk';
import { fillThing, findThings } from './things';

/**
 * Recognises questions typed without a question mark. The question word needs a verb close behind
 * it: "what colour do you like" passes, "What a nice day" doesn't. The pattern is tied to the
 * start, so "Do it now" and a "do you" in mid-sentence don't count.
 */
const QUESTION_START =
  /^(?:(?:what|where|when|why|who|whose|which|how)(?:'s| (?:\w+ )?(?:do|does|did|is|are|was|were|can|could|will|would|should|have|has))\b|(?:do|did|are|can|could|would|will|have) you\b|is |does |tell me (?:a|another|about)\b|say something)/i;
/**
 * Hands the last question back to the partner. A bare "you" counts only if nothing but punctuation
 * follows, so "You?" matches and "You are kind" doesn't.
 */
const BACK_AT_ME = /^(?:and you|what about you|how about you|and yours|you(?=\W*$))\b/i;

/**
 * Expects one sentence at a time. Both patterns look at its beginning and the question mark has to
 * be its last character, so in a longer text a question in the middle would be missed.
 */
export const isQuestion = (sentence: string): boolean =>
  sentence.endsWith('?') || QUESTION_START.test(sentence) || BACK_AT_ME.test(sentence);

export interface Answer {
  lines: readonly Line[];
  /**
   * What the answer was about. Answers that belong to no subject, such as a name or a fact, leave
   * it out.
   */
  subject?: Subject;
}

/**
 * Null means "not mine" and passes the question on. Any object ends the search, even one whose
 * `lines` are empty.
 */
type Answerer = (question: string, talk: Talk) => Answer | null;

/**
 * Captures the English word or phrase without its quotes: "What does the word 'look after' mean"
 * yields "look after". The capture is as short as possible, so that it stops before "mean" or "in
 * Chinese".
 */
const WHAT_MEANS =
  /\bwhat (?:does|is|do) (?:the word )?["“']?([a-z' -]+?)["”']? (?:mean|means|in chinese)\b/i;
/**
 * Captures a run of Chinese characters: "How do you say 苹果 in English" yields 苹果. Without Chinese
 * characters in that place there is no match, which keeps "What is your name" out.
 */
const HOW_TO_SAY = /(?:how (?:do|can|to) .*(?:say|spell)|what(?:'s| is)) ["“']?(\p{Script=Han}+)/iu;

/**
 * Translates in both directions, English to Chinese first. A word that the dictionary doesn't have
 * falls through to the second pattern and then to the other answerers.
 */
const lookUpWord: Answerer = (question) => {
  const asked = WHAT_MEANS.exec(question)?.[1];
  const entry = asked && findWord(asked)?.entry;
  if (entry) {
    const { word, meaningCn } = entry;
    const line: Line = [
      `In Chinese, "${word}" is ${meaningCn}.`,
      `${word} 的意思是“${meaningCn}”。`,
    ];
    return { lines: [line], subject: 'english' };
  }
  const chinese = HOW_TO_SAY.exec(question)?.[1];
  const word = chinese && sayInEnglish(chinese);
  if (!word) return null;
  const line: Line = [`In English we say "${word}".`, `“${chinese}”用英语说是 ${word}。`];
  return { lines: [line], subject: 'english' };
};

const tellName: Answerer = (question, { name }) =>
  /\b(?:what(?:'s| is) your name|who are you|your name\?)/i.test(question)
    ? { lines: [[`I'm ${name}!`, `我是 ${name}！`]] }
    : null;

const recall: Answerer = (question, { memory }) => {
  if (!/\b(?:remember me|my name|know about me|who am i)\b/i.test(question)) return null;
  const known = tellKnown(memory);
  return {
    lines:
      known.length > 0
        ? [['Of course I remember!', '我当然记得！'], ...known]
        : [["You haven't told me much yet. I'm all ears!", '你还没怎么告诉我呢。我洗耳恭听！']],
  };
};

/**
 * Answers when another character is named. The name has to be spelt as in `CHARACTERS`, capitals
 * included, and the partner's own name is skipped so that it doesn't speak of itself as a friend.
 */
const speakOfFriends: Answerer = (question, { name, listener }) => {
  const friend = CHARACTERS.find((it) => it.name !== name && question.includes(it.name));
  const line = friend && listener.choose(COMMON_FRIENDS);
  return line ? { lines: [fill(line, '{name}', friend.name)] } : null;
};

/**
 * A thing named in the question is more exact than a general word, so its topic comes first, taken
 * from the last one found. Otherwise the first matching row of `SUBJECT_WORDS` decides: "season"
 * leads to 'weather'.
 */
const subjectOf = (question: string): Subject | undefined =>
  findThings(question).at(-1)?.topic ?? SUBJECT_WORDS.find(([hears]) => hears.test(question))?.[1];

/**
 * Agrees to a change of subject, but only to one it recognises. For anything else it returns null,
 * rather than say "With pleasure!" and have nothing to go on with.
 */
const takeUpSubject: Answerer = (question) => {
  const subject = /\b(?:talk|chat|speak) about\b/i.test(question) && subjectOf(question);
  return subject ? { lines: [['With pleasure!', '好呀！']], subject } : null;
};

const tellFact: Answerer = (question, { listener }) => {
  const line = listener.choose(FACTS.find(({ hears }) => hears.test(question))?.say ?? []);
  return line ? { lines: [line] } : null;
};

const tellAboutSelf: Answerer = (question, { listener, persona }) => {
  if (BACK_AT_ME.test(question) && /\b(?:fine|good|great|well|ok|okay)\b/i.test(listener.text))
    return { lines: [persona.about.howAreYou] };
  const about = ABOUT.find(([hears]) => hears.test(question))?.[1] ?? [];
  // Some rows list several keys, as 'joke' and 'joke2' do, which gives the listener more than one
  // line to choose from.
  const line = listener.choose(about.map((key) => persona.about[key]));
  if (!line) return null;
  // An age may be told twice, a joke may not.
  const isOld = /why|joke|story/.test(about.join()) && !listener.isFresh(line);
  // The pattern for `isOld` reads the keys, not the question: "joke,joke2" matches it and "age"
  // doesn't. So a joke that is no longer fresh is replaced by a line from `USED_UP`, while the age
  // is simply told again.
  return { lines: isOld ? listOf(listener.choose(USED_UP)) : [line] };
};

/** What the question wants to hear about. */
function findSubject(question: string, { listener, persona }: Talk): Subject | undefined {
  // "And you?" names no subject of its own, so it takes that of the last question asked. If there
  // was none, the result is undefined and `tellStory` steps aside.
  if (BACK_AT_ME.test(question)) return listener.asked.at(-1)?.subject;
  if (/\byour dream\b/i.test(question)) return 'future';
  // Has to come before `subjectOf`, where `SUBJECT_WORDS` would turn every "hobby" into 'art',
  // whatever this persona likes best.
  if (/\b(?:hobby|hobbies|free time|for fun)\b/i.test(question)) return persona.subjects[0];
  return subjectOf(question);
}

/**
 * Asks whether the partner does something, with room for one word between: "Do you often swim?"
 * matches. "Do you like swimming?" doesn't, as that asks for an opinion.
 */
const HABIT =
  /^(?:do|can) you (?:\w+ )?(?:play|cook|bake|swim|sing|dance|draw|paint|read|watch|run|travel|write|ride|exercise)\b/i;

/**
 * Tells the persona's story on a subject once, and afterwards falls back to short remarks that fit
 * the kind of question.
 */
const tellStory: Answerer = (question, talk) => {
  const { listener, persona } = talk;
  const subject = findSubject(question, talk);
  const isBack = BACK_AT_ME.test(question);
  // A subject alone isn't enough; the question must be put to the partner. "What is the best
  // food?" has a subject but neither "you", "your" nor "there", so it goes on to the last
  // answerer.
  if (!subject || !(isBack || /\b(?:your?|there)\b/i.test(question))) return null;
  if (listener.isFresh(persona.stories[subject]))
    return { lines: [persona.stories[subject]], subject };
  const thing = findThings(question).at(-1);
  const isOpinion = /\byou (?:really |also )?(?:like|love|enjoy|think)\b/i.test(question);
  const others = HABIT.test(question) ? HABITS : ABOUT_ME;
  // Opinions have a gap for the thing, so they need both a thing and a verb such as "like".
  // Otherwise "Do you swim?" gets a line from `HABITS`, and the rest get one from `ABOUT_ME`.
  const opinions = thing && isOpinion ? fillThing(OPINIONS, thing) : others;
  return { lines: listOf(listener.choose(opinions)), subject };
};

/**
 * Exact readings stand before loose ones. "Do you like China?" is a fact with its own reply, but
 * `tellStory` could also take it as a question about travel, so `tellFact` has to come earlier.
 * The last entry never returns null and must stay last, or those after it would not be reached.
 */
const ANSWERERS: readonly Answerer[] = [
  lookUpWord,
  tellName,
  recall,
  speakOfFriends,
  takeUpSubject,
  tellFact,
  tellAboutSelf,
  tellStory,
  // Honestly nothing.
  (question, { listener }) => ({
    lines: listOf(listener.choose(BACK_AT_ME.test(question) ? ABOUT_ME : NO_ANSWER)),
  }),
];

/** Answers what the learner asks. */
export function answer(question: string, talk: Talk): Answer {
  for (const attempt of ANSWERERS) {
    const found = attempt(question, talk);
    if (found) return found;
  }
  // The closing entry of `ANSWERERS` accepts every question, so the loop normally returns first.
  // This line gives the function a result even if that entry is taken out.
  return { lines: [] };
}
