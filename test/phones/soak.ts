/*
 * Runs many seeds over several processes, or replays one. The parent forks this same file with
 * `--work`, counts the messages of its workers and judges them by their exit codes; workers print
 * their failing seeds themselves.
 */
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';

import { loadApp } from './loadApp';
import { type Outcome, simulate } from './simulate';

// npm run soak [number of runs] [first seed]: phones and server live through as many random schedules.
// npm run soak -- --seed 42: that schedule again, with its whole story.

const tell = ({ seed, problems }: Outcome) =>
  console.log([`Seed ${seed} fails: npm run soak -- --seed ${seed}`, ...problems].join('\n  '));

async function replay(seed: number): Promise<void> {
  const outcome = await simulate(seed, loadApp);
  console.log(outcome.story.join('\n'));
  if (outcome.problems.length > 0) tell(outcome);
  // One or more problems give exit code 1, none gives 0.
  process.exitCode = Math.min(outcome.problems.length, 1);
}

/** One of several processes that share the seeds. */
async function work(first: number, last: number, step: number): Promise<void> {
  for (let seed = first; seed <= last; seed += step) {
    const outcome = await simulate(seed, loadApp);
    process.send?.('one more');
    if (outcome.problems.length === 0) continue;
    tell(outcome);
    process.exitCode = 1;
  }
}

async function share(count: number, first: number): Promise<void> {
  const workers = Math.min(availableParallelism(), count);
  let done = 0;
  const codes = Array.from({ length: workers }, (_, i) => {
    // Workers take turns through the seeds: with 4 workers and seeds 1 to 1000, the third gets 3,
    // 1000 and 4 and runs 3, 7, 11 and so on.
    const seeds = [first + i, first + count - 1, workers].map(String);
    const worker = fork(__filename, ['--work', ...seeds]);
    worker.on('message', () => {
      if (++done % 100 === 0) console.log(`${done} of ${count} runs`);
    });
    return new Promise<number | null>((resolve) => worker.on('exit', resolve));
  });
  // A worker ended by a signal has the code `null`, which counts as failed too.
  const failed = (await Promise.all(codes)).some((code) => code !== 0);
  console.log(failed ? 'Not all is well' : `All is well in ${count} runs`);
  process.exitCode = failed ? 1 : 0;
}

const [mode, ...numbers] = process.argv.slice(2);
// Without a flag, `mode` itself is the number of runs and the first of `numbers` is the first
// seed.
if (mode === '--seed') void replay(Number(numbers[0]));
else if (mode === '--work') void work(...(numbers.map(Number) as [number, number, number]));
else void share(Number(mode ?? 1000), Number(numbers[0] ?? 1));
