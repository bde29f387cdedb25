/*
 * Draws the catalogue as one scrolling page, with a captioned panel for each category and a row
 * for each kind of exercise. It keeps no state: order, icons and types come from the catalogue,
 * and the texts are looked up by keys built from them. A tap hands the type to the session screen
 * as `exerciseType`, the one thing that is passed on.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ListRow, RowPanel } from '@/components/ListRow';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import { perTheme, useTheme } from '@/theme';

import { EXERCISE_CATALOGUE } from './catalogue';

/** Every kind of exercise; a tap starts a session of it. */
export function ExerciseHomeScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const styles = createStyles(theme);
  return (
    <Screen title={t('exercise.homeTitle')} scrolls contentStyle={styles.page}>
      {EXERCISE_CATALOGUE.map(({ categoryKey, items }) => (
        <View key={categoryKey} style={styles.category}>
          <Text role="heading" style={styles.caption}>
            {t(`exercise.categories.${categoryKey}`)}
          </Text>
          <RowPanel>
            {items.map(({ type, icon }) => (
              <ListRow
                key={type}
                icon={icon}
                title={t(`exercise.types.${type}`)}
                text={t(`exercise.types.${type}_desc`)}
                onPress={() => navigation.navigate('ExerciseSession', { exerciseType: type })}
              />
            ))}
          </RowPanel>
        </View>
      ))}
    </Screen>
  );
}

/**
 * Can stand below the component that uses it, because the component calls it while rendering,
 * after the whole module has run.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    page: { gap: spacing.lg },
    category: { gap: spacing.sm },
    caption: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
  }),
);
