import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createServer, type RunningServer } from '../../../server/createServer';
import { connectScreenSessions, readToasts, renderScreen } from '../../../test/screens';
import { connectTestApi } from '../../../test/signedInApi';

import { ENDPOINTS } from '@/api';
import { wait } from '@/async';
import { appState } from '@/platform/appState/appState';
import { carrierAuth } from '@/platform/carrierAuth/carrierAuth';
import type { DeviceScript } from '@/platform/deviceScript.web';
import { keyValue } from '@/platform/keyValue/keyValue';
import { carrierNumber } from '@/services/carrierNumber';
import { useAuthStore } from '@/session';
import { useToastStore } from '@/stores/toastStore';

import LoginScreen from './LoginScreen';

// React Native's own way to the network is a dummy in tests.
// The browser's stand-ins for carrier and WeChat play every ending that their phones' libraries have.
jest.mock('@/platform/carrierAuth/carrierAuth', () =>
  jest.requireActual('@/platform/carrierAuth/carrierAuth.web'),
);
jest.mock('@/platform/wechat/wechat', () => jest.requireActual('@/platform/wechat/wechat.web'));
jest.mock('@/platform/appState/appState', () => {
  const { createFakeAppState } = jest.requireActual('../../../test/fakes/device');
  return { appState: createFakeAppState() };
});

let script: DeviceScript = {};
let server: RunningServer;
const comeBack = () =>
  act(async () => {
    const { become } = appState as unknown as { become(state: string): void };
    become('background');
    become('active');
  });

beforeAll(async () => {
  Object.assign(globalThis, { localStorage: { getItem: () => JSON.stringify(script) } });
  connectScreenSessions();
  server = await createServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  await connectTestApi(server);
  server.faults.clear();
});
afterEach(async () => {
  await useAuthStore.getState().logout();
  useToastStore.getState().reset();
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/** Presses the button as soon as it takes taps. */
async function pressReady(name: string) {
  await waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());
  press(name);
}
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
const waitForUser = () => waitFor(() => expect(useAuthStore.getState().user).not.toBeNull());

const ONE_CLICK = '本机号码一键登录';
const RETRY = '网络异常，点击重新识别';
const WECHAT = '微信登录';
const PHONE = '手机号登录';

async function open(device: DeviceScript = {}, { agrees = true } = {}) {
  script = device;
  carrierNumber.clearPreLoginCache();
  renderScreen(<LoginScreen />);
  if (agrees) fireEvent.press(screen.getByRole('checkbox'));
  await screen.findByRole('button', { name: device.carrier ? ONE_CLICK : PHONE });
}

/** Every exchange of the screen: how to start it, and how to go on after a failure. */
const WAYS = [
  {
    path: ENDPOINTS.AUTH_PHONE_SEND_CODE,
    isPhoneStep: true,
    async start() {
      await open();
      press(PHONE);
      type('手机号', '13800138000');
      press('获取验证码');
    },
    async goOn() {
      await pressReady('获取验证码');
      await waitFor(() => expect(readToasts()).toEqual(['bottom 验证码已发送']));
    },
  },
  {
    path: ENDPOINTS.AUTH_LOGIN_PHONE,
    isPhoneStep: true,
    async start() {
      await open();
      press(PHONE);
      type('手机号', '13800138000');
      type('验证码', '123456');
      press('登录');
    },
    async goOn({ isRetryable }: { isRetryable: boolean }) {
      const code = screen.getByLabelText('验证码');
      expect(code).toHaveDisplayValue(isRetryable ? '123456' : '');
      type('验证码', '123456');
      await pressReady('登录');
      await waitForUser();
    },
  },
  {
    path: ENDPOINTS.AUTH_LOGIN_CARRIER,
    isPhoneStep: false,
    async start() {
      await open({ carrier: { page: 'confirm' } });
      await pressReady(ONE_CLICK);
    },
    async goOn() {
      await pressReady(RETRY);
      await pressReady(ONE_CLICK);
      await waitForUser();
    },
  },
  {
    path: ENDPOINTS.AUTH_LOGIN_WECHAT,
    isPhoneStep: false,
    async start() {
      await open({ wechat: {} });
      press(WECHAT);
    },
    async goOn() {
      await pressReady(WECHAT);
      await waitForUser();
    },
  },
];

const NETWORK = 'top 网络连接失败，请检查网络设置';
const SERVER = 'top 服务器开小差了，请稍后重试';
const UNKNOWN = 'bottom 出错了，请稍后重试';
const status = (code: number, errorCode?: string) =>
  ({ kind: 'status', status: code, error: '服务器说明', errorCode }) as const;

it.each([
  ['a wrong code', status(400, 'INVALID_CODE'), 'bottom 验证码错误', 'top 服务器说明'],
  ['an unknown reason', status(400, 'ODD'), UNKNOWN, 'top 服务器说明'],
  ['401', status(401, 'USER_INACTIVE'), 'bottom 账号已停用，请联系客服', 'top 服务器说明'],
  ['too many requests', status(429), 'top 服务器说明', 'top 服务器说明'],
  ['a server error', status(500), SERVER, SERVER],
  ['no reply', { kind: 'cut' } as const, NETWORK, NETWORK],
  ['no success', { kind: 'unsuccessful', error: '暂停登录' } as const, UNKNOWN, 'top 暂停登录'],
])('tells once about %s, and the next try works', async (_, fault, onPhoneStep, onMainStep) => {
  const isRetryable = onPhoneStep === onMainStep;
  for (const { path, isPhoneStep, start, goOn } of WAYS) {
    server.faults.add({ ...fault, path });
    await start();
    await waitFor(() => expect(readToasts()).not.toEqual([]));
    await act(() => wait(20)); // A second toast would be here by now.
    expect([path, readToasts()]).toEqual([path, [isPhoneStep ? onPhoneStep : onMainStep]]);
    useToastStore.getState().reset();
    await goOn({ isRetryable });
    screen.unmount();
    useToastStore.getState().reset();
    await useAuthStore.getState().logout();
  }
});

it.each([
  ['USER_CANCELLED', []],
  ['E_USER_SWITCHED', []],
  ['E_USER_SWITCH_TO_WECHAT', []],
  ['PRE_LOGIN_EXPIRED', ['top 凭证已过期，请重试']],
  ['E_ODD', ['top E_ODD']],
])("signs in after the carrier's page has ended with %s", async (page, toasts) => {
  await open({ carrier: { page }, wechat: { answer: 'cancel' } });
  await pressReady(ONE_CLICK);
  if (page === 'E_USER_SWITCHED') {
    await screen.findByLabelText('手机号');
    press('返回');
  }
  if (toasts.length > 0) await pressReady(RETRY);
  await waitFor(() => expect(screen.getByRole('button', { name: ONE_CLICK })).toBeEnabled());
  expect(readToasts()).toEqual(toasts);
  script = { carrier: { page: 'confirm' } };
  press(ONE_CLICK);
  await waitForUser();
  expect(await keyValue.get('auth.lastLoginMethod')).toBe('carrier');
});

it.each([
  ['cancel', []],
  ['cancelRejected', []],
  ['refuse', []],
  ['refuseRejected', []],
  ['noCode', ['top 微信授权失败']],
  ['error', ['top WeChat failed']],
  ['errorRejected', ['top WeChat failed (-1)']],
] as const)('signs in after WeChat has ended with %s', async (answer, toasts) => {
  await open({ wechat: { answer } });
  press(WECHAT);
  await act(() => wait(50)); // WeChat has answered by then.
  await waitFor(() => expect(screen.getByRole('button', { name: WECHAT })).toBeEnabled());
  expect(readToasts()).toEqual(toasts);
  script = { wechat: {} };
  server.requests.clear();
  press(WECHAT);
  press(WECHAT);
  await waitForUser();
  expect(server.requests.list(ENDPOINTS.AUTH_LOGIN_WECHAT)).toHaveLength(1);
  expect(await keyValue.get('auth.lastLoginMethod')).toBe('wechat');
});

it('asks for consent first, and says when WeChat is missing', async () => {
  await open({ carrier: { preLogin: 'noNumber', page: 'confirm' } }, { agrees: false });
  await screen.findByText('已识别您的本机号码');
  for (const name of [ONE_CLICK, WECHAT, PHONE]) {
    await pressReady(name);
    expect(readToasts()).toEqual(['top 请同意用户协议和隐私政策']);
    useToastStore.getState().reset();
  }
  fireEvent.press(screen.getByRole('checkbox'));
  press(WECHAT);
  await waitFor(() => expect(readToasts()).toEqual(['bottom 请先安装微信']));
  expect(screen.getByRole('button', { name: WECHAT })).toBeEnabled();
});

it('lets go of a WeChat that never answers once its user is back', async () => {
  await open({ wechat: { delayMs: 1e6 } });
  jest.useFakeTimers();
  press(WECHAT);
  await waitFor(() => expect(screen.getByRole('button', { name: WECHAT })).toBeDisabled());
  await comeBack();
  await waitFor(() => expect(screen.getByRole('button', { name: WECHAT })).toBeEnabled());
  jest.useRealTimers();
});

describe("when the application comes back while the carrier's page is open", () => {
  const getToken = jest.spyOn(carrierAuth, 'getLoginToken');
  let leave = () => {};

  beforeEach(async () => {
    const leavable = () =>
      new Promise<string>((_, reject) => {
        leave = () => reject(Object.assign(new Error(), { code: 'USER_CANCELLED' }));
      });
    getToken.mockReset().mockImplementation(leavable);
    jest.spyOn(carrierAuth, 'dismissLoginPage').mockImplementation(async () => leave());
    await open({ carrier: {} });
    await pressReady(ONE_CLICK);
    await waitFor(() => expect(getToken).toHaveBeenCalledTimes(1));
  });
  afterAll(() => jest.restoreAllMocks());

  it('opens the page anew', async () => {
    await comeBack();
    await waitFor(() => expect(getToken).toHaveBeenCalledTimes(2));
    expect(readToasts()).toEqual([]);
  });

  it('keeps it closed for a user who has just left it', async () => {
    await comeBack();
    await act(async () => leave());
    await act(() => wait(250));
    expect(getToken).toHaveBeenCalledTimes(1);
  });
});
