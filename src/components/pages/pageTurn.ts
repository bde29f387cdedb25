/** A page is turned when the finger, going on for this time, would have moved it this far. */
const LOOK_AHEAD_S = 0.4;
const TURNS_FROM = 0.2;
/** A drag as short as this is a flick: its speed is that of the whole way, however it ended. */
const FLICK_MS = 300;
/** Pages a second; touches that come late and all at once seem faster than any finger. */
const TOP_SPEED = 6;

export interface Drag {
  /** In points; upwards is negative. */
  distance: number;
  durationMs: number;
  /** Points a second when the finger was lifted. */
  endSpeed: number;
}

/** Whether a drag brings the next page (1), the one before (-1) or neither (0), and its speed in pages a second. */
export function getPageTurn({ distance, durationMs, endSpeed }: Drag, pageHeight: number) {
  'worklet';
  const speed = durationMs < FLICK_MS ? (distance / Math.max(durationMs, 1)) * 1000 : endSpeed;
  const pagesPerSecond = Math.min(TOP_SPEED, Math.max(-TOP_SPEED, -speed / pageHeight));
  const aim = -distance / pageHeight + pagesPerSecond * LOOK_AHEAD_S;
  return { turn: Math.abs(aim) < TURNS_FROM ? 0 : Math.sign(aim), speed: pagesPerSecond };
}

export function now(): number {
  'worklet';
  return Date.now();
}
