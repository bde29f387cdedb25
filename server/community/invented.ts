/*
 * Fills an empty server with made-up people who follow each other, write, comment and like, all
 * from fixed content. Accounts come first, because follows, posts and likes need their ids, and
 * the list of ids keeps the order of the content. Times are reckoned back from the server's
 * present. A shared record from id to place in the content lets other code tell later who is
 * invented.
 */
import type { PostType } from '@/api/community';
import type { UserId } from '@/ids';
import { DAY_MS } from '@/localDate';

import { NOTES } from '../content/community/notes';
import { type InventedPerson, type Nickname, PEOPLE } from '../content/community/people';
import { QUESTIONS } from '../content/community/questions';
import { SHARES } from '../content/community/shares';
import type { InventedPost } from '../content/community/types';
import type { ServerContext } from '../context';
import { follows } from '../follows';
import { createRandom } from '../random';
import { slot } from '../store';
import { addComment, addPost } from './posts';

/** The places of invented people in the content, by their ids. */
const invented = slot('invented', (): Record<string, number> => ({}));

/**
 * Place 0 is a real person, so the fallback for an unknown id is -1, where the list has nothing.
 */
export const findInvented = ({ store }: ServerContext, userId: string): InventedPerson | null =>
  PEOPLE[store.shared(invented)[userId] ?? -1] ?? null;

const POSTS: readonly [PostType, readonly InventedPost[]][] = [
  ['share', SHARES],
  ['question', QUESTIONS],
  ['note', NOTES],
];
const MINUTE_MS = 60_000;
const FANS = 40;
const MOST_LIKES = 36;

/** Fills a server that has just been set up with people, and with what they wrote in the last month. */
export function inventPeople(server: ServerContext): void {
  const places = server.store.shared(invented);
  // The record in the store also marks the work as done, so a second call adds nobody twice.
  if (Object.keys(places).length > 0) return;
  const ids = PEOPLE.map(({ nickname, bio, streakDays }, place) => {
    // An account is 30 days older than its streak: 12 days in a row mean that it was made 42 days
    // ago.
    const createdAt = server.now() - (streakDays + 30) * DAY_MS;
    const avatar = `/pictures/people/${place}.svg`;
    const { id } = server.accounts.create({ nickname, bio, avatar, createdAt });
    places[id] = place;
    return id;
  });
  letFollow(server, ids);
  writePosts(server, ids);
}

/** Many follow the first of them, and everybody some others. */
function letFollow(server: ServerContext, ids: readonly UserId[]): void {
  const all = server.store.shared(follows);
  ids.forEach((id, place) => {
    // Place 0 is dropped here because the next line gives it to places 1 to 40 alone, which keeps
    // its followers at exactly FANS. Of 60 people, place 43 would reach 44, 50 and 0, and so
    // follows two.
    const others = [1, 7, 17].map((step) => (place + step) % ids.length).filter(Boolean);
    const followed = place > 0 && place <= FANS ? [0, ...others] : others;
    const time = server.now() - place * DAY_MS;
    all[id] = Object.fromEntries(followed.map((other) => [ids[other]!, time]));
  });
}

/** The types take turns, and the further back, the longer the pauses. */
function writePosts(server: ServerContext, ids: readonly UserId[]): void {
  // One generator serves the posts in turn, so changing their order also changes who likes what.
  const random = createRandom(1);
  // Takes the first match, so nicknames in the content have to be unique.
  const idOf = (name: Nickname) => ids[PEOPLE.findIndex(({ nickname }) => nickname === name)]!;
  // The first share, question and note get 0, 1 and 2, and the second share gets 3. The highest
  // number is the oldest post and is added first, because listPosts relies on the order of adding.
  const all = POSTS.flatMap(([type, list], turn) =>
    list.map((post, place) => ({ type, post, order: place * POSTS.length + turn })),
  ).sort((one, other) => other.order - one.order);
  for (const { type, post, order } of all) {
    // Order 0 is 25 minutes old, order 1 is 49 and order 2 is 97; with 60 posts the last, 59, is
    // about 29.5 days old.
    const ageMs = (25 + 12 * order + 12 * order ** 2) * MINUTE_MS;
    const authorId = idOf(post.by);
    const createdAt = server.now() - ageMs;
    const kept = addPost(server, {
      ...{ authorId, type, content: post.text, tags: post.tags ?? [], createdAt },
      likes: pickFans(ids, random),
    });
    let at = createdAt;
    const answer = (by: Nickname, content: string, parentId: string | null) => {
      // Answers are a tenth of the post's age apart, so up to ten fit between the post and now.
      at += ageMs / 10;
      return addComment(kept, { authorId: idOf(by), content, createdAt: at, parentId }).id;
    };
    for (const { by, text, replies = [] } of post.comments ?? []) {
      const id = answer(by, text, null);
      for (const reply of replies) answer(reply.by, reply.text, id);
    }
  }
}

/** Few posts are liked by many. */
function pickFans(ids: readonly UserId[], random: () => number): Record<string, true> {
  const first = Math.floor(random() * ids.length);
  // Squaring favours small numbers: 0.5 gives 9 likes and 0.9 gives 30. The fans are neighbours in
  // the list, so with more than 36 people nobody is picked twice.
  const count = Math.ceil(random() ** 2 * MOST_LIKES);
  return Object.fromEntries(
    Array.from({ length: count }, (_, i) => [ids[(first + i) % ids.length]!, true]),
  );
}
