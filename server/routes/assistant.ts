import { ENDPOINTS } from '@/api/endpoints';

import { ok, plain } from '../http/reply';
import { route, type Route } from '../http/route';
import { slot } from '../store';

interface AssistantPush {
  id: string;
  content: string;
  isRead: boolean;
}

/** What the assistant has told a learner unasked, the newest first. Everybody is welcomed. */
const pushes = slot('assistantPushes', (): AssistantPush[] => [
  {
    id: 'welcome',
    content: '你好，我是你的学习助手。学习上的问题，随时问我。',
    isRead: false,
  },
]);

export const assistantRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.ASSISTANT_PUSHES, ({ server, userId }) =>
    plain({ pushes: server.store.ofUser(userId, pushes).filter(({ isRead }) => !isRead) }),
  ),
  /** Without ids all are meant. */
  route('POST', ENDPOINTS.ASSISTANT_PUSHES_READ, ({ server, userId, body }) => {
    const ids = body.has('pushIds') ? body.texts('pushIds') : null;
    for (const push of server.store.ofUser(userId, pushes))
      push.isRead ||= ids === null || ids.includes(push.id);
    return ok();
  }),
];
