/*
 * Adds up the lengths of the lines to find where each begins: "ab " and "cd" become 0 to 3 and 3
 * to 5.
 */
import type { ReportTextLines, TextLine } from './types';

export const reportTextLines: ReportTextLines = (onLines) => ({
  onTextLayout({ nativeEvent }) {
    let end = 0;
    onLines(
      nativeEvent.lines.map(({ text, x, y, width, height }): TextLine => {
        const start = end;
        end += text.length;
        return { start, end, top: y, left: x, width, height };
      }),
    );
  },
});
