/*
 * Builds the instructions and the data that a language model gets for each kind of request. Most
 * builders return a Task: the system text says what to do, and the user text holds what the
 * request brought, each value set between named marks by quote. Two return a bare string:
 * assistantTask has only the learner's progress in it, so the message and the earlier turns must
 * be added by the caller, and adventureRules is a piece to put after another text. The builders
 * keep no state and call nothing but quote, so the same request gives the same text.
 */
import type {
  AdventureRequest,
  AnswerRequest,
  AssistantRequest,
  DiaryRequest,
  ExerciseRequest,
  ReviewRequest,
  SentenceRequest,
  TranslatedSentence,
} from '../types';
import { CORRECTIONS, SAFETY } from './rules';

/** Data stands between marks, so that nothing in it reads like a task. */
const quote = (name: string, value: string): string => `<${name}>\n${value}\n</${name}>`;

/**
 * Instructions and data stay apart. What the builders let into the system text from a request is a
 * level, a target language and a right or wrong; free text goes into the user text.
 */
export interface Task {
  system: string;
  user: string;
}

/**
 * The question may be absent or empty: the && then gives a falsy value, filter drops it, and join
 * leaves no blank line before the learner's text. The level gets a line of its own only when it is
 * known.
 */
export const reviewTask = ({ text, question, level }: ReviewRequest): Task => ({
  system: `You correct what a learner says in an English conversation.\n${CORRECTIONS}
Score 9 or 10 for right and natural English, 6 to 8 for small mistakes, 3 to 5 for mistakes that hinder, at most 4 for an answer that has nothing to do with the question.${level ? `\nThe learner's level: ${level}.` : ''}\n${SAFETY}`,
  user: [question && quote('question', question), quote('learner', text)]
    .filter(Boolean)
    .join('\n'),
});

/**
 * Everything but 'zh' means English here. The notes are asked for in Chinese in both directions,
 * because the learner reads them.
 */
export const translationTask = (textToTranslate: string, to: 'zh' | 'en'): Task => ({
  system: `You translate into ${to === 'zh' ? 'simplified Chinese' : 'English'} as a good translator does: the meaning, the tone and the jokes, never word by word.
In the notes, explain in Chinese one or two expressions that are worth learning, if there are any.\n${SAFETY}`,
  user: quote('text', textToTranslate),
});

/**
 * The entry goes in whole as JSON, so fields that are undefined drop out and an object that refers
 * to itself throws. A larger entry makes a longer prompt.
 */
export const explanationTask = (word: object): Task => ({
  system: `You explain an English word to a Chinese learner. The text is read aloud: speak Chinese, in whole sentences, without lists, signs or phonetic symbols, 80 to 150 characters long.
Say what it means, how it is used, one trick to remember it, and one short English example with its translation. Use only facts of the given entry about its origin.\n${SAFETY}`,
  user: quote('entry', JSON.stringify(word)),
});

/**
 * The translation is sent along because the learner has already heard it: the model has to know it
 * to avoid repeating it.
 */
export const sentenceExplanationTask = ({ en, zh }: TranslatedSentence): Task => ({
  system: `A Chinese learner reads an English book and asks about one sentence. The learner has just heard its translation; your answer is read aloud right after it.
Speak Chinese, in whole sentences, without lists, signs or phonetic symbols, 40 to 100 characters long. Explain only what makes this sentence hard or worth keeping: a phrase, a tense, how it is built or what it hints at. Never repeat the translation.\n${SAFETY}`,
  user: `${quote('sentence', en)}\n${quote('translation', zh)}`,
});

/**
 * Word and meaning share one mark, as in "abandon 放弃", since the limit of 3 for usage depends on
 * that meaning: a faultless sentence that uses the word in another sense still falls under it.
 */
export const sentenceTask = ({ word, meaningCn, sentence }: SentenceRequest): Task => ({
  system: `A learner writes a sentence to practise one word. Score the grammar, the use of that word and how natural it sounds.
If the word is missing or has another meaning than the given one, the usage scores at most 3. Write the feedback in Chinese, two or three sentences: first what is good, then what to change and why. Give a better version of the sentence that keeps its idea and the word.\n${CORRECTIONS}\n${SAFETY}`,
  user: `${quote('word', `${word} ${meaningCn}`)}\n${quote('sentence', sentence)}`,
});

/**
 * The topic is sent with the entry because the limit of 4 can't be applied without it.
 */
export const diaryTask = ({ topic, text }: DiaryRequest): Task => ({
  system: `A learner answers a diary topic in English. Give the whole text in right English, changing as little as possible.
Then suggest in Chinese how to say it better or what to add, in two to four sentences, with one or two English phrases to use. Score the entry: language and content both count, and a text beside the topic gets at most 4.\n${CORRECTIONS}\n${SAFETY}`,
  user: `${quote('topic', topic)}\n${quote('entry', text)}`,
});

/**
 * The language is asked twice, as the limit changes its unit with it: words in English, characters
 * in Chinese. The progress goes in as JSON with its field names, so renaming a field of
 * StudyProgress also changes what the model reads.
 */
export const assistantTask = ({
  progress,
  language,
}: Pick<AssistantRequest, 'progress' | 'language'>): string =>
  `You are the study assistant of an app for learning English. Answer in ${language === 'en' ? 'simple English' : 'simplified Chinese'}, whatever language a request from a button is in. Be warm, concrete and short: ${language === 'en' ? 'at most 60 words' : 'at most 120 characters'}, without markdown.
Use the learner's real numbers and words below, and no others. Never invent progress. Explain English words and grammar when asked.
${quote('progress', JSON.stringify(progress))}\n${SAFETY}`;

/**
 * The expected answer is there as a guide to the meaning, not as a text to match, so it gets a
 * mark of its own beside the goal and the learner's words.
 */
export const answerTask = ({ goal, expectedAnswer, answer }: AnswerRequest): Task => ({
  system: `In a story the learner has to reach a goal by what they say. Judge whether the answer reaches it: other words than the expected ones are fine, small mistakes too.
Write the feedback in Chinese, one or two encouraging sentences.\n${CORRECTIONS}\n${SAFETY}`,
  user: `${quote('goal', goal)}\n${quote('expected', expectedAnswer)}\n${quote('answer', answer)}`,
});

/** Belongs after the description of the partner. */
export const adventureRules = ({ objectives }: Pick<AdventureRequest, 'objectives'>): string =>
  `The learner wants to reach these objectives in the conversation:\n${quote('objectives', objectives.join('\n'))}
Give them an occasion for each, one after the other, and never say it for them. An objective is reached once the learner's own words have done what it says; what you say doesn't count.`;

/**
 * Whether the learner was right reaches the model as a single word in the instructions. The
 * request has no field of its own for what the learner answered.
 */
export const exerciseTask = ({ question, isCorrect }: ExerciseRequest): Task => ({
  system: `You explain to a Chinese learner why the right answer of an English exercise is right. The learner's answer was ${isCorrect ? 'right' : 'wrong'}.
Write simple Chinese, two to four sentences: the meaning, the rule or the sound that decides, and what tempts to a wrong answer. Where something was read aloud, say what to mind in reading it. Use only what the exercise says, and no markdown.\n${SAFETY}`,
  user: quote('exercise', JSON.stringify(question)),
});
