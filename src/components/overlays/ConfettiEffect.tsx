/*
 * Lets a number of small coloured pieces fall once from above the window to below it, turning and
 * fading on the way. The outer component decides whether there is anything to show and when a new
 * set is needed; an inner one holds the random values for as long as it is mounted. Each piece
 * then runs its own animation from those values, without further renders.
 */
import { useWindowSize } from '@/platform/windowSize/windowSize';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

interface ConfettiEffectProps {
  visible: boolean;
  /**
   * Given out in turn, so with three colours the fourth piece has the first one again. An empty
   * list shows nothing.
   */
  colors: readonly string[];
  particleCount?: number;
  /** Milliseconds before the first one. */
  delay?: number;
  /** Milliseconds of the fall. */
  duration?: number;
  /** Up to so many milliseconds more, different for each particle. */
  spread?: number;
  /** Milliseconds from one particle to the next; left out, all start within a moment. */
  stagger?: number;
}

interface Particle {
  color: string;
  size: number;
  startX: number;
  startY: number;
  drift: number;
  endY: number;
  turns: number;
  delay: number;
  duration: number;
}

const between = (low: number, high: number) => low + Math.random() * (high - low);

interface Fall {
  colors: readonly string[];
  particleCount: number;
  delay: number;
  duration: number;
  spread: number;
  stagger?: number;
}

/**
 * Pieces start 20 to 60 above the window and end 50 below it. With a delay of 200 and a stagger of
 * 100, the third piece (index 2) starts at 400 ms; without a stagger it starts at a random moment
 * between 200 and 500 ms.
 */
const createParticles = (fall: Fall, width: number, height: number): Particle[] =>
  Array.from({ length: fall.particleCount }, (_, index) => ({
    color: fall.colors[index % fall.colors.length]!,
    size: between(6, 12),
    startX: between(0, width),
    startY: between(-60, -20),
    drift: between(-50, 50),
    endY: height + 50,
    turns: between(360, 1080),
    delay: fall.delay + (fall.stagger === undefined ? between(0, 300) : index * fall.stagger),
    duration: fall.duration + between(0, fall.spread),
  }));

/** Coloured particles falling over the whole window; it takes no touches. */
export function ConfettiEffect({
  visible,
  colors,
  particleCount = 20,
  delay = 0,
  duration = 2000,
  spread = 0,
  stagger,
}: ConfettiEffectProps) {
  const { width, height } = useWindowSize();
  if (!visible || colors.length === 0) return null;
  const fall = { colors, particleCount, delay, duration, spread, stagger };
  // Other colours, another count or another window size change the key and so start a new set. A
  // change of the times alone leaves the running pieces as they are.
  return (
    <Particles
      key={`${colors.join()} ${particleCount} ${width} ${height}`}
      create={() => createParticles(fall, width, height)}
    />
  );
}

function Particles({ create }: { create: () => Particle[] }) {
  // Runs create only on mounting; a later render passes a new function, which is ignored, so the
  // pieces do not jump.
  const [particles] = useState(create);
  return (
    <View style={[StyleSheet.absoluteFill, styles.clip]} pointerEvents="none" aria-hidden>
      {particles.map((particle, index) => (
        <FallingParticle key={index} particle={particle} />
      ))}
    </View>
  );
}

function FallingParticle({ particle }: { particle: Particle }) {
  const { color, size, startX, startY, drift, endY, turns, delay, duration } = particle;
  const progress = useSharedValue(0);
  const opacity = useSharedValue(1);
  // Keeps the fall from starting again if the effect is run a second time.
  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    progress.set(withDelay(delay, withTiming(1, { duration, easing: Easing.in(Easing.quad) })));
    // Fading starts halfway and lasts a full duration: with 2000 ms and no delay it runs from 1000
    // to 3000, so a piece is still partly visible when it leaves the window.
    opacity.set(withDelay(delay + duration / 2, withTiming(0, { duration })));
  }, [delay, duration, opacity, progress]);
  // The shifts stand before the rotation; after it, they would follow the turned axes and the
  // piece would not fall straight down.
  const fall = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      { translateX: startX + drift * progress.get() },
      { translateY: startY + (endY - startY) * progress.get() },
      { rotate: `${turns * progress.get()}deg` },
    ],
  }));
  return (
    <Animated.View
      style={[
        styles.particle,
        { width: size, height: size * 0.6, borderRadius: size * 0.15, backgroundColor: color },
        fall,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  particle: { position: 'absolute', top: 0, left: 0 },
});
