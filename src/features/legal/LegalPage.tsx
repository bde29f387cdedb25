/*
 * Lays a scrolling Screen over the whole area of its parent, without gaps between its children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackPress } from '@/components/layers/useBackPress';
import { Screen } from '@/components/Screen';

interface LegalPageProps {
  title: string;
  right?: ReactNode;
  onBack(): void;
  children: ReactNode;
}

/** A page to read, over what opened it. */
export function LegalPage(page: LegalPageProps) {
  // A back press runs the same onBack that the Screen receives, so both ways close the page alike.
  useBackPress(page.onBack);
  return (
    <View style={StyleSheet.absoluteFill}>
      <Screen {...page} scrolls contentStyle={styles.column} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 0 } });
