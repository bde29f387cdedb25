import type { StoryLine } from '@/api/stories';
import { ENDPOINTS } from '@/api/endpoints';

import { ok } from '../http/reply';
import { route, type Route } from '../http/route';

/** None is written yet, so no character waits to be unlocked by one. */
const STORY_LINES: readonly StoryLine[] = [];

export const storyRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.STORY_LIST, () => ok(STORY_LINES)),
];
