import { ENDPOINTS } from '@/api/endpoints';

import { STORY_LINES } from '../content/stories';
import { bytes, notFound, ok } from '../http/reply';
import { openRoute, route, type Route } from '../http/route';
import { toStoryLine } from '../stories/config';
import { findEpisode, getSound, openEpisode, SOUND_ROUTE } from '../stories/sounds';

export const storyRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.STORY_LIST, () => ok(STORY_LINES.map(toStoryLine))),
  route('GET', `${ENDPOINTS.STORY_EPISODES}/:episodeId`, ({ params, origin }) => {
    const episode = findEpisode(params.episodeId);
    if (!episode) throw notFound('Episode');
    return ok(openEpisode(episode, origin));
  }),
  openRoute('GET', SOUND_ROUTE, async ({ params }) => {
    const sound = await getSound(params.episodeId, params.name);
    if (!sound) throw notFound('Sound');
    return bytes(sound, 'audio/mpeg', { 'cache-control': 'public, max-age=3600' });
  }),
];
