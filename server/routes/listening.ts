/*
 * Serves listening materials, their sentences and questions, and the learner's results. Dictation
 * and comprehension are kept as separate records for one material, each with its own score field.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type {
  ListeningMaterial,
  ListeningMaterialDetail,
  ListeningProgress,
} from '@/api/listening';

import { LISTENING } from '../content/listening';
import soundTimes from '../content/soundTimes.json';
import { notFound, ok } from '../http/reply';
import { route, type Route } from '../http/route';
import { notePractice } from '../practices';
import { slot } from '../store';

export const listeningProgress = slot(
  'listeningProgress',
  (): Record<string, ListeningProgress> => ({}),
);

/**
 * The duration is the entry `${id} all` divided by 1000 and rounded, so 61600 becomes 62. Each
 * material needs such an entry: the cast hides a missing one from the type checker, and the
 * duration would be NaN.
 */
const toMaterial = ({
  id,
  title,
  titleZh,
  level,
}: (typeof LISTENING)[number]): ListeningMaterial => ({
  id,
  title,
  titleZh,
  level,
  duration: Math.round(Number(soundTimes[`${id} all` as keyof typeof soundTimes]) / 1000),
});

function findMaterial(id: string) {
  const found = LISTENING.find((material) => material.id === id);
  if (!found) throw notFound('Material');
  return found;
}

export const listeningRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.LISTENING_MATERIALS, ({ query }) => {
    const level = query.get('level');
    return ok(LISTENING.filter((material) => !level || material.level === level).map(toMaterial));
  }),
  route('GET', `${ENDPOINTS.LISTENING_MATERIALS}/:materialId`, ({ params }) => {
    const material = findMaterial(params.materialId);
    // The content names the right answer by its text, the client gets its index: `b` among `a`,
    // `b`, `c` becomes 1. The text must equal an option exactly, or the index is -1.
    const detail: ListeningMaterialDetail = {
      ...toMaterial(material),
      sentences: material.sentences.map(([en, zh]) => ({ en, zh })),
      questions: material.questions.map(({ answer, ...question }) => ({
        ...question,
        answer: question.options.indexOf(answer),
      })),
    };
    return ok(detail);
  }),
  route('GET', ENDPOINTS.LISTENING_PROGRESS, ({ server, userId }) =>
    ok(Object.values(server.store.ofUser(userId, listeningProgress))),
  ),
  route('POST', ENDPOINTS.LISTENING_PROGRESS, ({ server, userId, body }) => {
    // Unknown materials are refused before anything is stored.
    const { id: materialId } = findMaterial(body.text('materialId'));
    const mode = body.oneOf('mode', ['dictation', 'comprehension']);
    const field = mode === 'dictation' ? 'dictationScore' : 'quizScore';
    const all = server.store.ofUser(userId, listeningProgress);
    // The key joins material and mode, so a dictation doesn't overwrite a quiz. Within one mode
    // the latest run replaces the last, even with a lower score. Just the score that belongs to
    // the mode is read from the body.
    all[`${materialId} ${mode}`] = { materialId, mode, [field]: body.number(field) };
    notePractice({ server, userId }, 'listening');
    return ok();
  }),
];
