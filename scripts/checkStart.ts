/*
 * Occupies the port wanted for the server and the app's first port, runs the start script, and
 * reads from its output which ports it took instead. It then follows the path of a browser: page,
 * first script, and a request to the server whose address stands in that script. A mismatch
 * throws, and the process ends with code 1.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:http';

import { findFreePort } from './findFreePort';

// Checks that `npm start` starts while other programs hold its ports, and that the app then calls its own server.

const FIRST_APP_PORT = 8081;

/** Another program that answers everything, as a second copy of this project would. */
const occupy = (port: number) =>
  new Promise<void>((done) => {
    const other = createServer((_, response) => response.end('{"status":"healthy"}'));
    other.once('error', () => done()).listen(port, () => done()); // Taken already is as good.
    other.unref();
  });

/** The addresses that it names once it is ready. */
const readAddresses = (start: ChildProcess) =>
  new Promise<{ serverPort?: string; appPort?: string; address: string }>((done, fail) => {
    let output = '';
    start.stdout!.on('data', (text) => {
      // A line can arrive in pieces, so the patterns search everything received so far.
      output += String(text);
      const server = /Listening on http:\/\/127\.0\.0\.1:(\d+)/.exec(output);
      const app = /Ready: open (http:\/\/localhost:(\d+))/.exec(output);
      // The server's line has to come before the app's: this settles the promise, and a port still
      // unknown then fails the check in `main`.
      if (app) done({ serverPort: server?.[1], appPort: app[2], address: app[1]! });
    });
    setTimeout(() => fail(new Error(`Not ready after ten minutes:\n${output}`)), 600_000);
    // The exit that `main` causes at the end also lands here, but a settled promise ignores it.
    start.on('exit', () => fail(new Error(`It ended before it was ready:\n${output}`)));
  });

async function main() {
  const wanted = await findFreePort(4211);
  await Promise.all([occupy(wanted), occupy(FIRST_APP_PORT)]);
  const start = spawn(process.execPath, [require.resolve('tsx/cli'), 'scripts/start.ts'], {
    env: { ...process.env, PORT: String(wanted), STATE_FOLDER: '' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  try {
    const { serverPort, appPort, address } = await readAddresses(start);
    // With 4211 wanted, server 4212 and app 8082 would pass; 4211 or 8081 would mean that a held
    // port was reported as its own.
    if (!serverPort || serverPort === String(wanted) || appPort === String(FIRST_APP_PORT))
      throw new Error(`Wrong ports: server ${serverPort}, app ${appPort}`);
    const page = await (await fetch(address)).text();
    // The address stands in an HTML attribute, where `&` is written as `&amp;`.
    const script = /<script src="([^"]+)"/.exec(page)![1]!.replaceAll('&amp;', '&');
    const code = await (await fetch(address + script)).text();
    if (!code.includes(`"http://localhost:${serverPort}"`))
      throw new Error(`The app doesn't call its own server at port ${serverPort}`);
    // Node doesn't enforce the browser's cross-origin rules, so the page's origin is sent by hand
    // and the status tells whether the server accepts it.
    const reply = await fetch(`http://localhost:${serverPort}/health`, {
      headers: { Origin: address },
    });
    if (!reply.ok) throw new Error(`Its server refuses the app: ${reply.status}`);
    console.log(`Started at ${address} with its server at port ${serverPort}`);
  } finally {
    start.kill();
  }
}

// Exiting outright matters: the ten-minute timer in `readAddresses` is still running and would
// keep the process alive.
main().then(
  () => process.exit(0),
  (error: unknown) => {
    console.error(error);
    process.exit(1);
  },
);
