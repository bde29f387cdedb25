import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { LibraryTile } from '../library/LibraryTile';
import type { HomePartProps } from './types';
import { VocabularyLine } from './VocabularyLine';

/** For a learner who has taken the test and has no library yet. */
export function RecommendedLibraries({ home, theme, styles }: HomePartProps) {
  const { t } = useI18n();
  const { primary } = theme.colors;
  return (
    <>
      <VocabularyLine
        vocabularyTest={home.vocabularyTest}
        onPress={home.handleOpenVocabularyTest}
      />
      <View style={styles.card}>
        <Text style={styles.cardTitle} role="heading">
          {t('wordHome.stateBGuideTitle')}
        </Text>
        <Text style={styles.hint}>{t('wordHome.stateBGuideDescWithTest')}</Text>
        <View style={styles.recommendations}>
          {home.recommendedTags.map((tag, index) => {
            const isBest = index === 0;
            return (
              <Tappable
                key={tag}
                onPress={() => void home.handleAddRecommendedLibrary(tag)}
                style={[styles.recommendation, isBest && styles.bestRecommendation]}
              >
                <LibraryTile tag={tag} />
                <View style={styles.texts}>
                  <Text style={styles.name} numberOfLines={2}>
                    {`${isBest ? '⭐ ' : ''}${tag} ${t('wordHome.coreVocab')}`}
                  </Text>
                  {isBest ? (
                    <Text style={styles.suitable}>{t('wordHome.suitableLevel')}</Text>
                  ) : null}
                </View>
                <Icon name="add-circle-outline" size={24} color={primary} />
              </Tappable>
            );
          })}
        </View>
        <Tappable onPress={home.handleSwitchLibrary} style={styles.allLibraries}>
          <Text style={styles.linkText}>{t('wordHome.viewAllLibraries')}</Text>
          <Icon name="chevron-right" size={20} color={primary} />
        </Tappable>
      </View>
    </>
  );
}
