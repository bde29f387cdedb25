/*
 * Lets learners change their own profile, bind a phone or WeChat identity, and look at a learner's
 * public page. The changing routes read and check the request first and then merge the result into
 * the account with Object.assign, so a refusal on the way leaves the account as it was. They
 * answer with the whole user as toCurrentUser shows it. The public page changes nothing here: it
 * gathers figures, unlocked achievements and follows around one account.
 */
import { ENDPOINTS } from '@/api/endpoints';

import type { Account } from '../accounts';
import { readPhone, requireCode, wechatIdentity } from '../credentials';
import { toCurrentUser } from '../currentUser';
import { getAvatar } from '../community/people';
import { getFigures } from '../community/rankings';
import { getSocial } from '../follows';
import { notFound, ok } from '../http/reply';
import { route, type Call, type Route } from '../http/route';
import { sendCode } from '../loginCodes';
import { refuse } from '../refusals';
import { getLevel, rewards } from '../rewards';

/**
 * The limits are inclusive and count UTF-16 units: a nickname of 20 letters passes, while one
 * emoji may take two or more.
 */
const LONGEST = { nickname: 20, bio: 100, avatar: 2000 };
const GENDERS = ['male', 'female', 'private'];

function accountOf({ server, userId }: Call): Account {
  const account = server.accounts.byId(userId);
  if (!account) throw notFound('Account');
  return account;
}

/** Only the fields that came, each checked. */
function readProfile(call: Call): Partial<Account> {
  const changes: Partial<Account> = {};
  for (const field of ['nickname', 'bio', 'avatar'] as const) {
    if (!call.body.has(field)) continue;
    // A field that came without a value is stored as '', which clears a bio or avatar; a nickname
    // then fails the check below.
    const value = call.body.optionalText(field) ?? '';
    if (value.length > LONGEST[field]) throw refuse(call, 'INVALID_PROFILE');
    // Trimming serves the test alone: three spaces are refused, but " Ann " is stored with its
    // spaces.
    if (field === 'nickname' && !value.trim()) throw refuse(call, 'NICKNAME_REQUIRED');
    changes[field] = value;
  }
  if (call.body.has('gender')) {
    changes.gender = call.body.text('gender');
    if (!GENDERS.includes(changes.gender)) throw refuse(call, 'INVALID_PROFILE');
  }
  if (call.body.has('birthday')) {
    changes.birthday = call.body.optionalText('birthday');
    // An empty birthday skips the pattern and still counts as a change, so it replaces the stored
    // one.
    if (changes.birthday && !/^\d{4}-\d{2}-\d{2}$/.test(changes.birthday))
      throw refuse(call, 'INVALID_PROFILE');
  }
  return changes;
}

/** Binds a way of signing in that no other account has. */
function bind(call: Call, key: 'phone' | 'wechatId', known: Partial<Account>) {
  // The caller's own account is left out, so binding the same phone again succeeds.
  const isTaken = call.server.accounts
    .all()
    .some((other) => other.id !== call.userId && other[key] === known[key]);
  if (isTaken) throw refuse(call, key === 'phone' ? 'PHONE_IN_USE' : 'WECHAT_IN_USE');
  // There is no wait between the search above and this merge, so no other request can take the
  // same value in between.
  return ok({ user: toCurrentUser(Object.assign(accountOf(call), known)) });
}

export const userRoutes: readonly Route[] = [
  route('PUT', ENDPOINTS.USER_PROFILE, (call) =>
    ok({ user: toCurrentUser(Object.assign(accountOf(call), readProfile(call))) }),
  ),
  route('POST', ENDPOINTS.USER_BIND_PHONE_SEND_CODE, (call) => {
    if (!sendCode(call.server, readPhone(call))) throw refuse(call, 'PHONE_FREQ_LIMIT');
    return ok();
  }),
  route('POST', ENDPOINTS.USER_BIND_PHONE, (call) => {
    const phone = readPhone(call);
    // Its result is not used: a throw from here is what keeps an unproven phone from reaching
    // bind.
    requireCode(call, phone);
    return bind(call, 'phone', { phone });
  }),
  route('POST', ENDPOINTS.USER_BIND_WECHAT, (call) => bind(call, 'wechatId', wechatIdentity(call))),
  route('GET', '/api/user/:userId/profile', (call) => {
    // userId is the one who asks, params.userId the one looked at; getSocial needs both, the
    // figures just the latter.
    const { server, userId, params } = call;
    const account = server.accounts.byId(params.userId);
    if (!account) throw notFound('User');
    const { unlocked } = server.store.ofUser(account.id, rewards);
    const { learned, mastered, streak, xp } = getFigures(server, account.id);
    // The showcase sorts a fresh array, so the stored achievements keep their order. Rewards of
    // 10, 50, 20 and 100 give 100, 50 and 20 in slots 0, 1 and 2; with fewer than three the list
    // is shorter.
    return ok({
      user: { nickname: account.nickname, avatar: getAvatar(call, account), bio: account.bio },
      stats: {
        totalLearned: learned,
        totalMastered: mastered,
        streakDays: streak,
        level: getLevel(xp).level,
        xp,
      },
      // Nobody chooses: the rarest ones that the user holds stand there.
      showcase: Object.values(unlocked)
        .map(({ achievement }) => achievement)
        .sort((first, second) => second.xpReward - first.xpReward)
        .slice(0, 3)
        .map(({ id, icon, rarity, name }, slotIndex) => ({
          slotIndex,
          achievementId: id,
          icon,
          rarity,
          name,
        })),
      social: getSocial(server, userId, account.id),
    });
  }),
];
