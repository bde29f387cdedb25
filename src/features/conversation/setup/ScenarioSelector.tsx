/*
 * Two tabs switch between a ready-made situation and one the learner writes, and the part below
 * follows the active tab. The component holds no state: the draft and the selected category come
 * in as props, and taps and edits go out through the callbacks. What is on screen therefore
 * changes only when the owner passes new props back.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { CategoryPicker } from './CategoryPicker';
import { CustomScenario } from './CustomScenario';
import type { ModeDraft } from './modeChoice';
import { ScenarioCards } from './ScenarioCards';

interface ScenarioSelectorProps {
  draft: ModeDraft;
  /**
   * Carries just the fields that change, so the owner has to merge them into its draft rather than
   * replace it.
   */
  onChange(changes: Partial<ModeDraft>): void;
  /**
   * Kept apart from `ModeDraft`: it says which cards to show, while only a chosen card fills
   * `draft.scenario`.
   */
  selectedCategory: string;
  onCategoryChange(category: string): void;
}

/**
 * The order of the keys is the order of the tabs. `Record` makes the compiler ask for an icon per
 * scenario type, but a further type would also need its `conversation.scenario.` text and a branch
 * of its own below, where anything but 'predefined' shows `CustomScenario`.
 */
const TABS: Record<ModeDraft['scenarioType'], IconName> = {
  predefined: 'local-library',
  custom: 'edit',
};

/** A situation from the list, or one of the learner's own. */
export function ScenarioSelector({
  draft,
  onChange,
  selectedCategory,
  onCategoryChange,
}: ScenarioSelectorProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const { primary, text } = theme.colors;
  return (
    <View style={styles.selector}>
      <View style={styles.tabs} role="tablist">
        {(Object.keys(TABS) as ModeDraft['scenarioType'][]).map((type) => {
          // A press sends `scenario: null` along with the type, even on the tab that is already
          // active, so a card chosen before is dropped. `aiRole` and `scenarioDesc` aren't part of
          // that change, so typed texts survive a switch to the list and back.
          const isActive = type === draft.scenarioType;
          return (
            <Tappable
              key={type}
              role="tab"
              aria-selected={isActive}
              onPress={() => onChange({ scenarioType: type, scenario: null })}
              style={[styles.tab, isActive && styles.active]}
            >
              <Icon name={TABS[type]} size={18} color={isActive ? primary : text.secondary} />
              <Text style={[styles.label, isActive && styles.activeLabel]}>
                {t(`conversation.scenario.${type}`)}
              </Text>
            </Tappable>
          );
        })}
      </View>
      {draft.scenarioType === 'predefined' ? (
        <>
          <CategoryPicker value={selectedCategory} onChange={onCategoryChange} />
          <ScenarioCards
            category={selectedCategory}
            chosen={draft.scenario}
            onChoose={(scenario) => onChange({ scenario })}
          />
        </>
      ) : (
        <CustomScenario draft={draft} onChange={onChange} />
      )}
    </View>
  );
}

/**
 * The `10` put after the primary colour is a hex alpha, 16 of 255 or about 6%. This works only
 * while the theme gives that colour as `#rrggbb`.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    selector: { gap: spacing.md },
    tabs: { flexDirection: 'row', gap: spacing.spacing[3] },
    tab: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      minHeight: 46,
      paddingHorizontal: spacing.xs,
      borderWidth: 1,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.base,
    },
    active: { borderColor: colors.primary, backgroundColor: `${colors.primary}10` },
    label: {
      flexShrink: 1,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.secondary,
    },
    activeLabel: { color: colors.primary },
  });
