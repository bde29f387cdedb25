import { type ComponentType, lazy, type LazyExoticComponent } from 'react';
import { create } from 'zustand';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

const RETRY_MS = 2000;

/** Whether some view's code could not be fetched yet, and the way to ask for it at once. */
export const useMissingCode = create<{ isMissing: boolean; askAgain(): void }>()(() => ({
  isMissing: false,
  askAgain() {},
}));

/**
 * A view whose code arrives when it is first shown. Without a connection a browser can't fetch it: then
 * `ArrivingView` stands in its place until the code has come, and everything around it goes on.
 */
export function lazyView<Props>(
  load: Load<Props>,
): LazyExoticComponent<ComponentType<Props>> & { prefetch(): void } {
  let prefetched: ReturnType<Load<Props>> | undefined;
  return Object.assign(
    lazy(() => prefetched ?? loadInTheEnd(load)),
    {
      prefetch() {
        load().then(
          (code) => {
            prefetched = settled(code);
          },
          () => {}, // A failure shows when the view is really needed.
        );
      },
    },
  );
}

/**
 * Tells its value in the same moment, as no real promise does: React draws such a view at once, while after
 * any wait it shows for a third of a second that something is loading.
 */
const settled = <T>(value: T) =>
  ({ then: (tell: (value: T) => void) => tell(value) }) as unknown as Promise<T>;

async function loadInTheEnd<Props>(load: Load<Props>): ReturnType<Load<Props>> {
  for (;;) {
    try {
      const code = await load();
      useMissingCode.setState({ isMissing: false });
      return code;
    } catch (error) {
      // The bundler's name for code that could not be fetched; anything else is a fault of the code.
      if (!(error instanceof Error && error.name === 'AsyncRequireError')) throw error;
      await new Promise<void>((goOn) => {
        const askAgain = () => {
          useMissingCode.setState({ isMissing: false });
          goOn();
        };
        useMissingCode.setState({ isMissing: true, askAgain });
        setTimeout(goOn, RETRY_MS);
      });
    }
  }
}
