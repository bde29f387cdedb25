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

export const recognize = (samples: Int16Array, options: Options = {}): Promise<string> =>
  inFolder(samples, options, async (folder) => {
    const program = spawn(
      PROGRAM,
      ['-infile', 'sound.wav', ...QUIET, ...(options.arguments ?? [])],
      { cwd: folder, stdio: ['ignore', 'pipe', 'ignore'], signal: options.signal },
    );
    return tidy(await readAll(program));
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

export interface LiveRecognition {
  write(sound: Buffer): void;
  /** Resolves when everything written has been recognised. */
  end(): Promise<void>;
}

/** Recognises while the sound arrives; `onUtterance` gets the text of each stretch between pauses. */
export function recognizeLive(onUtterance: (text: string) => void): LiveRecognition {
  // Through `cat`: Node's end of a pipe is a socket, which the program can't open as a file.
  const command = `cat | ${PROGRAM} -infile /dev/stdin ${QUIET.join(' ')}`;
  const shell = spawn('sh', ['-c', command], { stdio: ['pipe', 'pipe', 'ignore'] });
  let rest = '';
  shell.stdout.setEncoding('utf8').on('data', (part: string) => {
    const lines = (rest + part).split('\n');
    rest = lines.pop()!;
    for (const line of lines) if (tidy(line)) onUtterance(tidy(line));
  });
  const finished = new Promise<void>((resolve) => {
    shell.once('error', () => resolve()).once('close', () => resolve());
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
