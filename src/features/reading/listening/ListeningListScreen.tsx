/*
 * Lists the listening texts, one row each, with level, length and the learner's scores. The loader
 * brings texts and scores already joined, and Screen hands the rows to the function inside it. A
 * press opens the practice screen with just the text's id, and the details are fetched there.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { Screen } from '@/components/Screen';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { DIFFICULTY_COLORS } from '@/data/colors';
import { formatClock } from '@/formatClock';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import { type Theme, useTheme } from '@/theme';

import { getLevelKey } from '../levelLook';
import { loadMaterials } from './loadMaterials';
import { getMaterialTitle } from './materials';

/** Texts to listen to, with the learner's scores. */
export function ListeningListScreen() {
  const { t, lookup, effectiveLanguage } = useI18n();
  const { theme } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const styles = createStyles(theme);
  const { primary, success, text } = theme.colors;
  // useFocusLoader is a hook although it stands among the props. It must be reached on every
  // render, so no early return may come before it.
  return (
    <Screen
      title={t('listening.title')}
      loader={useFocusLoader(loadMaterials)}
      empty={{ icon: 'headphones', title: t('listening.noMaterials') }}
      scrolls
    >
      {(rows) => (
        <>
          <Text style={styles.subtitle}>{t('listening.subtitle')}</Text>
          {rows.map(({ material, dictationScore, quizScore }) => {
            // level serves twice: it picks the colour and names the badge's translation key.
            const { id, level, duration } = material;
            // A level missing from the table gets the primary colour. The tile and the badge
            // append 20 to this value as two hex digits of opacity, about an eighth, which works
            // only for colours written as # and six digits.
            const color = DIFFICULTY_COLORS[level] ?? primary;
            return (
              <Tappable
                key={id}
                style={styles.row}
                onPress={() => navigation.navigate('ListeningPractice', { materialId: id })}
              >
                <View style={[styles.tile, { backgroundColor: `${color}20` }]}>
                  <Icon name="headphones" size={24} color={color} />
                </View>
                <View style={styles.texts}>
                  <Text style={styles.title} numberOfLines={1}>
                    {getMaterialTitle(material, effectiveLanguage)}
                  </Text>
                  <View style={styles.details}>
                    <Text style={[styles.badge, { color, backgroundColor: `${color}20` }]}>
                      {lookup(getLevelKey(level), level)}
                    </Text>
                    <Text style={styles.duration}>{formatClock(duration)}</Text>
                    <Score icon="edit" score={dictationScore} color={primary} styles={styles} />
                    <Score icon="quiz" score={quizScore} color={success} styles={styles} />
                  </View>
                </View>
                <Icon name="chevron-right" size={22} color={text.tertiary} />
              </Tappable>
            );
          })}
        </>
      )}
    </Screen>
  );
}

/**
 * A score is absent when that mode has no entry for the text or the scores could not be loaded;
 * both look the same here.
 */
interface ScoreProps {
  icon: IconName;
  score: number | null | undefined;
  color: string;
  styles: ReturnType<typeof createStyles>;
}

/**
 * Tests for null and undefined, not for falsy: a score of 0 is a real result and shows as 0%,
 * while a mode without a score shows nothing.
 */
const Score = ({ icon, score, color, styles }: ScoreProps) =>
  score === null || score === undefined ? null : (
    <View style={styles.score}>
      <Icon name={icon} size={13} color={color} />
      <Text style={[styles.scoreText, { color }]}>{`${score}%`}</Text>
    </View>
  );

/**
 * Made anew on each render of the list, unlike the shared listening styles, which go through
 * perTheme. The texts column takes the width left between tile and chevron, so a long title is cut
 * to its one line instead of pushing the chevron out. The badge hides its overflow because iOS
 * otherwise does not round a text's background.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    subtitle: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    tile: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
    },
    texts: { flex: 1, gap: spacing.xs },
    title: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
    badge: {
      overflow: 'hidden',
      paddingVertical: 2,
      paddingHorizontal: 6,
      borderRadius: 6,
      fontSize: typography.fontSize.xs,
    },
    duration: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    score: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    scoreText: { fontSize: typography.fontSize.xs },
  });
