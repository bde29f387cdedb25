/*
 * Lists a category's scenarios from the shared store as radio cards, or shows a loading or empty
 * view in their place. The chosen scenario belongs to the parent, which gets the full object on a
 * tap. Category, language and store contents together decide what each render shows.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { getLocalizedText } from '@/chat/labels';
import { Icon } from '@/components/icons/Icon';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingView } from '@/components/states/LoadingView';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Scenario } from '@/navigation/records';
import { useScenarios } from '@/stores/appSelectors';
import { type Theme, useTheme } from '@/theme';

/**
 * Side of the square frame in which the picture is centred and clipped. At 117.6% the image
 * measures 117.6, so 8.8 is cut from each side, about 7.5% of the image.
 */
const PICTURE = 100;
/** Pictures have a blank rim. */
const ENLARGED = '117.6%';

interface ScenarioCardsProps {
  category: string;
  chosen: Scenario | null;
  onChoose(scenario: Scenario): void;
}

/** The situations of one category. */
export function ScenarioCards({ category, chosen, onChoose }: ScenarioCardsProps) {
  const { theme } = useTheme();
  const { t, effectiveLanguage } = useI18n();
  const styles = createStyles(theme);
  const { scenarios, isScenariosLoaded, getScenariosByCategory, refreshScenarios } = useScenarios();
  const offered = getScenariosByCategory(category);
  // Must come before the test for an empty list, or the empty view would show while scenarios are
  // still loading.
  if (!isScenariosLoaded) return <LoadingView message={t('conversation.scenario.loading')} />;
  // Two cases meet here. If the store has scenarios but none in this category, a retry would not
  // help and no button is shown; if it has none at all, the button loads them again.
  if (offered.length === 0)
    return (
      <EmptyView
        icon="inbox"
        title={t('conversation.scenario.empty')}
        action={
          // Without any the list could not be loaded.
          scenarios.length === 0 ? (
            <Button
              size="small"
              icon="refresh"
              label={t('common.retry')}
              onPress={() => void refreshScenarios()}
            />
          ) : null
        }
      />
    );
  return offered.map((scenario) => {
    // Compares ids, not objects, so the mark survives when a refresh replaces the scenario
    // objects. With nothing chosen the right side is undefined and no card matches.
    const isSelected = scenario.id === chosen?.id;
    const title = getLocalizedText(scenario.title, effectiveLanguage);
    // The veil follows the image inside the frame and so lies over it, tinting the picture at 40%
    // opacity behind the check mark.
    return (
      <Tappable
        key={scenario.id}
        role="radio"
        aria-label={title}
        aria-checked={isSelected}
        onPress={() => onChoose(scenario)}
        style={[styles.card, isSelected && styles.selected]}
      >
        <View style={styles.frame}>
          <Image source={scenario.imageUrl} style={styles.picture} contentFit="cover" aria-hidden />
          {isSelected ? (
            <View style={styles.veil}>
              <View style={styles.check}>
                <Icon name="check" size={20} color={theme.colors.text.inverse} />
              </View>
            </View>
          ) : null}
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.description} numberOfLines={2}>
            {getLocalizedText(scenario.description, effectiveLanguage)}
          </Text>
        </View>
      </Tappable>
    );
  });
}

/**
 * Each card keeps a transparent border of the same width as the selected one, so the layout stays
 * still on selection. Frame and card both hide overflow: the frame trims the enlarged picture, the
 * card rounds its outer corners.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      overflow: 'hidden',
      borderWidth: 1.5,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.surface,
    },
    selected: { borderColor: colors.primary },
    frame: {
      width: PICTURE,
      height: PICTURE,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
    },
    picture: { width: ENLARGED, height: ENLARGED },
    veil: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(99, 102, 241, 0.4)',
    },
    check: {
      padding: 6,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.primary,
    },
    texts: { flex: 1, gap: spacing.xs, padding: spacing.spacing[3] },
    title: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    description: {
      fontSize: typography.fontSize.sm,
      lineHeight: 1.4 * typography.fontSize.sm,
      color: colors.text.secondary,
    },
  });
