import type { Character } from '@/api/speech';
import type { ServerScenario } from '@/api/conversation';
import { ENDPOINTS } from '@/api/endpoints';

import { CHARACTERS } from '../content/characters';
import { SCENARIO_MOTIFS, SCENARIOS } from '../content/scenarios';
import { ok, plain } from '../http/reply';
import { route, type Route } from '../http/route';
import { characterPicture, scenePicture } from './pictures';

/** Whom the learner can talk to, and about what. */
export const conversationRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.CHARACTERS, ({ origin, query }) => {
    const role = query.get('type');
    return ok(
      CHARACTERS.filter(({ roles }) => !role || roles.includes(role)).map(
        ({ face, greeting, ...character }): Character => ({
          ...character,
          avatar: characterPicture(origin, character.id),
          voiceEngineId: `${character.variant}-${character.gender}`,
        }),
      ),
    );
  }),
  route('GET', ENDPOINTS.CHAT_SCENARIOS, ({ origin, query }) => {
    const wanted = query.get('category');
    return plain({
      scenarios: SCENARIOS.filter(({ category }) => !wanted || category === wanted).map(
        ({ id, category, title, description, role, situation }, index): ServerScenario => ({
          id,
          title,
          category,
          ai_role: role,
          scenario: situation,
          description,
          image_url: scenePicture(origin, SCENARIO_MOTIFS[category], (index * 47) % 360),
        }),
      ),
    });
  }),
];
