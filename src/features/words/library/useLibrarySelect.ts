import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useDataLoader } from '@/components/loaders/useDataLoader';
import { createLog } from '@/log';
import type { AppNavigation } from '@/navigation/types';
import { useUserStore } from '@/session';

import { getAllAvailableLibraries } from '../service/wordService';
import { chooseLibrary } from './chooseLibrary';
import { listSections } from './listSections';

const log = createLog('LibrarySelect');

async function loadSections() {
  try {
    return listSections(await getAllAvailableLibraries());
  } catch (error) {
    log.error('加载数据失败:', error);
    throw error;
  }
}

/** The libraries on offer, the one that is marked, and the switch to it. */
export function useLibrarySelect() {
  const navigation = useNavigation<AppNavigation>();
  const currentTag = useUserStore((state) => state.currentLibraryTag);
  const loader = useDataLoader(loadSections);
  const { reload } = loader;
  useEffect(() => {
    void reload();
  }, [reload]);

  const [choice, setChoice] = useState<{ tag: string; insteadOf: string | null } | null>(null);
  // Once another library is the current one, that one is marked, whatever was tapped before.
  const selectedTag = choice?.insteadOf === currentTag ? choice.tag : currentTag;
  const [isSwitching, setIsSwitching] = useState(false);

  return {
    currentTag,
    loader,
    selectedTag,
    isSwitching,
    hasChanged: selectedTag !== currentTag,
    select: (tag: string) => setChoice({ tag, insteadOf: currentTag }),
    async switchLibrary() {
      if (!selectedTag) return;
      setIsSwitching(true);
      if (!(await chooseLibrary(selectedTag))) setIsSwitching(false);
      else if (navigation.isFocused()) navigation.goBack(); // It may have been left meanwhile.
    },
  };
}
