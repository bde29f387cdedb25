/*
 * Plays questions through the real store and dialog on fake timers, and records each answer as
 * text. The tests compare the headings on screen with these records at chosen moments, because an
 * answer must run only once its dialog has gone. The back button is replaced by a listener that
 * the tests call themselves.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '../../../test/screens';

import { confirm, type ConfirmOptions, useConfirmStore } from '@/stores/confirmStore';

import { LayerHost } from '../layers/LayerHost';
import { GlobalConfirm } from './GlobalConfirm';

let pressBack: () => boolean;
jest.mock('@/platform/backButton/backButton', () => ({
  backButton: {
    onPress(listener: () => boolean) {
      // Keeps the listener registered last, so a test can press back without a device.
      pressBack = listener;
      return () => undefined;
    },
  },
}));

/**
 * Moves the fake clock inside act, so that timers, promises and the renders they cause are done
 * before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const titles = () => screen.queryAllByRole('heading').map(({ props }) => String(props.children));

let answers: string[];
/**
 * The options come last, so a test can replace the recording callbacks.
 */
const ask = (title: string, options: Partial<ConfirmOptions> = {}) =>
  act(() =>
    confirm({
      title,
      onConfirm: () => answers.push(`${title} yes`),
      onCancel: () => answers.push(`${title} no`),
      ...options,
    }),
  );

beforeEach(async () => {
  jest.useFakeTimers();
  answers = [];
  renderScreen(
    <LayerHost>
      <GlobalConfirm />
    </LayerHost>,
  );
  await pass(0);
});
afterEach(() => {
  // The store outlives the rendered screen, so a question left open would reach the next test.
  act(() => useConfirmStore.getState().dismiss());
  jest.useRealTimers();
});

// Three presses give one answer: the first wins, even over the later cancel. After 100 ms the
// dialog is still leaving and nothing has run yet.
it('takes one answer, and acts on it when the dialog has gone', async () => {
  ask('A');
  await pass(300);
  press('确认');
  press('确认');
  press('取消');
  await pass(100);
  expect([titles(), answers]).toEqual([['A'], []]);
  await pass(500);
  expect([titles(), answers]).toEqual([[], ['A yes']]);
});

// B arrives 50 ms after A was answered. It must neither swallow A's answer nor be lost.
it('shows a question that comes while another one closes, and acts on both answers', async () => {
  ask('A');
  await pass(300);
  press('确认');
  await pass(50);
  ask('B');
  await pass(500);
  expect([titles(), answers]).toEqual([['B'], ['A yes']]);
  press('取消');
  await pass(500);
  expect([titles(), answers]).toEqual([[], ['A yes', 'B no']]);
});

// The press counts as handled in all three cases, even where the question stays open.
it.each([
  ['answers no', undefined, [[], ['A no']]],
  ['answers yes', 'confirm', [[], ['A yes']]],
  ['does nothing', 'ignore', [['A'], []]],
] as const)('the back button %s', async (_, onBackPress, outcome) => {
  ask('A', { onBackPress });
  await pass(300);
  act(() => void expect(pressBack()).toBe(true));
  await pass(500);
  expect([titles(), answers]).toEqual(outcome);
});

// B is asked before the error is thrown. The error is logged, and B must still appear.
it('asks on from inside an answer, also when that answer fails', async () => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  ask('A', {
    onConfirm() {
      ask('B');
      throw new Error('no room');
    },
  });
  await pass(300);
  press('确认');
  await pass(500);
  expect(titles()).toEqual(['B']);
  expect(log.mock.calls).toEqual([['[GlobalConfirm] onConfirm error:', new Error('no room')]]);
});

// Neither A nor B may run a callback, not even the one for no. Dismissing also takes the heading
// away at once, without the time for leaving.
it('drops a question that is replaced, or dismissed as at the end of a session', async () => {
  ask('A');
  ask('B');
  await pass(300);
  expect(titles()).toEqual(['B']);
  act(() => useConfirmStore.getState().dismiss());
  expect(titles()).toEqual([]);
  await pass(500);
  expect(answers).toEqual([]);
});
