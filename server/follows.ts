import type { UserId } from '@/ids';

import type { ServerContext } from './context';
import { slot } from './store';

/** Who follows whom: follower, then the followed with the time. */
export const follows = slot('follows', (): Record<string, Record<string, number>> => ({}));

export function getSocial({ store }: ServerContext, me: UserId, userId: string) {
  const all = store.shared(follows);
  const isFollowing = all[me]?.[userId] !== undefined;
  const isFollowedBy = all[userId]?.[me] !== undefined;
  return {
    followingCount: Object.keys(all[userId] ?? {}).length,
    followerCount: Object.values(all).filter((followed) => followed[userId] !== undefined).length,
    isFollowing,
    isFollowedBy,
    isMutual: isFollowing && isFollowedBy,
  };
}
