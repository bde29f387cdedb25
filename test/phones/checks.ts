/*
 * Looks for contradictions between a phone's database, the server's store, the journal of what the
 * learners did and the requests that arrived. The readers at the top fetch counts, lists and
 * amounts from a phone, and `compareWithServer` uses most of them for its comparison. Problems are
 * gathered as sentences instead of thrown, so one call can report several. A change that still
 * waits to be sent can show up as a difference, so the phone should have synchronised before it is
 * compared.
 */
import { companionThreads } from '../../server/chats';
import type { RunningServer } from '../../server/createServer';
import {
  difficultWords,
  favorites,
  learningEvents,
  phonemeProgress,
  vocabularyTests,
  wordProgress,
} from '../../server/learning';

import type { WordId } from '@/ids';

import type { Household } from './Household';
import type { Journal, WordList } from './Journal';
import type { Account, Phone } from './Phone';

/** How much still waits to be sent. */
export async function countUnsent(phone: Phone, { id }: Account): Promise<number> {
  // Each entry is the end of a query with one place for the user's id. A day that was synced at
  // 500 and updated at 700 counts as unsent again.
  const tables = [
    'sync_outbox WHERE user_id = ?',
    "learning_events WHERE user_id = ? AND sync_status = 'pending'",
    'daily_stats WHERE user_id = ? AND (synced_at IS NULL OR synced_at < updated_at)',
    'phoneme_progress WHERE user_id = ? AND synced_at IS NULL',
  ];
  let unsent = 0;
  for (const table of tables) {
    const [row] = await phone.read<{ count: number }>(`SELECT COUNT(*) AS count FROM ${table}`, id);
    // A phone whose application isn't running gives no row and adds 0, so a total of 0 means
    // something only while it runs.
    unsent += row?.count ?? 0;
  }
  return unsent;
}

export async function countRuns(phone: Phone, { id }: Account): Promise<number> {
  const [row] = await phone.read<{ count: number }>(
    'SELECT SUM(practice_count) AS count FROM phoneme_progress WHERE user_id = ?',
    id,
  );
  // The sum over no rows is null, which counts as no runs.
  return row?.count ?? 0;
}

export async function readList(
  phone: Phone,
  list: WordList,
  { id }: Account,
): Promise<Set<WordId>> {
  // The list's name becomes part of the table's name, which can't be bound as a value.
  const rows = await phone.read<{ word_id: WordId }>(
    `SELECT word_id FROM ${list}_words WHERE user_id = ?`,
    id,
  );
  return new Set(rows.map(({ word_id }) => word_id));
}

/** What the server couldn't give back, and how much of each. */
export async function readKept(phone: Phone, { id }: Account): Promise<Map<string, number>> {
  // `?1` lets all four parts share the one value that `Phone.read` binds. The words in front keep
  // the kinds apart in one map, and `compareWithServer` finds the messages by theirs.
  const rows = await phone.read<{ what: string; amount: number }>(
    `SELECT 'experience from level ' || tag AS what, xp_earned AS amount
       FROM user_level_progress WHERE user_id = ?1
     UNION ALL SELECT 'sentences such as ' || sentence, COUNT(*)
       FROM sentence_challenges WHERE user_id = ?1 GROUP BY sentence
     UNION ALL SELECT 'meetings with ' || word_id, COUNT(*)
       FROM encountered_words WHERE user_id = ?1 GROUP BY word_id
     UNION ALL SELECT 'messages saying ' || text, COUNT(*)
       FROM messages JOIN sessions USING (session_id) WHERE user_id = ?1 AND sender = 'user' GROUP BY text`,
    id,
  );
  return new Map(rows.map(({ what, amount }) => [what, amount]));
}

/** Compares what a phone and the server know of a learner; gives what shouldn't differ and does. */
export async function compareWithServer(
  { server, wordsOf }: Household,
  journal: Journal,
  phone: Phone,
  learner: Account,
): Promise<string[]> {
  const { id } = learner;
  const problems: string[] = [];
  const expectSame = (what: string, here: unknown, there: unknown) => {
    // As text, values of any shape can be compared, but the order of keys counts too. A missing
    // record stays undefined and so differs from every existing one.
    const [onPhone, onServer] = [JSON.stringify(here), JSON.stringify(there)];
    if (onPhone !== onServer)
      problems.push(
        `${what} of ${learner.name}: ${phone.name} phone ${onPhone}, server ${onServer}`,
      );
  };

  const progress = await phone.read<Record<string, unknown>>(
    `SELECT word_id, status, learned_at, mastered_at, is_skipped, updated_at
     FROM word_progress WHERE user_id = ?`,
    id,
  );
  const known = new Map(progress.map(({ word_id, ...row }) => [String(word_id), row]));
  const served = server.store.ofUser(id, wordProgress);
  // The words of both sides, so that one which is missing on either is noticed.
  for (const wordId of new Set([...known.keys(), ...Object.keys(served)])) {
    const record = served[wordId];
    // The keys have to stand in the order of the query's columns, and the flag has to be 1 or 0 as
    // in the database.
    expectSame(
      `progress with ${wordId}`,
      known.get(wordId),
      record && {
        status: record.status,
        learned_at: record.learnedAt,
        mastered_at: record.masteredAt,
        is_skipped: record.isSkipped ? 1 : 0,
        updated_at: record.updatedAt,
      },
    );
  }

  const compareList = async (list: WordList, onServer: Record<string, unknown>) => {
    const here = await readList(phone, list, learner);
    for (const wordId of wordsOf(learner)) {
      // When both phones of a learner touched a word, the last one to do so can't be told from the
      // journal, so such words are left out.
      if (!journal.isOnlyFrom(phone, list, wordId)) continue;
      expectSame(`${list} ${wordId}`, here.has(wordId), wordId in onServer);
      // Without a known end, as after a kill on the way, the phone's own state is taken as wanted
      // and only the comparison with the server counts.
      const wanted = journal.wasListed(list, wordId) ?? here.has(wordId);
      if (here.has(wordId) !== wanted)
        problems.push(`${list} ${wordId} is not as ${learner.name} left it: ${wanted}`);
    }
  };
  await compareList('favorite', server.store.ofUser(id, favorites));
  await compareList('difficult', server.store.ofUser(id, difficultWords));

  const sounds = Object.values(server.store.ofUser(id, phonemeProgress));
  const runs = sounds.reduce((sum, { practiceCount }) => sum + Number(practiceCount), 0);
  expectSame('runs of a sound', await countRuns(phone, learner), runs);
  // Runs may be added but not lost: if a phone once counted 12 and the server has 11, that is a
  // problem.
  if (runs < journal.mostRuns(learner))
    problems.push(
      `${learner.name} had ${journal.mostRuns(learner)} runs of a sound and has ${runs}`,
    );

  const tests = await phone.read<{ id: string }>(
    'SELECT id FROM vocabulary_test_results WHERE user_id = ? ORDER BY id',
    id,
  );
  // Sorted like the query's rows, because the order matters to the comparison.
  const servedTests = Object.keys(server.store.ofUser(id, vocabularyTests)).sort();
  expectSame(
    'vocabulary tests',
    tests.map((test) => test.id),
    servedTests,
  );

  const events = await phone.read<{ event_type: string; entity_id: string }>(
    'SELECT event_type, entity_id FROM learning_events WHERE user_id = ?',
    id,
  );
  const taken = Object.values(server.store.ofUser(id, learningEvents));
  for (const { event_type, entity_id } of events) {
    // 0 means that the event was lost, 2 that it was taken twice. An event is known by its type
    // and entity, so a learner may have each pair just once.
    const count = taken.filter(
      (event) => event.eventType === event_type && event.entityId === entity_id,
    ).length;
    expectSame(`arrivals of ${event_type} ${entity_id}`, 1, count);
  }
  for (const wordId of wordsOf(learner)) {
    // This goes by the server's progress and so also finds a learned word whose event this phone
    // doesn't have. The earlier words came without events and aren't in `wordsOf`.
    if (!served[wordId]?.learnedAt) continue;
    const count = taken.filter(
      (event) => event.eventType === 'word_learned' && event.entityId === wordId,
    ).length;
    if (count !== 1) problems.push(`${wordId} was learned and has ${count} events`);
  }
  const kept = await readKept(phone, learner);
  // What was noted is a lower limit, since the learner may have added more in the meantime.
  for (const [what, amount] of journal.keptOn(phone, learner))
    if ((kept.get(what) ?? 0) < amount)
      problems.push(`Of ${amount} ${what} the ${phone.name} phone has ${kept.get(what) ?? 0}`);
  // Each message ends with its session's id and is said once there, so a second copy means that it
  // was stored twice.
  for (const [what, amount] of kept)
    if (what.startsWith('messages') && amount > 1) problems.push(`${amount} ${what}`);
  problems.push(...(await findStrayMessages(server, phone, learner)));
  return problems;
}

/** What was said in one chat and is kept in another. */
async function findStrayMessages(
  server: RunningServer,
  phone: Phone,
  { id, name }: Account,
): Promise<string[]> {
  const messages = await phone.read<{ id: string; sender: string; text: string; chat: string }>(
    `SELECT m.id, m.sender, m.text, t.character_id AS chat
     FROM companion_messages m JOIN companion_threads t ON t.id = m.thread_id WHERE t.user_id = ?`,
    id,
  );
  const threads = server.store.ofUser(id, companionThreads);
  // The condition doesn't limit the rows to one user, so another learner's questions would come
  // back too; it merely gives the bound id a place.
  const asked = await phone.read<{ content: string }>(
    "SELECT content FROM assistant_messages WHERE role = 'user' AND ?1 <> ''",
    id,
  );
  const strangers = asked.filter(({ content }) => !content.includes(`${name}-`));
  // The first foreign question is reported alone, and the companion chats aren't looked at then.
  if (strangers.length > 0)
    return [`${name} can read on the ${phone.name} phone: ${strangers[0]!.content}`];
  // An AI message must be among the server's lines of the same chat. The learner's own are judged
  // by their text: "What is anna-w1?" in the chat with Mia gives false against true and is
  // reported.
  return messages
    .filter((message) =>
      message.sender === 'ai'
        ? !threads[message.chat]?.chat.lines.some((line) => line.id === message.id)
        : message.text.startsWith('I know') !== (message.chat === 'mia'),
    )
    .map(
      ({ chat, text }) => `${name}'s chat with ${chat} on the ${phone.name} phone has "${text}"`,
    );
}

/** Reads what has arrived since the last call. */
export function createRequestCheck(server: RunningServer, learners: readonly Account[]) {
  // The same array grows with every `read`, so whoever holds it sees later problems too.
  const problems: string[] = [];
  return {
    problems,
    read(): void {
      for (const { path, userId, body } of server.requests.list()) {
        const sender = learners.find(({ id }) => id === userId);
        // Path and body together, since a word id may stand in either.
        const text = path + JSON.stringify(body);
        const stranger = learners.find(
          (learner) => learner !== sender && text.includes(`${learner.name}-`),
        );
        // Requests without a known user are passed over, as there is nobody to compare with.
        if (sender && stranger)
          problems.push(`${sender.name} sent what belongs to ${stranger.name}: ${text}`);
      }
      // Otherwise the next call would report the same requests again.
      server.requests.clear();
    },
  };
}
