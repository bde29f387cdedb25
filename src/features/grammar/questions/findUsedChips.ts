/**
 * Which words of a bank lie in the answer. Words are told apart by their text alone: of two equal ones the
 * earlier counts as used first, whichever was tapped.
 */
export function findUsedChips(bank: readonly string[], placed: readonly string[]): boolean[] {
  const left = [...placed];
  return bank.map((word) => {
    const at = left.indexOf(word);
    if (at >= 0) left.splice(at, 1);
    return at >= 0;
  });
}
