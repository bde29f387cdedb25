/*
 * Answers with the caller's learning path, computed entirely by `getLearningPath`.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { ok } from '../http/reply';
import { route, type Route } from '../http/route';
import { getLearningPath } from '../learningPath';

export const learningPathRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.LEARNING_PATH, ({ server, userId }) =>
    ok(getLearningPath(server, userId)),
  ),
];
