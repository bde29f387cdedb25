import { Component, type ErrorInfo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import { type Theme, useTheme } from '@/theme';

const log = createLog('ErrorBoundary');

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Called before everything is built anew. */
  onRetry?(): void;
}

interface ErrorBoundaryState {
  hasError: boolean;
  error: unknown;
}

const NO_ERROR: ErrorBoundaryState = { hasError: false, error: null };

/** Replaces what can't be drawn by a view that builds it anew on request. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state = NO_ERROR;

  static getDerivedStateFromError(error: unknown): ErrorBoundaryState {
    return { hasError: true, error };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    log.error('Uncaught error:', error, componentStack);
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    const retry = () => {
      this.props.onRetry?.();
      this.setState(NO_ERROR);
    };
    return <ErrorFallback error={this.state.error} onRetry={retry} />;
  }
}

function ErrorFallback({ error, onRetry }: { error: unknown; onRetry(): void }) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const message = error instanceof Error ? error.message : '';
  return (
    <View style={styles.screen} role="alert">
      <Text style={styles.title}>{t('common.somethingWentWrong')}</Text>
      <Text style={styles.message}>{message || t('common.unknownError')}</Text>
      <Pressable role="button" onPress={onRetry} style={styles.button}>
        <Text style={styles.label}>{t('common.retry')}</Text>
      </Pressable>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.md,
      padding: spacing.xl,
      backgroundColor: colors.background.primary,
    },
    title: { ...typography.textStyles.h3, color: colors.text.primary },
    message: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    button: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: spacing.xl,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.primary,
    },
    label: { ...typography.textStyles.bodyMedium, color: colors.text.inverse },
  });
