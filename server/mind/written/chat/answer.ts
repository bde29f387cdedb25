import { findWord } from '../../../dictionary';
import { isKnownPhrase, translate } from '../../../translation';
import type { Memory } from '../../types';
import { CHARACTERS } from '../../../content/characters';
import {
  ABOUT,
  ABOUT_ME,
  COMMON_FRIENDS,
  FACTS,
  NO_ANSWER,
  OPINIONS,
  SUBJECT_WORDS,
  USED_UP,
} from './askedBack';
import type { Line } from './line';
import type { Listener } from './listener';
import { tellKnown } from './memory';
import type { Persona } from './personas';
import type { Subject } from './questions';
import { fillThing, findThings } from './things';

export const QUESTION_START =
  /^(?:what|where|when|why|who|whose|which|how|do you|are you|can you|could you|did you|have you|would you|will you|is |does|is it|tell me (?:a|another|about)|say something)/i;

export interface Answer {
  lines: readonly Line[];
  subject?: Subject;
}

const WHAT_MEANS =
  /\bwhat (?:does|is|do) (?:the word )?["“']?([a-z' -]+?)["”']? (?:mean|means|in chinese)\b/i;
const HOW_TO_SAY = /(?:how (?:do|can|to) .*(?:say|spell)|what(?:'s| is)) ["“']?(\p{Script=Han}+)/iu;

function lookUp(text: string): Line | null {
  const english = WHAT_MEANS.exec(text)?.[1];
  const entry = english && findWord(english)?.entry;
  if (entry)
    return [
      `"${entry.word}" is ${entry.meaningCn} in Chinese.`,
      `${entry.word} 的意思是“${entry.meaningCn}”。`,
    ];
  const chinese = HOW_TO_SAY.exec(text)?.[1];
  if (!chinese) return null;
  const word = translate(chinese, 'en').toLowerCase();
  const isSure =
    isKnownPhrase(chinese, 'en') || (!/\p{Script=Han}/u.test(word) && !word.includes(' '));
  return isSure ? [`In English we say "${word}".`, `“${chinese}”用英语说是 ${word}。`] : null;
}

/** Answers what the learner asks. */
export function answer(
  listener: Listener,
  persona: Persona,
  name: string,
  memory: Memory,
  question: string,
): Answer {
  const found = lookUp(question);
  if (found) return { lines: [found], subject: 'english' };
  if (/\b(?:what(?:'s| is) your name|who are you|your name\?)/i.test(question))
    return { lines: [[`I'm ${name}!`, `我是 ${name}！`]] };
  if (
    /\b(?:remember me|know my name|what(?:'s| is) my name|know about me|who am i)\b/i.test(question)
  ) {
    const known = tellKnown(memory);
    return {
      lines:
        known.length > 0
          ? [['Of course I remember!', '我当然记得！'], ...known]
          : [["You haven't told me much yet. I'm all ears!", '你还没怎么告诉我呢。我洗耳恭听！']],
    };
  }
  const fact = FACTS.find(({ hears }) => hears.test(question));
  const told = fact && listener.choose(fact.say);
  if (told) return { lines: [told] };

  const friend = CHARACTERS.find((it) => it.name !== name && question.includes(it.name))?.name;
  const aboutFriend = friend && listener.choose(COMMON_FRIENDS);
  if (aboutFriend) {
    const [en, zh] = aboutFriend;
    return { lines: [[en.replace('{Name}', friend), zh.replace('{name}', friend)]] };
  }

  const isBackAtMe = /^(?:and you|what about you|how about you|and yours|you)\b/i.test(question);
  if (isBackAtMe && /\b(?:fine|good|great|well|ok|okay)\b/i.test(listener.text))
    return { lines: [persona.about.howAreYou] };

  const about = ABOUT.find(([hears]) => hears.test(question))?.[1];
  const own = about && listener.choose(about.map((key) => persona.about[key]));
  // An age may be told twice, a joke may not.
  if (own && (listener.isFresh(own) || !/why|joke|story/.test(about.join())))
    return { lines: [own] };
  if (own) return { lines: [listener.choose(USED_UP) ?? own] };

  const thing = findThings(question).at(-1);
  const subject = isBackAtMe
    ? listener.asked.at(-1)?.subject
    : (thing?.topic ?? SUBJECT_WORDS.find(([hears]) => hears.test(question))?.[1]);
  const isAboutMe = isBackAtMe || /\byou(?:r)?\b/i.test(question);
  const story = subject && isAboutMe ? persona.stories[subject] : undefined;
  if (story && listener.isFresh(story)) return { lines: [story], subject };

  const opinion =
    thing && /\byou (?:really |also )?(?:like|love|enjoy|think)\b/i.test(question)
      ? listener.choose(fillThing(OPINIONS, thing))
      : undefined;
  const line = opinion ?? listener.choose(isBackAtMe || story ? ABOUT_ME : NO_ANSWER);
  return { lines: line ? [line] : [], subject };
}
