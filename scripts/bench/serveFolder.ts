/*
 * Answers a request with the file at its path, or with `index.html` where there is none, so that
 * addresses known only to the page's own code still open it. The caller has to call `close` when
 * done.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' };

/** Serves a folder's files on this machine. */
export async function serveFolder(folder: string) {
  const server = createServer(({ url = '/' }, reply) => {
    const asked = path.join(folder, path.normalize(new URL(url, 'http://localhost').pathname));
    const isFile = existsSync(asked) && statSync(asked).isFile();
    const file = isFile ? asked : path.join(folder, 'index.html');
    const type = TYPES[path.extname(file)] ?? 'application/octet-stream';
    createReadStream(file).pipe(reply.setHeader('content-type', type));
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  // Port 0 lets the system pick a free port, which can be read only once the server listens.
  const { port } = server.address() as AddressInfo;
  return { address: `http://localhost:${port}`, close: () => server.close() };
}
