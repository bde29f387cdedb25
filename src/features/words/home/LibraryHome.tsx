import { useState } from 'react';
import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { ActionCards } from './ActionCards';
import { LibraryCard } from './LibraryCard';
import { MapRows } from './MapRows';
import { SortModeSheet } from './SortModeSheet';
import type { HomePartProps } from './types';
import { VocabularyLine } from './VocabularyLine';

/** For a learner with a library: how far it is learned, and what to do next. */
export function LibraryHome(props: HomePartProps) {
  const { home, theme, styles } = props;
  const { t } = useI18n();
  const [isChoosingMode, setIsChoosingMode] = useState(false);
  const { warning, error } = theme.colors;
  const tools = [
    {
      icon: 'star' as const,
      color: warning,
      label: t('wordHome.favorites'),
      count: home.favoriteCount,
      open: home.handleOpenFavorites,
    },
    {
      icon: 'bookmark' as const,
      color: error,
      label: t('wordHome.difficult'),
      count: home.difficultCount,
      open: home.handleOpenDifficult,
    },
  ];
  return (
    <>
      <VocabularyLine
        vocabularyTest={home.vocabularyTest}
        onPress={home.handleOpenVocabularyTest}
      />
      <Text style={[styles.sectionTitle, styles.closeTitle]} role="heading">
        {t('wordHome.myLibrary')}
      </Text>
      <LibraryCard {...props} />
      <ActionCards {...props} onLearn={() => setIsChoosingMode(true)}>
        <MapRows home={home} />
      </ActionCards>
      <Text style={styles.sectionTitle} role="heading">
        {t('wordHome.toolbox')}
      </Text>
      <View style={styles.tools}>
        {tools.map(({ icon, color, label, count, open }) => (
          <Tappable key={icon} onPress={open} style={styles.tool}>
            <Icon name={icon} size={26} color={color} />
            <Text style={styles.toolLabel} numberOfLines={1}>
              {label}
            </Text>
            {count > 0 ? <Text style={styles.toolCount}>{count}</Text> : null}
          </Tappable>
        ))}
      </View>
      <SortModeSheet
        isOpen={isChoosingMode}
        learnSortMode={home.learnSortMode}
        onChoose={home.handleChooseSortMode}
        onStart={() => home.handleStartLearn(home.learnSortMode)}
        onClose={() => setIsChoosingMode(false)}
      />
    </>
  );
}
