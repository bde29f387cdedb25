/*
 * Lets learners read and write posts, like them and comment on them. The routes read the request,
 * call the functions of the posts module and cut long lists into numbered pages. Posts go through
 * `toCommunityPost` with the call at hand, so a reply can depend on who asks.
 */
import type { PostType } from '@/api/community';
import { ENDPOINTS } from '@/api/endpoints';

import {
  addComment,
  addPost,
  findPost,
  listComments,
  listPosts,
  toCommunityPost,
  toggleLike,
} from '../community/posts';
import { cutNumberedPage } from '../http/page';
import { ok } from '../http/reply';
import { route, type Route } from '../http/route';

const TYPES: readonly PostType[] = ['share', 'question', 'note'];
/** More than the posts: the application reads one page of them. */
const COMMENTS_SHOWN = 50;
/**
 * The path of a single post, not the HTTP method. As a constant type it keeps `:postId`, from
 * which `params` gets its field.
 */
const POST = `${ENDPOINTS.COMMUNITY_POSTS}/:postId` as const;

export const communityRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.COMMUNITY_POSTS, (call) => {
    // Reading is lenient: an unknown type counts as none given. Writing below isn't, because there
    // `oneOf` has to accept the type.
    const type = TYPES.find((known) => known === call.query.get('type')) ?? null;
    const { items, hasMore } = cutNumberedPage(listPosts(call.server, type), call.query);
    return ok({ posts: items.map((post) => toCommunityPost(call, post)), hasMore });
  }),
  route('POST', ENDPOINTS.COMMUNITY_POSTS, (call) => {
    // Author and time come from the call and the server's clock, not from the body, so a device
    // can't choose them.
    const post = addPost(call.server, {
      authorId: call.userId,
      type: call.body.oneOf('type', TYPES),
      content: call.body.text('content'),
      createdAt: call.server.now(),
    });
    return ok(toCommunityPost(call, post));
  }),
  route('GET', POST, (call) =>
    ok(toCommunityPost(call, findPost(call.server, call.params.postId))),
  ),
  route('POST', `${POST}/like`, ({ server, params, userId }) =>
    ok({ liked: toggleLike(findPost(server, params.postId), userId) }),
  ),
  route('GET', `${POST}/comments`, (call) => {
    // The result of `findPost` is passed on without a check, here and in the other routes, so it
    // must throw for an unknown id rather than return nothing.
    const all = listComments(call, findPost(call.server, call.params.postId));
    const { items, hasMore } = cutNumberedPage(all, call.query, COMMENTS_SHOWN);
    return ok({ comments: items, hasMore });
  }),
  route('POST', `${POST}/comments`, ({ server, params, body, userId }) => {
    addComment(findPost(server, params.postId), {
      authorId: userId,
      content: body.text('content'),
      createdAt: server.now(),
      parentId: body.optionalText('parentId'),
    });
    return ok();
  }),
];
