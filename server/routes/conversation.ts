/*
 * Serves the characters a learner can talk to and the chat scenarios, both filtered from fixed
 * content and reshaped for the client. The character list holds no sound or drawing, just URLs
 * built from the origin of the request. A greeting URL leads back to the open route here, which
 * has the character's greeting spoken.
 */
import type { Character } from '@/api/speech';
import type { ServerScenario } from '@/api/conversation';
import { ENDPOINTS } from '@/api/endpoints';

import { CHARACTERS } from '../content/characters';
import { SCENARIOS } from '../content/scenarios';
import { bytes, notFound, ok, plain } from '../http/reply';
import { openRoute, route, type Route } from '../http/route';
import { keepSounds } from '../speech/keepSounds';
import { chooseVoice, speakMp3 } from '../speech/voices';
import { characterPicture, scenarioPicture } from './pictures';

/**
 * The key is the file name from the URL and has to equal a known id plus `.mp3`. Anything else
 * ends as not found before speech is requested.
 */
const speakGreeting = keepSounds((fileName) => {
  const character = CHARACTERS.find(({ id }) => `${id}.mp3` === fileName);
  if (!character) throw notFound('Greeting');
  return speakMp3(character.greeting, chooseVoice(character.id));
});

/** Whom the learner can talk to, and about what. */
export const conversationRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.CHARACTERS, ({ origin, query }) => {
    const role = query.get('type');
    // A missing or empty `type` lets all characters through. `face` and `greeting` are taken out
    // so that the spread doesn't send them. Without a variant, gender `female` gives the engine id
    // `mandarin-female`.
    return ok(
      CHARACTERS.filter(({ roles }) => !role || roles.includes(role)).map(
        ({ face, greeting, ...character }): Character => ({
          ...character,
          avatar: characterPicture(origin, character.id),
          greetingAudio: `${origin}/sounds/greetings/${character.id}.mp3`,
          voiceEngineId: `${character.variant ?? 'mandarin'}-${character.gender}`,
        }),
      ),
    );
  }),
  openRoute('GET', '/sounds/greetings/:name', async ({ params }) => {
    // Caches may keep the sound for 86400 seconds, one day, so a changed greeting can reach a
    // listener that much later.
    return bytes(await speakGreeting(params.name!), 'audio/mpeg', {
      'cache-control': 'public, max-age=86400',
    });
  }),
  route('GET', ENDPOINTS.CHAT_SCENARIOS, ({ origin, query }) => {
    const wanted = query.get('category');
    // The stored `role` and `situation` go out as `ai_role` and `scenario`. This reply goes
    // through `plain`, whereas the characters go through `ok`.
    return plain({
      scenarios: SCENARIOS.filter(({ category }) => !wanted || category === wanted).map(
        ({ id, category, title, description, role, situation }): ServerScenario => ({
          id,
          title,
          category,
          ai_role: role,
          scenario: situation,
          description,
          image_url: scenarioPicture(origin, id),
        }),
      ),
    });
  }),
];
