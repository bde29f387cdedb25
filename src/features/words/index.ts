import { type ComponentType, lazy } from 'react';

import type * as screens from './screens';

const screen = (name: keyof typeof screens) =>
  lazy(async (): Promise<{ default: ComponentType }> => {
    const loaded = await import('./screens');
    return { default: loaded[name] };
  });

export const LearnCenterScreen = screen('LearnCenterScreen');
export const LibrarySelectScreen = screen('LibrarySelectScreen');
export const VocabularyTestScreen = screen('VocabularyTestScreen');
