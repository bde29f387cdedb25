/*
 * Shows a spinner and, once hasFailed is true, a network error below it. The spinner keeps turning
 * in both cases. Words come from useStartTexts and the colours are written out, so no theme or
 * provider is needed here either.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { StartText } from './StartText';
import { useStartTexts } from './useStartTexts';

/** Shown after the splash while the application itself is still being fetched. */
export function WaitingView({ hasFailed }: { hasFailed: boolean }) {
  const { common } = useStartTexts();
  return (
    <View style={styles.screen}>
      <ActivityIndicator size="large" color="#7C5CFC" accessibilityLabel={common.loading} />
      {hasFailed ? (
        <StartText role="alert" style={styles.text}>
          {common.networkError}
        </StartText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  text: { fontSize: 14, textAlign: 'center', color: '#666666' },
});
