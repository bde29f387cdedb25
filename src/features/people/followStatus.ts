/*
 * Maps how the learner stands to somebody onto a button label and icon, and folds the three flags
 * of a profile into that same status.
 */
import type { FollowStatus, UserPublicProfile } from '@/api/community';
import type { IconName } from '@/components/icons/Icon';
import type { PlainTextKey, useI18n } from '@/i18n';

/**
 * Only own keys count in the lookup, so even a status named like an inherited property ends at
 * none.
 */
const LOOKS: Record<FollowStatus, { label: PlainTextKey; icon: IconName }> = {
  mutual: { label: 'follow.mutualButton', icon: 'people' },
  following: { label: 'follow.unfollowButton', icon: 'check' },
  followed_by: { label: 'follow.followBackButton', icon: 'person-add' },
  none: { label: 'follow.followButton', icon: 'person-add' },
};

/** A status that this version doesn't know is shown as none. */
const lookOf = (status: FollowStatus) =>
  Object.hasOwn(LOOKS, status) ? LOOKS[status] : LOOKS.none;

export const getFollowIcon = (status: FollowStatus): IconName => lookOf(status).icon;

export const getFollowLabel = (status: FollowStatus, t: ReturnType<typeof useI18n>['t']): string =>
  t(lookOf(status).label);

/**
 * The order decides: with isMutual and isFollowing both true the result is mutual.
 */
export function toFollowStatus(social: UserPublicProfile['social']): FollowStatus {
  if (social.isMutual) return 'mutual';
  if (social.isFollowing) return 'following';
  return social.isFollowedBy ? 'followed_by' : 'none';
}
