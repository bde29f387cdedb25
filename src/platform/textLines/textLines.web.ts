import type { ReportTextLines, TextLine } from './types';

/** The browser names no lines, but the place of every piece; a word is never cut. */
export const reportTextLines: ReportTextLines = (onLines) => ({
  onLayout({ nativeEvent }) {
    const { target: element } = nativeEvent as unknown as { target: HTMLElement };
    const { top: edge } = element.getBoundingClientRect();
    const pieces = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    const lines: TextLine[] = [];
    let end = 0;
    while (pieces.nextNode()) {
      const piece = pieces.currentNode;
      const start = end;
      end += piece.textContent?.length ?? 0;
      range.selectNodeContents(piece);
      const place = range.getClientRects().item(0);
      const line = lines.at(-1);
      const top = place ? place.top - edge : 0;
      if (line && (!place || top < line.top + place.height / 2)) line.end = end;
      else lines.push({ start, end, top });
    }
    onLines(lines);
  },
});
