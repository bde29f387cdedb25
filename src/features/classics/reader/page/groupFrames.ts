import type { ReaderFrame } from '../pagination';

export interface ParagraphGroup {
  paraArrayIdx: number;
  paraDbIndex: number;
  frames: ReaderFrame[];
  /** The paragraph goes on on the next page. */
  endsAtMid: boolean;
}

/** What a page has of each paragraph. */
export function groupFramesByParagraph(frames: readonly ReaderFrame[]): ParagraphGroup[] {
  const groups: ParagraphGroup[] = [];
  for (const frame of frames) {
    const { paraArrayIdx, paraDbIndex } = frame;
    const last = groups.at(-1);
    if (last?.paraArrayIdx === paraArrayIdx) last.frames.push(frame);
    else groups.push({ paraArrayIdx, paraDbIndex, frames: [frame], endsAtMid: false });
  }
  const [end, group] = [frames.at(-1), groups.at(-1)];
  if (group) group.endsAtMid = end?.kind === 'sentence' && !end.isLastInPara;
  return groups;
}
