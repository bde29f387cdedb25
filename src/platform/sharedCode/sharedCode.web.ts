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

/** The exported page names the shared scripts as preloads (scripts/exportWeb.ts), so that it paints first. */
export const sharedCode: SharedCode = {
  async load() {
    // The second frame begins when the first has been painted.
    await nextFrame();
    await nextFrame();
    const links = document.querySelectorAll<HTMLLinkElement>('link[rel=preload][as=script]');
    for (const link of Array.from(links)) {
      await run(link.href);
      link.remove(); // A later try runs only what is still missing.
    }
  },
};
