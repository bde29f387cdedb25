import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createServer, type RunningServer } from '../../../../server/createServer';
import { connectScreenSessions, renderScreen } from '../../../../test/screens';
import { connectTestApi } from '../../../../test/signedInApi';

import { apiClient } from '@/api';
import { useAuthStore } from '@/session';

import { ReadingDetailScreen } from './ReadingDetailScreen';

jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'));

const Stack = createNativeStackNavigator();
const Empty = () => null;
let server: RunningServer;

beforeAll(async () => {
  connectScreenSessions();
  server = await createServer();
  await connectTestApi(server);
  await useAuthStore.getState().loginWithPhone('13900000001', '123456');
});
afterAll(() => server.close());

it('closes only itself when the article is marked as read twice', async () => {
  const { data: page } = await apiClient.getArticles();
  const { id } = page!.articles[0]!;
  const navigation = createNavigationContainerRef<Record<string, object>>();
  const routes = ['Home', 'Archive', 'ReadingDetail'].map((name) => ({
    name,
    params: { articleId: id },
  }));
  renderScreen(
    <NavigationContainer ref={navigation} initialState={{ index: 2, routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="Archive" component={Empty} />
        <Stack.Screen name="ReadingDetail" component={ReadingDetailScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const report = jest.spyOn(apiClient, 'updateReadingProgress');
  const button = await screen.findByRole('button', { name: '标记完成' });
  report.mockClear();
  fireEvent.press(button);
  fireEvent.press(button);
  expect(report).toHaveBeenCalledTimes(2);
  await act(() => Promise.all(report.mock.results.map(({ value }) => value as Promise<unknown>)));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Archive'));
  const { data } = await apiClient.getReadingProgress();
  expect(data).toMatchObject([{ articleId: id, status: 'completed' }]);
});
