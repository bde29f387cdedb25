import { StyleSheet, View } from 'react-native';

import type { WayIn } from '@/components/defineFeature';
import { NextStepCard } from '@/components/NextStepCard';
import { useI18n } from '@/i18n';
import { openServerRoute } from '@/navigation/handle';
import type { Theme } from '@/theme';

import { useNextStep } from './useNextStep';

/** What to do next, in one tap. Until the server has said so, it leads on to the words. */
export function HomeNextStep({ waysIn, theme }: { waysIn: readonly WayIn[]; theme: Theme }) {
  const { t } = useI18n();
  const next = useNextStep(waysIn);
  const styles = createStyles(theme);
  return (
    <View style={styles.place}>
      <NextStepCard
        {...next}
        isSteady
        link={{
          label: t('discover.learningPathTitle'),
          onPress: () => openServerRoute('LearningPath'),
        }}
      />
    </View>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ place: { paddingHorizontal: spacing.lg, marginTop: spacing.md } });
