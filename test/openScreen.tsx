import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { cleanup } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { LayerHost } from '@/components/layers/LayerHost';
import { GlobalConfirm } from '@/components/overlays/GlobalConfirm';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { type AppScreens, OPENS_WITHOUT_PARAMS, type ScreenName } from '@/navigation/screens';
import { useAuthStore } from '@/session';
import { FALLBACK_QUERY_CLIENT } from '@/session/queryClients';
import { SessionScope } from '@/session/SessionScope';
import { useToastStore } from '@/stores/toastStore';

import { createServer, type RunningServer } from '../server/createServer';

import { connectScreenSessions, renderScreen } from './screens';
import { connectTestApi } from './signedInApi';

type TestWords = Parameters<typeof createTestDatabase>[0];

const NAMES = Object.keys(OPENS_WITHOUT_PARAMS) as ScreenName[];
const NOTHING = () => null;

/**
 * For a whole test file with screens: a server, and for each test a new learner who is signed in, with an empty
 * database that knows `words`. Whatever a test leaves open ends with it, also when it fails.
 *
 * ```tsx
 * const app = serveScreens();
 * test('…', async () => {
 *   app.open({ ReadingDetail: ReadingDetailScreen }, 'ReadingDetail', { articleId });
 *   …
 *   expect(app.navigation.getCurrentRoute()?.name).toBe('Main');
 * ```
 */
export function serveScreens({ words = [] }: { words?: TestWords } = {}) {
  const Stack = createNativeStackNavigator<AppScreens>();
  const app = {
    server: undefined as unknown as RunningServer,
    userId: '' as UserId,
    navigation: createNavigationContainerRef<AppScreens>(),
    /** Draws the views in the application's surroundings, above "Main"; the other screens are blank. */
    open<Name extends ScreenName>(
      views: Partial<Record<ScreenName, ComponentType>>,
      name: Name,
      ...[params]: undefined extends AppScreens[Name] ? [AppScreens[Name]?] : [AppScreens[Name]]
    ) {
      const routes = [{ name: 'Main' as const }, { name, params }];
      return renderScreen(
        <SessionScope>
          <NavigationContainer ref={app.navigation} initialState={{ index: 1, routes }}>
            <LayerHost>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                {NAMES.map((each) => (
                  <Stack.Screen key={each} name={each} component={views[each] ?? NOTHING} />
                ))}
              </Stack.Navigator>
              <GlobalConfirm />
            </LayerHost>
          </NavigationContainer>
        </SessionScope>,
      );
    },
  };
  let learners = 0;
  beforeAll(async () => {
    app.server = await createServer();
  });
  afterAll(() => app.server.close());
  beforeEach(async () => {
    connectScreenSessions();
    await connectTestApi(app.server);
    await createTestDatabase(words);
    await useAuthStore
      .getState()
      .loginWithPhone(`139${String(++learners).padStart(8, '0')}`, '123456');
    app.userId = useAuthStore.getState().user!.id;
  });
  afterEach(async () => {
    cleanup();
    // What queries keep waits for minutes before it goes, and the test's process with it.
    await useAuthStore.getState().logout();
    FALLBACK_QUERY_CLIENT.clear();
    useToastStore.getState().reset();
    jest.restoreAllMocks();
  });
  return app;
}
