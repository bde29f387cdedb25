/*
 * Plays through the community over HTTP with two learners, Ann and Ben, and a new server for each
 * test, so counts and ranks start from nothing. Posts, follows and rankings are made by requests
 * and read back from the view of a certain user, as likes, follow status and search results depend
 * on who asks. The last two tests turn to the invented people: when they may appear, and whether
 * their texts have the planned number and tone.
 */
import type { CommunityPost, FollowPage, PostComment, UserPublicProfile } from '@/api/community';
import { ENDPOINTS } from '@/api/endpoints';
import type { LeaderboardEntry } from '@/api/engagement';
import { getLocalDateString } from '@/localDate';

import { findCoarse } from '../../tools/words/coarseLanguage';
import { NOTES } from '../content/community/notes';
import { PEOPLE } from '../content/community/people';
import { QUESTIONS } from '../content/community/questions';
import { SHARES } from '../content/community/shares';
import { createServer, type RunningServer } from '../createServer';
import { signInTestUser, type TestUser } from '../testing/testUser';

let server: RunningServer;
let ann: TestUser;
let ben: TestUser;
beforeEach(async () => {
  server = await createServer();
  ann = await signInTestUser(server, '13800000001');
  ben = await signInTestUser(server, '13800000002');
});
afterEach(() => server.close());

/**
 * Compares the path along with the status, so that a failure names the request that went wrong.
 */
const get = async <Data>(user: TestUser, path: string): Promise<Data> => {
  const { status, body } = await user.send('GET', path);
  expect([path, status]).toEqual([path, 200]);
  return body.data as Data;
};
type Feed = { posts: CommunityPost[]; hasMore: boolean };

test('shows posts by page and type, counts likes once each, and the latest comment first', async () => {
  // With 20 posts to a page, 21 notes are just enough to need a second one. Ben's question is
  // added last and so comes first.
  for (let i = 1; i <= 21; i++)
    await ann.send('POST', ENDPOINTS.COMMUNITY_POSTS, { type: 'note', content: `Note ${i}` });
  await ben.send('POST', ENDPOINTS.COMMUNITY_POSTS, { type: 'question', content: 'Why?' });
  const first = await get<Feed>(ben, `${ENDPOINTS.COMMUNITY_POSTS}?page=1`);
  expect([first.posts[0]?.content, first.posts.length, first.hasMore]).toEqual(['Why?', 20, true]);
  // By type the question drops out, and the second page has the oldest note alone.
  const notes = await get<Feed>(ben, `${ENDPOINTS.COMMUNITY_POSTS}?page=2&type=note`);
  expect(notes).toMatchObject({ posts: [{ content: 'Note 1' }], hasMore: false });

  const path = `${ENDPOINTS.COMMUNITY_POSTS}/${notes.posts[0]!.id}`;
  const like = async (user: TestUser) => (await user.send('POST', `${path}/like`)).body.data;
  // A second like takes the first one back, so of three requests only Ben's like remains, as the
  // count of 1 shows below.
  expect([await like(ann), await like(ben), await like(ann)]).toEqual([
    { liked: true },
    { liked: true },
    { liked: false },
  ]);
  const listComments = async () =>
    (await get<{ comments: PostComment[] }>(ann, `${path}/comments?page=1`)).comments;
  await ben.send('POST', `${path}/comments`, { content: 'First' });
  // Read while there is a single comment, so the id surely belongs to 'First'. The default is for
  // the type checker, which can't know that the list has an entry.
  const [{ id: parentId } = { id: '' }] = await listComments();
  await ann.send('POST', `${path}/comments`, { content: 'Second' });
  await ann.send('POST', `${path}/comments`, { content: 'Thanks', parentId });
  // Blank content is refused and must not be stored: the count of 3 further down is two comments
  // and one reply.
  expect((await ann.send('POST', `${path}/comments`, { content: ' ' })).status).toBe(400);
  expect(await listComments()).toMatchObject([
    { content: 'Second', replies: [] },
    { content: 'First', replies: [{ content: 'Thanks' }] },
  ]);
  expect(await get(ben, path)).toMatchObject({ isLiked: true, likeCount: 1, commentCount: 3 });
});

test('tells who is followed, once, and refuses to follow oneself', async () => {
  const push = jest.spyOn(server.connections, 'send');
  // Leaves out the first argument of each push and keeps who was told and what.
  const told = () => push.mock.calls.map(([, userId, message]) => [userId, message]);
  const follow = (me: TestUser, other: TestUser) =>
    me.send('POST', `${ENDPOINTS.FOLLOW}/${other.id}`);
  await follow(ben, ann);
  // Repeated on purpose: three requests may lead to only two messages. When Ann follows back, Ben
  // hears of a mutual follow, not of a new follower.
  await follow(ben, ann);
  await follow(ann, ben);
  expect(told()).toMatchObject([
    [ann.id, { channel: 'social', type: 'new_follower' }],
    [ben.id, { channel: 'social', type: 'mutual_follow' }],
  ]);
  expect((await follow(ann, ann)).status).toBe(400);
  expect(await get(ann, ENDPOINTS.FOLLOW_MUTUAL)).toMatchObject({
    items: [{ userId: ben.id, followStatus: 'mutual' }],
  });
  // Ending it on one side leaves Ben's follow in place, so in his list Ann goes from mutual to
  // following.
  await ann.send('DELETE', `${ENDPOINTS.FOLLOW}/${ben.id}`);
  expect((await get<FollowPage>(ann, ENDPOINTS.FOLLOW_MUTUAL)).items).toEqual([]);
  expect(await get(ben, `${ENDPOINTS.FOLLOW}/${ben.id}/following`)).toMatchObject({
    items: [{ userId: ann.id, followStatus: 'following' }],
  });
  const { social } = await get<UserPublicProfile>(ann, `/api/user/${ben.id}/profile`);
  expect(social).toMatchObject({ followingCount: 1, followerCount: 0, isFollowedBy: true });

  for (const [user, nickname] of [
    [ann, 'Big Ann'],
    [ben, 'Anna'],
  ] as const)
    await user.send('PUT', ENDPOINTS.USER_PROFILE, { nickname });
  const cem = await signInTestUser(server, '13800000003');
  // The keyword arrives as " ANN", which shows that spaces at the edge and the case of letters
  // don't matter.
  const search = async (user: TestUser) =>
    (await get<FollowPage>(user, `${ENDPOINTS.FOLLOW_SEARCH}?keyword=%20ANN&page=1`)).items;
  expect((await search(cem)).map(({ nickname }) => nickname)).toEqual(['Anna', 'Big Ann']);
  // Ben is called Anna by now, yet doesn't find himself.
  expect((await search(ben)).map(({ nickname }) => nickname)).toEqual(['Big Ann']);
});

test('ranks who has learned, in a period and among those one follows', async () => {
  const learn = (user: TestUser, learnedCount: number, time = server.now()) =>
    user.send('POST', ENDPOINTS.STATS_PUSH, {
      events: [],
      dailyStats: [{ date: getLocalDateString(time), learnedCount }],
    });
  const cem = await signInTestUser(server, '13800000003');
  // This learner never learns anything, and the board below has three entries, not four.
  await signInTestUser(server, '13800000004');
  await learn(ann, 5);
  await learn(ben, 3);
  await learn(cem, 3);
  const board = (user: TestUser, scope = '') =>
    get<LeaderboardEntry[]>(user, `${ENDPOINTS.LEADERBOARD}?type=learned&period=week${scope}`);
  // Two learners with 3 words share place 2.
  expect((await board(ben)).map(({ rank, value }) => [rank, value])).toEqual([
    [1, 5],
    [2, 3],
    [2, 3],
  ]);
  await ben.send('POST', `${ENDPOINTS.FOLLOW}/${cem.id}`);
  const friends = await board(ben, '&scope=following');
  // Ben follows only Cem, but the one who asks is ranked among those followed too.
  expect(friends.map(({ userId }) => userId).sort()).toEqual([ben.id, cem.id].sort());
  const rank = `${ENDPOINTS.LEADERBOARD_RANK}?type=learned&period=week`;
  expect(await get(ben, rank)).toEqual({ rank: 2 });
  // Ben passes Ann's 5 whether the new figure replaces his 3 or is added to it.
  await learn(ben, 6);
  expect(await get(ben, rank)).toEqual({ rank: 1 });
});

test('invents people only when asked to, and never in production', async () => {
  // Only Ann and Ben are there, so a server invents nobody unless told to.
  expect(server.accounts.all()).toHaveLength(2);
  // Both options are set, and production wins.
  const strict = await createServer({ inventedPeople: true, production: true });
  expect(strict.accounts.all()).toEqual([]);
  await strict.close();

  const lively = await createServer({ inventedPeople: true });
  const dan = await signInTestUser(lively, '13800000001');
  // The 60 invented posts fill exactly three pages of 20.
  const { posts } = await get<Feed>(dan, `${ENDPOINTS.COMMUNITY_POSTS}?page=3`);
  expect(posts).toHaveLength(20);
  const { items } = await get<FollowPage>(dan, `${ENDPOINTS.FOLLOW_SEARCH}?keyword=林老师`);
  const famous = `/api/user/${items[0]!.userId}/profile`;
  // The same number as FANS in invented.ts, which says how many follow the first person.
  expect((await get<UserPublicProfile>(dan, famous)).social.followerCount).toBe(40);
  expect((await fetch(items[0]!.avatar!)).headers.get('content-type')).toBe('image/svg+xml');
  await lively.close();
});

test('what invented people write is as much as planned, and fit for children', () => {
  const lists = [SHARES, QUESTIONS, NOTES];
  expect([PEOPLE.length, ...lists.map(({ length }) => length)]).toEqual([60, 20, 20, 20]);
  const posts = lists.flat();
  // Replies are counted with the comments they belong to, and the 80 below means both together.
  const comments = posts.flatMap((post) =>
    (post.comments ?? []).flatMap(({ text, replies = [] }) => [
      text,
      ...replies.map((reply) => reply.text),
    ]),
  );
  expect(comments).toHaveLength(80);
  const texts = [
    ...PEOPLE.flatMap(({ nickname, bio }) => [nickname, bio]),
    ...posts.flatMap(({ text, tags = [] }) => [text, ...tags]),
    ...comments,
  ];
  // Filtering instead of testing for a yes or no makes a failure print the offending texts.
  expect(texts.filter(findCoarse)).toEqual([]);
});
