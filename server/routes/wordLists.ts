/*
 * Keeps two tables for each learner, both keyed by word id: favourites, and words that were
 * answered wrongly. The handlers change these tables in place and stamp what they write with
 * nextChangeTime, while the two sync routes hand the same tables to pullPage. A wrong answer puts
 * a word among the difficult ones; enough right answers, or a delete, take it out.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { nextChangeTime, pullPage } from '../changes';
import { ok } from '../http/reply';
import { route, type Call, type Route } from '../http/route';
import { difficultWords, favorites } from '../learning';
import { noteWrongAnswer } from '../practices';
import { reward } from '../rewards';

/**
 * The handlers assign to and delete from what these two return, so it has to be the stored table
 * itself, not a copy.
 */
const favoritesOf = ({ server, userId }: Call) => server.store.ofUser(userId, favorites);
const difficultOf = ({ server, userId }: Call) => server.store.ofUser(userId, difficultWords);

/** A word leaves the difficult ones with this many right answers in a row, as on the device. */
const CORRECT_TO_LEAVE = 3;

/** The learner's favourites and difficult words. */
export const wordListRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.WORDS_FAVORITES, (call) => {
    const wordId = call.body.text('wordId');
    const { server } = call;
    // A word that is already a favourite keeps its record: the right side is not evaluated, so
    // neither its times nor its stamp move.
    favoritesOf(call)[wordId] ??= {
      wordId,
      createdAt: server.now(),
      changedAt: nextChangeTime(server),
    };
    reward(call);
    return ok();
  }),
  route('DELETE', `${ENDPOINTS.WORDS_FAVORITES}/:wordId`, (call) => {
    // Deleting a key that is not there does nothing, so a repeated request also gets ok.
    delete favoritesOf(call)[call.params.wordId];
    return ok();
  }),
  route('POST', ENDPOINTS.FAVORITES_SYNC, (call) => pullPage(call, 'favorites', favoritesOf(call))),

  route('POST', ENDPOINTS.WORDS_DIFFICULT_WRONG, (call) => {
    const wordId = call.body.text('wordId');
    const { server } = call;
    const now = server.now();
    const known = difficultOf(call)[wordId];
    // A word at 2 wrong and 2 right becomes 3 wrong and 0 right: the reset is what makes the right
    // answers count in a row. The first createdAt is carried over.
    difficultOf(call)[wordId] = {
      wordId,
      wrongCount: (known?.wrongCount ?? 0) + 1,
      correctCount: 0,
      lastWrongAt: now,
      createdAt: known?.createdAt ?? now,
      changedAt: nextChangeTime(server),
    };
    noteWrongAnswer(call);
    return ok();
  }),
  route('POST', ENDPOINTS.WORDS_DIFFICULT_CORRECT, (call) => {
    const wordId = call.body.text('wordId');
    const known = difficultOf(call)[wordId];
    // A right answer never adds a word to the table.
    if (!known) return ok();
    known.correctCount += 1;
    known.changedAt = nextChangeTime(call.server);
    // The third right answer in a row removes the record with its history; a later mistake starts
    // again at wrongCount 1.
    if (known.correctCount >= CORRECT_TO_LEAVE) delete difficultOf(call)[wordId];
    return ok();
  }),
  route('DELETE', ENDPOINTS.WORDS_DIFFICULT_CLEAR, (call) => {
    // Object.keys lists the ids before the first delete, and the table is emptied rather than
    // replaced.
    for (const wordId of Object.keys(difficultOf(call))) delete difficultOf(call)[wordId];
    return ok();
  }),
  route('DELETE', `${ENDPOINTS.WORDS_DIFFICULT_REMOVE}/:wordId`, (call) => {
    delete difficultOf(call)[call.params.wordId];
    return ok();
  }),
  route('POST', ENDPOINTS.DIFFICULT_SYNC, (call) => pullPage(call, 'words', difficultOf(call))),
];
