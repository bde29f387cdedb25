/*
 * Signs people in by phone code, WeChat or carrier token, and renews tokens. Each way first
 * establishes an identity and then hands `signIn` a test for the owner and the fields for a new
 * account. Registration has no route of its own, since the first sign-in creates the account.
 * Failures are thrown as refusals.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';

import type { Account } from '../accounts';
import { toCurrentUser } from '../currentUser';
import { ok, type Reply } from '../http/reply';
import { openRoute, type Call, type Route } from '../http/route';
import { sendCode } from '../loginCodes';
import { refuse } from '../refusals';
import { readPhone, requireCode, wechatIdentity } from '../credentials';

/**
 * Nobody need be signed in on these routes, so the user id may be null.
 */
type OpenCall = Call<string, UserId | null>;

/** Signs in whoever `isOwner` finds; the first time that makes the account. */
function signIn(
  { server }: OpenCall,
  isOwner: (account: Account) => boolean,
  known: Partial<Account>,
): Reply {
  // `known` must hold the very field that `isOwner` compares. Otherwise the account made now
  // wouldn't be found next time, and a second one would be made.
  const account = server.accounts.all().find(isOwner) ?? server.accounts.create(known);
  return ok({ user: toCurrentUser(account), tokens: server.accounts.issueTokens(account.id) });
}

export const authRoutes: readonly Route[] = [
  openRoute('POST', ENDPOINTS.AUTH_PHONE_SEND_CODE, (call) => {
    if (!sendCode(call.server, readPhone(call))) throw refuse(call, 'PHONE_FREQ_LIMIT');
    return ok();
  }),
  openRoute('POST', ENDPOINTS.AUTH_LOGIN_PHONE, (call) => {
    const phone = readPhone(call);
    // Its result isn't used: it can stop a sign-in only by throwing, so it has to come before
    // `signIn`.
    requireCode(call, phone);
    return signIn(call, (account) => account.phone === phone, { phone });
  }),
  openRoute('POST', ENDPOINTS.AUTH_LOGIN_WECHAT, (call) => {
    const wechat = wechatIdentity(call);
    return signIn(call, ({ wechatId }) => wechatId === wechat.wechatId, wechat);
  }),
  openRoute('POST', ENDPOINTS.AUTH_LOGIN_CARRIER, (call) => {
    const token = call.body.text('accessToken');
    if (call.server.production) throw refuse(call, 'CARRIER_SERVICE_UNAVAILABLE');
    // No carrier answers here: the token of the device's stand-in holds the number itself.
    const phone = /\d{11}/.exec(token)?.[0];
    // The first run of eleven digits counts as the number; a token without one is refused.
    if (!phone) throw refuse(call, 'CARRIER_TOKEN_INVALID');
    return signIn(call, (account) => account.phone === phone, { phone });
  }),
  openRoute('POST', ENDPOINTS.AUTH_TOKEN_REFRESH, (call) => {
    const tokens = call.server.accounts.refresh(call.body.text('refreshToken'));
    if (!tokens) throw refuse(call, 'TOKEN_INVALID');
    return ok({ tokens });
  }),
];
