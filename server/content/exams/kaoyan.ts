/*
 * Holds the wording and settings of one exam as plain data, with no logic of its own. The papers
 * are two lists of ten English sentences, and each sentence hides one word or phrase among four
 * choices in braces. The gaps ask for collocations, linking words and words that look alike, such
 * as "confined" beside "confirmed" and "conformed". The type import makes the compiler check the
 * shape of the object, not whether a sentence makes sense.
 */
import type { ExamContent } from './authoring';

/**
 * The first choice in each gap is the right one, so sorting the choices would change the answer.
 * In "do more {harm/sorrow/loss/injury} than good" the set phrase settles it, though the other
 * three also name something bad. A gap that opens a sentence has its choices written with a
 * capital, as in "{Far from/Due to/But for/Up to}".
 */
export const KAOYAN: ExamContent = {
  id: 'kaoyan',
  name: 'Postgraduate Exam',
  nameZh: '考研英语',
  description: 'Entrance to graduate school',
  descriptionZh: '研究生入学考试词汇、语法与用法',
  timeLimit: 20,
  library: '考研',
  grammarLevels: [3, 4, 5],
  papers: [
    [
      'The discovery {sheds/spreads/spares/shares} new light on how birds find their way.',
      'With only nine people in the survey, its results should be treated with {caution/auction/option/fraction}.',
      'Most people think that they drive better than others, a {tendency/tenancy/tension/temperature} that has been known for decades.',
      'The number of users doubled, {whereas/whereby/wherever/whether} income hardly changed.',
      'Working from home is no longer a privilege {confined/confirmed/confused/conformed} to a few.',
      'No theory so far can fully {account for/stand for/run for/long for} the strange movement of this planet.',
      'Critics argue that the plan will do more {harm/sorrow/loss/injury} than good.',
      'Mistakes are {inevitable/inaudible/invaluable/incurable} when people work all night without a break.',
      'The author {attributes/contributes/distributes/substitutes} the success of her books to their honest humour.',
      '{Far from/Due to/But for/Up to} solving the problem, the new rule made it worse.',
    ],
    [
      'The plan to cut down the old trees {aroused/arose/rose/arrested} strong protest.',
      'The conclusion is {based/biased/faced/leaned} on interviews with six hundred families.',
      'A high salary alone is not {sufficient/deficient/proficient/magnificent} to keep good teachers.',
      'The two explanations are not mutually {exclusive/extensive/expensive/excessive}: both may be true.',
      'Readers are {inclined/declined/reclined/confined} to believe what they already agree with.',
      'The report fails to {distinguish/extinguish/diminish/vanish} between what people want and what they need.',
      'Sales fell by half; {consequently/conversely/nevertheless/occasionally}, the firm had to close three shops.',
      'Human memory is {subject/object/project/reject} to error, so write things down.',
      'A language dies out when children {cease/seize/ease/lease} to speak it at home.',
      'The factory grew quickly, but at the {expense/expanse/expert/extent} of the clean river beside it.',
    ],
  ],
};
