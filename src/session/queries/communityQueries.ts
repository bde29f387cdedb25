/*
 * Loads community feeds and single posts through the query cache, and writes likes and new
 * comments back into it. A feed is cached as numbered pages for each type and a post's screen as
 * one object with its comments, so the same post can lie in several entries. A change to a post
 * therefore goes through `changePost`, which edits these copies together. Failed loads are logged
 * and thrown on, so that the query still ends in its error state.
 */
import {
  type InfiniteData,
  type QueryClient,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { apiClient } from '@/api/apiClient';
import type { CommunityPost, PostComment, PostType } from '@/api/community';
import { createLog } from '@/log';

import { useCurrentUser } from '../useAuth';

import { apiQuery } from './apiQuery';
import { changeCached } from './changeCached';
import { type NumberedPage, useNumberedPages } from './useNumberedPages';
import { useRefreshOnFocus } from './useRefreshOnFocus';

const log = createLog('Community');

/** Invalidating a key covers all that begin with it. */
export const communityKeys = {
  all: ['community'],
  feeds: () => ['community', 'feed'],
  // Without a type the key ends in 'all', so the mixed feed has an entry of its own that still
  // falls under `feeds()`.
  feed: (type?: PostType) => ['community', 'feed', type ?? 'all'],
  post: (postId: string) => ['community', 'post', postId],
} as const;

interface PostWithComments {
  post: CommunityPost;
  comments: readonly PostComment[];
}

/** The newest posts of one type, or of all; each time one looks at them, those written meanwhile are added. */
export function useCommunityPosts(type?: PostType) {
  const pages = useNumberedPages<CommunityPost>({
    queryKey: communityKeys.feed(type),
    async fetchPage(page) {
      try {
        const { posts, hasMore } = await apiQuery(() => apiClient.getCommunityPosts(page, type));
        return { items: posts, hasMore };
      } catch (error) {
        log.warn('loadPosts failed:', error);
        // Swallowing the error would resolve the page with undefined instead of failing it.
        throw error;
      }
    },
    idOf: ({ id }) => id,
    keepsPrevious: true,
  });
  useRefreshOnFocus(pages.refresh);
  const refresh = useEffectEvent(pages.refresh);
  // Choosing another type doesn't move the focus, so the refresh is asked for here. `refresh` is
  // an effect event: it calls the latest function without being a dependency, and a new function
  // on each render can't start the effect again.
  useEffect(() => void refresh(), [type]);
  return pages;
}

const fetchComments = async (postId: string) =>
  (await apiQuery(() => apiClient.getPostComments(postId))).comments;

export const usePostWithComments = (postId: string) =>
  useQuery({
    queryKey: communityKeys.post(postId),
    async queryFn(): Promise<PostWithComments> {
      try {
        // Both requests run at once, and one failure fails the whole: the screen gets no post
        // without its comments.
        const [post, comments] = await Promise.all([
          apiQuery(() => apiClient.getCommunityPostDetail(postId)),
          fetchComments(postId),
        ]);
        return { post, comments };
      } catch (error) {
        log.warn('加载帖子详情失败:', error);
        throw error;
      }
    },
    staleTime: 0,
  });

/** In every list that shows the post, and on its own screen. */
function changePost(
  queryClient: QueryClient,
  postId: string,
  change: (post: CommunityPost) => CommunityPost,
): void {
  // Pages without the post keep their identity; only a page that holds it gets a new array.
  changeCached<InfiniteData<NumberedPage<CommunityPost>>>(
    queryClient,
    communityKeys.feeds(),
    (data) => ({
      ...data,
      pages: data.pages.map((page) =>
        page.items.some(({ id }) => id === postId)
          ? { ...page, items: page.items.map((post) => (post.id === postId ? change(post) : post)) }
          : page,
      ),
    }),
  );
  // `change` runs on this copy separately, so it must work from the post it is given and not from
  // a result found earlier.
  changeCached<PostWithComments>(queryClient, communityKeys.post(postId), (data) => ({
    ...data,
    post: change(data.post),
  }));
}

/** The count moves only where the like isn't known yet: a reload may have brought it. */
const setLiked =
  (isLiked: boolean) =>
  (post: CommunityPost): CommunityPost =>
    post.isLiked === isLiked
      ? post
      : { ...post, isLiked, likeCount: post.likeCount + (isLiked ? 1 : -1) };

export function useTogglePostLike() {
  const queryClient = useQueryClient();
  const { mutate } = useMutation({
    mutationFn: (postId: string) => apiQuery(() => apiClient.togglePostLike(postId)),
    // The server's answer decides, not the state shown when tapping. With `liked` true, a copy
    // with 4 likes that isn't liked goes to 5, while a copy already liked stays as it is.
    onSuccess: ({ liked }, postId) => changePost(queryClient, postId, setLiked(liked)),
    onError: (error) => log.warn('toggleLike failed:', error),
  });
  return mutate;
}

/**
 * Touches no cached feed: the new post appears there with a later refresh.
 */
export const useCreatePost = () =>
  useMutation({
    mutationFn: (post: { type: PostType; content: string }) =>
      apiQuery(() => apiClient.createCommunityPost(post)),
  });

/** A sent comment shows at once; what others have written meanwhile comes right after it, if it can be fetched. */
export function useAddComment({ post, comments }: PostWithComments) {
  const queryClient = useQueryClient();
  const user = useCurrentUser();
  const postId = post.id;
  // Without a cached entry the updater returns undefined, and `setQueryData` then writes nothing.
  const showComments = (change: (comments: readonly PostComment[]) => readonly PostComment[]) =>
    queryClient.setQueryData<PostWithComments>(
      communityKeys.post(postId),
      (data) => data && { ...data, comments: change(data.comments) },
    );
  // Catches its own failure because nobody awaits it; the comment shown locally then stays.
  async function reload() {
    try {
      const latest = await fetchComments(postId);
      // Replaces the whole list, so the temporary entry gives way to the server's own.
      showComments(() => latest);
    } catch (error) {
      log.warn('加载帖子详情失败:', error);
    }
  }
  return useMutation({
    mutationFn: (content: string) => apiQuery(() => apiClient.addPostComment(postId, content)),
    onSuccess(_, content) {
      // Stands in until the reload. The id is made from the number of comments at hand: with 3 of
      // them it is 'sent 3'.
      const sent: PostComment = {
        id: `sent ${comments.length}`,
        author: { nickname: user?.nickname ?? null, avatar: user?.avatar ?? null },
        content,
        createdAt: new Date().toISOString(),
      };
      showComments((known) => [sent, ...known]);
      // Counted from the post given to the hook, and never lowers a copy: if that post had 7, a
      // copy with 7 goes to 8 and one with 9 keeps 9.
      const commentCount = post.commentCount + 1;
      changePost(queryClient, postId, (known) => ({
        ...known,
        commentCount: Math.max(commentCount, known.commentCount),
      }));
      // Not awaited, so the mutation succeeds without waiting for the list.
      void reload();
    },
    onError: (error) => log.warn('发送评论失败:', error),
  });
}
