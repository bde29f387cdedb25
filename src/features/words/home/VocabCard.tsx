import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import type { VocabTestRecord } from '@/database';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

interface VocabCardProps {
  vocabularyTest: VocabTestRecord | null;
  onPress(): void;
}

/** The learner's tested vocabulary size, or an invitation to find it out. */
export function VocabCard({ vocabularyTest, onPress }: VocabCardProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <Tappable onPress={onPress}>
      <LinearGradient
        colors={theme.colors.gradient.primarySoft}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.card}
      >
        {vocabularyTest ? (
          <Result test={vocabularyTest} theme={theme} styles={styles} />
        ) : (
          <Invitation theme={theme} styles={styles} />
        )}
      </LinearGradient>
    </Tappable>
  );
}

interface PartProps {
  theme: Theme;
  styles: ReturnType<typeof createStyles>;
}

function Result({ test, theme, styles }: PartProps & { test: VocabTestRecord }) {
  const { t } = useI18n();
  const { primary } = theme.colors;
  const { estimatedVocabulary, confidenceLower, confidenceUpper } = test;
  // A result from the server may lack a number.
  const hasInterval = confidenceLower != null && confidenceUpper != null;
  return (
    <>
      <View style={styles.header}>
        <View style={styles.smallTile}>
          <Icon name="bar-chart" size={18} color={primary} />
        </View>
        {/* With large letters there is little room beside the badge. */}
        <Text style={styles.title} numberOfLines={1} adjustsFontSizeToFit>
          {t('words.vocabCard.myVocabulary')}
        </Text>
        <View style={styles.badge}>
          <Text style={styles.badgeText} numberOfLines={1}>
            {[test.level, test.levelDescription].filter(Boolean).join(' ')}
          </Text>
        </View>
        <Icon name="chevron-right" size={18} color={`${primary}80`} />
      </View>
      <View style={styles.sizeRow}>
        <Text style={styles.unit}>{t('words.vocabCard.approx')}</Text>
        <Text style={styles.size}>{estimatedVocabulary?.toLocaleString()}</Text>
        <Text style={styles.unit}>{t('words.vocabCard.wordsUnit')}</Text>
      </View>
      {hasInterval ? (
        <Text style={styles.interval}>
          {`${t('words.vocabCard.confidenceInterval')}  `}
          <Text style={styles.bounds}>
            {`${confidenceLower.toLocaleString()} ~ ${confidenceUpper.toLocaleString()}`}
          </Text>
        </Text>
      ) : null}
    </>
  );
}

/** The whole card is the control, so its button is only drawn. */
function Invitation({ theme, styles }: PartProps) {
  const { t } = useI18n();
  return (
    <View style={styles.invitation}>
      <View style={styles.largeTile}>
        <Icon name="bar-chart" size={28} color={theme.colors.primary} />
      </View>
      <Text style={styles.invitationTitle}>{t('words.vocabCard.testTitle')}</Text>
      <Text style={styles.invitationText}>{t('words.vocabCard.testDesc')}</Text>
      <View style={styles.button}>
        <Text style={styles.buttonText}>{t('words.vocabCard.startTest')}</Text>
        <Icon name="chevron-right" size={20} color={theme.colors.text.inverse} />
      </View>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: { padding: spacing.md, borderRadius: spacing.borderRadius.lg },
    header: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    smallTile: {
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: `${colors.primary}1F`,
    },
    title: {
      flex: 1,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    badge: {
      flexShrink: 1,
      paddingHorizontal: spacing.spacing[3],
      paddingVertical: 5,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: `${colors.primary}1F`,
    },
    badgeText: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
    sizeRow: {
      flexDirection: 'row',
      alignItems: 'baseline',
      justifyContent: 'center',
      gap: 6,
      marginTop: spacing.md,
    },
    size: {
      fontSize: typography.fontSize['5xl'],
      lineHeight: typography.fontSize['5xl'] * 1.15,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
      color: colors.primaryDark,
    },
    unit: { fontSize: typography.fontSize.base, color: colors.text.secondary },
    interval: {
      marginTop: spacing.xs,
      marginBottom: spacing.xs,
      textAlign: 'center',
      fontSize: typography.fontSize.xs,
      color: colors.text.secondary,
    },
    bounds: { fontWeight: typography.fontWeight.semibold },
    invitation: { alignItems: 'center', paddingVertical: spacing.sm },
    largeTile: {
      width: 56,
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: `${colors.primary}1F`,
    },
    invitationTitle: {
      ...typography.textStyles.sectionTitle,
      marginTop: spacing.spacing[3],
      color: colors.text.primary,
    },
    invitationText: {
      ...typography.textStyles.caption,
      marginTop: spacing.xs,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 44,
      marginTop: spacing.md,
      paddingLeft: spacing.lg,
      paddingRight: spacing.md,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.primary,
    },
    buttonText: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.inverse,
    },
  });
