/*
 * Shows the controls that decide what the leaderboard compares, and the learner's own rank beneath
 * them. It keeps no state: the current choices are read from `leaderboard`, and a press calls the
 * matching setter there, after which the new choice comes back through the props. The options come
 * from configuration arrays, whose order is the order on the screen.
 */
import { ScrollView, View } from 'react-native';

import { Chip } from '@/components/Chip';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { hasPeriods, PERIOD_CONFIG, SCOPE_CONFIG, TAB_CONFIG } from './choices';
import type { LeaderboardStyles } from './styles';
import type { Leaderboard } from './useLeaderboard';

interface SelectionProps {
  /**
   * Carries both the present choices and their setters, so what is marked as selected and what a
   * press changes belong to the same state.
   */
  leaderboard: Leaderboard;
  styles: LeaderboardStyles;
}

/** What is compared, and the learner's own place by it. */
export function Selection({ leaderboard, styles }: SelectionProps) {
  const { t } = useI18n();
  const { primary, text } = useTheme().theme.colors;
  // A null `myRank` hides the rank line altogether. Otherwise a rank of 12 reads '#12', or '…'
  // while `isRankComing` holds, so a number isn't shown before it is settled. `period` can hold a
  // value even when `hasPeriods` turns its chips off for the active tab.
  const { activeTab, period, scope, myRank } = leaderboard;
  return (
    <View style={styles.selection}>
      <View style={styles.chips}>
        {SCOPE_CONFIG.map(({ key, labelKey }) => (
          <Chip
            key={key}
            label={t(labelKey)}
            isSelected={key === scope}
            onPress={() => leaderboard.setScope(key)}
          />
        ))}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.tabRow}
        contentContainerStyle={styles.tabs}
      >
        {TAB_CONFIG.map(({ key, icon, labelKey }) => {
          // Drives the look and `aria-pressed` together, so a screen reader hears the same choice
          // that the colours show.
          const isChosen = key === activeTab;
          return (
            <Tappable
              key={key}
              aria-pressed={isChosen}
              onPress={() => leaderboard.setActiveTab(key)}
              style={[styles.tab, isChosen && styles.chosenTab]}
            >
              <Icon name={icon} size={16} color={isChosen ? primary : text.secondary} />
              <Text style={[styles.tabLabel, isChosen && styles.chosenLabel]}>{t(labelKey)}</Text>
            </Tappable>
          );
        })}
      </ScrollView>
      {hasPeriods(activeTab) ? (
        <View style={styles.chips}>
          {PERIOD_CONFIG.map(({ key, labelKey }) => (
            <Chip
              key={key}
              label={t(labelKey)}
              isSelected={key === period}
              onPress={() => leaderboard.setPeriod(key)}
            />
          ))}
        </View>
      ) : null}
      {myRank === null ? null : (
        <View style={styles.mine}>
          <Text style={styles.mineLabel}>{t('leaderboard.myRank')}</Text>
          <Text style={styles.mineRank}>{leaderboard.isRankComing ? '…' : `#${myRank}`}</Text>
        </View>
      )}
    </View>
  );
}
