/*
 * Drives the profile screen against a running test server and reads the outcome from toasts, the
 * server's request list and an in-memory notification service. The server is shared by all tests,
 * while each test signs in and renders afresh, then signs out and empties the toasts.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createServer, type RunningServer } from '../../../server/createServer';
import { connectScreenSessions, readToasts, renderScreen } from '../../../test/screens';
import { connectTestApi } from '../../../test/signedInApi';

import { ENDPOINTS } from '@/api';
import { wait } from '@/async';
import { notifications } from '@/platform/notifications/notifications';
import { getReminderSettings } from '@/services/reminders';
import { useAuthStore } from '@/session';
import { useToastStore } from '@/stores/toastStore';
import { useVersionStore } from '@/stores/versionStore';

import { ProfileScreen } from './ProfileScreen';

// Jest moves this call above the imports, so the factory fetches its helper itself and cannot use
// an imported one. The test imports the same mocked module as the app code, which lets
// notifications.list() show what the screen has scheduled.
jest.mock('@/platform/notifications/notifications', () => {
  const { createMemoryNotifications } = jest.requireActual(
    '../../../test/fakes/memoryNotifications',
  );
  return { notifications: createMemoryNotifications() };
});

const Stack = createNativeStackNavigator();
let server: RunningServer;

beforeAll(async () => {
  connectScreenSessions();
  server = await createServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  await connectTestApi(server);
  await useAuthStore.getState().loginWithPhone('13800138000', '123456');
  renderScreen(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Profile" component={ProfileScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // StudyReminder draws nothing until its settings are there, so the switch appearing is the sign
  // that the screen is ready to be pressed.
  await screen.findByRole('switch');
});
afterEach(async () => {
  await useAuthStore.getState().logout();
  useToastStore.getState().reset();
});

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const FAILED = 'top 检查更新失败，请稍后重试';

// Each row names a fault and the toasts it must lead to, in order. A server error or a lost
// connection gives a general toast and then the one about the version check; a refusal gives only
// the latter.
it.each([
  ['an answer', null, ['top 已是最新版本']],
  ['a refusal', { kind: 'unsuccessful' } as const, [FAILED]],
  [
    'a server error',
    { kind: 'status', status: 500 } as const,
    ['top 服务器开小差了，请稍后重试', FAILED],
  ],
  ['no reply', { kind: 'cut' } as const, ['top 网络连接失败，请检查网络设置', FAILED]],
])('tells how the search for a new version ended: %s', async (_, fault, toasts) => {
  if (fault) server.faults.add({ ...fault, path: ENDPOINTS.VERSION_CHECK });
  server.requests.clear();
  press(/墨雀 v/);
  // The second press comes while the first check may still be running; the request count at the
  // end proves that it started no other.
  press(/墨雀 v/);
  await waitFor(() => expect(readToasts()).toHaveLength(toasts.length));
  // waitFor stops as soon as the expected number is reached, so this extra wait gives a surplus
  // toast time to appear before the exact comparison.
  await act(() => wait(20));
  expect(readToasts()).toEqual(toasts);
  expect(server.requests.list(ENDPOINTS.VERSION_CHECK)).toHaveLength(1);
});

it('leaves a new version to its own notice', async () => {
  // Replaces only the next call, which then reports an optional update without asking the server.
  jest.spyOn(useVersionStore.getState(), 'checkVersion').mockResolvedValueOnce('optional');
  press(/墨雀 v/);
  // The expected result is silence, which waitFor cannot wait for, hence the fixed pause.
  await act(() => wait(20));
  expect(readToasts()).toEqual([]);
});

it('reminds every day at the chosen time, and says when it is not allowed to', async () => {
  const name = '每日学习提醒';
  fireEvent.press(screen.getByRole('switch', { name }));
  await waitFor(async () =>
    expect(await notifications.list()).toMatchObject([{ hour: 20, minute: 0 }]),
  );
  // The name is the row's title joined with the formatted time, so finding this button also checks
  // that hour 20 and minute 0 read as 20:00.
  press('提醒时间 20:00');
  fireEvent.press(screen.getByRole('switch', { name }));
  await waitFor(async () => expect(await notifications.list()).toEqual([]));
  expect(readToasts()).toEqual([]);

  // Both questions answer no from here on, so switching the reminder on again finds no permission
  // and none to be had.
  for (const question of ['isPermitted', 'askPermission'] as const)
    jest.spyOn(notifications, question).mockResolvedValue(false);
  fireEvent.press(screen.getByRole('switch', { name }));
  await waitFor(() => expect(readToasts()).toEqual(['top 请在系统设置中允许通知，才能收到提醒']));
  // The choice is kept although notifications are refused; the toast alone tells the learner what
  // is still needed.
  expect(await getReminderSettings()).toMatchObject({ enabled: true });
});
