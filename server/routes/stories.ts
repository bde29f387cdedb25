/*
 * Lists the story lines, opens episodes, has answers judged by the mind, and keeps each user's
 * stars and serves the sound files. Progress and practice belong to the user; sounds come through
 * an open route that needs only the episode and the name.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { STORY_LINES } from '../content/stories';
import { bytes, notFound, ok, Refusal } from '../http/reply';
import { openRoute, route, type Route } from '../http/route';
import { notePractice } from '../practices';
import { toStoryLine } from '../stories/config';
import { keepBest, listProgress, storyProgress } from '../stories/progress';
import { findEpisode, getSound, openEpisode, SOUND_ROUTE } from '../stories/sounds';

export const storyRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.STORY_LIST, () => ok(STORY_LINES.map(toStoryLine))),
  route('GET', `${ENDPOINTS.STORY_EPISODES}/:episodeId`, ({ params, origin }) => {
    const episode = findEpisode(params.episodeId);
    if (!episode) throw notFound('Episode');
    // The origin is passed along with the episode to openEpisode.
    return ok(openEpisode(episode, origin));
  }),
  route('POST', ENDPOINTS.STORY_EVALUATE, async ({ server, body }) =>
    ok(
      await server.mind.judgeAnswer({
        goal: body.text('goal'),
        expectedAnswer: body.text('expected_answer'),
        answer: body.text('user_answer'),
      }),
    ),
  ),
  route('GET', ENDPOINTS.STORY_PROGRESS, ({ server, userId }) =>
    ok(listProgress(server.store.ofUser(userId, storyProgress))),
  ),
  route('POST', ENDPOINTS.STORY_PROGRESS, ({ server, userId, body }) => {
    const episode = findEpisode(body.text('episodeId'));
    if (!episode) throw notFound('Episode');
    // Called only for its check; the value is not used, as "completed" is the one status accepted.
    body.oneOf('status', ['completed']);
    const stars = body.number('stars');
    // Compared with the list and not with a range, so 2.5 is refused just like 0 or 4.
    if (![1, 2, 3].includes(stars)) throw new Refusal(400, 'INVALID_REQUEST', 'No such stars');
    // Noted only after every check has passed, so a refused request doesn't count as practice.
    notePractice({ server, userId }, 'story');
    return ok(keepBest(server.store.ofUser(userId, storyProgress), episode.id, stars));
  }),
  openRoute('GET', SOUND_ROUTE, async ({ params }) => {
    const sound = await getSound(params.episodeId, params.name);
    if (!sound) throw notFound('Sound');
    return bytes(sound, 'audio/mpeg', { 'cache-control': 'public, max-age=3600' });
  }),
];
