import { useEffect } from 'react';
import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { levels } from '@/features/levels';
import { roots } from '@/features/roots';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';

import type { HomePartProps } from './types';

/** The ways through the current library level by level and root by root, once their screens exist. */
export function MapCards({ home, theme, styles }: HomePartProps) {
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
  if (offered.length === 0) return null;
  return (
    <View style={styles.maps}>
      {offered.map(({ screen, icon, title, text }) => (
        <Tappable
          key={screen}
          onPress={() => navigation.navigate(screen, { tag })}
          style={[styles.card, styles.map]}
        >
          <Icon name={icon} size={24} color={theme.colors.primary} />
          <Text style={styles.name} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.hint} numberOfLines={2}>
            {text}
          </Text>
        </Tappable>
      ))}
    </View>
  );
}
