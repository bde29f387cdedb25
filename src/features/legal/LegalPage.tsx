import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenHeader } from '@/components/ScreenHeader';
import { type Theme, useTheme } from '@/theme';

interface LegalPageProps {
  title: string;
  right?: ReactNode;
  onBack(): void;
  children: ReactNode;
}

/** A page to read: a title and one column of text. */
export function LegalPage({ title, right, onBack, children }: LegalPageProps) {
  const { theme } = useTheme();
  const insets = useSafeAreaInsets();
  const styles = createStyles(theme);
  return (
    <View style={[StyleSheet.absoluteFill, styles.page, { paddingTop: insets.top }]}>
      <View style={styles.header}>
        <ScreenHeader title={title} onBack={onBack} right={right} />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.column, { paddingBottom: 20 + insets.bottom }]}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.background.primary },
    header: { borderBottomWidth: 1, borderBottomColor: colors.border.light },
    column: { padding: 20 },
  });
