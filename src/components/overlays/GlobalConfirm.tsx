import { lazy, Suspense } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { Layer } from '../layers/Layer';
import { DialogButton } from './DialogButton';
import { dialogCard } from './dialogCard';
import { useGlobalConfirm } from './useGlobalConfirm';

const CommunityIcon = lazy(() =>
  // The question can be answered without its pictogram, so a lost connection must not stop it.
  import('../icons/CommunityIcon').catch(() => ({ default: () => <></> })),
);

/** The one question the application asks; its answer runs after the dialog has gone. */
export function GlobalConfirm() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const { shown, motion, answer, back } = useGlobalConfirm();
  if (!shown) return null;
  const styles = createStyles(theme);
  const hasCancel = shown.showCancel !== false;
  const alert = (
    <Suspense fallback={null}>
      <CommunityIcon name="alert-circle-outline" size={16} color={theme.colors.text.inverse} />
    </Suspense>
  );
  return (
    <Layer onBack={back} accessibilityLabel={shown.title}>
      <Animated.View style={[styles.overlay, motion.overlayStyle]}>
        <Animated.View style={[styles.card, motion.cardStyle]}>
          <Text style={styles.title} role="heading">
            {shown.title}
          </Text>
          {shown.message ? (
            <ScrollView style={styles.messageArea}>
              <Text style={styles.message}>{shown.message}</Text>
            </ScrollView>
          ) : null}
          <View style={styles.buttons}>
            {hasCancel ? (
              <DialogButton
                look="plain"
                label={shown.cancelText ?? t('common.cancel')}
                onPress={() => answer('cancel')}
                style={styles.button}
              />
            ) : null}
            <DialogButton
              look={shown.destructive ? 'destructive' : 'primary'}
              icon={shown.destructive ? alert : null}
              label={shown.confirmText ?? t('common.confirm')}
              onPress={() => answer('confirm')}
              style={hasCancel ? styles.button : styles.onlyButton}
            />
          </View>
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const createStyles = (theme: Theme) => {
  const { colors, spacing, typography, screen, fontScale } = theme;
  return StyleSheet.create({
    overlay: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 32,
      backgroundColor: colors.overlay,
    },
    card: {
      ...dialogCard(theme),
      minWidth: 240,
      maxWidth: screen.width - 80,
      maxHeight: screen.height * 0.6,
      gap: spacing.md,
    },
    title: {
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    messageArea: { flexGrow: 0, flexShrink: 1 },
    message: {
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      lineHeight: fontScale(20),
      color: colors.text.secondary,
    },
    buttons: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
    button: { minWidth: 80, flexShrink: 1, flexGrow: 1 },
    onlyButton: { minWidth: 120 },
  });
};
