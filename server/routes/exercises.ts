/*
 * Passes two kinds of request to the server's `mind`: explaining an exercise and answering as the
 * partner in an adventure. Nothing is stored here, so the client has to send the whole
 * conversation with each adventure turn.
 */
import { ENDPOINTS } from '@/api/endpoints';
import { ADVENTURE_RESPOND } from '@/api/exercises';

import { notFound, ok } from '../http/reply';
import { route, type Route } from '../http/route';
import { isAdventure } from '../content/adventures';

/** Explains exercises and plays the characters of the adventures. */
export const exerciseRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.EXERCISE_EXPLAIN, async ({ server, body }) =>
    ok({
      explanation: await server.mind.explainExercise({
        question: body.inner('question').raw,
        isCorrect: body.boolean('isCorrect'),
      }),
    }),
  ),
  route('POST', ADVENTURE_RESPOND, async ({ server, body }) => {
    const title = body.text('scenarioTitle');
    // Checked before the `mind` is called; the title has to be that of a known adventure, and free
    // text is refused.
    if (!isAdventure(title)) throw notFound('Adventure');
    // The client's `user` becomes `learner` and `assistant` becomes `partner`; `oneOf` is given
    // just these two roles.
    const { text, reached } = await server.mind.playAdventure({
      title,
      objectives: body.texts('objectives'),
      turns: body.list('conversationHistory').map((line) => ({
        from: line.oneOf('role', ['user', 'assistant']) === 'user' ? 'learner' : 'partner',
        text: line.text('content'),
      })),
    });
    return ok({ response: text, completedObjectives: reached });
  }),
];
