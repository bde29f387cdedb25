/** From what the first tap of a double tap changed to its second tap. */
export const DOUBLE_TAP_MS = 350;

/** People tap twice to be sure; the second tap then hits whatever the first has brought under the finger. */
export function createDoubleTapGuard() {
  let changedAt = -Infinity;
  return {
    noteChange() {
      changedAt = performance.now();
    },
    isSecondTap: () => performance.now() - changedAt < DOUBLE_TAP_MS,
  };
}
