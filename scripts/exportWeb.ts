import { spawnSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

// Exports the web build. Options are handed on, `--output-dir` among them.

const options = process.argv.slice(2);
const named = options.indexOf('--output-dir');
const output = named < 0 ? 'dist' : options[named + 1]!;

const cli = require.resolve('expo/bin/cli');
const { status } = spawnSync(process.execPath, [cli, 'export', '-p', 'web', ...options], {
  stdio: 'inherit',
});
if (status !== 0) process.exit(status ?? 1);

/**
 * The bundler has the page run the code that features share before anything is drawn. The splash needs
 * none of it: the page only names it, and the application fetches it after the first picture. Fetched beside
 * the first scripts it would make them a third slower.
 */
const page = path.join(output, 'index.html');
const html = readFileSync(page, 'utf8');
const script = /<script src="([^"]*\/__common-[^"]+)" defer><\/script>/;
if (!script.test(html)) throw new Error('The page has no shared script: has the bundler changed?');
writeFileSync(page, html.replace(script, '<meta name="shared-code" content="$1">'));
