/*
 * Keeps short messages in a store: one on screen at each position, the others in a single queue in
 * order of arrival. An accepted offer joins the queue, and if its position is empty the oldest one
 * waiting there is shown at once. Dismissing empties the position and starts a timer that brings
 * up the next toast after a gap. The duration is only stored here, so a position is freed by a
 * call to dismiss or reset and not by time passing.
 */
import { create } from 'zustand';

export type ToastType = 'info' | 'success' | 'error' | 'warning';
export type ToastPosition = 'top' | 'bottom';

export interface ToastOptions {
  message: string;
  type?: ToastType;
  /** Milliseconds. */
  duration?: number;
  position?: ToastPosition;
}

export interface ToastItem extends Required<ToastOptions> {
  id: string;
  createdAt: number;
}

type ShowText = (message: string, duration?: number) => void;

interface ToastState {
  queue: ToastItem[];
  current: Record<ToastPosition, ToastItem | null>;
  show(options: ToastOptions): void;
  info: ShowText;
  success: ShowText;
  error: ShowText;
  warning: ShowText;
  dismiss(position: ToastPosition): void;
  reset(): void;
}

const MAX_WAITING = 5;
const DUPLICATE_WINDOW_MS = 1000;
const GAP_MS = 300;

/**
 * Not set back by reset, so an id isn't used twice while the module lives.
 */
let lastId = 0;
const gapTimers: Partial<Record<ToastPosition, ReturnType<typeof setTimeout>>> = {};

function clearDismissTimer(position: ToastPosition) {
  clearTimeout(gapTimers[position]);
  delete gapTimers[position];
}

/** The transient messages: one shown at each position, the others waiting behind it. */
export const useToastStore = create<ToastState>()((set, get) => {
  const showNext = (position: ToastPosition) =>
    set(({ queue, current }) => {
      // Both positions share the queue, so the first match is the oldest for this one. With no
      // match the position becomes null and the queue keeps its items.
      const next = queue.find((item) => item.position === position) ?? null;
      return {
        queue: queue.filter((item) => item !== next),
        current: { ...current, [position]: next },
      };
    });
  const showTyped =
    (type: ToastType): ShowText =>
    (message, duration) =>
      get().show({ message, type, duration });

  return {
    queue: [],
    current: { top: null, bottom: null },
    show({ message, type = 'info', duration = 3000, position = 'top' }) {
      const now = Date.now();
      const { queue, current } = get();
      const isSame = (item: ToastItem | null) => item?.message === message && item.type === type;
      const waiting = queue.filter((item) => item.position === position);
      const isDuplicate =
        isSame(current[position]) ||
        waiting.some((item) => isSame(item) && now - item.createdAt < DUPLICATE_WINDOW_MS);
      // A dropped offer must leave the gap timer alone, or the queue behind it would stop.
      if (isDuplicate) return;

      clearDismissTimer(position);
      lastId += 1;
      const item = { id: `toast_${lastId}`, message, type, duration, position, createdAt: now };
      // The limit counts this position alone: with 3 waiting at the top and 5 at the bottom, a new
      // bottom toast pushes out the oldest bottom one.
      const pushedOut = waiting.length >= MAX_WAITING ? waiting[0] : undefined;
      set({ queue: [...queue.filter((other) => other !== pushedOut), item] });
      if (!current[position]) showNext(position);
    },
    info: showTyped('info'),
    success: showTyped('success'),
    error: showTyped('error'),
    warning: showTyped('warning'),
    dismiss(position) {
      set(({ current }) => ({ current: { ...current, [position]: null } }));
      // A second dismiss during the gap starts the 300 ms again instead of leaving two timers that
      // would each bring up a toast.
      clearDismissTimer(position);
      gapTimers[position] = setTimeout(() => {
        delete gapTimers[position];
        showNext(position);
      }, GAP_MS);
    },
    reset() {
      clearDismissTimer('top');
      clearDismissTimer('bottom');
      set({ queue: [], current: { top: null, bottom: null } });
    },
  };
});

const showAtBottom =
  (type: ToastType): ShowText =>
  (message, duration) =>
    useToastStore.getState().show({ message, type, duration, position: 'bottom' });

/**
 * Updates merge into the state and leave these functions in place, so taking them once is enough.
 */
const { show, info, success, error, warning } = useToastStore.getState();

/** Raises a message from anywhere. */
export const toast = {
  show,
  info,
  success,
  error,
  warning,
  bottom: {
    show: (options: ToastOptions) => show({ ...options, position: 'bottom' }),
    info: showAtBottom('info'),
    success: showAtBottom('success'),
    error: showAtBottom('error'),
    warning: showAtBottom('warning'),
  },
};

export const useToast = () => toast;
