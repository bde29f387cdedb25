import { createDoubleTapGuard } from './createDoubleTapGuard';

it('spares what a tap has just brought under the finger, and nothing later', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(1000);
  const guard = createDoubleTapGuard();
  expect(guard.isSecondTap()).toBe(false);
  guard.noteChange();
  now.mockReturnValue(1300);
  expect(guard.isSecondTap()).toBe(true);
  now.mockReturnValue(1400);
  expect(guard.isSecondTap()).toBe(false);
});
