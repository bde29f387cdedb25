import { writeFileSync } from 'node:fs';
import path from 'node:path';

import { record, type RecordingKind } from '../../server/articles/recording';
import { ARTICLES } from '../../server/content/articles';
import { LISTENING } from '../../server/content/listening';
import { durationMs, SAMPLE_RATE } from '../../server/speech/samples';
import { chooseVoice, speak } from '../../server/speech/voices';

const FILE = path.join(__dirname, '../../server/content/soundTimes.json');
/** That of the application's streamed speech. */
const LISTENING_PACE = 1.1;

/**
 * Measures when each sentence of an article is heard, and how long the texts for listening are. Run it after a
 * change of texts or voices.
 */
async function main() {
  const times: Record<string, string> = {};
  for (const article of ARTICLES.filter(({ study }) => study))
    for (const kind of ['text', 'lesson'] satisfies RecordingKind[]) {
      const { starts } = await record(article, kind);
      times[`${article.id} ${kind}`] = starts
        .map((start) => Math.round((start / SAMPLE_RATE) * 1000))
        .join(' ');
    }
  for (const { id, sentences } of LISTENING) {
    let length = 0;
    const text = sentences.map(([en]) => en).join(' ');
    for await (const sound of speak(text, chooseVoice('', LISTENING_PACE)))
      length += durationMs(sound);
    times[`${id} all`] = String(Math.round(length));
  }
  writeFileSync(FILE, `${JSON.stringify(times, null, 2)}\n`);
}

void main();
