import { book as drJekyllAndMrHyde } from './dr-jekyll-and-mr-hyde/book';
import { book as journeyToTheCentreOfTheEarth } from './journey-to-the-centre-of-the-earth/book';
import { book as kingMidas } from './king-midas/book';
import { book as sindbad } from './sindbad/book';
import { book as theCantervilleGhost } from './the-canterville-ghost/book';
import { book as theCountryOfTheBlind } from './the-country-of-the-blind/book';
import { book as theMillionPoundNote } from './the-million-pound-note/book';
import { book as theMusiciansOfBremen } from './the-musicians-of-bremen/book';
import { book as theRedHeadedLeague } from './the-red-headed-league/book';
import type { BookFacts } from './types';

/** The shelf, by the folders' names; in this order within a level. */
export const BOOKS: Readonly<Record<string, BookFacts>> = {
  'the-musicians-of-bremen': theMusiciansOfBremen,
  sindbad,
  'king-midas': kingMidas,
  'the-canterville-ghost': theCantervilleGhost,
  'journey-to-the-centre-of-the-earth': journeyToTheCentreOfTheEarth,
  'the-million-pound-note': theMillionPoundNote,
  'the-red-headed-league': theRedHeadedLeague,
  'the-country-of-the-blind': theCountryOfTheBlind,
  'dr-jekyll-and-mr-hyde': drJekyllAndMrHyde,
};
