import type { ClassicsParagraph } from '@/api/classics';

export type ReadMode = 'original' | 'bilingual' | 'chinese';

interface FrameTexts {
  /** The paragraph's place in the chapter's list; within the reader everything names it so. */
  paraArrayIdx: number;
  /** The paragraph's own number, for saved positions. */
  paraDbIndex: number;
  enText: string;
  zhText: string | null | undefined;
}

export interface SentenceFrame extends FrameTexts {
  kind: 'sentence';
  sentIdx: number;
  sentenceCountInPara: number;
  isFirstInPara: boolean;
  isLastInPara: boolean;
}

/** What is never cut: a sentence, or a paragraph that has no list of sentences. */
export type ReaderFrame = SentenceFrame | (FrameTexts & { kind: 'paragraph' });

export interface ReaderPage {
  pageIndex: number;
  /** At least one. */
  frames: ReaderFrame[];
  startParaArrayIdx: number;
  endParaArrayIdx: number;
}

/** Room for the chapter's heading. */
const HEADING_HEIGHT = 80;

export const expandToFrames = (paragraphs: readonly ClassicsParagraph[]): ReaderFrame[] =>
  paragraphs.flatMap((paragraph, paraArrayIdx): ReaderFrame[] => {
    const { index: paraDbIndex, text, translationZh, englishSentences } = paragraph;
    const place = { paraArrayIdx, paraDbIndex };
    if (!Array.isArray(englishSentences) || englishSentences.length === 0)
      return [{ kind: 'paragraph', ...place, enText: text, zhText: translationZh }];
    const translations = Array.isArray(paragraph.sentenceTranslations)
      ? paragraph.sentenceTranslations
      : [];
    return englishSentences.map((enText, sentIdx) => ({
      kind: 'sentence',
      ...place,
      enText,
      zhText: translations[sentIdx] ?? null,
      sentIdx,
      sentenceCountInPara: englishSentences.length,
      isFirstInPara: sentIdx === 0,
      isLastInPara: sentIdx === englishSentences.length - 1,
    }));
  });

const countLines = (text: string | null | undefined, charactersPerLine: number): number =>
  Math.max(1, Math.ceil((text?.length ?? 0) / charactersPerLine));

/** How high a frame will be, without measuring it: a chapter is cut into pages before any of it is drawn. */
export function estimateFrameHeight(frame: ReaderFrame, readMode: ReadMode, width: number): number {
  const english = countLines(frame.enText, Math.max(20, Math.floor(width / 8.5)));
  const chinese = countLines(frame.zhText, Math.max(10, Math.floor(width / 16)));
  const endsParagraph = frame.kind === 'paragraph' || frame.isLastInPara;
  if (readMode === 'original') return english * 30 + (endsParagraph ? 16 : 0);
  if (readMode === 'chinese') return chinese * 30 + (endsParagraph ? 16 : 0);
  if (frame.kind === 'paragraph') return english * 30 + chinese * 24 + 32;
  return english * 28 + chinese * 22 + 8 + (endsParagraph ? 32 : 0);
}

export function paginate(
  frames: readonly ReaderFrame[],
  readMode: ReadMode,
  pageHeight: number,
  width: number,
): ReaderPage[] {
  const pages: ReaderPage[] = [];
  let room = pageHeight - HEADING_HEIGHT;
  for (const frame of frames) {
    const height = estimateFrameHeight(frame, readMode, width);
    const page = pages.at(-1);
    if (page && height <= room) {
      page.frames.push(frame);
      page.endParaArrayIdx = frame.paraArrayIdx;
      room -= height;
      continue;
    }
    if (page) room = pageHeight;
    room -= height;
    pages.push({
      pageIndex: pages.length,
      frames: [frame],
      startParaArrayIdx: frame.paraArrayIdx,
      endParaArrayIdx: frame.paraArrayIdx,
    });
  }
  return pages;
}

/** The page on which a paragraph begins; the last one for a paragraph that isn't there. */
export function findPageIndexForPara(pages: readonly ReaderPage[], paraArrayIdx: number): number {
  const page = pages.find(
    ({ startParaArrayIdx, endParaArrayIdx }) =>
      startParaArrayIdx <= paraArrayIdx && paraArrayIdx <= endParaArrayIdx,
  );
  return (page ?? pages.at(-1))?.pageIndex ?? 0;
}

/** The page of a sentence, by its places; of its paragraph where no page has it. */
export function findPageIndexForSentence(
  pages: readonly ReaderPage[],
  paraArrayIdx: number,
  sentIdx: number,
): number {
  const page = pages.find(({ frames }) =>
    frames.some(
      (frame) =>
        frame.paraArrayIdx === paraArrayIdx &&
        (frame.kind === 'paragraph' || frame.sentIdx === sentIdx),
    ),
  );
  return page?.pageIndex ?? findPageIndexForPara(pages, paraArrayIdx);
}
