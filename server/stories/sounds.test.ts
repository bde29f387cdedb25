/*
 * Signs in a learner on a running server, asks for one episode and fetches the address of each
 * recording in it to check that real MP3 data comes back.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { EpisodeConfig } from '@/api/stories';

import { createServer } from '../createServer';
import { signInTestUser } from '../testing/testUser';

test('every line of an episode can be heard as soon as the episode is asked for', async () => {
  const server = await createServer();
  const user = await signInTestUser(server, '13800000001');
  const { body } = await user.send('GET', `${ENDPOINTS.STORY_EPISODES}/mia-1`);
  const data = body.data as unknown as EpisodeConfig;
  const urls = [
    data.title_audio_url,
    ...data.script.flatMap((line) => (line.type === 'question' ? [] : line.audioUrl)),
    ...data.learning_points.map(({ audioUrl }) => audioUrl),
  ];
  // An address is made from speaker and text, so a repeated one would mean a repeated line.
  expect(new Set(urls).size).toBe(urls.length);
  for (const url of urls) {
    const sound = await fetch(url!);
    expect(sound.headers.get('content-type')).toBe('audio/mpeg');
    expect((await sound.arrayBuffer()).byteLength).toBeGreaterThan(2000);
  }
  // This name belongs to no line, so it must be refused, not recorded.
  expect((await fetch(urls[0]!.replace('.mp3', 'x.mp3'))).status).toBe(404);
  await server.close();
});
