import type { UserId } from '@/ids';
import { getLocalDateString } from '@/localDate';

import type { ServerContext } from './context';
import { dailyStats } from './learning';
import { slot } from './store';

/** What a learner can practise beside words. */
export type Practice =
  'pronunciation' | 'grammar' | 'reading' | 'listening' | 'conversation' | 'diary' | 'story';

const practices = slot('practices', (): Record<string, Practice[]> => ({}));
const wrongAnswers = slot('wrongAnswers', (): Record<string, number> => ({}));

type Learner = { server: ServerContext; userId: UserId };

/** For the routes that hear of the end of a practice. */
export function notePractice({ server, userId }: Learner, practice: Practice): void {
  const done = (server.store.ofUser(userId, practices)[getLocalDateString(server.now())] ??= []);
  if (!done.includes(practice)) done.push(practice);
}

/** The kinds practised on a day. Sounds come with the day's numbers. */
export function getPractices(server: ServerContext, userId: UserId, day: string): Practice[] {
  const counted = server.store.ofUser(userId, dailyStats)[day];
  const done = new Set(server.store.ofUser(userId, practices)[day]);
  if (counted?.phonemePracticedCount) done.add('pronunciation');
  return [...done];
}

export function noteWrongAnswer({ server, userId }: Learner): void {
  const days = server.store.ofUser(userId, wrongAnswers);
  const today = getLocalDateString(server.now());
  days[today] = (days[today] ?? 0) + 1;
}

/** The words reviewed on a day: a review makes each of its words a mastered or a difficult one. */
export function countReviewed(server: ServerContext, userId: UserId, day: string): number {
  const counted = server.store.ofUser(userId, dailyStats)[day];
  const wrong = server.store.ofUser(userId, wrongAnswers)[day] ?? 0;
  return (counted?.reviewedCount ?? 0) + (counted?.masteredCount ?? 0) + wrong;
}
