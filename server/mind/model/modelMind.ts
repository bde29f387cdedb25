/*
 * Builds a mind that answers through a language model and falls back to another mind when the
 * model fails. A request becomes a task or a conversation, goes out with a description of the
 * answer's fields, and is read and checked by that same description. Two layers lie around this:
 * the inner one catches failures and rests the model after a timeout, the outer one looks for
 * signs of danger and hands such requests to the other mind before anything is sent. The learner's
 * memory comes with the request and goes back with the reply; the only state kept here is the end
 * of the rest.
 */
import { describePartner } from '../prompts/partner';
import {
  adventureRules,
  answerTask,
  assistantTask,
  diaryTask,
  exerciseTask,
  explanationTask,
  reviewTask,
  sentenceExplanationTask,
  sentenceTask,
  type Task,
  translationTask,
} from '../prompts/tasks';
import type { AdventureRequest, ChatRequest, Memory, Mind, Turn } from '../types';
import { findAdventurePartner } from '../written/chat/adventure';
import { isConcerning, offerHelp } from '../written/chat/safety';
import { findExerciseNote } from '../written/exercise';
import { type Field, flag, list, note, record, score, text } from './fields';
import { askModel, type LanguageModelSettings, type ModelMessage } from './languageModel';

const correction = record({
  original: text('the wrong words'),
  corrected: text('the right words'),
  reason: text('why, in Chinese'),
});

/**
 * An answer without a reply or translation is refused, and the other mind takes over. A missing
 * name or a bad fact does no such harm, since `note` and `list` don't throw.
 */
const REPLY = record({
  reply: text('your next words in English'),
  translation: text('the same in natural Chinese'),
  name: note("the learner's name, if they have told it"),
  facts: list(
    record({
      topic: text('one English word, such as "pet"'),
      fact: text('what the learner told about it, in English, at most ten words'),
    }),
  ),
});

/**
 * Goes back to the caller as it is read, so the names must be those that Mind promises.
 */
const REVIEW = record({
  corrected: text('the whole text in right English'),
  mistakes: list(correction),
  tips: note('the explanation for the learner, in Chinese'),
  score: score('the answer'),
});

const TRANSLATION = record({
  translation: text('the translation'),
  notes: note('notes in Chinese'),
});
const EXPLANATION = record({ explanation: text('the explanation in Chinese') });

const SENTENCE = record({
  grammarScore: score('grammar'),
  usageScore: score('use of the word'),
  naturalScore: score('how natural it sounds'),
  overallScore: score('the sentence as a whole'),
  feedback: text('feedback in Chinese'),
  improvedSentence: text('a better version'),
});

const DIARY = record({
  correction: text('the whole entry in right English'),
  suggestion: text('suggestions in Chinese'),
  score: score('the entry'),
});

const JUDGEMENT = record({
  achieved: flag('whether the goal is reached'),
  score: score('the answer'),
  feedback: text('feedback in Chinese'),
  corrections: list(
    record({ original: text('the wrong words'), corrected: text('the right words') }),
  ),
});

const ADVENTURE = record({
  reply: text('your next words in English'),
  reached: list(text('an objective that the learner has reached so far, word for word')),
});

/**
 * Older turns aren't sent; what should outlast them has to be among the remembered facts.
 */
const TURNS_REMEMBERED = 30;
const MOST_FACTS = 20;

const toMessages = (turns: readonly Turn[]): ModelMessage[] =>
  turns.slice(-TURNS_REMEMBERED).map(({ from, text: content }) => ({
    role: from === 'learner' ? 'user' : 'assistant',
    content,
  }));

const COMES_IN: ModelMessage = {
  role: 'user',
  content: '(The learner comes in. You speak first.)',
};

/** Begins and ends with the learner, as models expect it. */
function toConversation(turns: readonly Turn[]): ModelMessage[] {
  // No turns at all give COMES_IN once, as it is then both first and last. A partner's "Hi!" with
  // the learner's answer after it gets it only in front. A long talk may get it too, when the cut
  // to 30 turns leaves a partner's turn first.
  const messages = toMessages(turns);
  if (messages[0]?.role !== 'user') messages.unshift(COMES_IN);
  if (messages.at(-1)?.role !== 'user') messages.push(COMES_IN);
  return messages;
}

/**
 * An unknown name is undefined and disappears in JSON.stringify, so facts alone are told without
 * it.
 */
const describeMemory = ({ name, facts = {} }: Memory): string =>
  name || Object.keys(facts).length > 0
    ? `You remember of the learner: ${JSON.stringify({ name, ...facts })}`
    : 'You do not know the learner yet. Ask for their name early.';

/** Asks a language model for everything, and the other mind for what it can't answer. */
export function createModelMind(
  settings: LanguageModelSettings,
  fallback: Mind,
  log: (line: string) => void,
): Mind {
  const ask = <T>(messages: readonly ModelMessage[], answer: Field<T>): Promise<T> =>
    askModel(settings, messages, answer);
  const solve = <T>({ system, user }: Task, answer: Field<T>): Promise<T> =>
    ask(
      [
        { role: 'system', content: system },
        { role: 'user', content: user },
      ],
      answer,
    );

  async function chat(request: ChatRequest) {
    const { partner, turns, memory, learnedWords } = request;
    const system = `${describePartner(partner, learnedWords)}\n${describeMemory(memory)}`;
    const { reply, translation, name, facts } = await ask(
      [{ role: 'system', content: system }, ...toConversation(turns)],
      REPLY,
    );
    // New facts come last, so in the Map below they replace an old fact on the same topic, which
    // keeps its old place. Topics are lowered so that "Pet" and "pet" are one.
    const known = [
      ...Object.entries(memory.facts ?? {}),
      ...facts.map(({ topic, fact }): [string, string] => [topic.toLowerCase(), fact]),
    ];
    // A null name adds nothing, so a name learned earlier stays. With 20 facts held and one on a
    // new topic, the slice drops the first of the 21.
    return {
      text: reply,
      translation,
      memory: {
        ...memory,
        ...(name && { name }),
        facts: Object.fromEntries([...new Map(known)].slice(-MOST_FACTS)),
      },
    };
  }

  async function playAdventure(request: AdventureRequest) {
    const { title, objectives, turns } = request;
    const system = `${describePartner(findAdventurePartner(title))}\n\n${adventureRules(request)}`;
    const { reply, reached } = await ask(
      [{ role: 'system', content: system }, ...toConversation(turns)],
      ADVENTURE,
    );
    const places = [...objectives.keys()];
    // Going through the objectives rather than the model's list gives positions in order and drops
    // invented ones. With "Choose a seat" and "Drop your bag", a reached "Drop your bag" gives
    // [1].
    return { text: reply, reached: places.filter((at) => reached.includes(objectives[at]!)) };
  }

  const model: Mind = {
    chat,
    review: (request) => solve(reviewTask(request), REVIEW),
    translate: async (textToTranslate, to) => {
      const { translation, notes } = await solve(translationTask(textToTranslate, to), TRANSLATION);
      return { translation, ...(notes && { notes }) };
    },
    explainWord: async (word) => (await solve(explanationTask(word), EXPLANATION)).explanation,
    explainSentence: async (sentence) =>
      (await solve(sentenceExplanationTask(sentence), EXPLANATION)).explanation,
    scoreSentence: (request) => solve(sentenceTask(request), SENTENCE),
    correctDiary: (request) => solve(diaryTask(request), DIARY),
    assist: async (request) => {
      // The model only words the answer; the actions come from the other mind, whose text is
      // dropped. Both run at once, and if either fails the whole call does.
      const [{ text: reply }, { actions }] = await Promise.all([
        ask(
          [
            { role: 'system', content: assistantTask(request) },
            ...toMessages(request.turns),
            { role: 'user', content: request.message },
          ],
          record({ text: text('your answer') }),
        ),
        fallback.assist(request),
      ]);
      return { text: reply, actions };
    },
    judgeAnswer: (request) => solve(answerTask(request), JUDGEMENT),
    playAdventure,
    // A note that somebody wrote after solving the exercise can't be wrong.
    explainExercise: async (request) =>
      findExerciseNote(request.question)
        ? fallback.explainExercise(request)
        : (await solve(exerciseTask(request), EXPLANATION)).explanation,
  };
  // The look for danger has to be outermost: it comes before the model is asked and doesn't depend
  // on whether the model rests.
  return withCare(withFallback(model, fallback, log), fallback);
}

/** What no model may answer: a learner in danger gets the written words, everywhere and at once. */
function withCare(model: Mind, written: Mind): Mind {
  const needsHelp = (said: string): boolean => offerHelp(said) !== null;
  // Only the latest turn decides, so the talk returns to the model once a later one raises no
  // concern.
  const forTalk = ({ turns }: Pick<ChatRequest, 'turns'>): Mind =>
    isConcerning(turns.at(-1)?.text ?? '') ? written : model;
  return {
    ...model,
    chat: (request) => forTalk(request).chat(request),
    review: (request) => (isConcerning(request.text) ? written : model).review(request),
    scoreSentence: (request) =>
      (needsHelp(request.sentence) ? written : model).scoreSentence(request),
    correctDiary: (request) => (needsHelp(request.text) ? written : model).correctDiary(request),
    assist: (request) => (needsHelp(request.message) ? written : model).assist(request),
    judgeAnswer: (request) => (needsHelp(request.answer) ? written : model).judgeAnswer(request),
    playAdventure: (request) => forTalk(request).playAdventure(request),
  };
}

const REST_MS = 60_000;

/**
 * The rest is shared by all methods: a timeout in a chat also sends a review within the next 60
 * seconds straight to the fallback. Other failures, such as a status 500, start no rest, and the
 * next call asks the model again.
 */
function withFallback(model: Mind, fallback: Mind, log: (line: string) => void): Mind {
  // After a wait in vain the learner isn't made to wait again at every message.
  let restsUntil = 0;
  const orElse =
    <Args extends unknown[], T>(
      first: (...args: Args) => Promise<T>,
      second: (...args: Args) => Promise<T>,
    ) =>
    async (...args: Args): Promise<T> => {
      if (performance.now() < restsUntil) return second(...args);
      try {
        // Without `await` a rejected promise would leave the try block uncaught.
        return await first(...args);
      } catch (error) {
        log(`No answer from the language model: ${String(error)}`);
        if (error instanceof Error && error.name === 'TimeoutError')
          restsUntil = performance.now() + REST_MS;
        return second(...args);
      }
    };
  // The methods are passed without their object, so in both minds they must work without `this`.
  return {
    chat: orElse(model.chat, fallback.chat),
    review: orElse(model.review, fallback.review),
    translate: orElse(model.translate, fallback.translate),
    explainWord: orElse(model.explainWord, fallback.explainWord),
    explainSentence: orElse(model.explainSentence, fallback.explainSentence),
    scoreSentence: orElse(model.scoreSentence, fallback.scoreSentence),
    correctDiary: orElse(model.correctDiary, fallback.correctDiary),
    assist: orElse(model.assist, fallback.assist),
    judgeAnswer: orElse(model.judgeAnswer, fallback.judgeAnswer),
    playAdventure: orElse(model.playAdventure, fallback.playAdventure),
    explainExercise: orElse(model.explainExercise, fallback.explainExercise),
  };
}
