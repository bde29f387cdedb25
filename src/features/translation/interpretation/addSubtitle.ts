/*
 * Folds one server frame into the subtitle list without mutating it: a start frame appends a
 * segment, text frames rewrite the newest one, and other types hand back the same array. Callers
 * can therefore compare references to see whether anything changed.
 */
import type { SubtitleSegment } from '@/services/interpretationRecordService';

import type { InterpretationFrame } from './types';

/** The subtitles after a frame of the server; the same list when it changes none. */
export function addSubtitle(
  segments: readonly SubtitleSegment[],
  { type, text = '', startTime, endTime, speakerChanged }: InterpretationFrame,
): readonly SubtitleSegment[] {
  // A text that arrives before any start frame has no segment to go to and is dropped.
  const change = (fields: Partial<SubtitleSegment>) => {
    const newest = segments.at(-1);
    return newest ? [...segments.slice(0, -1), { ...newest, ...fields }] : segments;
  };
  switch (type) {
    case 'sourceSubtitleStart':
      // Ids come from the length, so after two segments the next is 'seg-3'; they stay unique
      // because segments are only appended.
      return [
        ...segments,
        {
          id: `seg-${segments.length + 1}`,
          ...{ sourceText: '', translatedText: '', isFinal: false },
          ...{ startTime, speakerChanged },
        },
      ];
    case 'sourceSubtitle':
      // The text replaces what was there: 'Go' followed by 'Good morning' leaves 'Good morning'.
      return change({ sourceText: text });
    case 'sourceSubtitleEnd':
      return change({ sourceText: text, endTime });
    case 'translationSubtitle':
      return change({ translatedText: text });
    case 'translationSubtitleEnd':
      // Only the end of the translation makes a segment final; the end of the source text does
      // not.
      return change({ translatedText: text, isFinal: true });
    default:
      return segments;
  }
}
