import { useEffect, useRef, useState } from 'react';

import { createLog } from '@/log';
import { type ConfirmOptions, useConfirmStore } from '@/stores/confirmStore';

import { useCardMotion } from './useCardMotion';

const log = createLog('GlobalConfirm');

/** Shows what the store asks, and takes exactly one answer to it. */
export function useGlobalConfirm() {
  const [shown, setShown] = useState(() => useConfirmStore.getState().current);
  const closing = useRef<ConfirmOptions | null>(null);
  const motion = useCardMotion();

  useEffect(() => {
    const follow = ({ current }: { current: ConfirmOptions | null }) => {
      if (current) {
        closing.current = null;
        setShown(current);
        motion.enter();
      } else if (!closing.current) {
        // Someone else emptied the store, as the end of a session does: no animation, no action.
        setShown(null);
      }
    };
    follow(useConfirmStore.getState());
    return useConfirmStore.subscribe(follow);
    // The motion's values last as long as this component.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  async function run(name: 'onConfirm' | 'onCancel', options: ConfirmOptions) {
    try {
      await options[name]?.();
    } catch (error) {
      log.error(`${name} error:`, error);
    }
  }

  function answer(choice: 'confirm' | 'cancel') {
    if (closing.current || !shown) return;
    closing.current = shown;
    const store = useConfirmStore.getState();
    if (store.current === shown) store.dismiss();
    motion.leave(() => {
      // By now another question may be on display; it stays.
      if (closing.current === shown) closing.current = null;
      setShown((displayed) => (displayed === shown ? null : displayed));
      void run(choice === 'confirm' ? 'onConfirm' : 'onCancel', shown);
    });
  }

  function back() {
    const action = shown?.onBackPress ?? 'cancel';
    if (action !== 'ignore') answer(action);
  }

  return { shown, motion, answer, back };
}
