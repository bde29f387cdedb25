/*
 * Offers a writing topic for a day, lists a learner's diary and takes in new entries. An entry is
 * checked, sent to the server's `mind` for correction, and then stored under its day together with
 * the result. Because the day is the key, writing again on the same day replaces the earlier text.
 */
import type { DiaryEntry } from '@/api/companion';
import { ENDPOINTS } from '@/api/endpoints';
import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

import { DIARY_TOPICS } from '../content/diaryTopics';
import { ok, Refusal } from '../http/reply';
import { route, type Route } from '../http/route';
import { notePractice } from '../practices';
import { slot } from '../store';

/** One entry a day, by its day. */
const diary = slot('diary', (): Record<string, DiaryEntry> => ({}));

const LONGEST_TEXT = 5000;

export const diaryRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.DIARY_TOPIC, ({ server, query }) => {
    const date = query.get('date') ?? getLocalDateString(server.now());
    // Turns the date into a running day number, so that consecutive days walk through the topics
    // and one date gives all learners the same one. With 30 topics, day 20000 picks index 20. `at`
    // also copes with the negative remainder of days before 1970, counting from the end.
    const day = Math.floor(parseLocalDate(date).getTime() / DAY_MS);
    const { topic, topicZh } = DIARY_TOPICS.at(day % DIARY_TOPICS.length) ?? DIARY_TOPICS[0]!;
    return ok({ topic, topicZh });
  }),
  route('GET', ENDPOINTS.DIARY_LIST, ({ server, userId }) =>
    ok(
      Object.values(server.store.ofUser(userId, diary)).sort((a, b) =>
        b.eventDate.localeCompare(a.eventDate),
      ),
    ),
  ),
  route('POST', ENDPOINTS.DIARY_CREATE, async ({ server, userId, body }) => {
    const [topic, userText, eventDate] = [
      body.text('topic'),
      body.text('userText').trim(),
      body.text('eventDate'),
    ];
    // The padded form matters beyond validation: the list sorts days as strings, which equals date
    // order just for this form. The length is that of the trimmed text, and exactly 5000
    // characters pass.
    if (!/^\d{4}-\d\d-\d\d$/.test(eventDate) || userText.length > LONGEST_TEXT)
      throw new Refusal(400, 'INVALID_REQUEST', 'The entry has no valid day or is too long');
    const entries = server.store.ofUser(userId, diary);
    // The correction comes before any change, so if it fails, an earlier entry of that day stays
    // as it was and no practice is noted.
    const { correction, suggestion, score } = await server.mind.correctDiary({
      topic,
      text: userText,
    });
    // A rewritten day keeps its id; the topic, text, correction and score are all replaced.
    const entry: DiaryEntry = {
      id: entries[eventDate]?.id ?? crypto.randomUUID(),
      eventDate,
      topic,
      topicZh: body.optionalText('topicZh'),
      userText,
      aiCorrection: correction,
      aiSuggestion: suggestion,
      aiScore: score,
    };
    entries[eventDate] = entry;
    notePractice({ server, userId }, 'diary');
    return ok(entry);
  }),
];
