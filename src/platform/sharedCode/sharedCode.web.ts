import type { SharedCode } from './types';

const nextFrame = () => new Promise((done) => requestAnimationFrame(done));

function run(address: string): Promise<void> {
  return new Promise((done, fail) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => done();
    script.onerror = () => fail(new Error(`${address} could not be loaded`));
    document.head.append(script);
  });
}

/** The exported page names the shared scripts (scripts/exportWeb.ts) instead of running them at once. */
export const sharedCode: SharedCode = {
  async load() {
    // The second frame begins when the first has been painted.
    await nextFrame();
    await nextFrame();
    const names = document.querySelectorAll<HTMLMetaElement>('meta[name=shared-code]');
    for (const name of Array.from(names)) {
      await run(name.content);
      name.remove(); // A later try runs only what is still missing.
    }
  },
};
