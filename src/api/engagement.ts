/*
 * Turns calls about levels, achievements, invitations and leaderboards into requests through the
 * `http` it is given. Each method sends one request and hands back its promise; nothing is cached
 * or kept between calls. Ids become part of the path through `pathOf`, filters go through
 * `buildQuery`, and the types describe the expected replies without checking them at run time. A
 * reply with `success` false still resolves, so callers have to look at `success` before they use
 * `data`. Unread notifications take two steps: fetch them, then report their ids as read.
 */
import type { UserId } from '@/ids';

import type { Achievement } from './achievement';
import { ENDPOINTS } from './endpoints';
import { type ApiResponse, type Http, IN_BACKGROUND } from './http';
import { buildQuery, pathOf } from './paths';

export interface UserLevel {
  level: number;
  title: string;
  titleEn: string;
  xp: number;
  /**
   * Counted within the level, unlike `xp`. Together with `xpForNextLevel` it gives the progress:
   * 30 of 120 is a quarter of the way, with 90 still to go.
   */
  xpInCurrentLevel: number;
  /** The whole way from this level to the next. */
  xpForNextLevel: number;
  isMaxLevel: boolean;
}

/**
 * The client names only what was done. `addXP` sends this string without an amount, so the number
 * of points is not decided here, and a new member is of use only if the server knows the same
 * string.
 */
export type XpAction =
  | 'level_complete'
  | 'boss_complete'
  | 'perfect_level'
  | 'root_lit'
  | 'sentence_done'
  | 'daily_challenge_done';

/** An unlocked achievement that the learner has not been shown. */
export interface AchievementNotification {
  achievementId: string;
  /**
   * Partial makes each of these fields optional, so a display needs a fallback even for the name
   * and the icon. Only the id and the time outside the payload can be relied on.
   */
  payload: Partial<
    Pick<Achievement, 'icon' | 'category' | 'xpReward' | 'tier' | 'seriesCode' | 'isHidden'> & {
      nameZh: string;
      nameEn: string;
      descriptionZh: string;
      descriptionEn: string;
    }
  >;
  createdAt: string;
}

export interface InvitationStats {
  totalInvited: number;
  totalXpEarned: number;
}

export interface InvitationRecord {
  id: string;
  /**
   * Holds just the nickname. Without a user id, a record cannot be linked to the invitee's
   * profile.
   */
  invitee: { nickname: string };
  createdAt: string;
  rewardGranted: boolean;
}

/**
 * Decides what the `value` of a leaderboard entry counts.
 */
export type LeaderboardType = 'learned' | 'mastered' | 'streak' | 'xp';
export type LeaderboardPeriod = 'week' | 'month' | 'all';

export interface LeaderboardEntry {
  userId: UserId;
  /** From 1. */
  rank: number;
  /** May be empty. */
  nickname: string;
  /**
   * The entry does not repeat the type that was asked for, so keep the request's LeaderboardType
   * beside the list: 12 may be words, days or points.
   */
  value: number;
}

/** Levels, achievements, invitations and leaderboards. */
export const engagementMethods = (http: Http) => ({
  getUserLevel: () => http.get<ApiResponse<UserLevel>>(ENDPOINTS.ACHIEVEMENT_LEVEL),
  getAchievements: () => http.get<ApiResponse<Achievement[]>>(ENDPOINTS.ACHIEVEMENT_LIST),
  /** The award comes back as the reply's `achievementEvent`. */
  addXP: (action: XpAction) =>
    http.post<unknown>(ENDPOINTS.ACHIEVEMENT_XP, { action }, IN_BACKGROUND),
  // Sends no body. The reply's `data` is typed as unknown, so it must be narrowed before use.
  checkAchievements: () => http.post<ApiResponse>(ENDPOINTS.ACHIEVEMENT_CHECK),
  // Fetching is a request of its own and reports nothing as read; that takes a call of
  // `markNotificationsRead` with the `achievementId` of each one shown.
  getUnreadNotifications: () =>
    http.get<ApiResponse<AchievementNotification[]>>(ENDPOINTS.ACHIEVEMENT_NOTIFICATIONS),
  // Runs without IN_BACKGROUND, unlike `addXP`, so a failure is not kept from the user by this
  // call.
  markNotificationsRead: (achievementIds: readonly string[]) =>
    http.post<unknown>(ENDPOINTS.ACHIEVEMENT_NOTIFICATIONS_READ, { achievementIds }),
  // Reading names the learner in the path, so it works for other users' showcases, too.
  getShowcase: (userId: UserId) =>
    http.get<ApiResponse>(pathOf(ENDPOINTS.ACHIEVEMENT_SHOWCASE, userId)),
  // Takes no user id, unlike `getShowcase`. The slots are typed as plain objects, so the compiler
  // does not check their fields.
  setShowcase: (slots: readonly object[]) =>
    http.post<ApiResponse>(ENDPOINTS.ACHIEVEMENT_SHOWCASE, { slots }),
  getAchievementLeaderboard: (limit?: number) =>
    http.get<ApiResponse>(ENDPOINTS.ACHIEVEMENT_LEADERBOARD + buildQuery({ limit })),

  getInviteCode: () => http.get<ApiResponse<{ inviteCode: string }>>(ENDPOINTS.INVITATION_CODE),
  /** When refused, `error` is "invalid_code", "self_invite", "already_invited" or another text. */
  applyInviteCode: (inviteCode: string) =>
    http.post<ApiResponse>(ENDPOINTS.INVITATION_APPLY, { inviteCode }),
  getInvitationList: () => http.get<ApiResponse<InvitationRecord[]>>(ENDPOINTS.INVITATION_LIST),
  getInvitationStats: () => http.get<ApiResponse<InvitationStats>>(ENDPOINTS.INVITATION_STATS),

  // Leave `scope` out for the general list; 'following' is the one value it can take. For example,
  // ('xp', 'week', 'following') asks for this week's points among followed users.
  getLeaderboard: (type: LeaderboardType, period: LeaderboardPeriod, scope?: 'following') =>
    http.get<ApiResponse<LeaderboardEntry[]>>(
      ENDPOINTS.LEADERBOARD + buildQuery({ type, period, scope }),
    ),
  // A null rank means that the learner has no place in the list, and it must not be shown as 0,
  // since ranks start from 1. There is no `scope` here, so the rank need not match a list limited
  // to followed users.
  getMyRank: (type: LeaderboardType, period: LeaderboardPeriod) =>
    http.get<ApiResponse<{ rank: number | null }>>(
      ENDPOINTS.LEADERBOARD_RANK + buildQuery({ type, period }),
    ),
});
