/*
 * Runs the project's checks as shell commands, side by side as far as their dependencies allow.
 * Each step becomes a promise that waits for the promises of the steps it names, then resolves to
 * whether it passed. The unit and browser tests also write JSON reports into a fresh folder, and
 * the totals are counted from these at the end. The exit code depends on both the steps and the
 * totals.
 */
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

import { findFreePort } from './findFreePort';
import { installRequirements } from './requirements';

// Everything a change must pass; `--android` also builds the phone's bundle and native project.
// What needs nothing from each other runs side by side, and only a failed one shows its output.

interface Step {
  name: string;
  command: string;
  env?: Record<string, string>;
  /** Steps that must have passed before. */
  after?: readonly string[];
}

const reports = 'reports';
const withAndroid = process.argv.includes('--android');

const run = ({ name, command, env }: Step): Promise<boolean> =>
  new Promise((done) => {
    const start = Date.now();
    const output: Buffer[] = [];
    const child = spawn(command, { shell: true, env: { ...process.env, ...env } });
    // Both streams are collected in order of arrival and printed as one block, since lines of
    // steps running at once would mix.
    for (const stream of [child.stdout, child.stderr])
      stream.on('data', (data: Buffer) => output.push(data));
    // `close` comes after the streams have ended, unlike `exit`, so the collected output is
    // complete.
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - start) / 1000);
      if (code) console.log(Buffer.concat(output).toString());
      console.log(`${code ? 'FAIL' : 'ok  '} ${name} (${seconds} s)`);
      done(code === 0);
    });
  });

/**
 * The order matters: a step must stand below those it names in `after`.
 */
const listSteps = (browserPort: number): Step[] => [
  { name: 'web build', command: 'npm run build:web', env: { EXPO_PUBLIC_DEV_TOOLS: '1' } },
  { name: 'unit', command: `npx jest --maxWorkers=50% --json --outputFile=${reports}/jest.json` },
  { name: 'types', command: 'npm run typecheck' },
  { name: 'lint', command: 'npm run lint' },
  {
    name: 'browser',
    command: 'npx playwright test --reporter=json',
    env: {
      E2E_PORT: String(browserPort),
      PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/e2e.json`,
    },
    after: ['web build'],
  },
  { name: 'start', command: 'npx tsx scripts/checkStart.ts', after: ['web build', 'types'] },
  ...(withAndroid
    ? [
        { name: 'android bundle', command: 'npm run build:android', after: ['start'] },
        {
          name: 'android project',
          command: 'npx expo prebuild -p android --no-install',
          // It writes into the folder that the others read.
          after: ['android bundle', 'unit', 'lint'],
        },
      ]
    : []),
];

/** Starts each step as soon as those before it have passed. */
async function runAll(steps: readonly Step[]): Promise<boolean> {
  const results = new Map<string, Promise<boolean>>();
  for (const step of steps) {
    // A name that isn't in the map yet gives undefined, which counts as not passed, so the step
    // would be skipped.
    const before = (step.after ?? []).map((name) => results.get(name));
    // A step whose predecessor failed resolves to false without running, and this spreads: a
    // failed web build also skips `browser` and `start`, and with `--android` the bundle and the
    // project behind them.
    results.set(
      step.name,
      Promise.all(before).then((passed) => passed.every(Boolean) && run(step)),
    );
  }
  return (await Promise.all(results.values())).every(Boolean);
}

/**
 * Null when a step was skipped or ended before writing its report; its tests then count as 0.
 */
const readReport = <T>(name: string): T | null =>
  existsSync(`${reports}/${name}.json`)
    ? (JSON.parse(readFileSync(`${reports}/${name}.json`, 'utf8')) as T)
    : null;

async function main() {
  installRequirements();
  // Reports of an earlier run have to go, or a skipped step would be counted with its old results.
  rmSync(reports, { recursive: true, force: true });
  mkdirSync(reports);
  const passed = await runAll(listSteps(await findFreePort(4173)));
  const unit = readReport<{ numPassedTests: number; numFailedTests: number }>('jest');
  const browser = readReport<{
    stats: { expected: number; unexpected: number; flaky: number };
  }>('e2e')?.stats;
  const good = (unit?.numPassedTests ?? 0) + (browser?.expected ?? 0);
  // A flaky test, which passed only on a retry, counts as failed: 40 unit tests and 10 browser
  // tests passed with 1 flaky gives "50 passed, 1 failed" and exit code 1.
  const bad = (unit?.numFailedTests ?? 0) + (browser ? browser.unexpected + browser.flaky : 0);
  console.log(`${good} passed, ${bad} failed`);
  // Demanding at least one passed test keeps a run without any results from looking like a
  // success.
  process.exitCode = passed && good > 0 && bad === 0 ? 0 : 1;
}

void main();
