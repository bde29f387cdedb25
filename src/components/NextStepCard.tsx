import { StyleSheet, View } from 'react-native';

import { perTheme, useTheme } from '@/theme';

import { Bird } from './brand/Bird';
import { Icon } from './icons/Icon';
import { Tappable } from './Tappable';
import { Text, useTextScale } from './text';

interface Way {
  label: string;
  onPress(): void;
}

export interface NextStepCardProps {
  /** What to do, in a word or two. */
  title: string;
  /** How much of it there is: stands large before `text`, and the button moves beside it. */
  figure?: string | undefined;
  /** Why, or what the figure counts. */
  text: string;
  /** The one button. */
  step: Way;
  /** A quiet way to whatever else could come next. */
  link?: Way | undefined;
  /** False where the screen has its bird elsewhere. */
  hasBird?: boolean;
  /** Keeps one height whatever it says: a line of title, two of text, and the ways. */
  isSteady?: boolean;
}

/**
 * The one loud thing of a screen: what to do next. The bird on its upper edge, at the right, reaches
 * `BIRD_ABOVE_CARD` beyond it; whatever stands there leaves it that room.
 */
export function NextStepCard({
  title,
  figure,
  text,
  step,
  link,
  hasBird = true,
  isSteady = false,
}: NextStepCardProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const textScale = useTextScale();
  const textLines = isSteady ? 2 : 3;
  const textHeight = textLines * theme.typography.textStyles.caption.lineHeight * textScale;
  const isRoomy = theme.screen.width / textScale >= ROOMY_WIDTH;
  const { hero } = theme.colors;
  return (
    <View>
      {hasBird ? (
        <View style={styles.bird} pointerEvents="none">
          <Bird mood="perched" size={BIRD} />
        </View>
      ) : null}
      <View style={styles.card}>
        <View style={styles.texts}>
          <Text style={styles.title} role="heading" numberOfLines={isSteady ? 1 : 2}>
            {title}
          </Text>
          {figure === undefined ? (
            <Text
              style={[styles.text, isSteady && { height: textHeight }]}
              numberOfLines={textLines}
            >
              {text}
            </Text>
          ) : null}
        </View>
        <View
          style={[
            styles.row,
            figure !== undefined && styles.figureRow,
            isSteady && (isRoomy ? styles.singleRow : styles.column),
          ]}
        >
          {figure === undefined ? null : (
            <Text style={styles.text}>
              <Text style={styles.figure}>{figure}</Text>
              {` ${text}`}
            </Text>
          )}
          <Tappable onPress={step.onPress} style={styles.button}>
            <Text style={styles.label} numberOfLines={isSteady ? 1 : 2}>
              {step.label}
            </Text>
            <Icon name="arrow-forward" size={18} color={hero.onControl} />
          </Tappable>
          {link ? (
            <Tappable role="link" onPress={link.onPress} style={styles.link}>
              <Text style={styles.linkText} numberOfLines={2}>
                {link.label}
              </Text>
              <Icon name="chevron-right" size={18} color={hero.textSoft} />
            </Tappable>
          ) : null}
        </View>
      </View>
    </View>
  );
}

/** So wide, in letters of the usual size, that two ways find room beside each other. */
const ROOMY_WIDTH = 310;

const BIRD = 58;
/** Its feet stand inside the card. */
const FEET = 3;
export const BIRD_ABOVE_CARD = BIRD - FEET;

const createStyles = perTheme(({ colors: { hero }, spacing, typography }) =>
  StyleSheet.create({
    bird: { position: 'absolute', top: -BIRD_ABOVE_CARD, right: spacing.lg, zIndex: 1 },
    card: {
      gap: spacing.md,
      padding: spacing.spacing[5],
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: hero.fill,
    },
    texts: { gap: spacing.xs },
    title: { ...typography.textStyles.h2, fontWeight: '700', color: hero.text },
    text: { ...typography.textStyles.caption, flexShrink: 1, color: hero.textSoft },
    figure: {
      fontSize: typography.fontSize['4xl'],
      lineHeight: typography.fontSize['4xl'] * typography.lineHeight.tight,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
      color: hero.text,
    },
    // What finds no room beside the button goes below it.
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: spacing.spacing[3],
      rowGap: spacing.xs,
    },
    singleRow: { flexWrap: 'nowrap' },
    column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'flex-start' },
    figureRow: { marginTop: -spacing.sm },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 44,
      maxWidth: '100%',
      paddingVertical: spacing.xs,
      paddingHorizontal: spacing.spacing[5],
      borderRadius: spacing.borderRadius.full,
      backgroundColor: hero.control,
    },
    label: {
      flexShrink: 1,
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: hero.onControl,
    },
    link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44 },
    linkText: { ...typography.textStyles.caption, flexShrink: 1, color: hero.textSoft },
  }),
);
