/*
 * Supplies an exam of advanced vocabulary: uncommon adjectives, verbs and idioms in two papers of
 * ten sentences. The wrong choices mostly share an ending or a sound with the right one, as
 * "evasive" does with "invasive" and "pervasive", so a vague memory of the word isn't enough. Many
 * sentences carry a second half that explains the missing word. The object only holds data and
 * does nothing when it is loaded.
 */
import type { ExamContent } from './authoring';

/**
 * The answer comes first among the four choices, and the clue must leave the others impossible. In
 * "a masterpiece of {brevity/gravity/cavity/longevity}: it lasted ninety seconds", the part after
 * the colon is what rules out "gravity", so shortening the sentence would leave two good answers.
 * The same goes for "he used every envelope twice", which points to "frugal".
 */
export const TEM8: ExamContent = {
  id: 'tem8',
  name: 'TEM-8',
  nameZh: '英语专业八级',
  description: 'Test for English Majors, Band 8',
  descriptionZh: '英语专业八级词汇、语法与用法',
  timeLimit: 20,
  library: '专八',
  grammarLevels: [4, 5],
  papers: [
    [
      "The minister's answer was {evasive/invasive/pervasive/abrasive}: he talked for ten minutes and said nothing.",
      'The brothers spent years {squabbling/scribbling/scrubbing/squandering} over who should get the piano.',
      'Her praise for the winner was {tinged/tied/tucked/twinned} with envy.',
      'The reviewer was {scathing/soothing/scanty/slippery} about the film and called it two wasted hours.',
      "Don't take his promises at face {value/price/worth/cost}: he breaks most of them.",
      'The truce is {precarious/precocious/gregarious/vicarious}; a single shot could end it.',
      'The recipe has been {handed down/looked down/put down/run down} from mother to daughter for two centuries.',
      'Grandfather was so {frugal/fragile/feudal/futile} that he used every envelope twice.',
      "A second neighbour {corroborated/collaborated/deteriorated/evaporated} the witness's account: she had seen the same man.",
      'Rather than face the scandal, the board tried to sweep it under the {carpet/curtain/ceiling/chimney}.',
    ],
    [
      'He is {fastidious/fallacious/fictitious/felicitous} about his tea: exactly three minutes, never four.',
      'Her speech was a masterpiece of {brevity/gravity/cavity/longevity}: it lasted ninety seconds.',
      'The villagers are {wary/wiry/wavy/worthy} of strangers who promise quick money.',
      'The two accounts {tally/rally/dally/sully} in every detail, so both witnesses are probably honest.',
      "The teacher's enthusiasm was {infectious/infected/infested/inflicted}; soon the whole class was collecting beetles.",
      'The drug {alleviates/elevates/alienates/abbreviates} the pain but does not cure the disease.',
      'The king was a mere {figurehead/spearhead/letterhead/bridgehead}; his uncle took all the decisions.',
      'The airline has lost money for years and is on the {brink/brim/blink/bank} of collapse.',
      'The mayor {reneged/relegated/rejoiced/reiterated} on his promise and cut down the trees after all.',
      'Far from being {complacent/competent/complementary/comparable}, the champion trained harder after every win.',
    ],
  ],
};
