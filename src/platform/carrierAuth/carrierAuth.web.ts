/*
 * Answers the carrier calls from the device script, which is read anew each time. Most calls pass
 * through `getScript`, which rejects without a carrier and waits for the scripted delay. A login
 * turns the page's answer, or the scripted ending, into one choice: either a token, or an event
 * for the matching listeners followed by a failure. `dismiss` links an open page to
 * `dismissLoginPage`.
 */
import { deviceError } from '../deviceError';
import { delay, readDeviceScript } from '../deviceScript.web';
import { openLoginPage } from './loginPage.web';
import type { CarrierAuth, CarrierSwitch } from './types';

const SWITCHES: Record<string, CarrierSwitch> = {
  E_USER_SWITCHED: 'PNVS_SwitchToPhone',
  E_USER_SWITCH_TO_WECHAT: 'PNVS_SwitchToWechat',
};
const listeners = new Set<{ event: CarrierSwitch; listener: () => void }>();
let dismiss: (() => void) | undefined;

async function getScript() {
  const { carrier } = readDeviceScript();
  if (!carrier) throw deviceError('E_UNAVAILABLE', 'this browser has no carrier login');
  await delay(carrier.delayMs);
  // The script is spread last, so its own `phone` replaces the default.
  return { phone: '13800138000', ...carrier };
}

/**
 * "13912345678" becomes "139****5678".
 */
const maskPhone = (phone: string) => `${phone.slice(0, 3)}****${phone.slice(-4)}`;

/** Plays the carrier's SDK as the device script says; without one there is none. */
export const carrierAuth: CarrierAuth = {
  isAvailable: () => !!readDeviceScript().carrier,
  async setAuthSDKInfo() {
    if ((await getScript()).refusesKey) throw deviceError('E_AUTH_KEY', 'the key was refused');
  },
  async preLogin(timeoutMs) {
    // Decided before `getScript` starts its own wait: with a delay of 50 and a timeout of 5, the
    // rejection comes after 5 ms.
    if ((readDeviceScript().carrier?.delayMs ?? 0) > timeoutMs) {
      await delay(timeoutMs);
      throw deviceError('E_TIMEOUT', 'the carrier did not answer in time');
    }
    const { phone, carrier = 'CMCC', preLogin } = await getScript();
    if (preLogin === 'failure') throw deviceError('E_NO_NUMBER', 'the number can not be obtained');
    return {
      ...(carrier && { carrier }),
      ...(preLogin !== 'noNumber' && { maskedPhone: maskPhone(phone) }),
    };
  },
  async getLoginToken(_timeoutMs, look) {
    const { phone, page = 'ask' } = await getScript();
    const choice = await new Promise<string>((choose) => {
      // Any other ending opens no page; the scripted word itself becomes the choice.
      if (page !== 'ask' && page !== 'never') return choose(page);
      const close = openLoginPage({ ...look, phone: maskPhone(phone) }, (answer) => {
        close();
        // For "never" the page closes but the promise is left pending.
        if (page === 'ask') choose(answer);
      });
      dismiss = () => {
        close();
        if (page === 'ask') choose('USER_CANCELLED');
      };
    });
    dismiss = undefined;
    if (choice === 'confirm') return `carrier-${phone}`;
    // A choice without an entry in `SWITCHES` gives undefined and so reaches no listener. The copy
    // lets listeners unsubscribe while they are being called.
    for (const { event, listener } of [...listeners]) if (event === SWITCHES[choice]) listener();
    throw deviceError(choice);
  },
  async dismissLoginPage() {
    dismiss?.();
    dismiss = undefined;
  },
  onSwitch(event, listener) {
    // A new object for each subscription, so a function subscribed twice is held twice and
    // `remove` ends only its own.
    const entry = { event, listener };
    listeners.add(entry);
    return { remove: () => void listeners.delete(entry) };
  },
};
