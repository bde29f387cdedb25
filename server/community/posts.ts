/*
 * Keeps posts with their comments and likes in the shared store and turns them into what a given
 * user may see. Posts and comments are stored in the order of adding and are reversed only when
 * listed, so whoever adds must go from old to new. Comments and likes are changed directly on a
 * post, which therefore has to come from the store, through findPost, listPosts or addPost.
 */
import { randomUUID } from 'node:crypto';

import type { CommunityPost, PostComment, PostType } from '@/api/community';
import type { UserId } from '@/ids';

import type { ServerContext } from '../context';
import { notFound } from '../http/reply';
import type { Call } from '../http/route';
import { slot } from '../store';
import { toAuthor } from './people';

interface Comment {
  id: string;
  authorId: UserId;
  content: string;
  createdAt: number;
  /** The comment that it replies to. */
  parentId: string | null;
}

export interface Post {
  id: string;
  authorId: UserId;
  type: PostType;
  content: string;
  tags: readonly string[];
  createdAt: number;
  /**
   * Keyed by user, so that one person counts once.
   */
  likes: Record<string, true>;
  /** The oldest first, as the posts themselves. */
  comments: Comment[];
}

const posts = slot('posts', (): Record<string, Post> => ({}));

const format = (time: number): string => new Date(time).toISOString();

/**
 * The keys are UUIDs, which objects keep in the order they were added; whole numbers as keys would
 * be sorted instead. The times of the posts are not compared.
 */
export const listPosts = ({ store }: ServerContext, type: PostType | null): Post[] =>
  Object.values(store.shared(posts))
    .filter((post) => type === null || post.type === type)
    .reverse();

export function findPost({ store }: ServerContext, id: string): Post {
  const post = store.shared(posts)[id];
  if (!post) throw notFound('Post');
  return post;
}

export function addPost(
  { store }: ServerContext,
  known: Pick<Post, 'authorId' | 'type' | 'content' | 'createdAt'> & Partial<Post>,
): Post {
  // Defaults stand before the given fields and the id after them, so a caller can bring likes or
  // an old date but not choose the id.
  const post = { tags: [], likes: {}, comments: [], ...known, id: randomUUID() };
  store.shared(posts)[post.id] = post;
  // Reads the post back instead of returning the local object, since callers go on to change what
  // they get.
  return store.shared(posts)[post.id]!;
}

/**
 * The parent must belong to this same post and be no reply itself. Otherwise it throws before
 * anything is added.
 */
export function addComment(post: Post, known: Omit<Comment, 'id'>): Comment {
  const { parentId } = known;
  // One level deep: nobody replies to a reply.
  if (parentId !== null && !post.comments.some(({ id, parentId: of }) => id === parentId && !of))
    throw notFound('Comment');
  const comment = { ...known, id: randomUUID() };
  post.comments.push(comment);
  return comment;
}

/** Whether the learner likes it now. */
export function toggleLike({ likes }: Post, userId: UserId): boolean {
  // Deletes the entry instead of setting it to false, because the number of likes is the number of
  // keys.
  if (likes[userId]) delete likes[userId];
  else likes[userId] = true;
  return likes[userId] === true;
}

/** As the one who asks sees it. */
export const toCommunityPost = (call: Call, post: Post): CommunityPost => ({
  id: post.id,
  author: toAuthor(call, post.authorId),
  createdAt: format(post.createdAt),
  type: post.type,
  content: post.content,
  tags: [...post.tags],
  isLiked: post.likes[call.userId] === true,
  likeCount: Object.keys(post.likes).length,
  commentCount: post.comments.length,
});

/** The newest first, since the application reads one page; below each its replies in their order. */
export const listComments = (call: Call, { comments }: Post): PostComment[] =>
  comments
    .filter(({ parentId }) => parentId === null)
    .reverse()
    .map(({ id, authorId, content, createdAt }) => ({
      id,
      author: toAuthor(call, authorId),
      content,
      createdAt: format(createdAt),
      replies: comments
        .filter(({ parentId }) => parentId === id)
        .map((reply) => ({
          id: reply.id,
          author: toAuthor(call, reply.authorId),
          content: reply.content,
        })),
    }));
