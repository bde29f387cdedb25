import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { Icon } from '../icons/Icon';
import { Layer } from '../layers/Layer';
import { dialogCard } from './dialogCard';
import { useLevelUpCelebration } from './useLevelUpCelebration';

export function LevelUpCelebration() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const { celebration, motion, swingStyle, close } = useLevelUpCelebration();
  if (celebration?.type !== 'levelUp') return null;
  const styles = createStyles(theme);
  const { gradient, text } = theme.colors;
  return (
    <Layer onBack={close} accessibilityLabel={t('celebration.levelUp.title')}>
      <Animated.View style={[styles.overlay, motion.overlayStyle]}>
        <Pressable style={StyleSheet.absoluteFill} onPress={close} aria-hidden />
        <Animated.View style={[styles.card, motion.cardStyle]}>
          <LinearGradient
            colors={gradient.primary}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.disc}
          >
            <Animated.View style={swingStyle}>
              <Icon name="emoji-events" size={64} color={text.inverse} />
            </Animated.View>
          </LinearGradient>
          <Text style={styles.title}>{t('celebration.levelUp.title')}</Text>
          <Text style={styles.level}>
            {t('celebration.levelUp.levelLabel', { level: celebration.level })}
          </Text>
          {celebration.subtitle ? (
            <Text style={styles.subtitle}>{celebration.subtitle}</Text>
          ) : null}
          <Pressable
            role="button"
            onPress={close}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <LinearGradient
              colors={gradient.primary}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.buttonFill}
            >
              <Text style={styles.buttonLabel}>{t('celebration.levelUp.cta')}</Text>
            </LinearGradient>
          </Pressable>
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const createStyles = (theme: Theme) => {
  const { colors, spacing, typography, scale } = theme;
  return StyleSheet.create({
    overlay: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.xl,
      backgroundColor: 'rgba(0,0,0,0.45)',
    },
    card: {
      ...dialogCard(theme),
      width: '100%',
      maxWidth: 340,
      alignItems: 'center',
      gap: spacing.sm,
    },
    disc: {
      width: scale(96),
      height: scale(96),
      borderRadius: scale(48),
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: spacing.sm,
    },
    title: { ...typography.textStyles.h3, color: colors.text.primary },
    level: { ...typography.textStyles.h1, color: colors.primary },
    subtitle: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    button: { alignSelf: 'stretch', marginTop: spacing.md },
    pressed: { opacity: 0.8 },
    buttonFill: {
      height: scale(48),
      borderRadius: scale(24),
      alignItems: 'center',
      justifyContent: 'center',
    },
    buttonLabel: { ...typography.textStyles.bodyMedium, color: colors.text.inverse },
  });
};
