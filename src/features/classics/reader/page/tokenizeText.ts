export interface TextToken {
  token: string;
  start: number;
  /** The first character that isn't in it. */
  end: number;
}

/** Cuts a text into words, with the marks that touch them, and the white space between them. */
export function tokenizeText(text: string): TextToken[] {
  let end = 0;
  return text.split(/(\s+)/).map((token) => {
    const start = end;
    end += token.length;
    return { token, start, end };
  });
}
