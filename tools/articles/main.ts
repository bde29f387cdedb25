import { writeFileSync } from 'node:fs';
import path from 'node:path';

import { record, type RecordingKind } from '../../server/articles/recording';
import { ARTICLES } from '../../server/content/articles';
import { SAMPLE_RATE } from '../../server/speech/samples';

const FILE = path.join(__dirname, '../../server/content/articles/startTimes.json');

/** Measures when each sentence of an article is heard. Run it after a change of texts or voices. */
async function main() {
  const times: Record<string, string> = {};
  for (const article of ARTICLES.filter(({ study }) => study))
    for (const kind of ['text', 'lesson'] satisfies RecordingKind[]) {
      const { starts } = await record(article, kind);
      times[`${article.id} ${kind}`] = starts
        .map((start) => Math.round((start / SAMPLE_RATE) * 1000))
        .join(' ');
    }
  writeFileSync(FILE, `${JSON.stringify(times, null, 2)}\n`);
}

void main();
