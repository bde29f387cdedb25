import type { ComponentType } from 'react';
import { useStore } from 'zustand';

import { Screen } from '@/components/Screen';
import { WordsGate } from '@/wordViews/WordsGate';
import { wordsState } from '@/database';

/** The screen, once the dictionary is there; until then one that can be left and says how far it is. */
export function withWords<Props extends object>(View: ComponentType<Props>): ComponentType<Props> {
  return function ScreenWithWords(props: Props) {
    const isReady = useStore(wordsState, ({ status }) => status === 'ready');
    if (isReady) return <View {...props} />;
    return (
      <Screen title="">
        <WordsGate>{null}</WordsGate>
      </Screen>
    );
  };
}
