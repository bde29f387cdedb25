/*
 * Runs the app on simulated phones against a server in the same process. The first test hands a
 * seed to a simulation and expects no problems from it. The second gives the server 500 favorites,
 * lets a phone pull them, damages its file and expects all 500 after a restart.
 */
import { nextChangeTime } from '../../server/changes';
import { createServer } from '../../server/createServer';
import { favorites } from '../../server/learning';
import { installVirtualClock } from '../../test/phones/clock';
import { type App, type LoadApp, Phone } from '../../test/phones/Phone';
import { simulate } from '../../test/phones/simulate';

const loadApp: LoadApp = () => {
  let app: App | undefined;
  // Each call gets a module registry of its own, so no module state is carried over from another
  // phone or an earlier start. The callback runs synchronously, so `app` is set by the time it is
  // returned.
  jest.isolateModules(() => {
    app = jest.requireActual<App>('../../test/phones/app');
  });
  return app!;
};

// `npm run soak` lives through thousands of them, and again through one that failed.
test.each([1, 2, 3])(
  'two phones of a learner, a borrowed one and an unreliable server end up alike (seed %i)',
  async (seed) => expect((await simulate(seed, loadApp)).problems).toEqual([]),
);

test.each([1, 17, 21])(
  'a file found damaged while the phone pulls costs nothing that the server has (statement %i)',
  async (moment) => {
    for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
    const clock = installVirtualClock(Date.now());
    const server = await createServer({ now: clock.now });
    const phone = await Phone.create('first', server, loadApp);
    try {
      const id = server.accounts.create({ phone: '13800000001' }).id;
      const anna = { id, name: 'anna', phone: '13800000001' };
      const listed = server.store.ofUser(id, favorites);
      for (let i = 0; i < 500; i++)
        listed[`w-${i}-`] = { wordId: `w-${i}-`, createdAt: i, changedAt: nextChangeTime(server) };
      const readFavorites = () =>
        phone.read('SELECT * FROM favorite_words WHERE user_id = ?', id).catch(() => []);

      await phone.start();
      await phone.signIn(anna);
      await phone.settle();
      await phone.kill();
      phone.damage('w-200-');
      // Nobody awaits this read, so the catch in readFavorites keeps its failure from surfacing as
      // an unhandled rejection.
      phone.interruptAfter(moment, () => void readFavorites());
      await phone.start();
      await phone.settle();
      expect(await readFavorites()).toHaveLength(500);
    } finally {
      await phone.kill();
      await server.close();
      clock.remove();
      jest.restoreAllMocks();
    }
  },
);
