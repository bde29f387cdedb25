/*
 * Draws the real providers around a small screen and follows a start with a known user, a logout,
 * another login and a last logout. What counts is each single drawing, even one too short to be
 * found on the screen, so the components write down whom they were drawn for and the test compares
 * the whole sequence at the end.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { useQuery } from '@tanstack/react-query';
import { Text } from 'react-native';

import { createFakeAppState } from '../../test/fakes/device';
import { createIdleSync } from '../../test/fakes/idleSync';
import { createMemoryKeyValue } from '../../test/fakes/memoryKeyValue';

import { apiClient, connectApi, type CurrentUser } from '@/api';
import type { UserId } from '@/ids';

import {
  AuthProvider,
  connectSessions,
  SessionScope,
  useAuthStore,
  useCurrentUser,
  useSession,
  useSessionMessages,
  useUserStats,
  useUserStore,
} from '.';

/**
 * Filled while drawing and not in an effect, so that a drawing React throws away is noted as well.
 */
const drawn: (string | undefined)[] = [];

function DeepScreen() {
  const user = useCurrentUser();
  const favorites = useUserStore((state) => state.favoriteCount);
  const { todayStats } = useUserStats();
  const { messages } = useSessionMessages('unknown');
  // The key doesn't name the user: were the cache to outlive the session, Ben's screen would still
  // show Anna's answer.
  const { data } = useQuery({ queryKey: ['owner'], queryFn: () => user!.nickname });
  drawn.push(user?.nickname);
  return (
    <Text>{`${user?.nickname} ${data} ${favorites + todayStats.learnedCount + messages.length}`}</Text>
  );
}

/**
 * The session alone decides whether the screen is drawn; the auth state only chooses between the
 * two texts shown without one.
 */
function Gate() {
  const isChecking = useAuthStore((state) => state.isCheckingAuthStatus);
  if (useSession()) return <DeepScreen />;
  drawn.push(isChecking ? 'checking' : 'login');
  return <Text>{isChecking ? 'Checking' : 'Sign in'}</Text>;
}

const anna = { id: 'anna' as UserId, nickname: 'Anna' } as CurrentUser;
const tokens = { accessToken: 'access', refreshToken: 'refresh' };

beforeAll(() => {
  // Neither server nor database here: what they would have said doesn't matter to the views.
  for (const method of ['log', 'warn', 'error'] as const)
    jest.spyOn(console, method).mockReturnValue();
  // Drawing has to happen when it does in the application, not at the end of a step of the test.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});

test('no screen is ever drawn without its user, and no login screen while one is known', async () => {
  // Stored tokens here and a stored profile below make Anna known from the start, so `login` must
  // not be drawn before her.
  connectApi({
    secureStore: createMemoryKeyValue({ access_token: 'access', refresh_token: 'refresh' }),
    appVersion: '1',
    toPlayable: async (uri) => uri,
  });
  jest.spyOn(apiClient, 'getUnreadNotifications').mockResolvedValue({ success: true });
  jest.spyOn(apiClient, 'getAssistantPushes').mockResolvedValue({});
  connectSessions({
    keyValue: createMemoryKeyValue({ '@user_profile': JSON.stringify(anna) }),
    appState: createFakeAppState(),
    getCurrentRouteName: () => '',
    loadAuthenticatedResources: async () => undefined,
    createSync: createIdleSync,
    createSocket: () => ({ close() {} }) as WebSocket,
  });
  render(
    <SessionScope>
      <AuthProvider>
        <Gate />
      </AuthProvider>
    </SessionScope>,
  );
  await waitFor(() => expect(screen.getByText('Anna Anna 0')).toBeTruthy());
  const { logout, loginWithPhone } = useAuthStore.getState();
  await logout();
  await waitFor(() => expect(screen.getByText('Sign in')).toBeTruthy());
  // Ben has Anna's id and only another nickname, so even the same id must not bring back what the
  // ended session knew.
  jest
    .spyOn(apiClient, 'loginWithPhone')
    .mockResolvedValue({ success: true, data: { user: { ...anna, nickname: 'Ben' }, tokens } });
  await loginWithPhone('1', '2');
  await waitFor(() => expect(screen.getByText('Ben Ben 0')).toBeTruthy());
  await logout();
  await waitFor(() => expect(screen.getByText('Sign in')).toBeTruthy());
  // Repeated drawings count once: Anna, Anna, login becomes Anna, login. An undefined name in
  // between would show a screen drawn without its user.
  expect(drawn.filter((name, i) => name !== drawn[i - 1])).toEqual([
    'checking',
    'Anna',
    'login',
    'Ben',
    'login',
  ]);
});
