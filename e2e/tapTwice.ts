import { expect, type Locator, type Page } from './test';

const SLOWER = 5;

/** Makes the page's waits longer while two taps are under way, since here they are further apart than a finger's. */
const stretchWaits = (page: Page, factor: number) =>
  page.evaluate((times) => {
    const waits = window as typeof window & { plainTimeout?: typeof setTimeout };
    const plain = (waits.plainTimeout ??= window.setTimeout);
    window.setTimeout = ((run: TimerHandler, ms = 0, ...rest: unknown[]) =>
      plain(run, ms * times, ...rest)) as typeof setTimeout;
  }, factor);

/** Two taps at one place, as quick as people tap to be sure; the second hits whatever is there by then. */
export async function tapTwice(page: Page, place: Locator) {
  await place.click({ trial: true }); // What has just appeared takes no tap for a moment.
  const { x, y, width, height } = (await place.boundingBox())!;
  const middle = [x + width / 2, y + height / 2] as const;
  await stretchWaits(page, SLOWER);
  await page.touchscreen.tap(...middle);
  await expect(place).toBeHidden();
  await page.touchscreen.tap(...middle);
  await stretchWaits(page, 1);
}
