import { StyleSheet } from 'react-native';

import { Text } from './text';

/** Read out whenever it changes, for what the screen shows without words. Draw it from the start, empty. */
export const Announcement = ({ text }: { text: string }) => (
  <Text role="status" aria-live="polite" style={styles.unseen}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
