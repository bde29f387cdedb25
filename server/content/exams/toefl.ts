/*
 * Supplies an exam built on the topics of lectures and campus life: animals, geology, physics,
 * history, libraries and courses. Its two papers of ten sentences each test general academic verbs
 * and adjectives. The choices in a gap share a part of speech, so grammar alone rarely gives the
 * answer and the sense of the sentence has to. Like any plain constant, it is built once when the
 * module loads.
 */
import type { ExamContent } from './authoring';

/**
 * The first of the four choices is right, and the facts in the sentence support it. "Ice is less
 * {dense/tense/intense/immense} than water" is settled by "which is why it floats". Where a
 * phrasal verb is asked for, the particle may stay the same while the verb changes, as in "{date
 * back/fall back/hold back/step back}", so the whole phrase has to be weighed.
 */
export const TOEFL: ExamContent = {
  id: 'toefl',
  name: 'TOEFL',
  nameZh: '托福',
  description: 'English for campus life',
  descriptionZh: '课堂与校园学术英语',
  timeLimit: 20,
  library: '托福',
  grammarLevels: [3, 4, 5],
  papers: [
    [
      'Coral reefs {provide/prevent/pretend/persuade} shelter for thousands of kinds of fish.',
      'The ancient city was {abandoned/abundant/applauded/abbreviated} after its wells ran dry.',
      'Bats {navigate/negotiate/nominate/narrate} in the dark by listening to echoes.',
      'The two metals {expand/expend/explore/expire} at different speeds, so the strip bends when it is heated.',
      'Volcanic soil is {fertile/futile/fragile/hostile}, so farmers return even after an eruption.',
      'Students who help with the experiment will get extra {credit/debt/creed/crust} for the course.',
      'The desert fox has large ears, which {release/relate/rehearse/reply} heat and keep it cool.',
      'Ice is less {dense/tense/intense/immense} than water, which is why it floats.',
      'These fossils {date back/fall back/hold back/step back} to a time before the first flowers.',
      "The professor {assigned/resigned/accused/astonished} two chapters to read before Monday's class.",
    ],
    [
      'Some plants {thrive/thrill/throb/threaten} in salty soil where others would die.',
      'The bird shows its bright feathers to {attract/contract/extract/subtract} a mate.',
      'Early settlers had to {cope/hope/rope/scope} with long winters and poor food.',
      'Tides are {caused/paused/composed/closed} mainly by the pull of the moon.',
      'The new telescope allowed astronomers to {observe/obtain/obey/oblige} stars that no eye had ever seen.',
      'An octopus can change its colour to {blend in/break in/fill in/give in} with the rocks around it.',
      "The painter's late works {differ/defer/offer/refer} greatly from her early ones.",
      "This library book is two weeks {overdue/overhead/overseas/overweight}, so you'll have to pay a fine.",
      'Penicillin was discovered by {accident/incident/occasion/evidence}: mould had grown on a forgotten dish.',
      'Without trees to hold the soil, hillsides quickly {erode/explode/evolve/erupt} in heavy rain.',
    ],
  ],
};
