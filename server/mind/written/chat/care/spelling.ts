import { levenshtein } from '@/data/levenshtein';

import { findWord } from '../../../../dictionary';

/** The few words that must not be missed, however they are spelt. */
const GRAVE =
  'suicide suicidal exist existing disappear disappeared depressed depression hopeless worthless useless meaningless burden goodbye forever nobody lonely funeral cancer divorce divorced bully bullied threaten threatened scared afraid naked touched suffering painful living alive myself kill killed died death pills roof bridge jump sleeping nothing notice father mother grandma grandpa grandmother grandfather hospital everybody everything'.split(
    ' ',
  );
const LONG = 7;

/** "disapear" and "suiside" become what was meant; a word that exists stays. */
export const mendGraveWords = (plain: string): string =>
  plain.replace(/[a-z]{3,}/g, (token) => {
    const meant = GRAVE.find(
      (it) =>
        it[0] === token[0] &&
        levenshtein(token, it) <= (it.length >= LONG && token.length > 5 ? 2 : 1),
    );
    return !meant || meant === token || findWord(token) ? token : meant;
  });
