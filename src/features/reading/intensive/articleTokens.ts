export interface TextPiece {
  /** Begins the keys of its words, so that no two words of the screen share one. */
  key: string;
  text: string;
  isLit: boolean;
}

/** A text in runs of letters and of white space; joined they give the text back. */
export const splitTokens = (text: string): string[] => text.match(/\s+|\S+/g) ?? [];

/** A paragraph in up to three pieces, with the first place where the sentence stands lit. */
export function splitAtSentence(key: string, text: string, sentence: string | null): TextPiece[] {
  const start = sentence ? text.indexOf(sentence) : -1;
  if (!sentence || start < 0) return [{ key, text, isLit: false }];
  const end = start + sentence.length;
  return [
    { key: `${key}-pre`, text: text.slice(0, start), isLit: false },
    { key: `${key}-hl`, text: text.slice(start, end), isLit: true },
    { key: `${key}-post`, text: text.slice(end), isLit: false },
  ];
}
