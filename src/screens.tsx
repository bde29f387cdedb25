import type { ComponentType } from 'react';

import { config } from '@/config';
import { dev } from '@/features/dev';
import { OPENS_WITHOUT_PARAMS, type ScreenName } from '@/navigation/screens';

import { FEATURES } from './features';
import { TabNavigator } from './TabNavigator';
import { withWords } from './withWords';

interface Screen {
  name: ScreenName;
  view: ComponentType;
}

const names = Object.keys(OPENS_WITHOUT_PARAMS) as ScreenName[];
const built = config.devTools ? [...FEATURES, dev] : FEATURES;

/** These show nothing without the dictionary. The others look words up elsewhere when it isn't there yet. */
const NEED_WORDS: ReadonlySet<ScreenName> = new Set<ScreenName>([
  'DifficultWords',
  'FavoriteWords',
  'Learn',
  'LevelLearn',
  'LevelMap',
  'LevelSummary',
  'LibrarySelect',
  'Practice',
  'RootDetail',
  'RootMap',
  'SentenceChallenge',
  'VocabularyTest',
  'WordBook',
  'WordSearch',
]);

/** Every screen of the application; those for development only where its aids are on. */
export const SCREENS: readonly Screen[] = names.flatMap((name): Screen[] => {
  if (name === 'Main') return [{ name, view: TabNavigator }];
  const view = built.find(({ screens }) => screens[name])?.screens[name];
  if (!view) return [];
  return [{ name, view: NEED_WORDS.has(name) ? withWords(view) : view }];
});
