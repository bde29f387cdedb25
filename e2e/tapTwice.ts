import { expect, type Locator, type Page } from './test';

/** Two taps at one place, as quick as people tap to be sure; the second hits whatever is there by then. */
export async function tapTwice(page: Page, place: Locator) {
  await place.click({ trial: true }); // What has just appeared takes no tap for a moment.
  const { x, y, width, height } = (await place.boundingBox())!;
  const middle = [x + width / 2, y + height / 2] as const;
  await page.touchscreen.tap(...middle);
  await expect(place).toBeHidden();
  await page.touchscreen.tap(...middle);
}
