import { createServer } from 'node:net';

const isFree = (port: number, host?: string): Promise<boolean> =>
  new Promise((done) => {
    const probe = createServer();
    probe.once('error', () => done(false));
    probe.listen({ port, host }, () => probe.close(() => done(true)));
  });

/** The first port from this one on that nothing listens on, neither for this machine alone nor for others. */
export async function findFreePort(from: number, except?: number): Promise<number> {
  for (let port = from; ; port++)
    if (port !== except && (await isFree(port)) && (await isFree(port, '127.0.0.1'))) return port;
}
