import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';

import { DICTIONARY, MODEL } from './pronunciations';
import { toWav } from './samples';

/** From the Debian packages pocketsphinx and pocketsphinx-en-us. It understands English only. */
const PROGRAM = 'pocketsphinx_continuous';
const BATCH_PROGRAM = 'pocketsphinx_batch';
const QUIET = ['-logfn', '/dev/null'];

export const isRecognizerInstalled = (): boolean =>
  existsSync(DICTIONARY) &&
  (process.env.PATH ?? '')
    .split(delimiter)
    .some((folder: string) => existsSync(join(folder, PROGRAM)));

interface Options {
  arguments?: readonly string[];
  /** Written beside the recording, for arguments that name them. */
  files?: Readonly<Record<string, string>>;
  signal?: AbortSignal;
}

export const recognize = async (samples: Int16Array, options: Options = {}): Promise<string> =>
  tidy(await run(samples, options));

/** Free speech; "" when it isn't English. */
export const transcribe = async (samples: Int16Array, signal?: AbortSignal): Promise<string> =>
  readUtterances(await run(samples, { arguments: WITH_CONFIDENCE, signal }))
    .map(({ text, isClear }) => (isClear ? text : ''))
    .join(' ')
    .trim();

const run = (samples: Int16Array, options: Options): Promise<string> =>
  inFolder(samples, options, async (folder) => {
    const program = spawn(
      PROGRAM,
      ['-infile', 'sound.wav', ...QUIET, ...(options.arguments ?? [])],
      { cwd: folder, stdio: ['ignore', 'pipe', 'ignore'], signal: options.signal },
    );
    return readAll(program);
  });

/** Reads the same sound once with each of the grammars; gives what was found, with its scores. */
export const runBatch = (
  samples: Int16Array,
  { grammars, files, ...options }: Options & { grammars: readonly string[] },
): Promise<string[]> =>
  inFolder(
    samples,
    {
      files: {
        ...files,
        'sounds.ctl': 'sound\n'.repeat(grammars.length),
        'grammars.ctl': grammars.join('\n'),
      },
    },
    async (folder) => {
      const args = [
        ...[
          '-hmm',
          join(MODEL, 'en-us'),
          '-adcin',
          'yes',
          '-adchdr',
          '44',
          '-cepdir',
          '.',
          '-cepext',
          '.wav',
        ],
        ...[
          '-ctl',
          'sounds.ctl',
          '-fsgdir',
          '.',
          '-fsgctl',
          'grammars.ctl',
          '-hypseg',
          'found.txt',
          ...QUIET,
        ],
        ...['-bestpath', 'no', ...(options.arguments ?? [])],
      ];
      const { signal } = options;
      await readAll(
        spawn(BATCH_PROGRAM, args, { cwd: folder, stdio: ['ignore', 'pipe', 'ignore'], signal }),
      );
      const found = await readFile(join(folder, 'found.txt'), 'utf8');
      return found.split('\n').slice(0, grammars.length);
    },
  );

async function inFolder<T>(
  samples: Int16Array,
  { files = {} }: Options,
  work: (folder: string) => Promise<T>,
): Promise<T> {
  const folder = await mkdtemp(join(tmpdir(), 'speech-'));
  try {
    await writeFile(join(folder, 'sound.wav'), toWav(samples));
    for (const [name, text] of Object.entries(files)) await writeFile(join(folder, name), text);
    return await work(folder);
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}

function readAll(program: ReturnType<typeof spawn>): Promise<string> {
  return new Promise((resolve, reject) => {
    let text = '';
    program.stdout!.setEncoding('utf8').on('data', (part: string) => (text += part));
    program.once('error', reject).once('close', () => resolve(text));
  });
}

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();

const WITH_CONFIDENCE = ['-time', 'yes'];
/** "brother 0.390 0.660 0.999700": when it was said, and how sure that is. */
const WORD = /^(\S+) [\d.]+ [\d.]+ ([\d.]+)$/;
/** "<sil>", "[SPEECH]": pauses and noises are listed among the words. */
const NO_WORD = /^[<[]/;
/** Chinese that is taken for English has 0.4 on average, English 0.75. */
const CLEAR_FROM = 0.5;

export interface Utterance {
  text: string;
  /** Whether it was English at all: anything else becomes a row of unlikely words. */
  isClear: boolean;
}

export function readUtterances(output: string): Utterance[] {
  const utterances: { text: string; confidences: number[] }[] = [];
  for (const line of output.split('\n').map(tidy).filter(Boolean)) {
    const [, word, confidence] = WORD.exec(line) ?? [];
    if (!word) utterances.push({ text: line, confidences: [] });
    else if (!NO_WORD.test(word)) utterances.at(-1)?.confidences.push(Number(confidence));
  }
  return utterances.map(({ text, confidences }) => {
    const sum = confidences.reduce((all, one) => all + Math.min(1, one), 0);
    return { text, isClear: sum >= CLEAR_FROM * confidences.length };
  });
}

const WORDS_FOLLOW_WITHIN_MS = 50;

export interface LiveRecognition {
  write(sound: Buffer): void;
  /** Resolves when everything written has been recognised. */
  end(): Promise<void>;
}

/** Recognises while the sound arrives; `onUtterance` gets each stretch between pauses. */
export function recognizeLive(onUtterance: (utterance: Utterance) => void): LiveRecognition {
  // Through `cat`: Node's end of a pipe is a socket, which the program can't open as a file.
  const command = `cat | ${PROGRAM} -infile /dev/stdin ${[...QUIET, ...WITH_CONFIDENCE].join(' ')}`;
  const shell = spawn('sh', ['-c', command], { stdio: ['pipe', 'pipe', 'ignore'] });
  let output = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  const report = () => {
    clearTimeout(timer);
    readUtterances(output).forEach(onUtterance);
    output = '';
  };
  // The text comes first, its words right after it.
  shell.stdout.setEncoding('utf8').on('data', (part: string) => {
    output += part;
    clearTimeout(timer);
    timer = setTimeout(report, WORDS_FOLLOW_WITHIN_MS);
  });
  const finished = new Promise<void>((resolve) => {
    shell
      .once('error', () => resolve())
      .once('close', () => {
        report();
        resolve();
      });
  });
  shell.stdin.on('error', () => {}); // the program ended early; `finished` tells
  return {
    write: (sound) => void shell.stdin.write(sound),
    end: () => {
      shell.stdin.end();
      return finished;
    },
  };
}
