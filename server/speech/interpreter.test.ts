/*
 * Checks what the interpreter sends and speaks while a stub recogniser is played by hand. Creating
 * an interpreter opens a transcript, which puts its listener into `heard`; the tests then call
 * that listener as a recogniser would. Frames and spoken texts go into one list, `said`, so their
 * order is checked too.
 */
import type { Translation } from '../mind';
import { writtenMind } from '../mind/written';
import type { Hearing, TranscriptListener } from './hearing';
import { createInterpreter } from './interpreter';
import { SAMPLE_RATE, toBytes } from './samples';

let heard: TranscriptListener;
const hearing = {
  openTranscript(listener: TranscriptListener) {
    heard = listener;
    return { write() {}, end: async () => {} };
  },
} as unknown as Hearing;
/**
 * Lasts exactly 1000 ms, so the times expected below are whole seconds.
 */
const second = (level: number) => toBytes(new Int16Array(SAMPLE_RATE).fill(level));

function interpret(
  translate: (text: string) => Promise<Translation> = writtenMind.translate as never,
) {
  const said: string[] = [];
  const interpreter = createInterpreter({
    ...{ hearing, from: 'en', to: 'zh' },
    mind: { ...writtenMind, translate },
    // Only values are kept, and `false` is dropped: a start at 1000 with `speakerChanged: false`
    // becomes "sourceSubtitleStart 1000". An empty text leaves a space at the end.
    send: ({ type, ...fields }: { type?: string }) =>
      said.push([type, ...Object.values(fields).filter((value) => value !== false)].join(' ')),
    speak: async (text) => void said.push(`aloud ${text}`),
  });
  return { interpreter, said };
}

test('lets a sentence wait until the one before is translated, and tells when each was said', async () => {
  const answers: ((answer: Translation) => void)[] = [];
  const { interpreter, said } = interpret(() => new Promise((resolve) => answers.push(resolve)));
  interpreter.write(second(0));
  interpreter.write(second(3000));
  heard.onPartial('where is');
  heard.onUtterance('where is the exit');
  // The end time is read when the sentence gets its turn, which must come before the next write
  // moves the clock from 2000 to 3000.
  await Promise.resolve();
  interpreter.write(second(3000));
  // Leaves no frame in the list: the first sentence still waits for its translation.
  heard.onPartial('it is');
  heard.onUtterance('it is over there i think');
  for (let i = 0; i < 2; i++) {
    await new Promise(setImmediate);
    expect(answers).toHaveLength(i + 1);
    answers[i]!({ translation: `译文${i + 1}` });
  }
  await interpreter.end();
  expect(said).toEqual([
    'sourceSubtitleStart 1000',
    'sourceSubtitle Where is',
    'sourceSubtitleEnd Where is the exit? 2000',
    'translationSubtitleEnd 译文1',
    'aloud 译文1',
    'sourceSubtitleStart 2000',
    'sourceSubtitleEnd It is over there I think 3000',
    'translationSubtitleEnd 译文2',
    'aloud 译文2',
  ]);
});

test('shows the source alone when nobody can translate it, and passes over what is unclear', async () => {
  const { interpreter, said } = interpret();
  // Nothing was heard and no subtitle is open, so this sends nothing.
  heard.onForeign();
  heard.onUtterance('book a table for two and a half penguins');
  heard.onPartial('mumble');
  heard.onForeign();
  await interpreter.end();
  expect(said).toEqual([
    'sourceSubtitleStart 0',
    'sourceSubtitleEnd Book a table for two and a half penguins 0',
    'translationSubtitleEnd ',
  ]);
});

test('does not wait longer than 2.5 seconds for a language model', async () => {
  jest.useFakeTimers();
  const { interpreter, said } = interpret(() => new Promise(() => {}));
  heard.onUtterance('thank you');
  await jest.advanceTimersByTimeAsync(2500);
  jest.useRealTimers();
  await interpreter.end();
  expect(said.at(-1)).toBe('aloud 谢谢');
});
