/*
 * Draws one animated text for each particle, all driven by a single progress value that the caller
 * owns. Each star works out its place, size, turn and opacity from that value and its own
 * particle, so nothing is rendered anew during the flight and setting the value back to 0 rewinds
 * them all.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { type Theme, useTheme } from '@/theme';

import type { StarParticle } from './particles';

interface StarBurstProps {
  particles: readonly StarParticle[];
  /** 0 to 1; one value drives all stars. */
  progress: SharedValue<number>;
}

/** Stars that rise over the lower part of the card and fade. They take no touches. */
export function StarBurst({ particles, progress }: StarBurstProps) {
  const { theme } = useTheme();
  return (
    <View style={[styles.layer, { height: theme.scale(650) }]} pointerEvents="none" aria-hidden>
      {particles.map((particle) => (
        <Star
          key={particle.id}
          particle={particle}
          progress={progress}
          color={getColor(particle, theme)}
        />
      ))}
    </View>
  );
}

/**
 * The variant is an index: 0 gives primary, 1 secondary and 2 warning.
 */
const getColor = ({ colorVariant }: StarParticle, { colors }: Theme) =>
  [colors.primary, colors.secondary, colors.warning][colorVariant];

function Star({
  particle,
  progress,
  color,
}: {
  particle: StarParticle;
  progress: SharedValue<number>;
  color?: string;
}) {
  const { star, size, startX, midDriftX, driftX, endY, rotation, rotationSpeed, baseOpacity } =
    particle;
  // The stars start fast and slow down: with an endY of -400 they are at -140 after a fifth of the
  // flight, at -260 halfway and at -352 after four fifths. The shifts come before the scale and
  // the turn, so a spinning star keeps to its path. The rotation speed is in degrees for the whole
  // flight, not per second.
  const flight = useAnimatedStyle(() => {
    const p = progress.get();
    return {
      opacity: interpolate(
        p,
        [0, 0.08, 0.2, 0.75, 1],
        [0, baseOpacity, baseOpacity, 0.6 * baseOpacity, 0],
      ),
      transform: [
        {
          translateX: interpolate(
            p,
            [0, 0.3, 0.6, 1],
            [startX, startX + 0.6 * midDriftX, startX + midDriftX, startX + driftX],
          ),
        },
        {
          translateY: interpolate(
            p,
            [0, 0.2, 0.5, 0.8, 1],
            [0, 0.35 * endY, 0.65 * endY, 0.88 * endY, endY],
          ),
        },
        { scale: interpolate(p, [0, 0.1, 0.25, 0.75, 1], [0, 1.3, 1, 0.8, 0]) },
        { rotate: `${rotation + rotationSpeed * p}deg` },
      ],
    };
  });
  return (
    <Animated.Text
      style={[
        styles.star,
        {
          fontSize: size,
          color,
          textShadowColor: color,
          textShadowRadius: 0.4 * size,
          textShadowOffset: { width: 0, height: 0 },
        },
        flight,
      ]}
    >
      {star}
    </Animated.Text>
  );
}

/**
 * Stars begin at the bottom, centred by the layer, so startX counts from the middle and a negative
 * endY leads upwards.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  star: { position: 'absolute', bottom: 0 },
});
