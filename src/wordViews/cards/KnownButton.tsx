/*
 * Draws a button whose looks are driven by three shared values that the caller owns and animates.
 * One blends the fill, border and label, one sizes the box, and one swaps the two icons; the
 * animated styles follow them without a new render. The marked flag changes only what assistive
 * technology is told, so the caller has to bring the shared values in line with it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { AnimatedText } from '@/components/text';
import type { Theme } from '@/theme';

import type { WordCardStyles } from './styles';

interface KnownButtonProps {
  label: string;
  isDisabled: boolean;
  isMarked: boolean;
  onPress(): void;
  /** 0 to 1: how far the button has become green. */
  color: SharedValue<number>;
  /**
   * A factor for the whole box, 1 being its laid-out size; as a transform it moves no neighbours.
   */
  scale: SharedValue<number>;
  /** 0 to 1: how far one icon has made way for the other. */
  icon: SharedValue<number>;
  theme: Theme;
  styles: WordCardStyles;
}

/** Says that the word is mastered, and becomes the mark of it. */
export function KnownButton({
  label,
  color,
  scale,
  icon,
  theme,
  styles,
  ...props
}: KnownButtonProps) {
  const { primary, success, text } = theme.colors;
  const { inverse } = text;
  // Two hex digits of opacity are appended, so the theme's colours must be "#" and six digits. The
  // fill starts as the success colour at zero opacity, so only its opacity changes on the way.
  const box = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      color.get(),
      [0, 0.4, 1],
      [`${success}00`, `${success}50`, success],
    ),
    borderColor: interpolateColor(
      color.get(),
      [0, 0.4, 1],
      [`${primary}40`, `${success}70`, success],
    ),
    transform: [{ scale: scale.get() }],
  }));
  // The label is green halfway, while the fill is still faint, and turns to the inverse colour as
  // the fill becomes solid.
  const labelColor = useAnimatedStyle(() => ({
    color: interpolateColor(color.get(), [0, 0.5, 1], [primary, success, inverse]),
  }));
  // Clamped because the ranges end at 0.5: otherwise the scale would run on to -0.4 at 1 and show
  // the icon mirrored if it were visible.
  const before = useAnimatedStyle(() => ({
    opacity: interpolate(icon.get(), [0, 0.4, 1], [1, 0, 0]),
    transform: [
      { scale: interpolate(icon.get(), [0, 0.5], [1, 0.3], Extrapolation.CLAMP) },
      { rotate: `${interpolate(icon.get(), [0, 0.5], [0, -90], Extrapolation.CLAMP)}deg` },
    ],
  }));
  // Begins at 0.4, just when the first icon has faded out, so the two are never seen together. At
  // 0.55 it is half opaque, at scale 0.75 and turned by 45 degrees; it then overshoots to 1.2 and
  // settles at 1.
  const after = useAnimatedStyle(() => ({
    opacity: interpolate(icon.get(), [0, 0.4, 0.7], [0, 0, 1], Extrapolation.CLAMP),
    transform: [
      {
        scale: interpolate(
          icon.get(),
          [0.4, 0.7, 0.85, 1],
          [0.3, 1.2, 0.95, 1],
          Extrapolation.CLAMP,
        ),
      },
      { rotate: `${interpolate(icon.get(), [0.4, 0.7], [90, 0], Extrapolation.CLAMP)}deg` },
    ],
  }));
  return (
    <Tappable
      aria-label={label}
      aria-pressed={props.isMarked}
      disabled={props.isDisabled}
      onPress={props.onPress}
      style={styles.half}
    >
      <Animated.View style={[styles.button, styles.knownButton, box]}>
        <View style={styles.iconSlot}>
          <Animated.View style={[StyleSheet.absoluteFill, before]}>
            <Icon name="check" size={20} color={primary} />
          </Animated.View>
          <Animated.View style={[StyleSheet.absoluteFill, after]}>
            <Icon name="done" size={20} color={inverse} />
          </Animated.View>
        </View>
        <AnimatedText
          style={[styles.buttonText, labelColor]}
          numberOfLines={2}
          adjustsFontSizeToFit
        >
          {label}
        </AnimatedText>
      </Animated.View>
    </Tappable>
  );
}
