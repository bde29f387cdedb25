/*
 * Draws the logo, the name and the slogans on a light ground, and reports through onComplete when
 * its time is up. useSplashTime runs the timer and hides the status bar meanwhile, and
 * useStartTexts supplies the words. A theme made here from the window size feeds createStyles. The
 * entrances only decorate: the timer doesn't wait for them, so a short duration can end the splash
 * before they have finished.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Entrance } from '@/platform/entrance/Entrance';
import { useWindowSize } from '@/platform/windowSize/windowSize';
import { createTheme, type Theme } from '@/theme/theme';

import logo from '../../../assets/logo.png';
import { StartText } from './StartText';
import { useSplashTime } from './useSplashTime';
import { useStartTexts } from './useStartTexts';

/**
 * Also compared with the name from the texts: where both are the same, the second line is left out
 * instead of showing the name twice.
 */
const NAME = 'Quillory';
/**
 * Length of the fades and also the delay before the names slide. They fade in from 0 to 800 ms and
 * then move up by 30 until 1400 ms, well within the default 3000. Fade and slide sit in two nested
 * entrances because each has its own timing.
 */
const FADE_MS = 800;

interface SplashProps {
  /**
   * The latest function passed is the one called, and passing a new one doesn't restart the timer.
   * A new duration does.
   */
  onComplete(): void;
  /** Milliseconds. */
  duration?: number;
}

/**
 * The first thing shown at every start, for a fixed time and in light colours of its own. It stands
 * alone: no provider, store or animation library has to arrive before it.
 */
export function ProfessionalSplashScreen({ onComplete, duration = 3000 }: SplashProps) {
  const { width, height } = useWindowSize();
  useSplashTime(onComplete, duration);
  const { splash: texts } = useStartTexts();
  // Made anew at each render from the current window size, so a resize or a turn of the device
  // rescales the picture.
  const theme = createTheme('light', width, height);
  const styles = createStyles(theme);
  return (
    <View style={styles.screen}>
      <View style={[styles.circle, styles.topCircle]} />
      <View style={[styles.circle, styles.bottomCircle]} />
      <View style={[styles.circle, styles.leftCircle]} />
      <Entrance from={{ opacity: 0, scale: 0.8 }} durationMs={FADE_MS} style={styles.outerDisc}>
        <View style={styles.innerDisc}>
          <Image source={logo} style={styles.logo} aria-hidden />
        </View>
      </Entrance>
      <Entrance from={{ translateY: 30 }} durationMs={600} delayMs={FADE_MS}>
        <Entrance from={{ opacity: 0 }} durationMs={FADE_MS} style={styles.names}>
          <StartText style={styles.title} role="heading">
            {NAME}
          </StartText>
          <View style={styles.underline} />
          {texts.appNameChinese === NAME ? null : (
            <StartText style={styles.chineseName}>{texts.appNameChinese}</StartText>
          )}
          <StartText style={styles.slogan}>{texts.slogan}</StartText>
          <StartText style={styles.subSlogan}>{texts.subSlogan}</StartText>
        </Entrance>
      </Entrance>
      <Entrance from={{ opacity: 0 }} durationMs={FADE_MS} style={styles.footer}>
        <View style={styles.footerLine} />
        <StartText style={styles.footerText}>{texts.footer}</StartText>
      </Entrance>
    </View>
  );
}

/**
 * Has to stay a hex colour of six digits: the background circles append `08` to it as their alpha,
 * 8 of 255 or about 3%.
 */
const BRAND = '#6B46C1';

/**
 * Lengths go through `scale` and text sizes through `fontScale`, so both follow the window. The
 * three large circles have negative offsets and reach past the edges, where the screen's hidden
 * overflow cuts them off.
 */
const createStyles = ({ scale, fontScale, screen }: Theme) => {
  // Halves the side after scaling, so the result is a true circle even if scaling rounds. If 140
  // stays 140, the radius is 70, and the inner disc of 120 leaves a rim of 10 all round.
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
    logo: { width: scale(90), height: scale(90) },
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
      maxWidth: scale(270), // No single word on the second line.
      paddingHorizontal: scale(24),
      textAlign: 'center',
      fontSize: fontScale(18),
      color: '#475569',
    },
    subSlogan: { marginTop: scale(8), fontSize: fontScale(14), color: '#64748B' },
    footer: { position: 'absolute', bottom: scale(50), alignItems: 'center', gap: scale(12) },
    footerLine: { width: scale(40), height: 1, backgroundColor: '#E2E8F0' },
    footerText: { fontSize: fontScale(12), color: '#64748B' },
  });
};
