/*
 * Walks through the text nodes in reading order and gathers them into lines by their height on the
 * page. Places are taken relative to the element, offsets by adding up lengths.
 */
import type { ReportTextLines, TextLine } from './types';

/** The browser names no lines, but the place of every piece; a word is never cut. */
export const reportTextLines: ReportTextLines = (onLines) => ({
  onLayout({ nativeEvent }) {
    const { target: element } = nativeEvent as unknown as { target: HTMLElement };
    const edge = element.getBoundingClientRect();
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
      // A piece joins the line unless its top lies half its height or more below the line's: with
      // height 20 and a line at 0, top 4 joins and top 24 begins a new one. A piece without a box
      // joins too.
      if (line && (!place || place.top - edge.top < line.top + place.height / 2)) {
        line.end = end;
        if (place) line.width = Math.max(line.width, place.right - edge.left - line.left);
      } else
        lines.push({
          ...{ start, end, top: (place?.top ?? edge.top) - edge.top },
          left: (place?.left ?? edge.left) - edge.left,
          width: place?.width ?? 0,
          height: place?.height ?? 0,
        });
    }
    onLines(lines);
  },
});
