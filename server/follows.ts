/*
 * Stores each follow once, under the follower, and derives the rest from it: both lists, mutual
 * follows, the status between two users and the counts. Followers are therefore found by going
 * through the entries of all users, while the followed are read directly. `follow` also pushes a
 * message to the other user; `unfollow` only removes the entry.
 */
import type { FollowStatus } from '@/api/community';
import type { UserId } from '@/ids';

import type { ServerContext } from './context';
import { push } from './push';
import { slot } from './store';

/** Who follows whom: follower, then the followed with the time. */
export const follows = slot('follows', (): Record<string, Record<string, number>> => ({}));

const isFollower = ({ store }: ServerContext, one: string, other: string): boolean =>
  store.shared(follows)[one]?.[other] !== undefined;

/**
 * Sorts the given array in place, so callers must pass a fresh one, as both lists do.
 */
const latestFirst = (times: [userId: string, time: number][]): UserId[] =>
  times.sort(([, one], [, other]) => other - one).map(([userId]) => userId as UserId);

export const listFollowing = ({ store }: ServerContext, userId: string): UserId[] =>
  latestFirst(Object.entries(store.shared(follows)[userId] ?? {}));

/**
 * Picks the time stored for `userId` out of each follower's record: with `{ ann: { ben: 5 } }`,
 * asking for ben yields `['ann', 5]`, and records without him yield nothing.
 */
export const listFollowers = ({ store }: ServerContext, userId: string): UserId[] =>
  latestFirst(
    Object.entries(store.shared(follows)).flatMap(([follower, { [userId]: time }]) =>
      time === undefined ? [] : [[follower, time]],
    ),
  );

export const listMutual = (server: ServerContext, userId: string): UserId[] =>
  listFollowing(server, userId).filter((other) => isFollower(server, other, userId));

export function getFollowStatus(server: ServerContext, me: string, other: string): FollowStatus {
  const isFollowing = isFollower(server, me, other);
  if (isFollower(server, other, me)) return isFollowing ? 'mutual' : 'followed_by';
  return isFollowing ? 'following' : 'none';
}

/**
 * The counts are those of `userId`, while the three flags tell how `me` stands to that user.
 */
export function getSocial(server: ServerContext, me: UserId, userId: string) {
  const status = getFollowStatus(server, me, userId);
  const isMutual = status === 'mutual';
  return {
    followingCount: listFollowing(server, userId).length,
    followerCount: listFollowers(server, userId).length,
    isFollowing: isMutual || status === 'following',
    isFollowedBy: isMutual || status === 'followed_by',
    isMutual,
  };
}

/** The other hears of it, once. */
export function follow(server: ServerContext, me: UserId, other: UserId): void {
  // A repeated follow keeps its first time, and so its place in the lists, and sends no second
  // push.
  if (isFollower(server, me, other)) return;
  (server.store.shared(follows)[me] ??= {})[other] = server.now();
  const nickname = server.accounts.byId(me)?.nickname ?? '';
  const type = isFollower(server, other, me) ? 'mutual_follow' : 'new_follower';
  push(server, other, { channel: 'social', type, payload: { userId: me, nickname } });
}

export function unfollow({ store }: ServerContext, me: UserId, other: string): void {
  // Does nothing when there is no such entry.
  delete store.shared(follows)[me]?.[other];
}
