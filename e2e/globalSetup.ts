/*
 * Builds one browser profile and hands its folder on through an environment variable. The context
 * is closed before the folder is published, and the returned function deletes the folder when the
 * run is over.
 */
import { rmSync } from 'node:fs';

import type { FullConfig } from '@playwright/test';

import { createProfileFolder, openProfile, PREPARED_PROFILE } from './profile';

/** Starts the application once, so that every test finds the dictionary imported. */
export default async function globalSetup({ projects }: FullConfig) {
  const { baseURL, launchOptions } = projects[0]!.use;
  const folder = createProfileFolder();
  const context = await openProfile(folder, { ...launchOptions, baseURL });
  const page = await context.newPage();
  // Listening starts before the page is opened, or an early message would be missed.
  const isImported = page.waitForEvent('console', {
    predicate: (line) => line.text().includes('词库已就绪'),
    timeout: 120_000,
  });
  await page.goto(baseURL!);
  await isImported;
  await context.close();
  process.env[PREPARED_PROFILE] = folder;
  return () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
}
