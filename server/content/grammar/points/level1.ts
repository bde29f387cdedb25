import type { PointContent } from '../authoring';
import { adjective_usage } from './adjective_usage';
import { articles_a_an_the } from './articles_a_an_the';
import { basic_sentence_patterns } from './basic_sentence_patterns';
import { be_verb } from './be_verb';
import { comparative_superlative } from './comparative_superlative';
import { countable_uncountable } from './countable_uncountable';
import { imperative } from './imperative';
import { noun_plurals } from './noun_plurals';
import { prepositions_place } from './prepositions_place';
import { prepositions_time } from './prepositions_time';
import { present_continuous } from './present_continuous';
import { questions_formation } from './questions_formation';
import { simple_future } from './simple_future';
import { simple_past } from './simple_past';
import { simple_present } from './simple_present';
import { there_be } from './there_be';

/** By the codes of the catalogue, as are the files. */
export const LEVEL_1: Readonly<Record<string, PointContent>> = {
  be_verb,
  noun_plurals,
  countable_uncountable,
  articles_a_an_the,
  simple_present,
  simple_past,
  present_continuous,
  simple_future,
  adjective_usage,
  comparative_superlative,
  prepositions_time,
  prepositions_place,
  basic_sentence_patterns,
  questions_formation,
  imperative,
  there_be,
};
