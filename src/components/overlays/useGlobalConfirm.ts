import { useEffect, useRef, useState } from 'react';

import { createLog } from '@/log';
import { type ConfirmOptions, useConfirmStore } from '@/stores/confirmStore';

const log = createLog('GlobalConfirm');

async function run(name: 'onConfirm' | 'onCancel', options: ConfirmOptions) {
  try {
    await options[name]?.();
  } catch (error) {
    log.error(`${name} error:`, error);
  }
}

/** Shows what the store asks, and takes exactly one answer to it. */
export function useGlobalConfirm() {
  const [shown, setShown] = useState<ConfirmOptions | null>(null);
  const [isOpen, setIsOpen] = useState(false);
  /** The answer, from the tap until the dialog has gone. */
  const pending = useRef<() => void>(undefined);

  function act() {
    const answer = pending.current;
    pending.current = undefined;
    answer?.();
  }

  useEffect(() => {
    const follow = ({ current }: { current: ConfirmOptions | null }) => {
      // Someone else emptied the store, as the end of a session does: no animation, no action.
      if (!current && !pending.current) setShown(null);
      if (!current) return;
      setShown(current);
      setIsOpen(true);
      act(); // The question before was answered and had not left yet.
    };
    follow(useConfirmStore.getState());
    return useConfirmStore.subscribe(follow);
  }, []);

  function answer(choice: 'onConfirm' | 'onCancel') {
    if (pending.current || !shown) return;
    pending.current = () => void run(choice, shown);
    const store = useConfirmStore.getState();
    if (store.current === shown) store.dismiss();
    setIsOpen(false);
  }

  return {
    shown,
    isOpen,
    answer,
    back() {
      const action = shown?.onBackPress ?? 'cancel';
      if (action !== 'ignore') answer(action === 'confirm' ? 'onConfirm' : 'onCancel');
    },
    handleClosed() {
      setShown(null);
      act();
    },
  };
}
