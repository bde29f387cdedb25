import { type Book, readBooks, type Sentence } from '../classics/readBooks';
import type { Fields } from '../http/fields';
import { bytes, notFound } from '../http/reply';
import { openRoute, type Route } from '../http/route';
import type { Mind } from '../mind';
import { type Connection, socketRoute, type SocketRoute } from '../sockets';
import { engineThread } from '../speech/engineThread';
import { join, SAMPLE_RATE } from '../speech/samples';
import { chooseVoice, PACE, speak } from '../speech/voices';
import { answer, sendSounds, start } from './streams';

/** Each sentence that was heard to its end once, by the name of its file. */
const stored = new Map<string, Buffer>();

const PAUSE = new Int16Array(0.4 * SAMPLE_RATE);

interface Spoken extends Sentence {
  book: Book;
}

/** Its translation, and then what is to be said about it: a written note or, without one, what the mind finds. */
async function* explain({ en, zh, note }: Spoken, mind: Mind) {
  const voice = chooseVoice('');
  const explanation = note ?? mind.explainSentence({ en, zh }); // It thinks while the translation is heard.
  yield* speak(zh, voice);
  yield PAUSE;
  yield* speak(
    (await explanation).replace(/ ?([+=/]) ?/g, (_, sign: string) => SIGNS[sign]!),
    voice,
  );
}

/** As a teacher reads out "by + 时间" and "I'll = I will". */
const SIGNS: Record<string, string> = { '+': '加', '=': '就是', '/': '或' };

async function* collect(sounds: AsyncIterable<Int16Array>, into: Int16Array[]) {
  for await (const sound of sounds) {
    into.push(sound);
    yield sound;
  }
}

function findSentence(request: Fields): Spoken | null {
  const book = readBooks().find(({ slug }) => slug === request.text('slug'));
  const chapter = book?.chapters[request.number('chapterNumber') - 1];
  const paragraph = chapter?.paragraphs[request.number('paraIndex')];
  const sentence = paragraph?.sentences[request.number('sentenceIndex')];
  return book && sentence ? { ...sentence, book } : null;
}

const stream = socketRoute(
  '/ws/classics/sentence-stream',
  (connection, request) => {
    const sentence = findSentence(request);
    if (!sentence) return connection.send({ type: 'error', error: 'Sentence not found' });
    const { slug, chapterNumber, paraIndex, sentenceIndex } = request.raw;
    const track = request.raw.track === 'en' ? 'en' : 'ai';
    const name = `${[slug, chapterNumber, paraIndex, sentenceIndex, track].join('-')}.mp3`;
    if (stored.has(name))
      connection.send({ type: 'cached', audioUrl: `${connection.origin}/sounds/classics/${name}` });
    else answer(connection, speakLive(connection, sentence, track, name));
  },
  'init',
);

async function speakLive(
  connection: Connection,
  sentence: Spoken,
  track: 'en' | 'ai',
  name: string,
) {
  const sounds =
    track === 'en'
      ? speak(sentence.en, chooseVoice('', PACE[sentence.book.level]))
      : explain(sentence, connection.server.mind);
  const heard: Int16Array[] = [];
  start(connection, 'started');
  if (!(await sendSounds(connection, collect(sounds, heard)))) return;
  connection.send({ type: 'done' });
  stored.set(name, Buffer.from(await engineThread.encodeMp3(join(heard))));
}

/** What is heard of a book: a sentence or what is said about it, live the first time and then as a file. */
export const sentenceSounds: readonly (Route | SocketRoute)[] = [
  stream,
  openRoute('GET', '/sounds/classics/:name', ({ params }) => {
    const sound = stored.get(params.name);
    if (!sound) throw notFound('Sound');
    return bytes(sound, 'audio/mpeg', { 'cache-control': 'public, max-age=86400' });
  }),
];
