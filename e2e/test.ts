import { test as base } from '@playwright/test';

import { createProfile } from './profile';

export { expect, type Locator, type Page } from '@playwright/test';

interface Options {
  /** Start without the imported dictionary, as after an installation. */
  isNewDevice: boolean;
  /** Console errors that the test causes on purpose. */
  expectedErrors: RegExp[];
  /** Switches of the browser that the test needs besides the usual ones. */
  browserArgs: string[];
}

/** The application in a browser of its own; any error on its page or console fails the test. */
export const test = base.extend<Options>({
  isNewDevice: [false, { option: true }],
  expectedErrors: [[], { option: true }],
  browserArgs: [[], { option: true }],
  context: async ({ isNewDevice, expectedErrors, browserArgs }, use, { project }) => {
    const { launchOptions, ...options } = project.use;
    const args = [...(launchOptions?.args ?? []), ...browserArgs];
    const { context, close } = await createProfile(
      { ...options, ...launchOptions, args },
      isNewDevice,
    );
    const errors: string[] = [];
    const note = (text: string) => {
      if (!expectedErrors.some((expected) => expected.test(text))) errors.push(text);
    };
    context.on('weberror', (error) => note(String(error.error())));
    context.on('console', (line) => line.type() === 'error' && note(line.text()));
    await use(context);
    await close();
    if (errors.length) throw new Error(`The page reported errors:\n${errors.join('\n')}`);
  },
});
