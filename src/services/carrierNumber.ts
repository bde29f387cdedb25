import { singleflight } from '@/async';
import { config } from '@/config';
import { createLog } from '@/log';
import { carrierAuth } from '@/platform/carrierAuth/carrierAuth';
import type { CarrierAuth } from '@/platform/carrierAuth/types';

const log = createLog('PNVS');

type CarrierCode = keyof typeof config.carrierAgreementUrls;

export interface CarrierPreLogin {
  /** The phone's own number with stars in it; "" when the carrier tells none. */
  maskedPhone: string;
  carrier: CarrierCode;
  protocolName: string;
  protocolUrl: string;
}

const CARRIER_NAMES: Record<CarrierCode, string> = {
  CMCC: '中国移动',
  CUCC: '中国联通',
  CTCC: '中国电信',
};
const { CMCC, CUCC, CTCC } = config.carrierAgreementUrls;
export const CARRIER_PROTOCOLS: Record<CarrierCode, { name: string; url: string }> = {
  CMCC: { name: '中国移动认证服务协议', url: CMCC },
  CUCC: { name: '中国联通认证服务协议', url: CUCC },
  CTCC: { name: '中国电信天翼账号服务与隐私协议', url: CTCC },
};

const find = <Value>(table: Record<CarrierCode, Value>, code: string): Value | undefined =>
  Object.hasOwn(table, code) ? table[code as CarrierCode] : undefined;

export const getCarrierDisplayName = (code: string) => find(CARRIER_NAMES, code);
export const getCarrierProtocol = (code: string) => find(CARRIER_PROTOCOLS, code);

const TIMEOUT_MS = 5000;
const CACHE_MS = 60_000;
const PAGE_LOOK = { themeColor: '#7C5CFC', appName: '墨雀', hideNav: false };

/** Asks the mobile carrier for the phone's own number. */
export function createCarrierNumber(sdk: CarrierAuth, key: string) {
  let isInitialised = false;
  /** Kept while it runs as well, so that the start of the application and the first screen share it. */
  let cached: { startedAt: number; result: Promise<CarrierPreLogin> } | null = null;

  const initOnce = singleflight(async () => {
    const startedAt = Date.now();
    log.info('init.start', { platform: 'android', isDev: false, secretLen: key.length });
    try {
      await sdk.setAuthSDKInfo(key);
      isInitialised = true;
      log.info('init.ok', { ms: Date.now() - startedAt });
    } catch (error) {
      log.warn('init.fail', { ms: Date.now() - startedAt, ...describe(error) });
      throw error;
    }
  });
  const init = async () => {
    if (!isInitialised) await initOnce();
  };

  async function ask(startedAt: number): Promise<CarrierPreLogin> {
    await init();
    log.info('preLogin.start', { initMs: Date.now() - startedAt, timeoutMs: TIMEOUT_MS });
    const answer = await sdk.preLogin(TIMEOUT_MS);
    const carrier = answer.carrier || 'CMCC';
    const maskedPhone = answer.maskedPhone ?? '';
    const protocol = getCarrierProtocol(carrier);
    if (!protocol) throw new Error(`unknown carrier "${carrier}"`);
    log.info('preLogin.ok', {
      ms: Date.now() - startedAt,
      carrier,
      hasMaskedPhone: !!maskedPhone,
      maskedPhonePreview: maskedPhone
        ? `${maskedPhone.slice(0, 3)}***${maskedPhone.slice(-2)}`
        : null,
    });
    return {
      maskedPhone,
      carrier: carrier as CarrierCode,
      protocolName: protocol.name,
      protocolUrl: protocol.url,
    };
  }

  function preLogin(): Promise<CarrierPreLogin> {
    const startedAt = Date.now();
    if (cached && startedAt - cached.startedAt < CACHE_MS) {
      log.info('preLogin.cacheHit', { ageMs: startedAt - cached.startedAt });
      return cached.result;
    }
    const attempt = { startedAt, result: ask(startedAt) };
    cached = attempt;
    attempt.result.catch((error: unknown) => {
      const ms = Date.now() - startedAt;
      log.warn('preLogin.fail', { ms, timedOut: ms >= TIMEOUT_MS - 100, ...describe(error) });
      if (cached === attempt) cached = null;
    });
    return attempt.result;
  }

  return {
    init,
    preLogin,
    /** Begins ahead of the first screen; a failure shows there. */
    prefetch() {
      if (sdk.isAvailable()) preLogin().catch(() => {});
    },
    clearPreLoginCache: () => void (cached = null),
    /** Opens the carrier's own page and waits for the learner's consent. */
    getLoginToken: () => sdk.getLoginToken(TIMEOUT_MS, PAGE_LOOK),
    dismissLoginPage: () => sdk.dismissLoginPage(),
    onSwitchToWechat: (listener: () => void) => sdk.onSwitch('PNVS_SwitchToWechat', listener),
    onSwitchToPhone: (listener: () => void) => sdk.onSwitch('PNVS_SwitchToPhone', listener),
    /** False without the carrier's library: then there is nothing to wait for or to try again. */
    isPlatformSupported: () => sdk.isAvailable(),
  };
}

function describe(error: unknown) {
  const { code, message } = (error ?? {}) as { code?: unknown; message?: unknown };
  return { code, message, raw: String(error) };
}

export const carrierNumber = createCarrierNumber(carrierAuth, config.carrierKey);
