/*
 * Draws the row for the daily bonus and works out what its reward area offers. There are three
 * cases: claimed, ready to claim, and tasks still open. Both the state text and the button label
 * go to Reward, which picks one of them; the claim itself is left to the caller.
 */
import type { DailyBonusInfo } from '@/api/dailyGoals';
import { ListRow, RowPanel } from '@/components/ListRow';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Reward } from './Reward';
import type { TaskStyles } from './styles';

interface BonusRowProps {
  bonus: DailyBonusInfo;
  isClaiming: boolean;
  onClaim(): void;
  styles: TaskStyles;
}

/** What there is for all tasks of the day together. */
export function BonusRow({ bonus, isClaiming, onClaim, styles }: BonusRowProps) {
  const { t } = useI18n();
  const { reward } = useTheme().theme.colors;
  const { allCompleted, isClaimed, xpReward: xp } = bonus;
  // Reward shows a state before a button. Once claimed, the label below is still set while
  // allCompleted holds, but this text hides it. Undefined is what lets the button appear.
  const state = isClaimed
    ? t('dailyTask.bonusClaimed')
    : allCompleted
      ? undefined
      : t('dailyTask.notAllCompleted');
  return (
    <RowPanel>
      <ListRow
        icon="card-giftcard"
        iconColor={reward.icon}
        title={t('dailyTask.dailyBonus')}
        text={t('dailyTask.dailyBonusDesc')}
        control={
          <Reward
            xp={t('dailyTask.bonusXp', { xp })}
            state={state}
            claim={allCompleted ? t('dailyTask.claimBonus') : undefined}
            isClaiming={isClaiming}
            onClaim={onClaim}
            styles={styles}
          />
        }
      />
    </RowPanel>
  );
}
