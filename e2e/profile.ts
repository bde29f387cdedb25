import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { type BrowserContext, type BrowserContextOptions, chromium } from '@playwright/test';

// A browser that forgets everything keeps files so slowly that importing the dictionary takes half a
// minute. So tests run in real profiles: one is prepared with the dictionary, each test gets a copy.

/** Set by the global set-up for all workers. */
export const PREPARED_PROFILE = 'QUILLORY_E2E_PROFILE';

export type ProfileOptions = BrowserContextOptions & { executablePath?: string; args?: string[] };

export interface Profile {
  context: BrowserContext;
  close(): Promise<void>;
}

export const createProfileFolder = () => mkdtempSync(path.join(tmpdir(), 'quillory-e2e-'));

export const openProfile = (folder: string, options: ProfileOptions): Promise<BrowserContext> =>
  chromium.launchPersistentContext(folder, options);

/** A browser of its own; with `isNew` it has never seen the application. */
export async function createProfile(options: ProfileOptions, isNew = false): Promise<Profile> {
  const folder = createProfileFolder();
  const prepared = process.env[PREPARED_PROFILE];
  if (prepared && !isNew) cpSync(prepared, folder, { recursive: true });
  const context = await openProfile(folder, options);
  return {
    context,
    async close() {
      await context.close();
      rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}
