import { create } from 'zustand';

export interface ConfirmOptions {
  title: string;
  message?: string;
  confirmText?: string;
  cancelText?: string;
  /** The cancel button is shown unless this is false. */
  showCancel?: boolean;
  destructive?: boolean;
  onConfirm(): unknown;
  onCancel?(): unknown;
  /** What the system's back button does; "cancel" when left out. */
  onBackPress?: 'confirm' | 'cancel' | 'ignore';
}

interface ConfirmState {
  current: ConfirmOptions | null;
  show(options: ConfirmOptions): void;
  /** Closes the dialog without running either action. */
  dismiss(): void;
}

/** The one confirmation dialog; a newer question replaces the one showing. */
export const useConfirmStore = create<ConfirmState>()((set) => ({
  current: null,
  show: (options) => set({ current: options }),
  dismiss: () => set({ current: null }),
}));

export const confirm = (options: ConfirmOptions): void => useConfirmStore.getState().show(options);
