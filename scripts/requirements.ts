/*
 * Finds out which programs and files the browser tests and the speech exercises lack, and installs
 * them through `apt-get` where it can. Each requirement pairs package names with a check of its
 * own, which runs before and again after installing, so that what is really there counts and not
 * how `apt-get` ended. A missing browser is an error, while the rest only gives a message. The
 * recognizer is part of the list for tests and is also offered on its own.
 */
import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

/**
 * A command that doesn't exist leaves the status null, which gives false instead of an exception.
 */
const succeeds = (command: string, ...args: string[]): boolean =>
  spawnSync(command, args, { stdio: 'ignore' }).status === 0;

/**
 * Falls back to empty text when the command can't be started, so a missing `fc-list` reads as
 * missing fonts.
 */
const output = (command: string, ...args: string[]): string =>
  spawnSync(command, args, { encoding: 'utf8' }).stdout ?? '';

const recognizer = {
  packages: ['pocketsphinx', 'pocketsphinx-en-us'],
  isThere: () => succeeds('which', 'pocketsphinx_continuous'),
};

/** What the browser tests use; each can be installed as a Debian package. */
const requirements = [
  { packages: ['chromium'], isThere: () => succeeds('which', 'chromium') },
  {
    packages: ['fontconfig', 'fonts-noto-cjk', 'fonts-noto-color-emoji'],
    // Both are needed: a font that covers Chinese, and one with "Emoji" in its listing.
    isThere: () =>
      output('fc-list', ':lang=zh').trim() !== '' && output('fc-list').includes('Emoji'),
  },
  recognizer,
  {
    packages: ['pocketsphinx-testdata', 'alsa-utils'], // people's voices
    isThere: () =>
      ['/usr/share/pocketsphinx/test/data', '/usr/share/sounds/alsa'].every((it) => existsSync(it)),
  },
];

/**
 * `getuid` doesn't exist on Windows, where the optional call makes the answer false.
 */
const canInstall = () => process.getuid?.() === 0 && succeeds('which', 'apt-get');

function installPackages(packages: string[]): boolean {
  if (!canInstall()) return false;
  console.log(`Installing ${packages.join(', ')}`);
  // Packages may ask questions while they are set up; with the streams ignored nobody would see
  // them, hence the noninteractive setting.
  const apt = (...args: string[]) =>
    execFileSync('apt-get', ['-qq', ...args], {
      stdio: 'ignore',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  try {
    apt('update');
    apt('install', '-y', ...packages);
    return true;
  } catch {
    return false;
  }
}

/** Makes sure that a browser is there; says plainly what else is missing. */
export function installRequirements(): void {
  const missing = requirements.filter(({ isThere }) => !isThere());
  if (missing.length) installPackages(missing.flatMap(({ packages }) => packages));
  const stillMissing = missing.filter(({ isThere }) => !isThere()).flatMap((one) => one.packages);
  // The condition does work: if Chromium is still missing, Playwright downloads its own, and only
  // when that fails too does this throw.
  if (stillMissing.includes('chromium') && !succeeds('npx', 'playwright', 'install', 'chromium')) {
    throw new Error(
      'The browser tests need Chromium: install the package "chromium", or set CHROMIUM to its path.',
    );
  }
  const optional = stillMissing.filter((name) => name !== 'chromium');
  if (optional.length)
    console.log(`Not installed: ${optional.join(', ')}. Some texts or speech will be less exact.`);
}

/** Asks whether to install speech recognition; it comes while the rest starts, and is used once there. */
export function offerRecognizer(): void {
  if (recognizer.isThere()) return;
  const command = `apt-get update && apt-get install -y ${recognizer.packages.join(' ')}`;
  console.log('Nothing here recognises speech: speaking exercises will say so and give no score.');
  // Without a terminal nobody can answer, so the command is only shown.
  if (!canInstall() || !process.stdin.isTTY) {
    console.log(`On Debian and Ubuntu, as root: ${command}`);
    return;
  }
  process.stdout.write('Install it now (25 MB)? [Y/n] ');
  // `head` reads one line and blocks until it comes, so the caller waits for the answer. Enter
  // alone means yes; "n", " No" and the like decline.
  const answer = execFileSync('head', ['-n1'], {
    stdio: ['inherit', 'pipe', 'inherit'],
    encoding: 'utf8',
  });
  if (/^\s*n/i.test(answer)) return;
  // Not awaited: the caller goes on while the packages install, and the outcome is printed
  // whenever it comes.
  spawn('sh', ['-c', command], { stdio: 'ignore' }).on('close', (code) =>
    console.log(code === 0 ? 'Speech is recognised now.' : `This failed: ${command}`),
  );
}
