/*
 * A page with nothing but a fixed line of text, titled with the name of the current route.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { type Theme, useTheme } from '@/theme';

/** Stands for a screen that isn't built yet, where the development aids are on. */
export function ComingSoonScreen() {
  const { theme } = useTheme();
  // Taken from the route and not from a prop, so the same component can be registered under many
  // names and each page still tells which one it is.
  const { name } = useRoute();
  const styles = createStyles(theme);
  return (
    <Screen title={name}>
      <Text style={styles.text}>Coming soon</Text>
    </Screen>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    text: {
      ...typography.textStyles.body,
      marginTop: spacing['2xl'],
      textAlign: 'center',
      color: colors.text.secondary,
    },
  });
