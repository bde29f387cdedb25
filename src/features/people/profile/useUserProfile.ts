/*
 * Joins the query for one person's public profile with the follow change and the ways that lead on
 * from their page. The loaded profile gives both the status shown and the status sent with a
 * change. After a successful change the profile is fetched again, so the new status comes from
 * there and is not set by hand.
 */
import { useNavigation } from '@react-navigation/native';

import { useOneAtATime } from '@/components/useOneAtATime';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import type { AppNavigation } from '@/navigation/types';
import { useCurrentUser } from '@/session';
import {
  type FollowTab,
  useChangeFollow,
  useUserPublicProfile,
} from '@/session/queries/peopleQueries';

import { toFollowStatus } from '../followStatus';

const log = createLog('UserProfile');

/** Somebody's public page, and whether one follows them. */
export function useUserProfile(userId: UserId) {
  const navigation = useNavigation<AppNavigation>();
  const loader = useUserPublicProfile(userId);
  const { data: profile, refetch: refresh } = loader;
  // While nobody is signed in the left side is undefined, so the page counts as somebody else's.
  const isOwnProfile = useCurrentUser()?.id === userId;
  const followStatus = profile ? toFollowStatus(profile.social) : 'none';
  const { mutateAsync: changeFollow } = useChangeFollow();
  const [followLoading, changeOnce] = useOneAtATime();

  async function toggleFollow() {
    if (!profile || isOwnProfile) return;
    try {
      await changeFollow({ userId, status: followStatus });
    } catch (error) {
      // A failed change ends here without a refetch, and the status shown stays as it was.
      log.warn('关注操作失败:', error);
      return;
    }
    // Awaited so that the promise handed to changeOnce settles only after the refetch has.
    await refresh();
  }

  return {
    loader,
    isOwnProfile,
    followStatus,
    followLoading,
    toggleFollow: () => void changeOnce(toggleFollow),
    handleEditPress: () => navigation.navigate('ProfileEdit'),
    /** Always a new screen: one may come from another person's list. */
    handleCountPress(initialTab: FollowTab) {
      // The counts come from the profile, so a press before it has loaded does nothing.
      if (!profile) return;
      const { followingCount, followerCount } = profile.social;
      const nickname = profile.user.nickname ?? undefined;
      navigation.push('FollowList', {
        userId,
        initialTab,
        nickname,
        followingCount,
        followerCount,
      });
    },
  };
}
