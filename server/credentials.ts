import type { UserId } from '@/ids';

import type { Account } from './accounts';
import type { Call } from './http/route';
import { checkCode } from './loginCodes';
import { refuse } from './refusals';

type AnyCall = Call<string, UserId | null>;

export function readPhone(call: AnyCall): string {
  const phone = call.body.text('phone');
  if (!/^\d{11}$/.test(phone)) throw refuse(call, 'INVALID_PHONE');
  return phone;
}

/** Refuses the request unless its `verifyCode` belongs to the number. */
export function requireCode(call: AnyCall, phone: string): void {
  const verdict = checkCode(call.server, phone, call.body.text('verifyCode'));
  if (verdict !== 'right')
    throw refuse(call, verdict === 'expired' ? 'CODE_EXPIRED' : 'INVALID_CODE');
}

/**
 * Who stands behind a WeChat code. WeChat isn't asked: the part before the first "." names the person, so
 * that two codes can belong to one. In production that would let anyone in.
 */
export function wechatIdentity(
  call: AnyCall,
): Pick<Account, 'wechatId' | 'wechatNickname'> & Partial<Account> {
  const [wechatId = ''] = call.body.text('code').split('.');
  if (call.server.production) throw refuse(call, 'WECHAT_SERVICE_UNAVAILABLE');
  const wechatNickname = `微信用户${wechatId.slice(0, 6)}`;
  return { wechatId, wechatNickname };
}
