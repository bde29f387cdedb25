/*
 * Describes posts, comments, follows and public profiles, and maps each exchange about them to one
 * HTTP request. The methods keep no state: they build a path, add a query where needed and return
 * the promise of `http`, mostly typed with the common envelope. Ids go through `pathOf`, which
 * keeps each one a single segment, and lists are read page by page, starting at 1.
 */
import type { UserId } from '@/ids';

import type { AchievementRarity, BilingualText } from './achievement';
import { ENDPOINTS } from './endpoints';
import type { ApiResponse, Http } from './http';
import { buildQuery, pathOf } from './paths';

export type PostType = 'share' | 'question' | 'note';

export interface CommunityPost {
  id: string;
  author: { id: UserId; nickname: string | null; avatar: string | null };
  createdAt: string;
  type: PostType;
  content: string;
  tags?: string[];
  isLiked: boolean;
  likeCount: number;
  commentCount: number;
}

export interface PostComment {
  id: string;
  author: { nickname: string | null; avatar: string | null };
  content: string;
  createdAt: string;
  /**
   * Replies go one level deep: a reply has no replies of its own, and neither avatar nor time.
   */
  replies?: { id: string; author: { nickname: string | null }; content: string }[];
}

/** What the signed-in user is to another: following, followed by, or both. */
export type FollowStatus = 'none' | 'following' | 'followed_by' | 'mutual';

export interface FollowListItem {
  userId: UserId;
  nickname: string | null;
  avatar: string | null;
  bio: string | null;
  followStatus: FollowStatus;
}

export interface FollowPage {
  items: FollowListItem[];
  /**
   * May be missing, unlike in the list of posts, so a caller has to decide what that means for
   * loading on.
   */
  hasMore?: boolean;
}

export interface UserPublicProfile {
  user: { nickname: string | null; avatar: string | null; bio: string | null };
  stats: {
    totalLearned: number;
    totalMastered: number;
    streakDays: number;
    level: number;
    xp: number;
  };
  showcase: ShowcaseSlot[];
  social: {
    followingCount: number;
    /**
     * The two directions are separate flags here, where a list item has one `followStatus`.
     */
    followerCount: number;
    isFollowing: boolean;
    isFollowedBy: boolean;
    isMutual: boolean;
  };
}

export interface ShowcaseSlot {
  slotIndex: number;
  achievementId: string;
  icon: string;
  rarity: AchievementRarity;
  /**
   * May be missing; the icon and rarity are there regardless.
   */
  name?: BilingualText;
}

/** Posts, follows and other users' profiles. */
export const communityMethods = (http: Http) => ({
  // Without a type the parameter is dropped, so page 1 gives `?page=1`.
  getCommunityPosts: (page = 1, type?: PostType) =>
    http.get<ApiResponse<{ posts: CommunityPost[]; hasMore: boolean }>>(
      ENDPOINTS.COMMUNITY_POSTS + buildQuery({ page, type }),
    ),
  getCommunityPostDetail: (postId: string) =>
    http.get<ApiResponse<CommunityPost>>(pathOf(ENDPOINTS.COMMUNITY_POSTS, postId)),
  createCommunityPost: (post: { type: PostType; content: string }) =>
    http.post<ApiResponse>(ENDPOINTS.COMMUNITY_POSTS, post),
  deleteCommunityPost: (postId: string) =>
    http.delete<ApiResponse>(pathOf(ENDPOINTS.COMMUNITY_POSTS, postId)),
  getPostComments: (postId: string, page = 1) =>
    http.get<ApiResponse<{ comments: PostComment[] }>>(
      pathOf(ENDPOINTS.COMMUNITY_POSTS, postId, 'comments') + buildQuery({ page }),
    ),
  // `parentId` names the comment that is answered. When it is undefined, it drops out of the JSON
  // body.
  addPostComment: (postId: string, content: string, parentId?: string) =>
    http.post<ApiResponse>(pathOf(ENDPOINTS.COMMUNITY_POSTS, postId, 'comments'), {
      content,
      parentId,
    }),
  // The request does not say which state is wanted; `liked` in the reply tells the caller which
  // one resulted. Repeating it blindly may therefore undo the first call.
  togglePostLike: (postId: string) =>
    http.post<ApiResponse<{ liked: boolean }>>(pathOf(ENDPOINTS.COMMUNITY_POSTS, postId, 'like')),

  // The reply is typed unknown, as with unfollowing: success is that the promise resolves, and the
  // new follow status has to come from elsewhere.
  followUser: (userId: UserId) => http.post<unknown>(pathOf(ENDPOINTS.FOLLOW, userId)),
  unfollowUser: (userId: UserId) => http.delete<unknown>(pathOf(ENDPOINTS.FOLLOW, userId)),
  /** The signed-in user's own list without a user id, as with the followers. */
  getFollowingList: (page = 1, userId?: UserId) =>
    http.get<ApiResponse<FollowPage>>(
      (userId ? pathOf(ENDPOINTS.FOLLOW, userId, 'following') : ENDPOINTS.FOLLOW_FOLLOWING) +
        buildQuery({ page }),
    ),
  // The check is for a truthy id, so an empty one also leads to the signed-in user's own list.
  getFollowerList: (page = 1, userId?: UserId) =>
    http.get<ApiResponse<FollowPage>>(
      (userId ? pathOf(ENDPOINTS.FOLLOW, userId, 'followers') : ENDPOINTS.FOLLOW_FOLLOWERS) +
        buildQuery({ page }),
    ),
  getMutualList: (page = 1) =>
    http.get<ApiResponse<FollowPage>>(ENDPOINTS.FOLLOW_MUTUAL + buildQuery({ page })),
  // The keyword may hold spaces or signs, as `buildQuery` encodes it: "look up" is sent as
  // `look+up`.
  searchUsers: (keyword: string, page = 1) =>
    http.get<ApiResponse<FollowPage>>(ENDPOINTS.FOLLOW_SEARCH + buildQuery({ keyword, page })),
  // This path is written out here and is not among `ENDPOINTS`, so the test that compares those
  // with the server's routes does not cover it.
  getUserPublicProfile: (userId: UserId) =>
    http.get<ApiResponse<UserPublicProfile>>(pathOf('/api/user', userId, 'profile')),
});
