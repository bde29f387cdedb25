/** Not every device says when a swipe has ended: a page rests once nothing has moved for so long. */
const REST_MS = 100;
/** As soon as this part of a page can be seen, it is the current one. */
const SEEN = 0.8;
/** A turn that hasn't come to its end after so many rests is finished at once. */
const PATIENCE = 10;

export interface PagerView {
  /** Of one page. */
  width: number;
  scrollTo(x: number, isAnimated: boolean): void;
  /** A page is seen: after a swipe, or once a turn by `turnTo` has come to its end. */
  onPage(page: number): void;
}

interface TurnOptions {
  isAnimated?: boolean;
  delayMs?: number;
  /** The list is told to move. */
  onMove?(): void;
}

/** Which of the pages side by side is the current one: the learner swipes, and `turnTo` moves them too. */
export function createPager() {
  let view: PagerView | null = null;
  let page = 0;
  let offset = 0;
  /** Where an own turn leads. What it passes on its way doesn't count. */
  let target: number | null = null;
  let rests = 0;
  let restTimer: ReturnType<typeof setTimeout> | undefined;
  let moveTimer: ReturnType<typeof setTimeout> | undefined;
  const listeners = new Set<() => void>();

  function setPage(next: number) {
    if (next === page) return;
    page = next;
    listeners.forEach((tell) => tell());
  }

  function see(seen: number) {
    setPage(seen);
    view?.onPage(seen);
  }

  function awaitRest() {
    clearTimeout(restTimer);
    restTimer = setTimeout(rest, REST_MS);
  }

  function rest() {
    if (!view || view.width <= 0) return;
    const seen = Math.round(offset / view.width);
    if (target !== null && target !== seen) {
      if (++rests < PATIENCE) return awaitRest();
      const { width, scrollTo } = view;
      scrollTo(target * width, false);
      target = null;
      return awaitRest();
    }
    target = null;
    see(seen);
  }

  return {
    getPage: () => page,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    setView(next: PagerView) {
      view = next;
    },
    turnTo(next: number, { isAnimated = false, delayMs = 0, onMove }: TurnOptions = {}) {
      target = next;
      rests = 0;
      setPage(next);
      clearTimeout(restTimer);
      clearTimeout(moveTimer);
      const move = () => {
        onMove?.();
        view?.scrollTo(next * view.width, isAnimated);
        awaitRest();
      };
      if (delayMs > 0) moveTimer = setTimeout(move, delayMs);
      else move();
    },
    handleTouch() {
      target = null;
    },
    handleScroll(x: number) {
      offset = x;
      awaitRest();
      if (!view || view.width <= 0 || target !== null) return;
      const seen = Math.round(offset / view.width);
      if (Math.abs(offset / view.width - seen) <= 1 - SEEN && seen !== page) see(seen);
    },
    stop() {
      clearTimeout(restTimer);
      clearTimeout(moveTimer);
    },
  };
}

export type Pager = ReturnType<typeof createPager>;
