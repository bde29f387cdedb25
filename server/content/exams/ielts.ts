/*
 * Defines the IELTS exam: two papers of ten sentences, several of them in the language of charts
 * and surveys, such as rose steadily, reached a peak and the proportion of women. As in the other
 * exams, each gap lists four options and the first is the answer.
 */
import type { ExamContent } from './authoring';

/**
 * Words next to a gap must not give the answer away. After "only an" the options are estimate,
 * estate, escape and essence, which all begin with a vowel; after "reached a" they are peak, pile,
 * pole and pack, which all begin with a consonant. A replacement option should keep to this, or
 * the article alone would rule it out.
 */
export const IELTS: ExamContent = {
  id: 'ielts',
  name: 'IELTS',
  nameZh: '雅思',
  description: 'English for study and life abroad',
  descriptionZh: '留学与海外生活英语',
  timeLimit: 20,
  library: '雅思',
  grammarLevels: [3, 4],
  papers: [
    [
      'The number of cyclists rose {steadily/sturdily/wearily/greedily} between 2010 and 2020.',
      "If nothing is broken, you'll get your {deposit/disposal/profit/debt} back when you move out of the flat.",
      'House prices reached a {peak/pile/pole/pack} in 2007 and have fallen ever since.',
      'The {proportion/promotion/proposal/profession} of women among the pilots rose from a tenth to a third.',
      'Please {notify/notice/note/announce} the college office if you change your address.',
      'All visitors are {required/inquired/acquired/reserved} to sign in at the front desk.',
      "Before we choose a plan, let's weigh up the {pros and cons/odds and ends/hide and seek/salt and pepper} of each.",
      'Wind and sunlight are {renewable/refundable/removable/reversible} sources of energy.',
      'During the rush hour the underground is so {overcrowded/overcooked/overgrown/overjoyed} that I prefer to walk.',
      'The survey was {carried out/carried away/given away/worn out} by phone.',
    ],
    [
      'Lunch is {included/concluded/intruded/induced} in the price of the tour.',
      'The south built forty schools. By {contrast/content/contract/context}, the north built only three.',
      'This course is {aimed/tied/shot/thrown} at adults who have never learned to swim.',
      'Parking on the campus is {restricted/resigned/resisted/rescued} to staff with a permit.',
      'The old mill has been {converted/convinced/conveyed/converged} into twelve flats.',
      'Several studies have found a clear {link/lack/luck/lock} between sleep and memory.',
      'Students can {enrol/enclose/enlarge/entitle} on the course until Friday.',
      'In the desert, water is too {scarce/scared/steep/sharp} to be wasted.',
      'The figure for 2050 is only an {estimate/estate/escape/essence}, as nobody can see into the future.',
      'The talk will be {followed/chased/copied/obeyed} by a short discussion.',
    ],
  ],
};
