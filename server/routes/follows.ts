/*
 * Lets learners follow and unfollow each other, lists both directions and mutual follows, and
 * searches people by nickname. The lists start from user ids, the search from accounts; both end
 * in the same reply, which cuts a page and turns its accounts into items as seen by the caller.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';

import type { Account } from '../accounts';
import { toFollowItem } from '../community/people';
import { follow, listFollowers, listFollowing, listMutual, unfollow } from '../follows';
import { cutNumberedPage } from '../http/page';
import { notFound, ok, Refusal, type Reply } from '../http/reply';
import { route, type Call, type Route } from '../http/route';

const USER = `${ENDPOINTS.FOLLOW}/:userId` as const;

/**
 * Cuts the page first, so that just the accounts on it are turned into items.
 */
function reply(call: Call, accounts: readonly Account[]): Reply {
  const { items, hasMore } = cutNumberedPage(accounts, call.query);
  return ok({ items: items.map((account) => toFollowItem(call, account)), hasMore });
}

/**
 * Ids without an account are removed before the page is cut. Otherwise they would take up places
 * and leave pages with gaps.
 */
const replyByIds = (call: Call, ids: readonly UserId[]): Reply =>
  reply(
    call,
    ids.map((id) => call.server.accounts.byId(id)).filter((account) => account !== null),
  );

/** Names that begin with the text before those that hold it elsewhere. */
function search({ server, query, userId }: Call): Account[] {
  const keyword = (query.get('keyword') ?? '').trim().toLowerCase();
  // An empty string is found at index 0 of any name, so without this return a blank search would
  // list everybody.
  if (!keyword) return [];
  const placeOf = ({ nickname }: Account) => nickname.toLowerCase().indexOf(keyword);
  // `Math.sign` reduces the position to 0 for a beginning and 1 for anywhere later. For `an`,
  // `Anna` comes first, while `Hans` (1) and `Diana` (2) count as equal and keep their account
  // order, because the sort is stable.
  return server.accounts
    .all()
    .filter((account) => account.id !== userId && placeOf(account) >= 0)
    .sort((one, other) => Math.sign(placeOf(one)) - Math.sign(placeOf(other)));
}

export const followRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.FOLLOW_FOLLOWING, (call) =>
    replyByIds(call, listFollowing(call.server, call.userId)),
  ),
  route('GET', ENDPOINTS.FOLLOW_FOLLOWERS, (call) =>
    replyByIds(call, listFollowers(call.server, call.userId)),
  ),
  route('GET', ENDPOINTS.FOLLOW_MUTUAL, (call) =>
    replyByIds(call, listMutual(call.server, call.userId)),
  ),
  route('GET', ENDPOINTS.FOLLOW_SEARCH, (call) => reply(call, search(call))),
  route('GET', `${USER}/following`, (call) =>
    replyByIds(call, listFollowing(call.server, call.params.userId)),
  ),
  route('GET', `${USER}/followers`, (call) =>
    replyByIds(call, listFollowers(call.server, call.params.userId)),
  ),
  route('POST', USER, ({ server, userId, params }) => {
    const other = server.accounts.byId(params.userId);
    if (!other) throw notFound('User');
    // Compares with the id of the account that was found, after the check that it exists.
    if (other.id === userId) throw new Refusal(400, 'SELF_FOLLOW', 'Nobody can follow themselves');
    follow(server, userId, other.id);
    return ok();
  }),
  route('DELETE', USER, ({ server, userId, params }) => {
    // No account is looked up here, so an unknown id doesn't end as not found, unlike when
    // following.
    unfollow(server, userId, params.userId);
    return ok();
  }),
];
