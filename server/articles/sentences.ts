/** A full stop after a title, or one that small letters follow, ends no sentence. */
const SENTENCE_END = /(?<=[.!?]["”’)]?)(?<!\b(?:Mrs?|Ms|Dr|St)\.)\s+(?=["“‘(]?[A-Z0-9])/;

export const splitSentences = (text: string): string[] => text.split(SENTENCE_END);
