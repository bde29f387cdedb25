import type { AssessedWord } from '@/api';

/** One word of the text that was to be read. */
export interface AlignedWord {
  /** As the text writes it. */
  word: string;
  accuracyScore: number;
  /** "Omission" when it wasn't spoken. */
  errorType: NonNullable<AssessedWord['errorType']>;
}

const WORDS = /[\w'’]+/g;

const normalize = (word: string) =>
  word
    .toLowerCase()
    .replaceAll('’', "'")
    .replace(/[^a-z']/g, '');

/** Gives every word of a text the assessment of the spoken word that stands for it. */
export function alignSpokenToReference(
  referenceText: string,
  assessed: readonly AssessedWord[],
): AlignedWord[] {
  const reference = referenceText.match(WORDS) ?? [];
  const spoken = assessed.filter(({ errorType }) => errorType !== 'Insertion');
  const partners = reference.length === spoken.length ? spoken : findPartners(reference, spoken);
  return reference.map((word, i) => {
    const partner = partners[i];
    if (!partner) return { word, accuracyScore: 0, errorType: 'Omission' };
    return { word, accuracyScore: partner.accuracyScore, errorType: partner.errorType || 'None' };
  });
}

/** By the fewest words that have to be skipped or taken for another; of equal ways the latest partner. */
function findPartners(
  reference: readonly string[],
  spoken: readonly AssessedWord[],
): (AssessedWord | undefined)[] {
  const wanted = reference.map(normalize);
  const heard = spoken.map(({ word }) => normalize(word));
  const steps: ('pair' | 'skipReference' | 'skipSpoken')[][] = [];
  let above = [0, ...heard.map((_, j) => j + 1)];
  for (const [i, word] of wanted.entries()) {
    const row = [i + 1];
    steps.push(
      heard.map((other, j) => {
        const pair = above[j]! + (word === other ? 0 : 1);
        const skipReference = above[j + 1]! + 1;
        const skipSpoken = row[j]! + 1;
        row.push(Math.min(pair, skipReference, skipSpoken));
        if (pair <= skipReference && pair <= skipSpoken) return 'pair';
        return skipReference <= skipSpoken ? 'skipReference' : 'skipSpoken';
      }),
    );
    above = row;
  }

  const partners: (AssessedWord | undefined)[] = reference.map(() => undefined);
  let [i, j] = [reference.length - 1, spoken.length - 1];
  while (i >= 0 && j >= 0) {
    const step = steps[i]![j];
    if (step === 'pair') partners[i] = spoken[j];
    if (step !== 'skipSpoken') i -= 1;
    if (step !== 'skipReference') j -= 1;
  }
  return partners;
}
