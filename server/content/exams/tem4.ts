/*
 * Supplies the sentences and settings of an exam that leans on grammar rather than on rare words.
 * Its two papers hold ten sentences each, and most gaps offer several forms of one verb or phrase.
 * The rest of the sentence has to decide which form fits, since the choices mean nearly the same.
 * It is static data, checked for shape through the imported type.
 */
import type { ExamContent } from './authoring';

/**
 * The right form stands first in each gap, and one small word elsewhere often decides it. "Leo is
 * {the taller/the more tall/as taller/most tall} of the two brothers" needs the comparative
 * because of "two". "Nobody" is negative, so its tag is the positive "can they". Changing such a
 * word can make another choice right.
 */
export const TEM4: ExamContent = {
  id: 'tem4',
  name: 'TEM-4',
  nameZh: '英语专业四级',
  description: 'Test for English Majors, Band 4',
  descriptionZh: '英语专业四级词汇、语法与用法',
  timeLimit: 20,
  library: '专四',
  grammarLevels: [4, 5],
  papers: [
    [
      "It's high time you {started/start/will start/have started} thinking about your future.",
      '{Had it not been/Has it not been/If it is not/It had not been} for the lifeguard, the boy would have drowned.',
      'There is no point {in arguing/of argue/with argue/by arguing} with a parrot.',
      'After a year in Paris she spoke French as {well/good/better/best} as her neighbours.',
      'The manager insisted that everyone {wear/to wear/wearing/worn} a helmet.',
      'Hardly had we sat down {when/that/then/since} the lights went out.',
      'She walked past us without so much {as/like/than/to} a nod.',
      'The more often you speak in public, the {less/least/fewer/little} nervous you will feel.',
      'My grandmother is {anything but/nothing but/all but/none but} shy: she sings on the bus.',
      'The teacher, together with her pupils, {is/are/were/have been} planting a garden.',
    ],
    [
      '{What/That/Which/It} surprised us most was the silence.',
      'The bridge, the length of {which/that/what/it} is nearly two miles, opened last spring.',
      "Nobody in the office can type as fast as Mia, {can they/can't they/can't she/does she}?",
      "You {needn't have bought/needn't buying/mustn't have bought/haven't needed buy} any milk; there was plenty in the fridge.",
      '{Tired as/Tired so/As tired/Tired if} he was, he read his daughter one more story.',
      'I have no objection {to staying/to stay/of staying/for stay} another night.',
      'By the time the fire engine arrived, the neighbours {had put out/have put out/will put out/had been put out} the fire.',
      'Leo is {the taller/the more tall/as taller/most tall} of the two brothers.',
      'The cat was seen {to leave/leave/left/leaves} the kitchen with a sausage.',
      'Not until she got home {did she notice/she noticed/she did notice/had she notice} that she was wearing odd shoes.',
    ],
  ],
};
