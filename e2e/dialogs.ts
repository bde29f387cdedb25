import { expect, type Locator, type Page } from './test';

const holdsFocus = (layer: Locator) =>
  layer.evaluate((element) => element.contains(document.activeElement));

/**
 * Opens a dialog or sheet by key and leaves it by key: all the while the focus is inside, and afterwards it is
 * back where it was.
 */
export async function checkDialog(page: Page, opener: Locator, dialog: Locator): Promise<void> {
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(dialog).toBeVisible();
  await expect.poll(() => holdsFocus(dialog)).toBe(true);
  for (const key of ['Tab', 'Shift+Tab'])
    for (let press = 1; press <= 10; press += 1) {
      await page.keyboard.press(key);
      expect([key, press, await holdsFocus(dialog)]).toEqual([key, press, true]);
    }
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();
}
