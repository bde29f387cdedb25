import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { Logo } from '@/components/brand/Logo';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { statusBar } from '@/platform/statusBar/statusBar';
import { type Theme, useTheme } from '@/theme';

interface SplashProps {
  onComplete(): void;
  /** Milliseconds. */
  duration?: number;
}

/** The first thing shown at every start, for a fixed time and in light colours of its own. */
export function ProfessionalSplashScreen({ onComplete, duration = 3000 }: SplashProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  useSplashTime(onComplete, duration);
  const { fadeStyle, growStyle, slideStyle } = useSplashMotion();
  const styles = createStyles(theme);
  return (
    <View style={styles.screen}>
      <View style={[styles.circle, styles.topCircle]} />
      <View style={[styles.circle, styles.bottomCircle]} />
      <View style={[styles.circle, styles.leftCircle]} />
      <Animated.View style={[styles.outerDisc, fadeStyle, growStyle]}>
        <View style={styles.innerDisc}>
          <Logo size={theme.scale(90)} />
        </View>
      </Animated.View>
      <Animated.View style={[styles.names, fadeStyle, slideStyle]}>
        <Text style={styles.title} role="heading">
          Quillory
        </Text>
        <View style={styles.underline} />
        <Text style={styles.chineseName}>{t('splash.appNameChinese')}</Text>
        <Text style={styles.slogan}>{t('splash.slogan')}</Text>
        <Text style={styles.subSlogan}>{t('splash.subSlogan')}</Text>
      </Animated.View>
      <Animated.View style={[styles.footer, fadeStyle]}>
        <View style={styles.footerLine} />
        <Text style={styles.footerText}>{t('splash.footer')}</Text>
      </Animated.View>
    </View>
  );
}

function useSplashTime(onComplete: () => void, duration: number) {
  const complete = useRef(onComplete);
  useEffect(() => {
    complete.current = onComplete;
  });
  useEffect(() => {
    statusBar.setHidden(true);
    const timer = setTimeout(() => {
      statusBar.setHidden(false);
      complete.current();
    }, duration);
    return () => {
      clearTimeout(timer);
      statusBar.setHidden(false);
    };
  }, [duration]);
}

function useSplashMotion() {
  const opacity = useSharedValue(0);
  const size = useSharedValue(0.8);
  const offset = useSharedValue(30);
  useEffect(() => {
    opacity.set(withTiming(1, { duration: 800 }));
    size.set(withTiming(1, { duration: 800 }));
    offset.set(withDelay(800, withTiming(0, { duration: 600 })));
  }, [offset, opacity, size]);
  return {
    fadeStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    growStyle: useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] })),
    slideStyle: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] })),
  };
}

const BRAND = '#6B46C1';

const createStyles = ({ scale, fontScale, screen }: Theme) => {
  const disc = (size: number) => ({
    width: scale(size),
    height: scale(size),
    borderRadius: scale(size) / 2,
  });
  return StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: '#F8FAFC',
    },
    circle: { position: 'absolute', backgroundColor: `${BRAND}08` },
    topCircle: { ...disc(200), top: -scale(50), right: -scale(50) },
    bottomCircle: { ...disc(150), bottom: -scale(30), left: -scale(30) },
    leftCircle: { ...disc(100), top: screen.height / 4, left: -scale(20) },
    outerDisc: {
      ...disc(140),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#FFFFFF',
      shadowColor: BRAND,
      shadowOffset: { width: 0, height: 8 },
      shadowOpacity: 0.15,
      shadowRadius: 24,
      elevation: 8,
    },
    innerDisc: {
      ...disc(120),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: '#E2E8F0',
      backgroundColor: '#FFFFFF',
    },
    names: { alignItems: 'center', marginTop: scale(32) },
    title: { fontSize: fontScale(36), fontWeight: '700', color: '#1E293B' },
    underline: {
      width: scale(60),
      height: scale(3),
      borderRadius: scale(2),
      marginTop: scale(6),
      backgroundColor: BRAND,
    },
    chineseName: {
      marginTop: scale(14),
      fontSize: fontScale(20),
      fontWeight: '600',
      color: BRAND,
    },
    slogan: {
      marginTop: scale(20),
      paddingHorizontal: scale(24),
      textAlign: 'center',
      fontSize: fontScale(18),
      color: '#475569',
    },
    subSlogan: { marginTop: scale(8), fontSize: fontScale(14), color: '#94A3B8' },
    footer: { position: 'absolute', bottom: scale(50), alignItems: 'center', gap: scale(12) },
    footerLine: { width: scale(40), height: 1, backgroundColor: '#E2E8F0' },
    footerText: { fontSize: fontScale(12), color: '#94A3B8' },
  });
};
