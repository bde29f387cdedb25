import type { TextProps } from 'react-native';

/** A line of a text as it is laid out: its characters and its place within the text. */
export interface TextLine {
  start: number;
  /** The first character that isn't on it. */
  end: number;
  top: number;
  left: number;
  width: number;
  height: number;
}

/** Has a text tell its lines each time it is laid out; spread the result into its properties. */
export type ReportTextLines = (
  onLines: (lines: TextLine[]) => void,
) => Pick<TextProps, 'onLayout' | 'onTextLayout'>;
