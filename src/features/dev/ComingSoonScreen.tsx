import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/text';
import { ScreenHeader } from '@/components/ScreenHeader';
import { type Theme, useTheme } from '@/theme';

/** Stands for a screen that isn't built yet, where the development aids are on. */
export function ComingSoonScreen() {
  const { theme } = useTheme();
  const { name } = useRoute();
  const navigation = useNavigation();
  const styles = createStyles(theme);
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader title={name} onBack={() => navigation.goBack()} />
      <Text style={styles.text}>Coming soon</Text>
    </SafeAreaView>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    text: {
      ...typography.textStyles.body,
      marginTop: spacing['2xl'],
      textAlign: 'center',
      color: colors.text.secondary,
    },
  });
