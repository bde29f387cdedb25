/*
 * Returns a function that turns a person into the props of a row: flags for oneself and for a
 * running change, and handlers that open the profile or toggle the follow. All rows share one
 * changeOnce guard, and followLoadingId records which row the running change belongs to.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { FollowListItem } from '@/api/community';
import { useOneAtATime } from '@/components/useOneAtATime';
import type { UserId } from '@/ids';
import type { Log } from '@/log';
import type { AppNavigation } from '@/navigation/types';
import { useCurrentUser } from '@/session';
import { useChangeFollow } from '@/session/queries/peopleQueries';

/** What can be done with the rows of a list of people; one follow changes at a time. */
export function usePersonRows(log: Log, afterChange?: () => Promise<void>) {
  const navigation = useNavigation<AppNavigation>();
  const myId = useCurrentUser()?.id;
  const [followLoadingId, setFollowLoadingId] = useState<UserId | null>(null);
  const { mutateAsync: changeFollow } = useChangeFollow();
  const [isChanging, changeOnce] = useOneAtATime();

  async function toggleFollow({ userId, followStatus }: FollowListItem) {
    // Not reset afterwards: isBusy also asks for isChanging, so an old id marks no row once the
    // change has ended.
    setFollowLoadingId(userId);
    try {
      await changeFollow({ userId, status: followStatus });
      // Runs only after a successful change. Being awaited inside the try, a failing callback is
      // logged like a failed change and does not escape.
      await afterChange?.();
    } catch (error) {
      log.warn('关注操作失败:', error);
    }
  }

  const onOpen = ({ userId }: FollowListItem) => navigation.push('UserProfile', { userId });
  const onFollow = (person: FollowListItem) => void changeOnce(() => toggleFollow(person));
  return (person: FollowListItem) => ({
    person,
    isMe: person.userId === myId,
    isBusy: isChanging && followLoadingId === person.userId,
    onOpen,
    onFollow,
  });
}
