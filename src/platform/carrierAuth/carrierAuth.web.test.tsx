/*
 * Runs the scripted carrier login in a DOM. Each test puts a script into the local storage, calls
 * `carrierAuth`, and taps the buttons of the real login page by their text. The storage is cleared
 * before each test, so without `play` there is no carrier.
 */
import type { DeviceScript } from '../deviceScript.web';
import { carrierAuth } from './carrierAuth';

const LOOK = { themeColor: '#7C5CFC', appName: '墨雀', hideNav: false };
const play = (carrier: DeviceScript['carrier']) =>
  localStorage.setItem('device', JSON.stringify({ carrier }));
/**
 * The page opens only after the script's delay, which is 0 ms unless set, so a tap has to wait a
 * little.
 */
const later = () => new Promise((done) => setTimeout(done, 10));
const press = (text: string) =>
  Array.from(document.querySelectorAll('button'))
    .find((button) => button.textContent === text)!
    .click();

beforeEach(() => localStorage.clear());

it('has no carrier unless a script says so', async () => {
  expect(carrierAuth.isAvailable()).toBe(false);
  await expect(carrierAuth.preLogin(5000)).rejects.toMatchObject({ code: 'E_UNAVAILABLE' });
});

it('tells the masked number, or what keeps it from that', async () => {
  play({ phone: '13912345678', carrier: 'CTCC' });
  expect(carrierAuth.isAvailable()).toBe(true);
  expect(await carrierAuth.preLogin(5000)).toEqual({
    carrier: 'CTCC',
    maskedPhone: '139****5678',
  });
  // `null` is not the same as leaving the carrier out: the default applies only to undefined, so
  // here the answer names neither carrier nor number.
  play({ preLogin: 'noNumber', carrier: null });
  expect(await carrierAuth.preLogin(5000)).toEqual({});
  // The answer would take 50 ms but the caller allows 5, so the timeout wins.
  play({ delayMs: 50 });
  await expect(carrierAuth.preLogin(5)).rejects.toMatchObject({ code: 'E_TIMEOUT' });
});

it.each([
  ['微信登录', 'PNVS_SwitchToWechat', 'E_USER_SWITCH_TO_WECHAT'],
  ['其他手机号登录', 'PNVS_SwitchToPhone', 'E_USER_SWITCHED'],
  ['返回', null, 'USER_CANCELLED'],
])('ends the login page at "%s": the event first, then the failure', async (text, event, code) => {
  play({});
  const happened: string[] = [];
  const subscriptions = (['PNVS_SwitchToWechat', 'PNVS_SwitchToPhone'] as const).map((name) =>
    carrierAuth.onSwitch(name, () => happened.push(name)),
  );
  const token = carrierAuth.getLoginToken(5000, LOOK);
  // Failures go into the same list as the events, which makes their order visible.
  token.catch((error: { code: string }) => happened.push(error.code));
  await later();
  press(text);
  await later();
  // Going back has no event of its own, so only the failure is expected.
  expect(happened).toEqual(event ? [event, code] : [code]);
  expect(document.querySelector('[role=dialog]')).toBeNull();
  subscriptions.forEach((subscription) => subscription.remove());
});

it('gives a token that holds the number, tapped or at once', async () => {
  play({});
  const token = carrierAuth.getLoginToken(5000, LOOK);
  await later();
  press('本机号码一键登录');
  expect(await token).toContain('13800138000');
  // With "confirm" no page opens, so nothing has to be tapped.
  play({ page: 'confirm' });
  expect(await carrierAuth.getLoginToken(5000, LOOK)).toContain('13800138000');
});

it('closes the page from outside, whether or not the waiting call ends', async () => {
  for (const page of ['ask', 'never'] as const) {
    play({ page });
    const ended = jest.fn();
    carrierAuth.getLoginToken(5000, LOOK).catch(ended);
    await later();
    expect(document.querySelector('[role=dialog]')).not.toBeNull();
    await carrierAuth.dismissLoginPage();
    await later();
    expect(document.querySelector('[role=dialog]')).toBeNull();
    // Closing an "ask" page cancels the waiting call; with "never" the page goes but the promise
    // stays open, so `ended` isn't called.
    expect(ended).toHaveBeenCalledTimes(page === 'ask' ? 1 : 0);
  }
});
