import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { config } from '@/config';
import { ComingSoonScreen, SpeechBench } from '@/features/dev';
import {
  DifficultWordsScreen,
  FavoriteWordsScreen,
  LibrarySelectScreen,
  VocabularyTestScreen,
  WordBookScreen,
  WordSearchScreen,
} from '@/features/words';
import { OPENS_WITHOUT_PARAMS, type ScreenName } from '@/navigation/screens';

import { TabNavigator } from './TabNavigator';

interface Screen {
  name: ScreenName;
  view: ComponentType;
  options?: NativeStackNavigationOptions;
}

/** The view of every screen that is built; a feature is fetched when one of its screens is opened. */
const VIEWS: Partial<Record<ScreenName, ComponentType>> = {
  Main: TabNavigator,
  SpeechBench: config.devTools ? SpeechBench : undefined,
  WordBook: WordBookScreen,
  WordSearch: WordSearchScreen,
  LibrarySelect: LibrarySelectScreen,
  FavoriteWords: FavoriteWordsScreen,
  DifficultWords: DifficultWordsScreen,
  VocabularyTest: VocabularyTestScreen,
};

const PAPER = '#FBF6EE';
const OPTIONS: Partial<Record<ScreenName, NativeStackNavigationOptions>> = {
  ClassicsHome: { contentStyle: { backgroundColor: PAPER } },
  ClassicsBookshelf: { contentStyle: { backgroundColor: PAPER } },
  ClassicsBookDetail: { contentStyle: { backgroundColor: PAPER } },
  ClassicsReader: { contentStyle: { backgroundColor: PAPER } },
};

const names = Object.keys(OPENS_WITHOUT_PARAMS) as ScreenName[];

export const SCREENS: readonly Screen[] = names.flatMap((name) => {
  const view = VIEWS[name] ?? (config.devTools ? ComingSoonScreen : undefined);
  return view ? [{ name, view, options: OPTIONS[name] }] : [];
});
