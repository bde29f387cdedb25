import { useEffect } from 'react';

import { ListRow } from '@/components/ListRow';
import { levels } from '@/features/levels';
import { roots } from '@/features/roots';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';

import type { HomePartProps } from './types';

/** The ways through the current library level by level and root by root, once their screens exist. */
export function MapRows({ home }: Pick<HomePartProps, 'home'>) {
  const { t } = useI18n();
  const { navigation, currentLibrary } = home;
  useEffect(() => {
    levels.prefetch();
    roots.prefetch();
  }, []);
  if (!currentLibrary) return null;
  const { tag } = currentLibrary;
  const known = navigation.getParent<AppNavigation>()?.getState().routeNames ?? [];
  const maps = [
    {
      screen: 'LevelMap',
      icon: 'map',
      title: t('wordHome.levelMap'),
      text: t('wordHome.levelMapDesc'),
    },
    {
      screen: 'RootMap',
      icon: 'account-tree',
      title: t('wordHome.rootMap'),
      text: t('wordHome.rootMapDesc'),
    },
  ] as const;
  const offered = maps.filter(({ screen }) => known.includes(screen));
  return offered.map(({ screen, ...row }) => (
    <ListRow key={screen} {...row} onPress={() => navigation.navigate(screen, { tag })} />
  ));
}
