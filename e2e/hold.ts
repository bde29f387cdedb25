import type { Page } from '@playwright/test';

/** Keeps the next request to `url` back until the returned function is called. */
export async function hold(page: Page, url: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const keep = async (route: { continue: () => Promise<void> }) => {
    await released;
    await route.continue();
  };
  await page.route(url, keep, { times: 1 });
  return release;
}
