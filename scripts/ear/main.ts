/*
 * Measures how well the speech scoring tells apart words that differ in one sound. A synthetic
 * voice says a word and its twin, and both recordings are scored against the word. The report
 * gives the share of words where the right recording wins, how often each kind reaches the pass
 * mark, and the single cases that went wrong.
 */
import { assessReading } from '../../server/speech/reading';
import { chooseHearing } from '../../server/speech/hearing';
import { chooseVoice, speak } from '../../server/speech/voices';
import { join } from '../../server/speech/samples';
import { MINIMAL_PAIRS } from './minimalPairs';

const VOICES = ['', 'alex'];
const PASSES_FROM = 60;
const AT_A_TIME = 6;

const hearing = chooseHearing('en-US', false);

async function say(text: string, voice: string): Promise<Int16Array> {
  const sounds: Int16Array[] = [];
  for await (const sound of speak(text, chooseVoice(voice))) sounds.push(sound);
  return join(sounds);
}

/** The points that the reading of one text gets for another. */
async function score(sound: Int16Array, referenceText: string): Promise<number> {
  const result = await assessReading(sound, {
    ...{ referenceText, language: 'en-US', hearing: hearing! },
    ...{ granularity: 'phoneme', enableProsody: false, enableMiscue: true },
  });
  // No result or no word counts as 0 points, so an unheard reading stays in the statistics as a
  // failure.
  return result?.words[0]?.accuracyScore ?? 0;
}

async function main() {
  if (!hearing) throw new Error('Install pocketsphinx and pocketsphinx-en-us first');
  // Each pair is tried in both directions with each voice: `think sink` and two voices make four
  // readings.
  const readings = MINIMAL_PAIRS.flatMap(([one, other]) =>
    VOICES.flatMap((voice) => [
      { word: one, twin: other, voice },
      { word: other, twin: one, voice },
    ]),
  );
  const results: { name: string; right: number; wrong: number }[] = [];
  const waiting = [...readings];
  const work = async () => {
    // The workers share this array. Nothing is awaited between the check and `pop`, so no reading
    // is taken twice, and a worker ends when the array is empty.
    for (let next; (next = waiting.pop());) {
      const { word, twin, voice } = next;
      const right = await score(await say(word, voice), word);
      const wrong = await score(await say(twin, voice), word);
      results.push({ name: `${word}, not ${twin}`, right, wrong });
    }
  };
  await Promise.all(Array.from({ length: AT_A_TIME }, work));
  const share = (fits: (one: (typeof results)[0]) => boolean) =>
    `${Math.round((100 * results.filter(fits).length) / results.length)} %`;
  console.log(`${results.length} words, each read rightly and as its twin`);
  console.log(
    'The right word gets more points:',
    share(({ right, wrong }) => right > wrong),
  );
  console.log(
    'The right word passes:',
    share(({ right }) => right >= PASSES_FROM),
  );
  console.log(
    'The wrong word passes:',
    share(({ wrong }) => wrong >= PASSES_FROM),
  );
  // The worst come first, by the lead of the right word: 50 against 80 is -30 and stands before 70
  // against 65, which is 5. The latter is listed too, because its wrong word passes.
  for (const { name, right, wrong } of results.sort(
    (a, b) => a.right - a.wrong - b.right + b.wrong,
  ))
    if (right <= wrong || right < PASSES_FROM || wrong >= PASSES_FROM)
      console.log(`  ${name}: ${right} against ${wrong}`);
}

void main();
