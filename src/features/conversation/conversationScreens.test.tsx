/*
 * Drives the conversation screens through a real navigator, against a test server and a new test
 * database for each test, with audio replaced by stubs. One server serves the whole run, while the
 * login is made before and undone after each test. The helper show mounts the screens, press acts
 * on them by accessible name, and the navigation ref reads the route or changes its parameters
 * from outside. Checks look at the screen, the route, the database and the calls to mockSpeak.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createServer, type RunningServer } from '../../../server/createServer';
import { connectScreenSessions, readToasts, renderScreen } from '../../../test/screens';
import { connectTestApi } from '../../../test/signedInApi';

import { wait } from '@/async';
import { LayerHost } from '@/components/layers/LayerHost';
import { GlobalConfirm } from '@/components/overlays/GlobalConfirm';
import { getMessages } from '@/database/chatMessages';
import { saveNewSession } from '@/database/conversations';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import { i18n } from '@/i18n';
import type { UserId } from '@/ids';
import type { ConversationConfig } from '@/navigation/records';
import type { AppScreens } from '@/navigation/screens';
import * as conversationService from '@/services/conversationService';
import { useAuthStore, useMessageStore } from '@/session';
import { useAppStore } from '@/stores/appStore';

import { ConversationChatScreen } from './chat/ConversationChatScreen';
import { toStoredSession } from './chat/describeConversation';
import { ConversationListScreen } from './list/ConversationListScreen';
import { ConversationSetupScreen } from './setup/ConversationSetupScreen';
import { createConversation } from './loading/createConversation';

/**
 * Jest moves the mock factories above the imports and lets them refer to outer variables whose
 * names begin with "mock". The variable is read when the hook is called, by which time it is set.
 */
const mockSpeak = jest.fn(async () => undefined);
// isRecording stays false, so handleAnswer speaks each answer and mockSpeak can count them.
jest.mock('@/audio', () => ({
  useAudioPlayer: () => ({ isPlaying: false }),
  useStreamingTTS: () => ({ isPlaying: false, speak: mockSpeak, stop() {} }),
  useTTS: () => ({}),
  useVoiceInput: () => ({ recording: { isRecording: false }, micPanHandlers: {} }),
}));
jest.mock('@/components/voice/VoiceRecordingModal', () => ({ VoiceRecordingModal: () => null }));
jest.mock('@/services/reminders', () => ({}));
// A copy, whose functions can be made to fail.
jest.mock('@/services/conversationService', () => ({
  __esModule: true,
  ...jest.requireActual('@/services/conversationService'),
}));

const Stack = createNativeStackNavigator<AppScreens>();
let server: RunningServer;
let userId: UserId;

beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  connectScreenSessions();
  await connectTestApi(server);
  await createTestDatabase();
  // Comes after the server connection and the database are set up; the user id in the next line
  // exists only once the login has succeeded.
  await useAuthStore.getState().loginWithPhone('13900000000', '123456');
  userId = useAuthStore.getState().user!.id;
});
afterEach(async () => {
  await useAuthStore.getState().logout();
  // Puts back functions replaced by spyOn, such as saveNewSession in the last test.
  jest.restoreAllMocks();
});

const navigation = createNavigationContainerRef<AppScreens>();

const VIEWS = {
  ConversationList: ConversationListScreen,
  ConversationSetup: ConversationSetupScreen,
  ConversationChat: ConversationChatScreen,
  // Renders nothing, so the setup test ends at the navigation and no conversation is created.
  ConversationLoading: () => null,
};

/**
 * The parameters are given to all the screens, but the stack mounts just the first one at the
 * start.
 */
const show = (first: keyof typeof VIEWS, params?: object) =>
  renderScreen(
    <NavigationContainer ref={navigation}>
      <LayerHost>
        <Stack.Navigator initialRouteName={first} screenOptions={{ headerShown: false }}>
          {Object.entries(VIEWS).map(([name, view]) => (
            <Stack.Screen
              key={name}
              name={name as keyof typeof VIEWS}
              component={view}
              initialParams={params as never}
            />
          ))}
        </Stack.Navigator>
        <GlobalConfirm />
      </LayerHost>
    </NavigationContainer>,
  );
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Free mode with a named voice: in the list such a conversation reads "Mia, 自由对话", the name by
 * which the deletion test finds its rows.
 */
const config: ConversationConfig = {
  mode: 'free',
  difficulty: 'cet4',
  englishVariant: 'american',
  conversationStyle: 'casual',
  enableTips: true,
  voiceId: 'mia',
  voiceName: 'Mia',
  voiceGender: 'female',
  scenarioType: 'predefined',
  selectedScenario: { id: 'free_conversation' },
};

test('a voice chosen for the other English gives way to one of the new English', async () => {
  // Loaded before the screen is shown, as the test picks voices by name.
  await useAppStore.getState().loadCharacters();
  show('ConversationSetup');
  const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
  await screen.findByText('语言设置');
  press('下一步');
  choose('Emma');
  press('下一步');
  press('返回');
  // Going back alone keeps the choice; it is the change of English below that must replace Emma.
  expect(screen.getByRole('radio', { name: 'Emma' })).toBeChecked();
  press('返回');
  choose('英式英语');
  press('下一步');
  press('下一步');
  choose('自由对话');
  press('开始对话');
  // voiceGender is taken out of the expected value, so toMatchObject makes no claim about it. The
  // voice id and name are overridden below with those of the British voice.
  const { voiceGender: _, ...british } = { ...config, englishVariant: 'british' };
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'ConversationLoading',
    params: { config: { ...british, voiceId: 'sophie', voiceName: 'Sophie' } },
  });
});

test('those that remain after a whole page was deleted are there', async () => {
  // Five more than the 20 that the list selects at once, as the delete button further down shows.
  for (let i = 0; i < 25; i++)
    await saveNewSession(toStoredSession(`chat${i}`, userId, config), null);
  show('ConversationList');
  await screen.findByText('编辑');
  press('编辑');
  press('全选');
  press('删除 (20)');
  fireEvent.press(await screen.findByRole('button', { name: '确认' }));
  // No scrolling takes place here, so the remaining 25 - 20 = 5 must appear without a call to load
  // more from the list's end.
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: 'Mia, 自由对话' })).toHaveLength(5),
  );
  expect(readToasts()).toContain('bottom 成功删除 20 条对话');
});

test('an answer that comes while its conversation is opened again is there', async () => {
  const [question, answer] = [
    { id: 'q', text: 'How are you?', sender: 'user', timestamp: new Date() },
    {
      id: 'a',
      text: 'Never better.',
      sender: 'ai',
      timestamp: new Date(),
      translation: '好极了。',
    },
  ] as const;
  // The store knows two messages while the route parameters below bring one, as if the history had
  // been read before the answer came.
  useMessageStore.getState().initSession('chat', [question, answer]);
  // The same question under another id, with its time as a string. Merging the two lists by id
  // would show it twice, which the last check rules out.
  const asRead = { ...question, id: 'temp_1', timestamp: question.timestamp.toISOString() };
  show('ConversationChat', { sessionId: 'chat', historyMessages: [asRead] });
  expect(await screen.findByText('Never better.')).toBeOnTheScreen();
  expect(screen.getAllByText('How are you?')).toHaveLength(1);
});

test('a conversation that could not be kept at first is kept whole with the first message', async () => {
  const chat = await createConversation({
    config,
    userId,
    language: 'zh-CN',
    t: i18n.t,
    onStage: () => undefined,
    // Lets the creation run to its end, which the uses of chat! below rely on.
    mayGoOn: () => true,
  });
  // Only the first write fails, the one made on opening. The second, made by sending, reaches the
  // real function.
  jest.spyOn(conversationService, 'saveNewSession').mockRejectedValueOnce(new Error('disk full'));
  show('ConversationChat', chat!);
  fireEvent.changeText(await screen.findByPlaceholderText('输入消息...'), 'Hello there!');
  press('发送');
  // The welcome message, the question and the answer. The welcome can be among them only if the
  // second attempt saved it too.
  await waitFor(async () => expect(await getMessages(chat!.sessionId)).toHaveLength(3));
  expect((await getMessages(chat!.sessionId)).map(({ sender }) => sender)).toEqual([
    'ai',
    'user',
    'ai',
  ]);
  // Once for the welcome and once for the answer.
  expect(mockSpeak).toHaveBeenCalledTimes(2);

  // The same conversation in new objects.
  act(() => navigation.setParams(structuredClone(chat!) as never));
  // Session id and message id are equal in the copy, so the opening effect must not run again. The
  // wait gives a wrong second run time to show itself.
  await act(() => wait(50));
  expect(screen.getByText('Hello there!')).toBeOnTheScreen();
  expect(mockSpeak).toHaveBeenCalledTimes(2);
});
