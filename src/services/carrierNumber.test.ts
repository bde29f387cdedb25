import type { CarrierAuth } from '@/platform/carrierAuth/types';

import { createCarrierNumber, getCarrierDisplayName } from './carrierNumber';

jest.mock('@/platform/carrierAuth/carrierAuth', () => ({ carrierAuth: null }));

const KEY = 'k'.repeat(320);
const logged: unknown[] = [];

function setUp() {
  const setAuthSDKInfo = jest.fn(async () => undefined);
  const preLogin = jest.fn<ReturnType<CarrierAuth['preLogin']>, [number]>(async () => ({}));
  const sdk = {
    isAvailable: () => true,
    setAuthSDKInfo,
    preLogin,
  } as Partial<CarrierAuth> as CarrierAuth;
  return { setAuthSDKInfo, preLogin, carrierNumber: createCarrierNumber(sdk, KEY) };
}

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  for (const level of ['log', 'warn'] as const)
    jest.spyOn(console, level).mockImplementation((...line) => void logged.push(line));
});
afterEach(() => {
  jest.useRealTimers();
  expect(JSON.stringify(logged)).not.toContain(KEY);
});

it('hands the key over once, and again after a refusal', async () => {
  const { carrierNumber, setAuthSDKInfo } = setUp();
  setAuthSDKInfo.mockRejectedValueOnce(new Error('refused'));
  const both = await Promise.allSettled([carrierNumber.init(), carrierNumber.init()]);
  expect(both.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  await carrierNumber.init();
  await carrierNumber.init();
  expect(setAuthSDKInfo).toHaveBeenCalledTimes(2);
});

it('asks the carrier once a minute, counted from the start of the question', async () => {
  const { carrierNumber, preLogin } = setUp();
  let answer = (_: object) => {};
  preLogin.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const first = carrierNumber.preLogin();
  jest.setSystemTime(59_000);
  const second = carrierNumber.preLogin();
  answer({ carrier: 'CTCC', maskedPhone: '139****5678' });
  expect(await second).toBe(await first);
  expect(await first).toMatchObject({
    maskedPhone: '139****5678',
    protocolName: '中国电信天翼账号服务与隐私协议',
  });
  expect(preLogin).toHaveBeenCalledTimes(1);
  jest.setSystemTime(61_000);
  await carrierNumber.preLogin();
  expect(preLogin).toHaveBeenCalledTimes(2);
});

it('forgets a failure at once, but not a newer question because of an older failure', async () => {
  const { carrierNumber, preLogin } = setUp();
  let fail = (_: Error) => {};
  preLogin.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  const old = carrierNumber.preLogin();
  jest.setSystemTime(61_000);
  await carrierNumber.preLogin();
  fail(new Error('too late'));
  await expect(old).rejects.toThrow('too late');
  await carrierNumber.preLogin();
  expect(preLogin).toHaveBeenCalledTimes(2);

  carrierNumber.clearPreLoginCache();
  preLogin.mockRejectedValueOnce(new Error('no number'));
  carrierNumber.prefetch();
  await expect(carrierNumber.preLogin()).rejects.toThrow('no number');
  await carrierNumber.preLogin();
  expect(preLogin).toHaveBeenCalledTimes(4);
});

it('takes China Mobile for the carrier of an answer that names none, and refuses unknown ones', async () => {
  const { carrierNumber, preLogin } = setUp();
  expect(await carrierNumber.preLogin()).toMatchObject({ carrier: 'CMCC', maskedPhone: '' });
  carrierNumber.clearPreLoginCache();
  preLogin.mockResolvedValueOnce({ carrier: 'toString' });
  await expect(carrierNumber.preLogin()).rejects.toThrow('unknown carrier');
  expect(getCarrierDisplayName('CTCC')).toBe('中国电信');
});
