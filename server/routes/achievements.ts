/*
 * Serves a learner's level, achievements and unread unlocks, and takes reports of actions that
 * earn XP. The XP is added by `reward`, whose event rides on the reply, so that route itself
 * answers with a bare ok. Notifications have no list of their own: they are read from the
 * `unlocked` entries, and marking them read sets a flag there.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { takeReward } from '../challenge/results';
import { XP_OF_ACTION } from '../content/levels';
import { ok } from '../http/reply';
import { route, type Call, type Route } from '../http/route';
import { getLevel, listAchievements, reward, rewards } from '../rewards';

/**
 * The keys of the XP table are the actions a device may report, so an entry added there is
 * accepted here too.
 */
const ACTIONS = Object.keys(XP_OF_ACTION) as (keyof typeof XP_OF_ACTION)[];
const rewardsOf = ({ server, userId }: Call) => server.store.ofUser(userId, rewards);

export const achievementRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.ACHIEVEMENT_LEVEL, (call) => ok(getLevel(rewardsOf(call).xp))),
  route('GET', ENDPOINTS.ACHIEVEMENT_LIST, ({ server, userId }) =>
    ok(listAchievements(server, userId)),
  ),
  route('POST', ENDPOINTS.ACHIEVEMENT_XP, (call) => {
    const action = call.body.oneOf('action', ACTIONS);
    // Whoever asks for it must have played, and each day counts once.
    if (action === 'daily_challenge_done' && !takeReward(call.server, call.userId)) return ok();
    // A daily challenge without a reward to take has already left with a plain ok: reporting it
    // again is no error, it just gains nothing.
    reward(call, { action });
    return ok();
  }),
  route('GET', ENDPOINTS.ACHIEVEMENT_NOTIFICATIONS, (call) =>
    ok(
      Object.values(rewardsOf(call).unlocked)
        .filter(({ isRead }) => !isRead)
        .map(({ achievement, unlockedAt }) => ({
          achievementId: achievement.id,
          createdAt: unlockedAt,
          payload: {
            nameZh: achievement.name['zh-CN'],
            nameEn: achievement.name.en,
            descriptionZh: achievement.description['zh-CN'],
            descriptionEn: achievement.description.en,
            icon: achievement.icon,
            category: achievement.category,
            xpReward: achievement.xpReward,
            tier: achievement.tier,
            seriesCode: achievement.seriesCode,
            isHidden: achievement.isHidden,
          },
        })),
    ),
  ),
  route('POST', ENDPOINTS.ACHIEVEMENT_NOTIFICATIONS_READ, (call) => {
    const { unlocked } = rewardsOf(call);
    for (const id of call.body.texts('achievementIds')) {
      // Ids that match no unlock are passed over, and the others in the list still get marked.
      const unlock = unlocked[id];
      if (unlock) unlock.isRead = true;
    }
    return ok();
  }),
];
