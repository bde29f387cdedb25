import type { Page } from '@playwright/test';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Start and length in microseconds. */
  ts: number;
  dur?: number;
  /** Computing time in microseconds. */
  tdur?: number;
  args: { name?: string; chrome_mojo_event_info?: { mojo_interface_tag?: string } };
}

/**
 * How long the page stood still at the most, in milliseconds. Counted is the time in which it was computing:
 * the machine has other things to do as well.
 */
export async function measureLongestTask(page: Page, action: () => Promise<void>): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  const events: TraceEvent[] = [];
  devTools.on('Tracing.dataCollected', ({ value }) =>
    events.push(...(value as unknown as TraceEvent[])),
  );
  await devTools.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: {
      includedCategories: ['toplevel', 'disabled-by-default-devtools.timeline'],
    },
  });
  await action();
  const complete = new Promise((resolve) => devTools.once('Tracing.tracingComplete', resolve));
  await devTools.send('Tracing.end');
  await complete;
  const threads = events
    .filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
    .map(({ pid, tid }) => `${pid} ${tid}`);
  const ofPage = events.filter(({ pid, tid }) => threads.includes(`${pid} ${tid}`));
  /** What the test itself asks of the page. */
  const questions = ofPage.filter(
    ({ args }) => args.chrome_mojo_event_info?.mojo_interface_tag === 'blink.mojom.DevToolsSession',
  );
  const tasks = ofPage.filter(
    ({ name, pid, ts, dur = 0 }) =>
      name === 'RunTask' &&
      !questions.some(
        (question) => question.pid === pid && question.ts >= ts && question.ts <= ts + dur,
      ),
  );
  if (tasks.length === 0) throw new Error('The browser has told nothing about the page');
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}
