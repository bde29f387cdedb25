/*
 * Shows one person as a list row with picture, name, bio and follow button. The row keeps no
 * state: taps go to the callbacks with the person, and the busy flag comes from outside.
 */
import { memo } from 'react';

import type { FollowListItem } from '@/api/community';
import { AvatarPreview } from '@/components/AvatarPreview';
import { ListRow } from '@/components/ListRow';

import { FollowButton } from './FollowButton';
import { usePersonName } from '@/components/usePersonName';

interface PersonRowProps {
  person: FollowListItem;
  /** The learner's own row has nothing to follow. */
  isMe: boolean;
  isBusy: boolean;
  /**
   * Gets the whole person, so one function can serve all rows.
   */
  onOpen(person: FollowListItem): void;
  onFollow(person: FollowListItem): void;
}

/**
 * The memo spares a render only while the person and both callbacks keep their identity.
 */
export const PersonRow = memo(function PersonRow(props: PersonRowProps) {
  const { person, isMe, isBusy, onOpen, onFollow } = props;
  const { nickname, avatar, bio, followStatus } = person;
  // Without a nickname this name is still the title, but the picture falls back to a question
  // mark.
  const name = usePersonName(nickname);
  return (
    <ListRow
      picture={
        <AvatarPreview
          uri={avatar}
          fallbackText={nickname ? name : '?'}
          size={48}
          previewable={false}
        />
      }
      title={name}
      text={bio || undefined}
      control={
        isMe ? undefined : (
          <FollowButton status={followStatus} isBusy={isBusy} onPress={() => onFollow(person)} />
        )
      }
      onPress={() => onOpen(person)}
    />
  );
});
