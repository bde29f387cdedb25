/*
 * Joins the task query with the two claim mutations and announces what a claim has earned. A
 * handler runs the mutation through its one-at-a-time runner, and the result goes to showAward.
 */
import type { XpAwardResult } from '@/api/dailyGoals';
import { useOneAtATime } from '@/components/useOneAtATime';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import {
  useClaimDailyBonus,
  useClaimTask,
  useDailyTasks,
} from '@/session/queries/dailyTaskQueries';
import { celebrate } from '@/stores/celebrationStore';
import { toast } from '@/stores/toastStore';

const log = createLog('DailyTask');

/** The tasks of the day and the week, and the claims of their rewards. */
export function useDailyTask() {
  const { t } = useI18n();
  const tasks = useDailyTasks();
  const claimTask = useClaimTask();
  const claimBonus = useClaimDailyBonus();
  const [isClaiming, runClaim] = useOneAtATime();
  // A runner of its own, so that the bonus and a task don't share a busy flag.
  const [claimingBonus, runBonusClaim] = useOneAtATime();

  /** Also for who has left the screen meanwhile. */
  function showAward({ success, xpGained, levelUp, newLevel }: XpAwardResult) {
    if (!success) return;
    const message = t('dailyTask.claimSuccess', { xp: xpGained });
    // Without a new level to name, even a level-up gets the plain toast.
    if (levelUp && newLevel) celebrate.levelUp(newLevel, { subtitle: message });
    else toast.bottom.success(message);
  }

  // Catches every failure, so the handlers can drop the promise with void.
  const claim = async (what: 'task' | 'bonus', send: () => Promise<XpAwardResult>) => {
    try {
      showAward(await send());
    } catch (error) {
      log.warn(`Failed to claim ${what}:`, error); // the client has said so
    }
  };

  // The mutation keeps its last variables after it ends, so claimingId looks at them only while a
  // claim runs.
  return {
    tasks,
    claimingId: isClaiming ? (claimTask.variables ?? null) : null,
    claimingBonus,
    handleClaimTask: (taskId: string) =>
      void runClaim(() => claim('task', () => claimTask.mutateAsync(taskId))),
    handleClaimBonus: () =>
      void runBonusClaim(() => claim('bonus', () => claimBonus.mutateAsync())),
  };
}
