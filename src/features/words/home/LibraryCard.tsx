import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { LibraryTile } from '../library/LibraryTile';
import { masteryShare } from './masteryShare';
import type { HomePartProps } from './types';

export function LibraryCard({ home, theme, styles }: HomePartProps) {
  const { t } = useI18n();
  const library = home.currentLibrary;
  if (!library) return null;
  const { tag, totalCount, learnedCount, masteredCount, skippedCount } = library;
  const { text, warning, success } = theme.colors;
  const counts = [
    { label: t('wordHome.totalCount'), count: totalCount, color: text.primary },
    { label: t('wordHome.learningCount'), count: learnedCount, color: warning },
    { label: t('wordHome.masteredCount'), count: masteredCount, color: success },
    { label: t('wordHome.skippedCount'), count: skippedCount, color: text.tertiary },
  ].filter(({ count }, index) => index === 0 || count > 0);
  return (
    <View>
      <Tappable onPress={home.handleOpenWordBook} style={styles.card}>
        <View style={styles.libraryHeader}>
          <LibraryTile tag={tag} />
          <Text style={styles.libraryName} numberOfLines={2}>
            {`${tag} ${t('wordHome.coreVocab')}`}
          </Text>
        </View>
        <View style={styles.columns}>
          <View style={styles.mastery}>
            <Text style={styles.share}>
              {masteryShare(masteredCount, totalCount)}
              <Text style={styles.percent}>%</Text>
            </Text>
            <Text style={styles.hint}>{t('wordHome.masteryLabel')}</Text>
          </View>
          <View style={styles.counts}>
            {counts.map(({ label, count, color }) => (
              <View key={label} style={styles.countRow}>
                <Text style={styles.hint} numberOfLines={1}>
                  {label}
                </Text>
                <Text style={[styles.count, { color }]}>{count}</Text>
              </View>
            ))}
          </View>
        </View>
        <View style={styles.bar}>
          <View style={{ flex: masteredCount, backgroundColor: success }} />
          <View style={{ flex: learnedCount, backgroundColor: warning }} />
          <View style={{ flex: Math.max(0, totalCount - masteredCount - learnedCount) }} />
        </View>
      </Tappable>
      {/* Beside the card and not inside it: a control within a control can't be reached by screen readers. */}
      <Tappable
        aria-label={t('librarySelect.switchLibrary')}
        onPress={home.handleSwitchLibrary}
        style={styles.swap}
      >
        <Icon name="swap-horiz" size={22} color={text.secondary} />
      </Tappable>
    </View>
  );
}
