import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { HeaderButton } from '@/components/HeaderButton';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import type { Practice } from './usePractice';

/** The words of the next run; each can be swapped for another while there are more. */
export function WordSelection({ practice }: { practice: Practice }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { selectedCandidates, canSwap } = practice;
  const count = selectedCandidates.length;
  return (
    <Screen
      title={t('wordPractice.title')}
      scrolls
      contentStyle={styles.list}
      footer={
        <Button
          label={t('wordPractice.startReview', { count })}
          isDisabled={count === 0}
          onPress={() => void practice.handleStartReview()}
        />
      }
    >
      <Text style={styles.hint}>
        {t(canSwap ? 'wordPractice.recommendedHint' : 'wordPractice.pendingHint', { count })}
      </Text>
      {selectedCandidates.map(({ id, word, meaningCn }) => (
        <View key={id} style={styles.row}>
          <View style={styles.texts}>
            <Text style={styles.word}>{word}</Text>
            <Text style={styles.meaning} numberOfLines={1}>
              {meaningCn}
            </Text>
          </View>
          {canSwap ? (
            <HeaderButton
              icon="close"
              label={t('wordPractice.swapWord', { word })}
              color={theme.colors.text.tertiary}
              onPress={() => practice.handleRemoveWord(id)}
            />
          ) : null}
        </View>
      ))}
    </Screen>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    list: { gap: spacing.sm },
    hint: {
      ...typography.textStyles.caption,
      marginBottom: spacing.xs,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 64,
      paddingLeft: spacing.md,
      paddingRight: spacing.xs,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.background.secondary,
    },
    texts: { flex: 1, gap: 2, paddingVertical: spacing.sm },
    word: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    meaning: { ...typography.textStyles.caption, color: colors.text.secondary },
  });
