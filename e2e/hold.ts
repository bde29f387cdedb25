import type { Page } from '@playwright/test';

/** Keeps the next request to `url` back until the returned function is called; then it goes on, or fails. */
export async function hold(page: Page, url: string, ending: 'continue' | 'abort' = 'continue') {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const keep = async (route: Record<typeof ending, () => Promise<void>>) => {
    await released;
    await route[ending]();
  };
  await page.route(url, keep, { times: 1 });
  return release;
}
