import type { CommunityPost, FollowListItem } from '@/api/community';
import type { UserId } from '@/ids';

import type { Account } from '../accounts';
import { getFollowStatus } from '../follows';
import type { Call } from '../http/route';

/** Pictures that the server draws itself are kept without an origin. */
export const getAvatar = ({ origin }: Pick<Call, 'origin'>, { avatar }: Account): string | null =>
  avatar?.startsWith('/') ? origin + avatar : avatar;

export function toAuthor(call: Call, id: UserId): CommunityPost['author'] {
  const account = call.server.accounts.byId(id);
  return {
    id,
    nickname: account?.nickname ?? null,
    avatar: account && getAvatar(call, account),
  };
}

/** As the one who asks stands to them. */
export const toFollowItem = (call: Call, account: Account): FollowListItem => ({
  userId: account.id,
  nickname: account.nickname,
  avatar: getAvatar(call, account),
  bio: account.bio,
  followStatus: getFollowStatus(call.server, call.userId, account.id),
});
