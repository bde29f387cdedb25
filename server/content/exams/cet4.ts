/*
 * Defines the CET-4 exam as plain data: its names, its settings and two practice papers of ten
 * sentences. Each sentence has one gap with four options, and the answer is known only by standing
 * first, so reordering the options changes the answer.
 */
import type { ExamContent } from './authoring';

/**
 * Options are divided by slashes and may contain spaces, as in {keep up with/put up with/come up
 * with/get away with}, so an option cannot itself contain a slash. The rest of the sentence has to
 * rule out the wrong ones: "turn up the music" is good English, and only the sleeping baby makes
 * "turn down" the answer. Likewise "of finishing" admits capable but not able.
 */
export const CET4: ExamContent = {
  id: 'cet4',
  name: 'CET-4',
  nameZh: '大学英语四级',
  description: 'College English Test, Band 4',
  descriptionZh: '大学英语四级词汇、语法与用法',
  timeLimit: 20,
  library: '四级',
  grammarLevels: [2, 3],
  papers: [
    [
      'The library will stay open until midnight {during/while/among/since} the exam weeks.',
      'She {applied/replied/approved/supplied} for a part-time job at the campus bookshop.',
      'Slow down, please! My legs are too short to {keep up with/put up with/come up with/get away with} you.',
      'Online courses are popular because students can learn at their own {pace/space/step/race}.',
      'In spite of the heavy snow, the train arrived {on schedule/on purpose/on average/on sale}.',
      'It took her two weeks to {recover/suffer/result/differ} from the flu.',
      'The {cost/money/worth/bill} of living in big cities keeps rising.',
      'We had to {put off/put on/put out/put up} the picnic because of the storm.',
      'Check the date first: not everything you read online is {reliable/comfortable/capable/regular}.',
      'My headphones stopped working after a day, so the shop {replaced/reminded/remained/reduced} them free of charge.',
    ],
    [
      'Could you {turn down/turn up/turn into/turn out} the music? The baby has just fallen asleep.',
      'Tom is {capable/able/possible/likely} of finishing the whole project alone.',
      'The last bus had left, so we had no {choice/chance/reason/matter} but to walk home.',
      "You can borrow my camera {as long as/as far as/as well as/as soon as} you don't drop it.",
      'Regular exercise has a good {effect/affect/effort/offer} on your sleep.',
      "The twins look so much alike that I can't {tell/take/say/talk} them apart.",
      'The town is {famous/familiar/fond/full} for its hot springs.',
      'She saved money every month {in order to/in addition to/in spite of/in front of} study abroad.',
      'Please {fill in/find out/give in/break in} this form and hand it to the nurse.',
      'There was so much {traffic/vehicle/journey/driver} on the bridge that we were an hour late.',
    ],
  ],
};
