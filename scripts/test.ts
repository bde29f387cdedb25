import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

import { installRequirements } from './requirements';

// Everything a change must pass; `--android` also builds the phone's bundle and native project.
// Independent checks run side by side, and only a failed one shows its output.

type Step = { name: string; command: string; env?: Record<string, string> };

const reports = 'reports';
const withAndroid = process.argv.includes('--android');

const run = ({ name, command, env }: Step): Promise<boolean> =>
  new Promise((done) => {
    const start = Date.now();
    const output: Buffer[] = [];
    const child = spawn(command, { shell: true, env: { ...process.env, ...env } });
    for (const stream of [child.stdout, child.stderr])
      stream.on('data', (data: Buffer) => output.push(data));
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - start) / 1000);
      if (code) console.log(Buffer.concat(output).toString());
      console.log(`${code ? 'FAIL' : 'ok  '} ${name} (${seconds} s)`);
      done(code === 0);
    });
  });

const groups: Step[][] = [
  [
    { name: 'types', command: 'npm run typecheck' },
    { name: 'lint', command: 'npm run lint' },
    {
      name: 'web build',
      command: 'npm run build:web',
      env: { EXPO_PUBLIC_DEV_TOOLS: '1' },
    },
  ],
  [
    {
      name: 'unit',
      command: `npx jest --testTimeout=30000 --json --outputFile=${reports}/jest.json`,
    },
    ...(withAndroid ? [{ name: 'android bundle', command: 'npm run build:android' }] : []),
  ],
  [
    {
      name: 'browser',
      command: 'npx playwright test --reporter=json',
      env: { PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/e2e.json` },
    },
    ...(withAndroid
      ? [{ name: 'android project', command: 'npx expo prebuild -p android --no-install' }]
      : []),
  ],
];

const readReport = <T>(name: string): T | null =>
  existsSync(`${reports}/${name}.json`)
    ? (JSON.parse(readFileSync(`${reports}/${name}.json`, 'utf8')) as T)
    : null;

async function main() {
  installRequirements();
  rmSync(reports, { recursive: true, force: true });
  mkdirSync(reports);
  let passed = true;
  for (const group of groups) {
    const results = await Promise.all(group.map(run));
    passed &&= results.every(Boolean);
  }
  const unit = readReport<{ numPassedTests: number; numFailedTests: number }>('jest');
  const browser = readReport<{
    stats: { expected: number; unexpected: number; flaky: number };
  }>('e2e')?.stats;
  const good = (unit?.numPassedTests ?? 0) + (browser?.expected ?? 0);
  const bad = (unit?.numFailedTests ?? 0) + (browser ? browser.unexpected + browser.flaky : 0);
  console.log(`${good} passed, ${bad} failed`);
  process.exitCode = passed && good > 0 && bad === 0 ? 0 : 1;
}

void main();
