/*
 * Checks what `LoaderView` puts on the screen for each state of a loader, and when it calls
 * `reload`. The network module is replaced by one that hands its listener to the test, so that a
 * connection can come and go by a plain call.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '../../../test/screens';

import { Text } from '../text';
import { type LoaderResult, LoaderView } from './LoaderView';

/**
 * Set when a view subscribes, which `LoaderView` does only while it shows a missing connection;
 * calling it earlier would fail.
 */
let reconnect: (isConnected: boolean) => void;
jest.mock('@/platform/network/network', () => ({
  network: {
    onChange(listener: typeof reconnect) {
      reconnect = listener;
      return () => undefined;
    },
  },
}));

const reload = jest.fn();
// The mock is shared by all tests, and the counts below start from zero.
beforeEach(() => reload.mockClear());

/**
 * Starts from a loader that is idle, without data or error, so each test names only what differs.
 */
async function show(loader: Partial<LoaderResult<string[]>>) {
  renderScreen(
    <LoaderView
      loader={{ data: undefined, isLoading: false, error: null, reload, ...loader }}
      empty={{ icon: 'inbox', title: 'No posts' }}
    >
      {(posts) => <Text>{posts.join()}</Text>}
    </LoaderView>,
  );
  await act(async () => {}); // the texts of the language
}
const NO_CONNECTION = '网络连接失败，请检查网络设置';
/**
 * The flag makes it a connection failure; its own text, "timeout", must not appear.
 */
const unreachable = Object.assign(new Error('timeout'), { isNetworkError: true });

it.each([
  ['content', { data: ['a', 'b'] }, 'a,b'],
  ['old content while it loads anew', { data: ['a'], isLoading: true }, 'a'],
  ['old content when that fails', { data: ['a'], error: 'broken' }, 'a'],
  ['that there is nothing', { data: [] }, 'No posts'],
  ['the failure rather than "nothing"', { data: [], error: 'broken' }, 'broken'],
  ['the text of a failed query', { error: new Error('No such post') }, 'No such post'],
  ['something for a failure without a text', { error: new Error('') }, '加载失败'],
  ['that a loader found no connection', { error: 'x', isOffline: true }, NO_CONNECTION],
  ['that a query found no connection', { error: unreachable }, NO_CONNECTION],
  ['that a query waits for a connection', { fetchStatus: 'paused' }, NO_CONNECTION],
])('shows %s', async (_, loader, text) => {
  await show(loader);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it('tries again on request, and by itself only when a connection was missing and is back', async () => {
  await show({ error: 'broken' });
  fireEvent.press(screen.getByRole('button', { name: '重试' }));
  expect(reload).toHaveBeenCalledTimes(1);
  // This loader is offline, so only now is there a listener; the failure before it was an ordinary
  // one.
  await show({ error: 'x', isOffline: true });
  // News of a connection still missing must not start another try.
  act(() => reconnect(false));
  expect(reload).toHaveBeenCalledTimes(1);
  act(() => reconnect(true));
  expect(reload).toHaveBeenCalledTimes(2);
});
