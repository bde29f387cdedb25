import type { App, LoadApp } from '../../test/phones/Phone';
import { simulate } from '../../test/phones/simulate';

const loadApp: LoadApp = () => {
  let app: App | undefined;
  jest.isolateModules(() => {
    app = jest.requireActual<App>('../../test/phones/app');
  });
  return app!;
};

// `npm run soak` lives through thousands of them, and again through one that failed.
test.each([1, 2, 3])(
  'two phones of a learner, a borrowed one and an unreliable server end up alike (seed %i)',
  async (seed) => expect((await simulate(seed, loadApp)).problems).toEqual([]),
  60_000,
);
