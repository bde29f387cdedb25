/*
 * Draws one event after another for a household of phones. Each call of the returned `step` picks
 * a phone and then an event by weight; a phone without a user spends the step on signing in.
 * Events act on the phone, on its clock or network, or on the server's faults and tokens, and tell
 * the story a line. Actions also go into the journal, which the final comparison uses. Lots come
 * from `server.random` alone, so one draw more or less changes all that follows.
 */
import type { FaultKind } from '../../server/faults';

import { ENDPOINTS } from '@/api/endpoints';
import type { WordId } from '@/ids';
import { DAY_MS } from '@/localDate';

import { ACTIONS, storeOf, takeTest } from './actions';
import { countRuns, readKept, readList } from './checks';
import type { Household } from './Household';
import type { Journal } from './Journal';
import type { Phone } from './Phone';

const HOUR_MS = 3_600_000;
/** After which a request that nobody answers is given up. */
export const LONGEST_HANG_MS = 60_000;

const DELIVERIES = [
  `${ENDPOINTS.WORDS_FAVORITES}*`,
  `${ENDPOINTS.WORDS_DIFFICULT}*`,
  ENDPOINTS.WORDS_PROGRESS_LEARNED,
  ENDPOINTS.WORDS_PROGRESS_MASTERED,
  ENDPOINTS.VOCABULARY_TESTS_PUSH,
  ENDPOINTS.GRAMMAR_LESSON_SUBMIT,
];
const EXCHANGES = [
  ENDPOINTS.STATS_PUSH,
  ENDPOINTS.PHONEME_PROGRESS_PUSH,
  ENDPOINTS.FAVORITES_SYNC,
  ENDPOINTS.DIFFICULT_SYNC,
  ENDPOINTS.WORD_PROGRESS_SYNC,
  ENDPOINTS.TODAY_EVENTS_SYNC,
  ENDPOINTS.PHONEME_PROGRESS_SYNC,
  ENDPOINTS.VOCABULARY_TESTS_SYNC,
  `${ENDPOINTS.COMPANION_MEM0_THREADS}*`,
  `${ENDPOINTS.CHAT_SESSIONS}*`,
  `${ENDPOINTS.ASSISTANT_CHAT}*`,
];
const FAULTS: readonly FaultKind[] = [
  { kind: 'cut' },
  { kind: 'lostReply' },
  { kind: 'expiredToken' },
  { kind: 'status', status: 429 },
  { kind: 'status', status: 500 },
];
/** A delivery counts with any 2xx reply, so only these may be answered with "no". */
const EXCHANGE_FAULTS: readonly FaultKind[] = [...FAULTS, { kind: 'unsuccessful' }];

/** One thing after the other happens, each drawn by lot. */
export function createSchedule(
  household: Household,
  journal: Journal,
  tell: (line: string) => void,
) {
  const { server, phones, learners } = household;
  // From 0 to `limit - 1`, as long as `random` stays below 1: `below(3) > 0` holds for 1 and 2,
  // two times in three.
  const below = (limit: number) => Math.floor(server.random() * limit);
  const oneOf = <T>(choices: readonly T[]): T => choices[below(choices.length)]!;

  // Kept by phone and not by learner, so after another sign-in the word may be foreign to the new
  // learner; `act` checks for that.
  const lastWords = new Map<Phone, WordId>();

  async function act(phone: Phone): Promise<void> {
    const learner = household.learnerOf(phone);
    if (!learner) return;
    const { name, touches, run } = oneOf(ACTIONS);
    const words = household.wordsOf(learner);
    // Learners do several things with a word before they go on to the next.
    const last = lastWords.get(phone);
    // The last word stays in two of three cases, if this learner has it; otherwise a new draw,
    // which may hit the same word again.
    const wordId = last && words.includes(last) && below(3) > 0 ? last : oneOf(words);
    lastWords.set(phone, wordId);
    tell(`${learner.name} ${name} ${wordId} on the ${phone.name} phone`);
    const list = touches === 'all difficult' ? 'difficult' : touches;
    // An action on all difficult words is noted for each of the learner's words, under the list
    // `difficult`.
    const touched = touches === 'all difficult' ? words : [wordId];
    // Has to come before the application runs: if it is killed on the way, `end` is not reached
    // and the journal still knows that a change had begun.
    if (list) journal.begin(phone, list, touched);
    await phone.use(async (app, userId) => {
      await run(app, userId, wordId);
      if (list) journal.end(list, touched, await readList(phone, list, learner));
      else journal.noteKept(phone, learner, await readKept(phone, learner));
    });
  }

  async function practise(phone: Phone): Promise<void> {
    const learner = household.learnerOf(phone);
    if (!learner) return;
    // The name contains the learner's, so the runs of two learners do not mix under one sound.
    const sound = `${learner.name}-θ`;
    tell(`${learner.name} practises a sound on the ${phone.name} phone`);
    await phone.use(async (app) => {
      await storeOf(app).savePhonemePractice(sound, [{ accuracyScore: 90 }]);
      journal.noteRuns(learner, await countRuns(phone, learner));
    });
  }

  async function test(phone: Phone): Promise<void> {
    await household.wait(1 + below(1000)); // no two tests end at once
    // Looked up after the wait, because an interruption may sign somebody else in meanwhile.
    const learner = household.learnerOf(phone);
    if (!learner) return;
    tell(`${learner.name} takes a vocabulary test on the ${phone.name} phone`);
    await phone.use((app) => takeTest(app, `${learner.name}-B2`));
  }

  function setClock(phone: Phone): void {
    // May be negative, which puts the clock behind: -3,600,000 + 250 gives -3,599,750 ms. The odd
    // part below a second keeps clocks from differing by whole hours only.
    phone.clockAheadMs = oneOf([-DAY_MS, -HOUR_MS, 0, HOUR_MS, 3 * DAY_MS]) + below(1000);
    tell(`the ${phone.name} phone's clock is ahead by ${phone.clockAheadMs} ms`);
  }

  // Without a learner, three in four sign-ins go to the phone's owner and the rest to anybody, the
  // owner included. Passing `undefined` draws in the same way.
  async function signIn(
    phone: Phone,
    learner = below(4) > 0 ? household.ownerOf(phone) : oneOf(learners),
  ): Promise<void> {
    tell(`${learner.name} signs in on the ${phone.name} phone`);
    await phone.signIn(learner);
  }

  async function signOut(phone: Phone): Promise<void> {
    tell(`sign-out on the ${phone.name} phone`);
    await phone.signOut();
  }

  async function restart(phone: Phone): Promise<void> {
    tell(`the ${phone.name} phone's application is killed`);
    await phone.restart();
  }

  function addHang(): void {
    // Whoever speaks to a companion waits for the answer and does nothing else.
    const path = oneOf([...DELIVERIES, ...EXCHANGES.filter((address) => !address.endsWith('*'))]);
    // No hang is set to last longer than `LONGEST_HANG_MS`, the time that `simulate` waits once
    // the faults are cleared. Raise one only with the other.
    const fault = {
      path,
      kind: 'cut' as const,
      ms: 1 + below(LONGEST_HANG_MS),
      times: 1 + below(3),
    };
    tell(`fault: ${JSON.stringify(fault)}`);
    server.faults.add(fault);
  }

  function addFault(): void {
    // Drawn first, since it decides both lists: a delivery must not meet a fault of kind
    // `unsuccessful`.
    const isDelivery = below(2) === 0;
    const fault = {
      path: oneOf(isDelivery ? DELIVERIES : EXCHANGES),
      ...oneOf(isDelivery ? FAULTS : EXCHANGE_FAULTS),
      after: below(3),
      times: 1 + below(6),
    };
    tell(`fault: ${JSON.stringify(fault)}`);
    server.faults.add(fault);
  }

  async function actOften(phone: Phone, most: number): Promise<void> {
    // The number is drawn once, before the first action: a `most` of 12 gives 0 to 11 actions.
    for (let i = below(most); i > 0; i--) await act(phone);
  }

  /** Something comes between while the phone stores and sends a lot. */
  async function interrupt(phone: Phone): Promise<void> {
    await actOften(phone, 12);
    addFault();
    const after = 1 + below(40);
    const other = learners.find(({ id }) => id !== phone.userId);
    // The lot falls now, but what it chose waits in a closure until the phone has run `after`
    // statements. `other` is likewise the learner who is not signed in at this moment.
    const happen = oneOf([
      () => restart(phone),
      () => signOut(phone).then(() => signIn(phone, other)),
      () => act(phone),
    ]);
    tell(`after ${after} statements on the ${phone.name} phone:`);
    phone.interruptAfter(after, () => void happen());
    await actOften(phone, 4);
    // Three, six or nine seconds pass, in which background work can still run the statements that
    // are missing until the interruption.
    await household.wait(3000 * (1 + below(3)));
  }

  // The weights are shares of their sum, now 124, so `act` comes in 50 of 124 draws. A new entry
  // makes all others rarer.
  const EVENTS: readonly { weight: number; happen(phone: Phone): unknown }[] = [
    { weight: 50, happen: act },
    { weight: 8, happen: practise },
    { weight: 4, happen: test },
    { weight: 4, happen: setClock },
    { weight: 20, happen: () => household.wait(1000 * (1 + below(30))) },
    { weight: 10, happen: addFault },
    { weight: 3, happen: addHang },
    { weight: 12, happen: interrupt },
    { weight: 4, happen: restart },
    { weight: 3, happen: signOut },
    { weight: 3, happen: () => server.accounts.expireAccessTokens() },
    {
      weight: 3,
      happen(phone) {
        const isOnline = below(2) === 0;
        phone.setOnline(isOnline);
        tell(`the ${phone.name} phone is ${isOnline ? 'online' : 'offline'}`);
      },
    },
  ];
  // The first long pull of all breaks off after its first page.
  server.faults.add({
    path: ENDPOINTS.WORD_PROGRESS_SYNC,
    userId: learners[0].id,
    after: 1,
    ...oneOf(EXCHANGE_FAULTS),
  });
  const total = EVENTS.reduce((sum, { weight }) => sum + weight, 0);

  return async function step(): Promise<void> {
    const phone = oneOf(phones);
    // Most events have little to do without a learner, so signing in takes their place.
    if (!phone.userId) return signIn(phone);
    let lot = below(total);
    // Takes weights off the lot until it falls below zero: 60 becomes 10, then 2, then -2, which
    // picks the third event. As the lot is below the total, one is always found.
    const event = EVENTS.find(({ weight }) => (lot -= weight) < 0)!;
    await event.happen(phone);
  };
}
