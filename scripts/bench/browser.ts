/*
 * Measures the built application in Chromium: its first paint, the dictionary import, a search,
 * quiz questions and the longest tasks during common actions. It starts the server on a port of
 * its own, waits until that answers, and stops it at the end. The first paint is taken in fresh
 * pages, everything else in one signed-in page whose database calls are timed by a script put in
 * before the application's own. Each result is a figure with a reference beside it. The
 * measurements run one after another, so they don't compete for the processor.
 */
import { spawn, spawnSync } from 'node:child_process';
import path from 'node:path';

import { type Browser, type CDPSession, chromium, type Locator, type Page } from '@playwright/test';

import { createProfile, type ProfileOptions } from '../../e2e/profile';
import { signIn } from '../../e2e/signIn';
import { type Figure, median } from './report';
import { serveFolder } from './serveFolder';

const PORT = 4180;
const ORIGIN = `http://localhost:${PORT}`;
const FRAME_MS = 16;
const LONG_TASK_MS = 50;

/**
 * The environment variable wins over a Chromium found on the path. If neither gives one, undefined
 * leaves the choice to Playwright.
 */
const executablePath =
  process.env.CHROMIUM ??
  (spawnSync('which', ['chromium'], { encoding: 'utf8' }).stdout.trim() || undefined);
const phone: ProfileOptions = {
  executablePath,
  baseURL: ORIGIN,
  viewport: { width: 390, height: 844 },
  isMobile: true,
  hasTouch: true,
  locale: 'zh-CN',
};

/** The exported application as learners meet it. `dist` and the empty page must have been built. */
export async function measureBrowser(nativeImportMs: number): Promise<Figure[]> {
  const server = spawn(process.execPath, [require.resolve('tsx/cli'), 'server/main.ts'], {
    env: { ...process.env, PORT: String(PORT), STATE_FOLDER: '' },
    stdio: 'ignore',
  });
  try {
    await waitFor(`${ORIGIN}/health`);
    return [await measureFirstPicture(), ...(await measureUse(nativeImportMs))];
  } finally {
    // Runs after a failed measurement too, or the server would keep the port.
    server.kill();
  }
}

async function waitFor(address: string): Promise<void> {
  // A refused connection counts as "not yet". With 100 tries and a pause of 100 ms after each, it
  // gives up after ten seconds at the earliest.
  for (let tries = 0; tries < 100; tries++) {
    if (
      await fetch(address).then(
        ({ ok }) => ok,
        () => false,
      )
    )
      return;
    await new Promise((wait) => setTimeout(wait, 100));
  }
  throw new Error(`${address} does not answer`);
}

/** In turns, so that a busy moment of the machine meets both pages. */
async function measureFirstPicture(): Promise<Figure> {
  const empty = await serveFolder(path.resolve('dist-empty'));
  const browser = await chromium.launch({ executablePath });
  const own: number[] = [];
  const plain: number[] = [];
  for (let run = 0; run < 15; run++) {
    own.push(await firstPaint(browser, ORIGIN));
    plain.push(await firstPaint(browser, empty.address));
  }
  await browser.close();
  empty.close();
  return {
    name: 'first picture of the application',
    measuredMs: median(own),
    reference: 'an empty page of the same toolkit',
    referenceMs: median(plain),
    limit: 1.5,
  };
}

async function firstPaint(browser: Browser, address: string): Promise<number> {
  // A page made directly from the browser has a context of its own, so no run profits from what an
  // earlier one cached.
  const page = await browser.newPage({ viewport: phone.viewport });
  await page.goto(address);
  const paintedAt = await page.evaluate(
    () =>
      new Promise<number>((done) =>
        new PerformanceObserver((list) => {
          // The paint has usually happened before this observer exists; "buffered" hands it over
          // all the same. Its startTime counts from the start of the navigation.
          for (const { name, startTime } of list.getEntries())
            if (name === 'first-contentful-paint') done(startTime);
        }).observe({ type: 'paint', buffered: true }),
      ),
  );
  await page.close();
  return paintedAt;
}

async function measureUse(nativeImportMs: number): Promise<Figure[]> {
  // A new device has no dictionary yet, so the import really takes place while it is watched.
  const { context, close } = await createProfile(phone, true);
  const page = await context.newPage();
  // The compiler names functions with a helper that the page doesn't have.
  await page.addInitScript('globalThis.__name = (named) => named');
  // Init scripts run in every new document before its own scripts. So the worker's method is
  // replaced before the application can use it, and the list of calls starts empty after each
  // goto.
  await page.addInitScript(timeDatabaseCalls);
  await signIn(page);
  await page.goto('/');
  await page.getByRole('tab').first().waitFor({ timeout: 120_000 });
  const importMs = await page.evaluate(() => {
    const calls = window.databaseCalls!;
    const at = (text: string) => calls.findIndex(({ sql }) => sql.includes(text));
    const [from, to] = [at('ATTACH'), at('DETACH')];
    // Adds up the calls from ATTACH up to, but not including, DETACH. With these at 4 and 9, the
    // calls 4 to 8 count. Time the page spends between calls stays out.
    return calls.slice(from, to).reduce((sum, { ms }) => sum + ms, 0);
  });

  const cdp = await context.newCDPSession(page);
  const longest = await measureLongestTask(page, cdp);
  const nextQuestionMs = await measureNextQuestion(page);
  const searchMs = await measureSearch(page);
  await close();
  const frame = { reference: 'a frame', referenceMs: FRAME_MS };
  return [
    {
      name: 'import of the dictionary, browser',
      measuredMs: importMs,
      reference: 'native SQLite',
      referenceMs: nativeImportMs,
      limit: 3,
    },
    { name: 'search by prefix, browser', measuredMs: searchMs, ...frame, limit: 1 },
    { name: 'next question of a quiz', measuredMs: nextQuestionMs, ...frame, limit: 1 },
    ...Object.entries(longest).map(([what, measuredMs]) => ({
      name: `longest task while ${what}, 4 times slower`,
      measuredMs,
      reference: 'a task nobody feels',
      referenceMs: LONG_TASK_MS,
      limit: 1,
    })),
  ];
}

interface DatabaseCall {
  sql: string;
  ms: number;
}

declare global {
  interface Window {
    databaseCalls?: DatabaseCall[];
  }
}

/** Runs in the page: notes how long each call to the database's worker takes. */
function timeDatabaseCalls() {
  const calls: DatabaseCall[] = [];
  window.databaseCalls = calls;
  // Calls that wait for their reply, by message id. They enter the list only when the reply comes,
  // so the list is in order of completion.
  const pending = new Map<number, DatabaseCall & { from: number }>();
  const { postMessage } = Worker.prototype;
  Worker.prototype.postMessage = function (message: [number, string, string], transfer) {
    const [id, , sql] = message;
    // Messages without a statement in third place are passed on untimed.
    if (typeof sql === 'string') {
      if (pending.size === 0)
        this.addEventListener('message', ({ data }: MessageEvent<[number]>) => {
          const call = pending.get(data[0]);
          if (call) calls.push({ sql: call.sql, ms: performance.now() - call.from });
          // Once removed, a call can't be counted again, even if another listener hears the same
          // reply.
          pending.delete(data[0]);
        });
      pending.set(id, { sql, ms: 0, from: performance.now() });
    }
    // The original method has to be called with the worker as "this", and for every message, timed
    // or not.
    postMessage.call(this, message, transfer as never);
  };
}

/** Types a word letter by letter and takes the queries that fetched its hits. */
async function measureSearch(page: Page): Promise<number> {
  await page.goto('/?screen=WordSearch');
  const field = page.getByRole('textbox').first();
  await field.waitFor({ timeout: 60_000 });
  // Emptied in place, because the script in the page keeps adding to this same array; a new array
  // would stay empty.
  await page.evaluate(() => window.databaseCalls!.splice(0));
  // The pause between letters gives each its own search, instead of one for the whole word.
  await field.pressSequentially('consider', { delay: 400 });
  const times = await page.evaluate(() =>
    window.databaseCalls!.filter(({ sql }) => /FROM words/i.test(sql)).map(({ ms }) => ms),
  );
  return median(times);
}

/** From the tap that asks for a question until it is laid out. */
async function measureNextQuestion(page: Page): Promise<number> {
  await page.goto('/?screen=QuizGallery');
  const times: number[] = [];
  for (const kind of [
    'meaning_choice',
    'listen_choice',
    'fill_blank',
    'word_puzzle',
    'dictation',
  ]) {
    const control = page.getByRole('button', { name: kind, exact: true });
    await control.scrollIntoViewIfNeeded({ timeout: 60_000 });
    // The place is read after scrolling, since scrolling would make the coordinates wrong.
    const ask = await prepareTouch(page, control);
    // Not awaited yet: it resolves only after the tap. It is sent first so that the listener is
    // there when the tap comes.
    const time = page.evaluate(timeTap);
    await ask();
    times.push(await time);
  }
  return median(times);
}

/** Runs in the page: how long the next tap keeps it busy, layout included. */
const timeTap = () =>
  new Promise<number>((done) => {
    const begin = () => {
      const from = performance.now();
      // The listener on the window runs in the capture phase, before the handlers of the button.
      // The timeout comes after they are done, and reading the box then forces the pending layout
      // into the measured time.
      setTimeout(() => {
        document.body.getBoundingClientRect();
        done(performance.now() - from);
      });
    };
    window.addEventListener('click', begin, { capture: true, once: true });
  });

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds in which the thread really worked. */
  tdur?: number;
  args: { name?: string };
}

/**
 * The longest task of the page's own thread, in milliseconds. Only its work counts: what other programs take
 * from the processor meanwhile is not the page's doing.
 */
async function findLongestTask(cdp: CDPSession, action: () => Promise<unknown>): Promise<number> {
  const events: TraceEvent[] = [];
  const keep = ({ value }: { value: object[] }) => void events.push(...(value as TraceEvent[]));
  cdp.on('Tracing.dataCollected', keep);
  await cdp.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: {
      includedCategories: ['disabled-by-default-devtools.timeline', '__metadata'],
      excludedCategories: ['*'],
    },
  });
  await action();
  // Listens before asking for the end, or the event could be missed. The trace arrives in batches,
  // and it is complete only with this event.
  const end = new Promise((done) => cdp.once('Tracing.tracingComplete', done));
  await cdp.send('Tracing.end');
  await end;
  cdp.off('Tracing.dataCollected', keep);
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  // The trace covers all the browser's threads. The metadata tells which are the main threads of
  // pages, and process and thread id together identify one.
  const pages = new Set(
    events.filter(({ args }) => args.name === 'CrRendererMain').map((event) => threadOf(event)),
  );
  const tasks = events.filter((event) => event.name === 'RunTask' && pages.has(threadOf(event)));
  // Without this, Math.max of nothing would report minus infinity as a splendid result.
  if (tasks.length === 0) throw new Error('The browser told of no task');
  // Thread time comes in microseconds: 120,000 become 120 ms. A task without it counts as 0.
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000));
}

/** A touch of the place itself: to search for a control while measuring would be work of the page too. */
async function prepareTouch(page: Page, control: Locator): Promise<() => Promise<void>> {
  // The place is fixed here, so the control must be in view and must not move before the tap.
  const { x, y, width, height } = (await control.boundingBox())!;
  return () => page.touchscreen.tap(x + width / 2, y + height / 2);
}

/** Drags a list down with a finger, a few times and quickly. */
async function readUp(cdp: CDPSession): Promise<void> {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { y: number }[]) =>
    cdp.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: touchPoints.map(({ y }) => ({ x: 195, y })),
    });
  for (let drag = 0; drag < 8; drag++) {
    await touch('touchStart', { y: 180 });
    // The finger goes from 180 to 680 in 21 moves; the next step, 705, would be past the limit.
    for (let y = 180; y < 700; y += 25) await touch('touchMove', { y });
    await touch('touchEnd');
  }
}

async function measureLongestTask(page: Page, cdp: CDPSession): Promise<Record<string, number>> {
  const during = (action: () => Promise<unknown>) =>
    findLongestTask(cdp, async () => {
      // The order matters: the pause lets the start of the trace pass at full speed, and only then
      // is the processor slowed down. The second pause keeps work that the action set off inside
      // the trace, and the last step restores full speed for the preparations that follow.
      await page.waitForTimeout(1000); // To begin watching is work too.
      await cdp.send('Emulation.setCPUThrottlingRate', { rate: 4 });
      await action();
      await page.waitForTimeout(1000);
      await cdp.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    });
  const scroll = async () => {
    await page.mouse.move(195, 500);
    for (let step = 0; step < 20; step++) await page.mouse.wheel(0, 120);
  };

  const tab = (name: string) => page.getByRole('tab').filter({ hasText: name }).first();
  const touches: (() => Promise<void>)[] = [];
  // Places are read beforehand, so looking up the tabs isn't part of the traced work.
  for (const name of ['学习', '我的', '阅读']) touches.push(await prepareTouch(page, tab(name)));
  const visitTabs = async () => {
    for (const touch of touches) {
      await touch();
      await page.waitForTimeout(400);
    }
  };
  await visitTabs(); // a tab is built when it is opened for the first time
  const changing = await during(visitTabs);
  const scrolling = await during(scroll);

  await page.goto('/?screen=WordSearch');
  const field = page.getByRole('textbox').first();
  await field.click({ timeout: 60_000 });
  const typing = await during(() => page.keyboard.type('consider', { delay: 300 }));
  const word = page.getByRole('button', { name: /^consider / });
  // This first opening is for warming up. The sheet is closed again, so that the traced tap
  // measures the opening alone.
  await word.click(); // The first sheet also fetches its code.
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  const opening = await during(await prepareTouch(page, word));
  // Shows that the traced tap really hit the word.
  await page.getByRole('dialog').waitFor();

  await page.goto('/?screen=WordBook&tag=COCA');
  await page.getByRole('button', { name: 'S', exact: true }).waitFor({ timeout: 60_000 });
  await page.waitForTimeout(1000);
  const list = await during(scroll);

  await page.goto('/?screen=ChatBench&messages=2000');
  await page.getByText('(2000)').waitFor({ timeout: 60_000 });
  await page.waitForTimeout(1000);
  const chat = await during(() => readUp(cdp));

  /** Touches all that are there, in turns with the other half. */
  const touchAll = async (controls: Locator) => {
    const all = await controls.all();
    const touches = await Promise.all(all.map((control) => prepareTouch(page, control)));
    return async () => {
      // Pairs each control of the first half with its counterpart in the second: six are touched
      // in the order 0, 3, 1, 4, 2, 5. With an odd number, one in the middle is touched twice;
      // with none, nothing happens.
      for (let at = 0; at < touches.length / 2; at++)
        for (const touch of [touches[at]!, touches[at + Math.floor(touches.length / 2)]!]) {
          await touch();
          await page.waitForTimeout(200);
        }
    };
  };
  await page.goto('/?screen=QuizGallery');
  const kind = (name: string) => page.getByRole('button', { name, exact: true });
  await kind('matching_pairs').click({ timeout: 60_000 });
  const matching = await during(await touchAll(page.locator('[role=button][aria-pressed]')));
  await kind('sentence_shuffle').click();
  // The pieces are recognised by names of Latin letters alone. Names with an underscore drop out
  // by that pattern, while the gallery's plain one-word buttons have to be excluded by name.
  const pieces = page
    .getByRole('button', { name: /^[A-Za-z]+$/ })
    .filter({ hasNotText: /^(light|dark|translation|dictation)$/ });
  const building = await during(await touchAll(pieces));
  return {
    'matching pairs': matching,
    'building a sentence': building,
    'changing tabs': changing,
    scrolling,
    typing,
    'opening a word': opening,
    'scrolling a word list': list,
    'scrolling a chat of 2,000 messages': chat,
  };
}
