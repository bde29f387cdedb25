/*
 * Tests story progress through requests to one running server, shared by the whole file, with a
 * signed-in user for each learner.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { createServer, type RunningServer } from '../createServer';
import { signInTestUser } from '../testing/testUser';

let server: RunningServer;
beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

test('the best stars of an episode stay, for its learner alone', async () => {
  const ann = await signInTestUser(server, '13800000001');
  const report = (episodeId: string, stars: unknown) =>
    ann.send('POST', ENDPOINTS.STORY_PROGRESS, {
      episodeId,
      status: 'completed',
      stars,
      answers: [],
    });
  // The best comes in the middle, so keeping either the first or the last report would fail below.
  for (const stars of [2, 3, 1]) expect((await report('mia-2', stars)).body.data).toBeTruthy();
  expect((await report('mia-2', 4)).status).toBe(400);
  // Plain objects inherit a property of this name, so a bare lookup by id would seem to find an
  // episode.
  expect((await report('constructor', 3)).status).toBe(404);

  const progressOf = async (user: typeof ann) =>
    (await user.send('GET', ENDPOINTS.STORY_PROGRESS)).body.data;
  expect(await progressOf(ann)).toEqual({
    mia: [{ episodeId: 'mia-2', status: 'completed', stars: 3 }],
    emma: [],
  });
  const ben = await signInTestUser(server, '13800000002');
  expect(await progressOf(ben)).toEqual({ mia: [], emma: [] });
});
