import { config } from '@/config';
import { createLog } from '@/log';
import { links } from '@/platform/links/links';
import { safeJsonParse } from '@/safeJsonParse';

import { navigate } from './handle';
import { OPENS_WITHOUT_PARAMS } from './screens';

const log = createLog('Navigation');

/**
 * Development aid: an address that ends in "?screen=WordBook&tag=cet4" opens that screen. Values may be
 * JSON; a number that is meant as text stands in double quotes.
 */
export async function openScreenOfAddress(): Promise<void> {
  if (!config.devTools) return;
  const address = await links.initial();
  const { screen, ...texts } = Object.fromEntries(
    new URLSearchParams(address?.split('?')[1]?.split('#')[0]),
  );
  if (!screen) return;
  if (!Object.hasOwn(OPENS_WITHOUT_PARAMS, screen)) return log.warn(`no such screen: ${screen}`);
  const params = Object.entries(texts).map(([name, text]) => [name, safeJsonParse(text, text)]);
  navigate(screen as 'Main', params.length ? Object.fromEntries(params) : undefined);
}
