import type { ArticleContent } from '../content/articles';
import soundTimes from '../content/soundTimes.json';
import { engineThread } from '../speech/engineThread';
import { join, SAMPLE_RATE } from '../speech/samples';
import { chooseVoice, speak } from '../speech/voices';
import { splitSentences } from './sentences';

export interface Passage {
  paragraphIndex: number;
  /** Lit while the passage is heard, as it stands in the paragraph; none for a general remark. */
  sentence?: string;
  spoken: string;
}

export type RecordingKind = 'text' | 'lesson';

const PAUSE = 0.3 * SAMPLE_RATE;
const PACE = { beginner: 0.8, intermediate: 0.9, advanced: 1 };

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

/** The passages one after the other, and the sample with which each begins. */
export async function record(article: ArticleContent, kind: RecordingKind) {
  const voice = kind === 'text' ? chooseVoice('', PACE[article.level]) : chooseVoice('taozi');
  const parts: Int16Array[] = [];
  const starts: number[] = [];
  let length = 0;
  for (const { spoken } of listPassages(article, kind)) {
    starts.push(length);
    for await (const sound of speak(spoken, voice)) parts.push(sound);
    parts.push(new Int16Array(PAUSE));
    length = parts.reduce((sum, part) => sum + part.length, 0);
  }
  return { samples: join(parts), starts };
}

const recordings = new Map<string, Promise<Buffer>>();

/** Made when somebody first wants to hear it: all together they would fill many megabytes. */
export function getRecording(article: ArticleContent, kind: RecordingKind): Promise<Buffer> {
  const key = `${article.id} ${kind}`;
  let recording = recordings.get(key);
  if (!recording) {
    recording = record(article, kind)
      .then(({ samples }) => engineThread.encodeMp3(samples))
      .then((mp3) => Buffer.from(mp3));
    recordings.set(key, recording);
    recording.catch(() => recordings.delete(key));
  }
  return recording;
}
