/*
 * Centres its children in a row, in an area that grows into the free height of its column up to
 * 200.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Stands where other questions have their prompt. */
export const SpeakerStage = ({ children }: { children: ReactNode }) => (
  <View style={styles.stage}>{children}</View>
);

const styles = StyleSheet.create({
  stage: {
    flexGrow: 1,
    maxHeight: 200,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
  },
});
