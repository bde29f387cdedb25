/*
 * Supplies grammar gap-fill exercises, each with an English sentence, four options, the right one
 * repeated as the answer, and a short reason in Chinese. As the entries have no type or id, the
 * kind and a prefix are passed to numberItems with them.
 */
import { numberItems } from '../numberItems';

/**
 * Each sentence holds exactly one gap, typed as five underscores, and the answer must equal one
 * option exactly. In the first entry, putting goes into the gap gives 'She goes to work by bike
 * every day.' An answer may be longer than one word, as in 'will stay', and its place among the
 * options varies. The explanation names the rule that decides the case, so it has to change along
 * with the answer.
 */
export const fillBlank = numberItems('fill_blank', 'fb', [
  {
    sentence: 'She _____ to work by bike every day.',
    options: ['going', 'goes', 'gone', 'go'],
    answer: 'goes',
    explanation: '主语 she 是第三人称单数，动词用 goes。',
  },
  {
    sentence: 'I have lived here _____ 2019.',
    options: ['until', 'since', 'at', 'for'],
    answer: 'since',
    explanation: '从过去某个时间点持续到现在，用 since。',
  },
  {
    sentence: "There isn't _____ milk in the fridge.",
    options: ['a', 'many', 'some', 'any'],
    answer: 'any',
    explanation: '否定句中，不可数名词前用 any。',
  },
  {
    sentence: 'This is the _____ pizza I have ever eaten.',
    options: ['best', 'well', 'better', 'good'],
    answer: 'best',
    explanation: '与以往吃过的所有披萨相比，用最高级 best。',
  },
  {
    sentence: 'He was _____ when the phone rang.',
    options: ['sleeps', 'sleep', 'sleeping', 'slept'],
    answer: 'sleeping',
    explanation: '电话响时动作正在进行，用过去进行时。',
  },
  {
    sentence: 'If it rains tomorrow, we _____ at home.',
    options: ['staying', 'stayed', 'have stayed', 'will stay'],
    answer: 'will stay',
    explanation: 'if 从句用一般现在时，主句用 will 表示将来。',
  },
  {
    sentence: 'The cake was _____ by my grandmother.',
    options: ['make', 'making', 'made', 'makes'],
    answer: 'made',
    explanation: '蛋糕是被做出来的，被动语态用过去分词。',
  },
  {
    sentence: 'She is good _____ playing the guitar.',
    options: ['at', 'with', 'on', 'of'],
    answer: 'at',
    explanation: 'be good at 表示“擅长”，后面接动名词。',
  },
  {
    sentence: 'He is the boy _____ won the race.',
    options: ['which', 'who', 'whose', 'where'],
    answer: 'who',
    explanation: '先行词是人，在从句中作主语，用 who。',
  },
  {
    sentence: "I'm looking forward to _____ you again.",
    options: ['seeing', 'see', 'saw', 'seen'],
    answer: 'seeing',
    explanation: 'look forward to 中的 to 是介词，后面接动名词。',
  },
]);
