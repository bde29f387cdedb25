/*
 * Lets the learner mark one library in a grid grouped by category and then confirm it.
 * `useLibrarySelect` holds the state: a tap on an option merely changes the mark, and the footer
 * button appears once the mark differs from the current library. Pressing it stores the choice and
 * leaves the screen if it is still in focus. The styles depend on the theme and the screen width,
 * so they are made in the screen and handed down to the options.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { getLibraryColor, getLibraryIcon } from '@/wordViews/libraries';
import type { LibraryInfo } from '@/database';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { useLibrarySelect } from './useLibrarySelect';

/** Offers the word libraries by category. */
export function LibrarySelectScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const select = useLibrarySelect();
  const styles = createStyles(theme);
  // Null before a first library has been chosen, which turns the title and the button from
  // switching to selecting and starting.
  const { currentTag } = select;
  return (
    <Screen
      title={t(currentTag ? 'librarySelect.switchLibrary' : 'librarySelect.selectLibrary')}
      loader={select.loader}
      empty={null}
      scrolls
      contentStyle={styles.page}
      footer={
        select.hasChanged ? (
          <Button
            label={t(currentTag ? 'librarySelect.switchToLibrary' : 'librarySelect.startLearning')}
            isBusy={select.isSwitching}
            onPress={() => void select.switchLibrary()}
          />
        ) : null
      }
    >
      {(sections) =>
        sections.map(({ id, name, libraries }) => (
          <View key={id} style={styles.section}>
            <Text style={styles.heading} role="heading">
              {name}
            </Text>
            <View style={styles.grid}>
              {libraries.map((library) => (
                <LibraryOption
                  key={library.tag}
                  library={library}
                  isSelected={library.tag === select.selectedTag}
                  onSelect={select.select}
                  theme={theme}
                  styles={styles}
                />
              ))}
            </View>
          </View>
        ))
      }
    </Screen>
  );
}

interface LibraryOptionProps {
  library: LibraryInfo;
  isSelected: boolean;
  /**
   * Marks the tag without storing anything; tapping the current library again takes the footer
   * away.
   */
  onSelect(tag: string): void;
  theme: Theme;
  /**
   * Made once per render of the screen, not once for each option.
   */
  styles: ReturnType<typeof createStyles>;
}

/**
 * One radio option of the grid. Its border is always 2 wide and transparent until selected, so
 * marking an option recolours the edge without shifting the content.
 */
function LibraryOption({ library, isSelected, onSelect, theme, styles }: LibraryOptionProps) {
  const { t } = useI18n();
  const { tag, wordCount } = library;
  // Must be "#" and six digits, because the tile appends "20" as the alpha: hexadecimal 20 is 32
  // of 255, about 13 % opacity.
  const color = getLibraryColor(tag, theme.colors.text.tertiary);
  return (
    <Tappable
      role="radio"
      aria-checked={isSelected}
      onPress={() => onSelect(tag)}
      style={[styles.option, isSelected && [styles.selected, { borderColor: color }]]}
    >
      <View style={[styles.tile, { backgroundColor: `${color}20` }]}>
        <Icon name={getLibraryIcon(tag)} size={24} color={color} />
      </View>
      <Text style={styles.name} numberOfLines={1}>
        {tag}
      </Text>
      <Text style={styles.count} numberOfLines={1}>
        {t('librarySelect.wordCount', { count: wordCount })}
      </Text>
      {isSelected ? (
        <View style={[styles.badge, { backgroundColor: color }]}>
          <Icon name="check" size={12} color={theme.colors.text.inverse} />
        </View>
      ) : null}
    </Tappable>
  );
}

/**
 * Used both as the grid's gap and in the width of an option; the two must agree or the row of
 * three breaks.
 */
const GAP = 12;

/**
 * The option width takes off the page margins and the two gaps between three options. With a width
 * of 390 and a margin of 16 that is (390 - 32 - 24) / 3 = 111.3, floored to 111. Rounded up to
 * 112, a row would need 360 where 358 are free, and the third option would wrap.
 */
const createStyles = ({ colors, spacing, typography, screen }: Theme) =>
  StyleSheet.create({
    page: { gap: spacing.lg },
    section: { gap: spacing.spacing[3] },
    heading: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
    option: {
      // Three a row, whatever the width.
      width: Math.floor((screen.width - spacing.lg * 2 - GAP * 2) / 3),
      alignItems: 'center',
      paddingVertical: spacing.spacing[3],
      paddingHorizontal: spacing.xs,
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    selected: { backgroundColor: colors.background.primary },
    tile: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
    },
    name: {
      marginTop: spacing.sm,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    count: { marginTop: 2, fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    badge: {
      position: 'absolute',
      top: 6,
      right: 6,
      width: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 9,
    },
  });
