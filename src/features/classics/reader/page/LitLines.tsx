import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TextLine } from '@/platform/textLines/types';

const NO_LINES: readonly TextLine[] = [];

/** Keeps where the lines of a text are, so that a text is drawn again only while it's marked. */
export function createLineReport() {
  let lines = NO_LINES;
  let listener = () => {};
  return {
    getLines: () => lines,
    setLines(next: TextLine[]) {
      lines = next;
      listener();
    },
    subscribe(onChange: () => void) {
      listener = onChange;
      return () => {
        listener = () => {};
      };
    },
  };
}

export type LineReport = ReturnType<typeof createLineReport>;

interface Range {
  start: number;
  length: number;
}

/** Which part of each line a range of characters covers, as if all letters were equally wide. */
export function coverLines(lines: readonly TextLine[], { start, length }: Range) {
  return lines.flatMap((line) => {
    const from = Math.max(start, line.start);
    const to = Math.min(start + length, line.end);
    if (from >= to) return [];
    const letter = line.width / Math.max(1, line.end - line.start);
    return [
      {
        top: line.top,
        height: line.height,
        left: line.left + letter * (from - line.start),
        width: letter * (to - from),
      },
    ];
  });
}

/** Colours the ground behind a range of a text; it stands before the text, in the same place. */
export function LitLines({
  report,
  color,
  ...range
}: Range & { report: LineReport; color: string }) {
  const lines = useSyncExternalStore(report.subscribe, report.getLines);
  return coverLines(lines, range).map((place) => (
    <View
      key={place.top}
      pointerEvents="none"
      style={[styles.line, place, { backgroundColor: color }]}
    />
  ));
}

const styles = StyleSheet.create({ line: { position: 'absolute', borderRadius: 2 } });
