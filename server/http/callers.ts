import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';

/**
 * Whether a request may be answered: any page that the developer's browser shows could send some too.
 * A browser tells the page's address in `Origin`, and a name that was made to point here in `Host`.
 */
export function isWelcome(
  { headers: { host = '', origin } }: Pick<IncomingMessage, 'headers'>,
  appOrigins: readonly string[],
): boolean {
  const name = host.replace(/:\d+$/, '');
  const isOwnName =
    name === 'localhost' ||
    isIP(name.replace(/^\[|\]$/g, '')) > 0 ||
    appOrigins.some((app) => new URL(app).hostname === name);
  const isOwnPage = origin === undefined || hostOf(origin) === host || appOrigins.includes(origin);
  return isOwnName && isOwnPage;
}

const hostOf = (origin: string) => (URL.canParse(origin) ? new URL(origin).host : null);
