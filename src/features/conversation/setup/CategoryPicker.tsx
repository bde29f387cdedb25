/*
 * Draws a one-row dropdown whose list stays mounted and is folded to no height when closed. The
 * chosen value belongs to the parent and comes back through onChange; only the open state is kept
 * here. One table supplies the rows, their icons and the height the list unfolds to, so the three
 * stay in step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

/**
 * The first entry doubles as the fallback for an unknown value, so order matters. The const
 * assertion keeps the literal types while satisfies still checks each label key and icon name.
 */
export const SCENARIO_CATEGORIES = [
  { value: 'travel', labelKey: 'conversation.category.travel', icon: 'flight-takeoff' },
  {
    value: 'dining_shopping',
    labelKey: 'conversation.category.dining_shopping',
    icon: 'restaurant',
  },
  { value: 'business', labelKey: 'conversation.category.business', icon: 'work' },
  { value: 'health', labelKey: 'conversation.category.health', icon: 'local-hospital' },
  { value: 'social', labelKey: 'conversation.category.social', icon: 'groups' },
] as const satisfies readonly { value: string; labelKey: PlainTextKey; icon: IconName }[];

const ROW_HEIGHT = 48;
/**
 * The animation needs a height in numbers: five rows of 48 make 240. This holds only while each
 * row keeps exactly ROW_HEIGHT, so taller rows would be cut off.
 */
const LIST_HEIGHT = ROW_HEIGHT * SCENARIO_CATEGORIES.length;

interface CategoryPickerProps {
  value: string;
  onChange(value: string): void;
}

/** Shows the current category; a tap unfolds the others below it. */
export function CategoryPicker({ value, onChange }: CategoryPickerProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const [isOpen, setIsOpen] = useState(false);
  const toggleDropdown = () => setIsOpen(!isOpen);
  // Reports the choice first, then folds the list; picking the row that is already active reports
  // it again.
  const selectCategory = (category: string) => {
    onChange(category);
    setIsOpen(false);
  };
  // A value found in no row shows the first category, but onChange is not called, so the parent
  // keeps its own value.
  const current =
    SCENARIO_CATEGORIES.find((category) => category.value === value) ?? SCENARIO_CATEGORIES[0];
  // Height and opacity run together for 250 ms whenever isOpen changes. As the folded rows still
  // exist, they are also disabled and hidden from screen readers below.
  const listStyle = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? LIST_HEIGHT : 0, { duration: 250 }),
    opacity: withTiming(isOpen ? 1 : 0, { duration: 250 }),
  }));
  const arrowStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isOpen ? '180deg' : '0deg', { duration: 200 }) }],
  }));
  return (
    <View style={styles.box}>
      <Tappable aria-expanded={isOpen} onPress={toggleDropdown} style={styles.row}>
        <CategoryIcon name={current.icon} isActive />
        <Text style={styles.label}>{t(current.labelKey)}</Text>
        <Animated.View style={arrowStyle}>
          <Icon name="keyboard-arrow-down" color={theme.colors.text.secondary} />
        </Animated.View>
      </Tappable>
      <Animated.View style={[styles.list, listStyle]} aria-hidden={!isOpen}>
        {SCENARIO_CATEGORIES.map((category) => {
          // Comparing by identity works because current is taken from this same array; with an
          // unknown value the fallback row gets the check mark.
          const isActive = category === current;
          return (
            <Tappable
              key={category.value}
              role="option"
              aria-selected={isActive}
              disabled={!isOpen}
              onPress={() => selectCategory(category.value)}
              style={[styles.row, styles.option, isActive && styles.active]}
            >
              <CategoryIcon name={category.icon} isActive={isActive} />
              <Text style={styles.label}>{t(category.labelKey)}</Text>
              {isActive ? <Icon name="check" size={20} color={theme.colors.primary} /> : null}
            </Tappable>
          );
        })}
      </Animated.View>
    </View>
  );
}

function CategoryIcon({ name, isActive }: { name: IconName; isActive: boolean }) {
  const { theme } = useTheme();
  const { primary, text, background } = theme.colors;
  return (
    <View
      style={[
        createStyles(theme).tile,
        { backgroundColor: isActive ? primary : background.tertiary },
      ]}
    >
      <Icon name={name} size={18} color={isActive ? text.inverse : text.secondary} />
    </View>
  );
}

/**
 * The active tint appends two hex digits as alpha, 10 being 16/255 or about 6%, so primary must be
 * a six-digit hex colour.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    box: {
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.surface,
    },
    list: { overflow: 'hidden' },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      height: ROW_HEIGHT,
      paddingHorizontal: spacing.spacing[3],
    },
    option: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border.light },
    active: { backgroundColor: `${colors.primary}10` },
    tile: {
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.sm,
    },
    label: { flex: 1, fontSize: typography.fontSize.base, color: colors.text.primary },
  });
