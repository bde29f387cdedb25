/*
 * Checks the account screens that send something: profile editing, phone binding, WeChat binding
 * and feedback. WAYS holds, for each request, how to prepare the form, how to send it and which
 * messages belong to it; one parameterised test then runs each fault through the whole list.
 * Toasts and inline alerts are read together, so a failure told in two places would be noticed. A
 * separate test follows what profile editing puts in its requests.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { createServer, type RunningServer } from '../../../server/createServer';
import { connectScreenSessions, readToasts, renderScreen } from '../../../test/screens';
import { connectTestApi } from '../../../test/signedInApi';

import { ENDPOINTS } from '@/api';
import { wait } from '@/async';
import { useAuthStore } from '@/session';
import { useToastStore } from '@/stores/toastStore';

import { ProfileEditScreen } from './edit/ProfileEditScreen';
import { HelpFeedbackScreen } from './help/HelpFeedbackScreen';
import { AccountSecurityScreen } from './security/AccountSecurityScreen';
import { BindPhoneScreen } from './security/BindPhoneScreen';

// Jest moves these calls above the imports, so the screens already get the web variants when they
// are loaded.
jest.mock('@/platform/wechat/wechat', () => jest.requireActual('@/platform/wechat/wechat.web'));
jest.mock('@/platform/permissions/permissions', () =>
  jest.requireActual('@/platform/permissions/permissions.web'),
);

const Stack = createNativeStackNavigator();
/**
 * Asks the store on each call, so a check after saving sees the current user. Usable only while
 * somebody is signed in.
 */
const user = () => useAuthStore.getState().user!;
let server: RunningServer;
/**
 * Makes each learner distinct: the third one signs in with 13900000003, or with the WeChat code
 * wx3.1.
 */
let visitors = 0;

beforeAll(async () => {
  // The answer is the same for any key and is built at the time of the call, so it follows the
  // current visitor. Its suffix .2 sets it apart from the code ending in .1 used for signing in.
  Object.assign(globalThis, {
    localStorage: { getItem: () => JSON.stringify({ wechat: { code: `wx${visitors}.2` } }) },
  });
  connectScreenSessions();
  server = await createServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  await connectTestApi(server);
  server.faults.clear();
});
afterEach(leave);

async function leave() {
  // Unmounting comes first, so signing out does not redraw a screen whose user has just gone.
  cleanup();
  await useAuthStore.getState().logout();
  useToastStore.getState().reset();
}

/** Signs a new learner in with a phone, or only with WeChat. */
async function open(view: ComponentType, { withPhone = true } = {}) {
  visitors += 1;
  const { loginWithPhone, loginWithWechat } = useAuthStore.getState();
  if (withPhone) await loginWithPhone(String(13900000000 + visitors), '123456');
  else await loginWithWechat(`wx${visitors}.1`);
  // Drops the requests made by signing in, so later counts cover the screen alone.
  server.requests.clear();
  renderScreen(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Shown" component={view} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Lets work already queued by the first render finish inside act.
  await act(async () => {});
}

/** Taps twice before anything is drawn anew. */
function press(name: string) {
  const button = screen.getByRole('button', { name });
  // The outer act holds the redraw back until both taps are through. A button that merely looks
  // disabled after the next render would thus not stop the second tap.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
}
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * Gives a second message or request time to turn up before the counts are compared.
 */
const settle = () => act(() => wait(150));
/** What the learner reads about a failure, wherever it stands. */
const readMessages = () => [
  ...readToasts(),
  ...screen.queryAllByRole('alert').map(({ props }) => `inline ${String(props.children)}`),
];

/**
 * The path both places the fault and picks the requests to count. "place" is the prefix that
 * readMessages gives a failure of this way, "otherwise" the text expected when the fault brings
 * none, and "done" the toast after success.
 */
const WAYS = [
  {
    path: ENDPOINTS.USER_PROFILE,
    place: 'bottom',
    otherwise: 'Profile update failed',
    done: 'bottom 个人资料更新成功',
    async start() {
      await open(ProfileEditScreen);
      type('个性签名', '每天十个词');
    },
    send: () => press('保存'),
  },
  {
    path: ENDPOINTS.USER_BIND_PHONE_SEND_CODE,
    place: 'inline',
    otherwise: 'Failed to send verification code',
    done: 'bottom 验证码已发送',
    async start() {
      await open(BindPhoneScreen, { withPhone: false });
      // The account was opened with WeChat alone, so it has no phone yet. The number starts
      // differently from those used for signing in and cannot clash with them.
      type('手机号', String(13700000000 + visitors));
    },
    send: () => press('获取验证码'),
  },
  {
    path: ENDPOINTS.USER_BIND_PHONE,
    place: 'inline',
    otherwise: 'Bind phone failed',
    done: 'bottom 手机号绑定成功',
    async start() {
      await open(BindPhoneScreen, { withPhone: false });
      type('手机号', String(13700000000 + visitors));
      type('验证码', '123456');
    },
    send: () => press('立即绑定'),
  },
  {
    path: ENDPOINTS.USER_BIND_WECHAT,
    place: 'bottom',
    otherwise: 'Bind WeChat failed',
    done: 'bottom 微信绑定成功',
    // open signs in by phone here, which leaves WeChat still to be bound.
    start: () => open(AccountSecurityScreen),
    send: () => press('绑定微信'),
  },
  {
    path: ENDPOINTS.FEEDBACK,
    place: 'bottom',
    otherwise: '提交失败，请稍后重试',
    done: 'bottom 感谢您的反馈，我们会尽快处理',
    async start() {
      await open(HelpFeedbackScreen);
      type('意见反馈', '  收藏的单词在哪里可以找到？  ');
    },
    send: () => press('提交反馈'),
  },
];

const status = (code: number) => ({ kind: 'status', status: code, error: '服务器说明' }) as const;

it.each([
  ['a refusal', status(400), '服务器说明'],
  ['no success', { kind: 'unsuccessful', error: '' } as const, null],
  ['too many requests', status(429), 'top 服务器说明'],
  ['a server error', status(500), 'top 服务器开小差了，请稍后重试'],
  ['no reply', { kind: 'cut' } as const, 'top 网络连接失败，请检查网络设置'],
])('tells once about %s, keeps what was typed, and the next try works', async (_, fault, text) => {
  // All ways run inside one test, so each must clean up after itself at the end of the loop;
  // afterEach comes only once, after the last.
  for (const { path, place, otherwise, done, start, send } of WAYS) {
    await start();
    server.faults.add({ ...fault, path });
    send();
    await waitFor(() => expect(readMessages()).not.toEqual([]));
    await settle();
    // For phone binding, status 400 gives "inline 服务器说明", and a null text gives "inline Bind phone
    // failed". A text that begins with "top", as for 429, is the same for every way and is taken
    // as it stands.
    const message = text?.startsWith('top') ? text : `${place} ${text ?? otherwise}`;
    // The path stands on both sides only so that a failed comparison names the way it happened in.
    expect([path, readMessages()]).toEqual([path, [message]]);
    expect(server.requests.list(path)).toHaveLength(1);
    useToastStore.getState().reset();
    // Nothing is typed again, so this succeeds only if the form kept its contents and accepts a
    // new try after the failure.
    send();
    await waitFor(() => expect(readToasts()).toEqual([done]));
    await leave();
  }
});

it('saves what was changed, an emptied text too, but no name of blanks', async () => {
  await open(ProfileEditScreen);
  const { nickname } = user();
  // Toasts and requests are emptied first; otherwise waitFor would be satisfied by the previous
  // save and the list would mix both.
  const save = async () => {
    useToastStore.getState().reset();
    server.requests.clear();
    await act(async () => press('保存'));
    await waitFor(() => expect(readToasts()).not.toEqual([]));
    return server.requests.list(ENDPOINTS.USER_PROFILE).map(({ body }) => body);
  };
  type('个性签名', '爱读书');
  // The first save carries the gender as well, although only the bio was typed; the next one holds
  // the bio alone.
  expect(await save()).toEqual([{ bio: '爱读书', gender: 'private' }]);
  type('个性签名', '');
  // An emptied bio has to travel as an empty text; leaving it out would keep the old one.
  expect(await save()).toEqual([{ bio: '' }]);
  expect(user().bio).toBe('');
  // With nothing changed since the last save no request goes out, and a toast says so.
  expect(await save()).toEqual([]);
  expect(readToasts()).toEqual(['bottom 没有需要更新的内容']);
  // One of the two blanks is full-width, and both are gone from the nickname in the request. The
  // name in the store must survive the refusal.
  type('昵称', '　 ');
  expect(await save()).toEqual([{ nickname: '' }]);
  expect(readToasts()).toEqual(['bottom 昵称不能为空']);
  expect(user().nickname).toBe(nickname);
});
