/*
 * Answers a health check, a version check, the greeting of the day and feedback from a user. Only
 * feedback goes through route, whose handler gets a userId; the others are open routes. The
 * greeting follows the number of whole days on the server's clock, so it is the same for everyone
 * on a day and starts over at the end of the list.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';
import { DAY_MS } from '@/localDate';

import { GREETINGS } from '../content/greetings';
import { ok, plain } from '../http/reply';
import { openRoute, route, type Route } from '../http/route';
import { judgeVersion } from '../release';
import { slot } from '../store';

interface Feedback {
  userId: UserId;
  type: string;
  content: string;
  images: string[];
  deviceInfo: unknown;
  sentAt: number;
}

/**
 * One list for all users, which is why each entry carries its userId.
 */
export const feedback = slot('feedback', (): Feedback[] => []);

export const serviceRoutes: readonly Route[] = [
  openRoute('GET', ENDPOINTS.HEALTH, () => plain({ status: 'healthy' })),
  openRoute('GET', ENDPOINTS.VERSION_CHECK, ({ server, headers, language }) =>
    ok(judgeVersion(server, headers['x-app-version'] ?? '0', language)),
  ),
  openRoute('GET', ENDPOINTS.GREETING_DAILY, ({ server }) =>
    ok({ greetings: GREETINGS[Math.floor(server.now() / DAY_MS) % GREETINGS.length] }),
  ),
  route('POST', ENDPOINTS.FEEDBACK, ({ server, userId, body }) => {
    // The body is read before push runs, so a field that throws leaves nothing half stored.
    server.store.shared(feedback).push({
      userId,
      type: body.oneOf('type', ['bug', 'feature', 'other']),
      content: body.text('content'),
      images: body.has('images') ? body.texts('images') : [],
      deviceInfo: body.raw.deviceInfo,
      sentAt: server.now(),
    });
    return ok();
  }),
];
