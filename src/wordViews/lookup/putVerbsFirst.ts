/** Of "booked" the meanings of the verb come first, not those of the noun "book". */
export function putVerbsFirst<Meaning extends { pos: string | null }>(
  meanings: readonly Meaning[],
  text: string,
  word: string,
): readonly Meaning[] {
  if (text === word.toLowerCase() || !/(?:ed|ing)$/.test(text)) return meanings;
  const isVerb = ({ pos }: Meaning) => !!pos?.startsWith('v');
  return [...meanings.filter(isVerb), ...meanings.filter((meaning) => !isVerb(meaning))];
}
