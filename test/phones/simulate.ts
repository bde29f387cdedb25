/*
 * Runs one seeded schedule and gives back its problems and story. First come the random steps,
 * then a quiet phase in which each learner signs in on each phone until nothing is left to send,
 * and last a comparison of each pair with the server. The request check reads along after each
 * step and phase. Problems are collected and not thrown, so one run can report several.
 */
import { compareWithServer, countUnsent, createRequestCheck } from './checks';
import { Household } from './Household';
import { Journal } from './Journal';
import type { Account, LoadApp, Phone } from './Phone';
import { createSchedule, LONGEST_HANG_MS } from './schedule';

const STEPS = 80;
/** Long enough for all tries of an entry. */
const LONGEST_SESSION_MS = 60_000;
const MOST_SESSIONS = 5;

export interface Outcome {
  seed: number;
  /** Empty when all is well. */
  problems: string[];
  /** What happened, and what the applications logged. */
  story: string[];
}

/**
 * Lives through a row of learning actions, faults, restarts and sign-outs, the same for the same seed,
 * then lets everything be delivered and compares each phone with the server.
 */
export async function simulate(seed: number, loadApp: LoadApp): Promise<Outcome> {
  const story: string[] = [];
  const problems: string[] = [];
  // Hides the global `console` in this function; it starts before the household exists, so its
  // creation is recorded too.
  const console = recordConsole(story);
  const household = await Household.create(seed, loadApp);
  const { server, learners, phones } = household;
  const requests = createRequestCheck(server, learners);
  const journal = new Journal();
  const step = createSchedule(household, journal, (line) => story.push(line));

  const openSession = async (phone: Phone, learner: Account) => {
    await phone.signOut();
    await phone.signIn(learner);
    await household.settle();
  };
  const forEachPhoneAndLearner = async (
    work: (phone: Phone, learner: Account) => Promise<unknown>,
  ) => {
    for (const phone of phones) for (const learner of learners) await work(phone, learner);
  };

  try {
    for (let i = 0; i < STEPS; i++) {
      await step();
      requests.read();
    }

    story.push('All trouble ends');
    server.faults.clear();
    for (const phone of phones) {
      phone.cancelInterruption();
      phone.setOnline(true);
    }
    // Requests that already hang are not ended by clearing the faults; they get their full time
    // here.
    await household.wait(LONGEST_HANG_MS);
    await forEachPhoneAndLearner(async (phone, learner) => {
      // Up to five sessions with 60,000 / 3000 = 20 looks each. The `return` ends only this pair,
      // and the next one follows.
      for (let session = 0; session < MOST_SESSIONS; session++) {
        await openSession(phone, learner);
        for (let ms = 0; ms < LONGEST_SESSION_MS; ms += 3000) {
          if ((await countUnsent(phone, learner)) === 0) return;
          await household.wait(3000);
        }
      }
      problems.push(`Something of ${learner.name} never leaves the ${phone.name} phone`);
    });
    requests.read();

    // A second round, because what one phone delivered late must reach the phones visited before
    // it.
    await forEachPhoneAndLearner(async (phone, learner) => {
      await openSession(phone, learner);
      problems.push(...(await compareWithServer(household, journal, phone, learner)));
    });
    requests.read();
    problems.push(...requests.problems);
  } catch (error) {
    // Even a crash becomes a problem, so the caller still learns the seed.
    problems.push(error instanceof Error ? (error.stack ?? error.message) : String(error));
  } finally {
    // Closed while the console is still recorded, so late messages land in the story.
    await household.close();
    console.restore();
  }
  return { seed, problems, story };
}

/** Faults make the applications complain a lot. */
function recordConsole(story: string[]) {
  const real = { log: console.log, warn: console.warn, error: console.error };
  const record = (...details: unknown[]) => void story.push(`  ${details.map(String).join(' ')}`);
  Object.assign(console, { log: record, warn: record, error: record });
  return { restore: () => void Object.assign(console, real) };
}
