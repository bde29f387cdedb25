import { isKnownPhrase, translate } from '../../../translation';
import type { ChatReply, ChatRequest } from '../../types';
import { mend } from '../grammar/mend';
import { sayInEnglish } from '../inEnglish';
import { isChinese } from '../language';
import { answer, isQuestion } from './answer';
import { stayWith } from './care/stayWith';
import { answerLoss, isGrief } from './care/loss';
import type { Line } from './line';
import { askAgain } from './memory';
import { askNext } from './nextQuestion';
import type { Subject } from './questions';
import { react, type Reaction } from './reaction';
import { answerConcern } from './safety';
import { findScene } from './scenes';
import { playScene, SCENE_IS_OVER } from './scenes/play';
import {
  COMFORT,
  GO_ON,
  LISTEN_TO_TROUBLE,
  ONLY_PICTURES,
  SAY_IT_IN_ENGLISH,
  SMALL_TALK,
  TROUBLE_IN_CHINESE,
} from './smallTalk';
import { fill, isSpokenTo, listOf, openTalk, type Talk } from './talk';
import { sayAs } from './wording';

/** Written replies by what was said: an answer, something of the partner's own, and a question that leads on. */
export function writeReply(request: ChatRequest): ChatReply {
  const talk = openTalk(request);
  const lines = playPart(talk) ?? (isSpokenTo(request) ? speak(talk) : welcome(talk));
  const spoken = lines.map((line) => sayAs(request.partner, line));
  return {
    text: spoken.map(([en]) => en).join(' '),
    translation: spoken.map(([, zh]) => zh).join(''),
    memory: talk.memory,
  };
}

/** In a situation, as long as it lasts. */
function playPart(talk: Talk): Line[] | null {
  const { request, listener } = talk;
  const scene = findScene(request.partner);
  if (!scene) return null;
  const concern = answerConcern(listener.text, listener.isFresh);
  // In a part one may have lost a job; a death is hardly ever played.
  const comfort = concern ?? (isGrief(listener.text) ? answerLoss(listener) : null);
  const lines = comfort ? [comfort] : playScene(scene, request, listener);
  if (lines) return lines;
  // After the end the two go on as themselves.
  return listener.isFresh(SCENE_IS_OVER) ? [SCENE_IS_OVER, ...askNext(talk, 'day')] : null;
}

function welcome(talk: Talk): Line[] {
  const { listener, persona, memory } = talk;
  const { name } = memory;
  const greetings = name
    ? persona.welcomeBack.map((line) => fill(line, '{name}', name))
    : persona.welcome;
  const question = askAgain(memory);
  return [
    ...listOf(listener.choose(greetings)),
    ...(question ? [question] : askNext(talk, persona.subjects[0] ?? 'day')),
  ];
}

const GOODBYE =
  /^(?:(?:ok(?:ay)?|thanks?|thank you)[,.!]* )*(?:bye|goodbye|good night|see (?:you|ya)|i (?:have|need|must|got) to (?:go|leave|sleep)|i must go|gotta go|talk to you later)\b/i;
const THANKS = /^(?:thanks?|thank you|thx)\b.{0,25}$/i;

function speak(talk: Talk): Line[] {
  const { listener, persona } = talk;
  const { text } = listener;
  const concern = answerConcern(text, listener.isFresh);
  if (concern) return [concern];
  const comfort = answerLoss(listener) ?? stayWith(listener);
  if (comfort) return [comfort];
  if (!/[\p{L}\p{N}]/u.test(text)) return listOf(listener.choose(ONLY_PICTURES));
  if (isChinese(text)) return helpOut(talk);
  if (GOODBYE.test(text)) return [persona.about.bye];
  if (THANKS.test(text)) return [persona.about.thanks, ...askNext(talk, currentSubject(talk))];
  return respond(talk);
}

const currentSubject = ({ listener, persona }: Talk): Subject =>
  listener.asked.at(-1)?.subject ?? persona.subjects[0] ?? 'day';

/** The learner's Chinese in English where that is certain, otherwise courage. */
function helpOut({ listener }: Talk): Line[] {
  if (TROUBLE_IN_CHINESE.test(listener.text)) return listOf(listener.choose(LISTEN_TO_TROUBLE));
  const text = listener.text.replace(/[。！？!?.\s]+$/, '');
  const english = isKnownPhrase(text, 'en') ? translate(text, 'en') : null;
  if (english) return [[`In English: "${english}". Now you!`, `英语是：${english}。你来说说看！`]];
  return listOf(listener.choose(SAY_IT_IN_ENGLISH));
}

interface Heard {
  statement: string;
  question?: string;
  /** A Chinese word in the midst of English, in both languages. */
  word?: Line;
}

/** The learner's words mended and taken apart. */
function hear(said: string): Heard {
  const text = said.replace(/,? (?:and|what about|how about) you\??$/i, '. And you?');
  const chinese = /\p{Script=Han}+/u.exec(text)?.[0];
  const english = chinese && !text.endsWith('?') ? sayInEnglish(chinese) : null;
  const whole = chinese && english ? text.replace(chinese, ` ${english} `) : text;
  const sentences = mend(whole).corrected.split(/(?<=[.!?])\s+/);
  const questions = sentences.filter((it) => isQuestion(it) && !isSmallTalk(it));
  return {
    statement: sentences.filter((it) => !questions.includes(it)).join(' '),
    question: questions[0],
    word: english
      ? [`In English, ${chinese} is "${english}".`, `${chinese}用英语说是 ${english}。`]
      : undefined,
  };
}

const isSmallTalk = (sentence: string): boolean =>
  SMALL_TALK.some(({ hears }) => hears.test(sentence.replace(/[.!?]+$/, '')));

/** An answer, a reaction, or both; then a story or a word of the partner's own, and the next question. */
function respond(talk: Talk): Line[] {
  const { listener, persona } = talk;
  const heard = hear(listener.text);
  const name = findNewName(talk);
  const statement = name ? withoutName(heard.statement, name) : heard.statement;
  const reaction = statement ? react(listener, persona, statement) : null;
  const answered = heard.question ? answer(heard.question, talk) : null;
  if (reaction?.isLost && !answered && !name) return [...reaction.lines];

  const greeting: Line[] = name ? [[`Nice to meet you, ${name}!`, `很高兴认识你，${name}！`]] : [];
  const lines: Line[] = [
    ...listOf(heard.word),
    ...(reaction?.isLost ? [] : (reaction?.lines ?? [])),
    ...(answered?.lines ?? []),
  ];
  const subject = answered?.subject ?? reaction?.subject ?? currentSubject(talk);
  const isAsking = endsWithQuestion(lines, talk);
  const isAllSaid = answered !== null || lines.length === 0;
  if (isAllSaid && (answered || name))
    return [...greeting, ...lines, ...(isAsking ? [] : leadOn(talk, subject))];
  return [...greeting, ...comment(talk, lines, subject, isAsking, reaction)];
}

/** What is left of "I'm Tom and I like chess" when the name has been heard. */
const withoutName = (statement: string, name: string): string =>
  statement
    .replace(
      new RegExp(
        `(?:\\b(?:(?:you can |please |just )*call me|my (?:english )?name(?:'s| is)|i'm|i am|it's|it is) )?\\b${name}\\b[,.!]?(?: and\\b)? *`,
        'i',
      ),
      '',
    )
    .trim();

function comment(
  talk: Talk,
  lines: readonly Line[],
  subject: Subject,
  isAsking: boolean,
  reaction: Reaction | null,
): Line[] {
  const { listener, persona, request } = talk;
  const mood = reaction?.mood;
  const story = persona.stories[subject];
  const hasTopic = !reaction?.standsAlone || reaction.subject !== undefined;
  const hasStory =
    !isAsking &&
    hasTopic &&
    !reaction?.isGrave &&
    mood !== 'sorry' &&
    request.partner.level !== 'starter' &&
    listener.isFresh(story);
  const opener =
    hasStory || reaction?.standsAlone ? undefined : listener.chooseFresh(persona[mood ?? 'hm']);
  const said = [...listOf(opener), ...lines];
  if (said.length === 0) said.push(...listOf(listener.choose(GO_ON)));
  if (isAsking) return said;
  const comfort = mood === 'sorry' ? listener.chooseFresh(COMFORT) : undefined;
  if (comfort) return [...said, comfort];
  return [...said, ...(hasStory ? [story] : []), ...leadOn(talk, subject)];
}

/** The learner's name when they have just told it. */
const findNewName = ({ memory, request }: Talk): string | undefined =>
  memory.name === request.memory.name ? undefined : memory.name;

/** One question is enough, unless it is an old one. */
function endsWithQuestion(lines: readonly Line[], { listener }: Talk): boolean {
  const last = lines.at(-1);
  if (!last || !listener.isFresh(last)) return false;
  return /\?|(?<!n't )\btell me\b|\bgive it\b/i.test(last[0]);
}

const TURNS_BETWEEN_WORDS = 3;

/** The next question, now and then with a word that the learner has just learned. */
function leadOn(talk: Talk, subject: Subject): Line[] {
  const { said } = talk.listener;
  const lines = askNext(talk, subject);
  const word = talk.request.learnedWords?.find(
    (it) => !said.some((text) => text.includes(`"${it}"`)),
  );
  if (word && said.length % TURNS_BETWEEN_WORDS === 0)
    lines.push([`Can you use the word "${word}"?`, `能用上 ${word} 这个词吗？`]);
  return lines;
}
