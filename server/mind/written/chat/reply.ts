import { CHARACTERS } from '../../../content/characters';
import { isKnownPhrase, translate } from '../../../translation';
import type { ChatReply, ChatRequest, Memory } from '../../types';
import { mend } from '../grammar/mend';
import { isChinese } from '../language';
import { answer, QUESTION_START } from './answer';
import type { Line } from './line';
import { Listener } from './listener';
import { askAgain, remember } from './memory';
import { askNext } from './nextQuestion';
import { personaOf } from './personas';
import { react } from './reaction';
import { answerConcern } from './safety';
import { findScene } from './scenes';
import { playScene, SCENE_IS_OVER } from './scenes/play';
import { COMFORT, GO_ON, ONLY_PICTURES, SAY_IT_IN_ENGLISH } from './smallTalk';
import { sayAs } from './wording';

const GOODBYE =
  /^(?:ok(?:ay)?,? )?(?:bye|goodbye|good night|see (?:you|ya)|i (?:have|need|must|got) to (?:go|leave|sleep)|i must go|gotta go|talk to you later)\b/i;
const THANKS = /^(?:thanks?|thank you|thx)\b.{0,25}$/i;

/** Written replies by what was said: an answer, something of the partner's own, and a question that leads on. */
export function writeReply(request: ChatRequest): ChatReply {
  const isSpokenTo = request.turns.at(-1)?.from === 'learner';
  const memory = isSpokenTo ? remember(request.memory, request.turns) : request.memory;
  const listener = new Listener(request.partner, request.turns);
  const lines =
    playPart(request, listener) ??
    (isSpokenTo ? speak(request, listener, memory) : welcome(request, listener));
  const spoken = lines.map((line) => sayAs(request.partner, line));
  return {
    text: spoken.map(([en]) => en).join(' '),
    translation: spoken.map(([, zh]) => zh).join(''),
    memory,
  };
}

function playPart(request: ChatRequest, listener: Listener): Line[] | null {
  const scene = findScene(request.partner);
  if (!scene) return null;
  const concern = answerConcern(listener.text, listener.isFresh);
  if (concern) return [concern];
  const lines = playScene(scene, request, listener);
  if (lines) return lines;
  // After the end the two go on as themselves.
  return listener.isFresh(SCENE_IS_OVER)
    ? [SCENE_IS_OVER, ...askNext(listener, personaOf(request.partner), request.memory, 'day')]
    : null;
}

const withName = (lines: readonly Line[], name: string): Line[] =>
  lines.map(([en, zh]) => [en.replace('{name}', name), zh.replace('{name}', name)]);

function welcome({ partner, memory }: ChatRequest, listener: Listener): Line[] {
  const persona = personaOf(partner);
  const greeting = memory.name
    ? listener.choose(withName(persona.welcomeBack, memory.name))
    : listener.choose(persona.welcome);
  const question = askAgain(memory);
  return [
    ...listOf(greeting),
    ...(question ? [question] : askNext(listener, persona, memory, persona.subjects[0] ?? 'day')),
  ];
}

function speak(
  { partner, learnedWords = [] }: ChatRequest,
  listener: Listener,
  memory: Memory,
): Line[] {
  const persona = personaOf(partner);
  const concern = answerConcern(listener.text, listener.isFresh);
  if (concern) return [concern];
  if (!/[\p{L}\p{N}]/u.test(listener.text)) return listOf(listener.choose(ONLY_PICTURES));
  if (GOODBYE.test(listener.text)) return [persona.about.bye];

  const current = listener.asked.at(-1)?.subject ?? persona.subjects[0] ?? 'day';
  if (isChinese(listener.text)) return helpOut(listener);
  if (THANKS.test(listener.text))
    return [persona.about.thanks, ...askNext(listener, persona, memory, current)];

  const text = listener.text.replace(/,? (?:and|what about|how about) you\??$/i, '. And you?');
  const sentences = mend(text).corrected.split(/(?<=[.!?])\s+/);
  const questions = sentences.filter(
    (it) =>
      it.endsWith('?') ||
      QUESTION_START.test(it) ||
      /^(?:and|what about|how about) you\b/i.test(it),
  );
  const statement = sentences.filter((it) => !questions.includes(it)).join(' ');

  const reaction = statement ? react(listener, persona, statement) : null;
  const name = CHARACTERS.find(({ id }) => id === partner.characterId)?.name ?? 'Sam';
  const answers = questions[0] ? answer(listener, persona, name, memory, questions[0]) : null;
  if (reaction?.isLost && !answers) return [...reaction.lines];

  const subject = answers?.subject ?? reaction?.subject ?? current;
  const isNamed =
    memory.name &&
    !listener.heard.slice(0, -1).some((text) => text.includes(memory.name ?? '')) &&
    listener.text.includes(memory.name);
  const lines: Line[] = isNamed
    ? [[`Nice to meet you, ${memory.name}!`, `很高兴认识你，${memory.name}！`]]
    : [...(reaction?.isLost ? [] : (reaction?.lines ?? []))];
  lines.push(...(answers?.lines ?? []));

  const last = lines.at(-1);
  const isQuestion =
    last !== undefined &&
    /\?|(?<!n't )\btell me\b|\bgive it\b/i.test(last[0]) &&
    listener.isFresh(last);
  const story = persona.stories[subject];
  const hasStory =
    !answers &&
    !isNamed &&
    !isQuestion &&
    partner.level !== 'starter' &&
    reaction?.mood !== 'sorry' &&
    listener.isFresh(story);
  if (!answers && !isNamed && !hasStory && !reaction?.isSmallTalk) {
    const opener = listener.chooseFresh(persona[reaction?.mood ?? 'hm']);
    if (opener) lines.unshift(opener);
  }
  if (lines.length === 0) lines.push(...listOf(listener.choose(GO_ON)));
  if (isQuestion) return lines;
  const comfort = reaction?.mood === 'sorry' && listener.chooseFresh(COMFORT);
  if (comfort) return [...lines, comfort];
  if (hasStory) lines.push(story);
  lines.push(...askNext(listener, persona, memory, subject));
  const word = learnedWords.find((it) => !listener.said.some((said) => said.includes(`"${it}"`)));
  if (word && listener.said.length % TURNS_BETWEEN_WORDS === 0)
    lines.push([`Can you use the word "${word}"?`, `能用上 ${word} 这个词吗？`]);
  return lines;
}

const TURNS_BETWEEN_WORDS = 3;

const listOf = <T>(item: T | undefined): T[] => (item === undefined ? [] : [item]);

/** The learner's Chinese in English where that is certain, otherwise courage. */
function helpOut(listener: Listener): Line[] {
  const text = listener.text.replace(/[。！？!?.\s]+$/, '');
  const english = isKnownPhrase(text, 'en') ? translate(text, 'en') : null;
  if (english) return [[`In English: "${english}". Now you!`, `英语是：${english}。你来说说看！`]];
  return listOf(listener.choose(SAY_IT_IN_ENGLISH));
}
