/*
 * Defines the CET-6 exam in the same form as CET-4, with harder words and grammar levels 3 and 4
 * instead of 2 and 3. Both papers keep to ten sentences with one gap of four options, the right
 * one first.
 */
import type { ExamContent } from './authoring';

/**
 * Wrong options often fit the grammar and fail only on meaning, so the context must stay when a
 * sentence is edited. In "in {danger/charge/favour/terms} of falling down" each option can stand
 * between in and of, but a barn after a storm leaves only danger. The library is a plain string,
 * so the compiler will not notice a misspelt name.
 */
export const CET6: ExamContent = {
  id: 'cet6',
  name: 'CET-6',
  nameZh: '大学英语六级',
  description: 'College English Test, Band 6',
  descriptionZh: '大学英语六级词汇、语法与用法',
  timeLimit: 20,
  library: '六级',
  grammarLevels: [3, 4],
  papers: [
    [
      'After a long night, both sides {reached/arrived/touched/landed} an agreement on the new budget.',
      'His explanation was so {vague/vast/vain/valid} that nobody knew what to do next.',
      'After the storm, the old barn was in {danger/charge/favour/terms} of falling down.',
      'The island has no bridge and is {accessible/acceptable/accountable/adjustable} only by boat.',
      'The company had to {lay off/give off/show off/set off} two hundred workers when its sales collapsed.',
      'Nobody knows yet what {triggered/trembled/tempted/transferred} the landslide.',
      'The flat is tiny, but the wonderful view {makes up for/puts up with/looks down on/runs out of} that.',
      "The doctor's advice was {straightforward/heartbroken/overcrowded/left-handed}: eat less and walk more.",
      'Many villagers were {reluctant/relevant/redundant/relative} to leave their homes, although the water was rising.',
      'In the long {run/way/time/road}, cheap shoes often cost more than good ones.',
    ],
    [
      "The driver's story was not {consistent/constant/considerate/continuous} with the video from the shop.",
      'The new law will come into {effect/affect/result/fact} on the first of May.',
      'Our guide has a good {command/demand/comment/commitment} of three foreign languages.',
      'The lecture was so {tedious/tender/tense/tempting} that half of the audience fell asleep.',
      'Wild bees play a {vital/vivid/visual/verbal} role in growing fruit.',
      "We can't {rule out/rule over/carry out/run out} the possibility of rain, so bring a coat.",
      'Children under six travel free, {provided/despite/whereas/lest} an adult is with them.',
      'The engineer found a dangerous {flaw/flow/flame/flock} in the design of the bridge.',
      'After ten years in Shanghai, he found it hard to {adapt/adopt/adore/adjoin} to the quiet life of his village.',
      'The animal shelter relies {heavily/heartily/hardly/steeply} on small gifts from ordinary people.',
    ],
  ],
};
