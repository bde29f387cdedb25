import { useState } from 'react';

import type { WordId } from '@/ids';

/** Choosing several words of a list, which may be on different pages. They stay in the order of choosing. */
export function useSelection() {
  const [batchMode, setBatchMode] = useState(false);
  const [selectedIds, setSelectedIds] = useState<ReadonlySet<WordId>>(new Set());
  const endSelection = () => {
    setBatchMode(false);
    setSelectedIds(new Set());
  };
  return {
    batchMode,
    selectedIds,
    toggleBatchMode: batchMode ? endSelection : () => setBatchMode(true),
    endSelection,
    toggleSelectWord: (id: WordId) =>
      setSelectedIds((current) => {
        const next = new Set(current);
        if (!next.delete(id)) next.add(id);
        return next;
      }),
  };
}
