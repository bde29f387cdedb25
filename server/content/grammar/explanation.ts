/*
 * Turns a grammar point as it is written into two forms for the learner: named sections to show
 * and a plain text to speak. Both read the same content without changing it.
 */
import type { GrammarSections } from '@/api/grammar';

import type { PointContent } from './authoring';

/**
 * The stars mark the highlight: "I *am* here" splits into three parts, the second being "am", and
 * is shown without stars. Just the first starred stretch is highlighted.
 */
export const toSections = (content: PointContent): GrammarSections => ({
  definition: content.definition,
  structure: content.structure,
  usages: content.usages.map(([title, description, exampleEn, exampleCn]) => ({
    title,
    description,
    exampleEn,
    exampleCn,
  })),
  examples: content.examples.map(([en, cn]) => ({
    en: en.replaceAll('*', ''),
    cn,
    highlight: en.split('*')[1],
  })),
  commonErrors: content.rules.map(({ wrong, correct, rule }) => ({
    wrong,
    correct,
    explanation: rule,
  })),
  tips: [...content.tips],
});

/** What a teacher would say aloud: the rule, its uses with an example each, and the tips. */
export const toSpokenText = ({ definition, usages, tips }: PointContent): string =>
  [
    definition,
    ...usages.map(([title, description, en]) => `${title}。${description}\n${en}`),
    ...tips,
  ].join('\n');
