/*
 * Supplies ten English sentences with one word singled out, and three Chinese meanings to choose
 * from for that word. The list goes to numberItems under the type name 'read_respond' and the
 * prefix 'rr'.
 */
import { numberItems } from '../numberItems';

/**
 * highlightWord occurs exactly once in its sentence, in the same spelling and case, so a plain
 * text search finds it without doubt. answer repeats one of the options exactly. Several wrong
 * options are real meanings of the word in other contexts: 'current' can also be 电流 or 目前的, and
 * only 'in this river' makes 水流 right. Changing a sentence can therefore change which option is
 * correct.
 */
export const readRespond = numberItems('read_respond', 'rr', [
  {
    sentence: 'The waiter was so patient with our noisy children.',
    highlightWord: 'patient',
    options: ['粗心的', '生病的', '有耐心的'],
    answer: '有耐心的',
  },
  {
    sentence: "I can't find the address of the new swimming club.",
    highlightWord: 'address',
    options: ['演讲', '电话号码', '地址'],
    answer: '地址',
  },
  {
    sentence: 'The current in this river is too strong for kids.',
    highlightWord: 'current',
    options: ['水流', '电流', '目前的'],
    answer: '水流',
  },
  {
    sentence: 'She wants to improve her English before the trip.',
    highlightWord: 'improve',
    options: ['证明', '提高', '使用'],
    answer: '提高',
  },
  {
    sentence: 'The kids were exhausted after the long bike ride.',
    highlightWord: 'exhausted',
    options: ['筋疲力尽的', '非常兴奋的', '十分饥饿的'],
    answer: '筋疲力尽的',
  },
  {
    sentence: 'We had to postpone the picnic because of the storm.',
    highlightWord: 'postpone',
    options: ['推迟', '准备', '取消'],
    answer: '推迟',
  },
  {
    sentence: 'The subject of her talk was how to save water.',
    highlightWord: 'subject',
    options: ['主语', '学科', '主题'],
    answer: '主题',
  },
  {
    sentence: 'My uncle is a reliable driver who is never late.',
    highlightWord: 'reliable',
    options: ['有名的', '可靠的', '粗心的'],
    answer: '可靠的',
  },
  {
    sentence: 'The company will present its new phone next Monday.',
    highlightWord: 'present',
    options: ['出席', '展示', '赠送'],
    answer: '展示',
  },
  {
    sentence: 'He was confident that he would pass the exam.',
    highlightWord: 'confident',
    options: ['有信心的', '担心的', '惊讶的'],
    answer: '有信心的',
  },
]);
