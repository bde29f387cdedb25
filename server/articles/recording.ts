import type { ArticleContent } from '../content/articles';
import soundTimes from '../content/soundTimes.json';
import { engineThread } from '../speech/engineThread';
import { keepSounds } from '../speech/keepSounds';
import { join, SAMPLE_RATE } from '../speech/samples';
import { chooseVoice, PACE, speak } from '../speech/voices';
import { splitSentences } from './sentences';

export interface Passage {
  paragraphIndex: number;
  /** Lit while the passage is heard, as it stands in the paragraph; none for a general remark. */
  sentence?: string;
  spoken: string;
}

export type RecordingKind = 'text' | 'lesson';

const PAUSE = 0.3 * SAMPLE_RATE;

const listSentences = ({ paragraphs }: ArticleContent): Passage[] =>
  paragraphs.flatMap(([en], paragraphIndex) =>
    splitSentences(en).map((sentence) => ({ paragraphIndex, sentence, spoken: sentence })),
  );

export function listPassages(article: ArticleContent, kind: RecordingKind): Passage[] {
  const sentences = listSentences(article);
  if (kind === 'text') return sentences;
  return (article.study?.lesson ?? []).map(([quotation, comment]) => {
    const about = quotation
      ? sentences.find(({ spoken }) => spoken.includes(quotation))
      : undefined;
    return {
      paragraphIndex: about?.paragraphIndex ?? 0,
      sentence: about?.sentence,
      spoken: comment,
    };
  });
}

/** Where the passages begin, in milliseconds, as `tools/soundTimes` measured it. */
export const getStartTimes = ({ id }: ArticleContent, kind: RecordingKind): number[] =>
  ((soundTimes as Partial<Record<string, string>>)[`${id} ${kind}`] ?? '').split(' ').map(Number);

/**
 * The passages one after the other, and the sample with which each begins. With a schedule the pauses make up for
 * a voice that takes a little more or less time than when it was measured.
 */
export async function record(
  article: ArticleContent,
  kind: RecordingKind,
  schedule?: readonly number[],
) {
  const voice = kind === 'text' ? chooseVoice('', PACE[article.level]) : chooseVoice('taozi');
  const parts: Int16Array[] = [];
  const starts: number[] = [];
  let length = 0;
  const add = (part: Int16Array) => {
    parts.push(part);
    length += part.length;
  };
  for (const [i, { spoken }] of listPassages(article, kind).entries()) {
    const startMs = schedule?.[i];
    const start = startMs === undefined ? length + PAUSE : (startMs / 1000) * SAMPLE_RATE;
    if (i > 0) add(new Int16Array(Math.max(0, start - length)));
    starts.push(length);
    for await (const sound of speak(spoken, voice)) add(sound);
  }
  return { samples: join(parts), starts };
}

const keepRecordings = (kind: RecordingKind) =>
  keepSounds(async (article: ArticleContent) => {
    const { samples } = await record(article, kind, getStartTimes(article, kind));
    return Buffer.from(await engineThread.encodeMp3(samples));
  });

/** Made when somebody first wants to hear it: all together they would fill many megabytes. */
export const recordings = { text: keepRecordings('text'), lesson: keepRecordings('lesson') };
