import type { FollowStatus } from '@/api/community';
import { Button } from '@/components/Button';
import { useI18n } from '@/i18n';
import { isFollowed } from '@/session/queries/peopleQueries';

import { getFollowIcon, getFollowLabel } from './followStatus';

interface FollowButtonProps {
  status: FollowStatus;
  isBusy: boolean;
  /** With a pictogram, where it stands alone. */
  hasIcon?: boolean;
  onPress(): void;
}

/** The spinner needs no less room than the label. */
const WIDTH = { minWidth: 72 };

/** Says how one stands to somebody, and changes it. */
export function FollowButton({ status, isBusy, hasIcon = false, onPress }: FollowButtonProps) {
  const { t } = useI18n();
  return (
    <Button
      size="small"
      look={isFollowed(status) ? 'secondary' : 'primary'}
      icon={hasIcon ? getFollowIcon(status) : undefined}
      label={getFollowLabel(status, t)}
      isBusy={isBusy}
      onPress={onPress}
      style={WIDTH}
    />
  );
}
