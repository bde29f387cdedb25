import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { THIRD_PARTY_NOTICES } from '@/data/notices';
import { type Theme, useTheme } from '@/theme';

import { LegalPage } from './LegalPage';

/** The notices that come with works of others, word for word. */
export function ThirdPartyNotices({ title, onBack }: { title: string; onBack(): void }) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <LegalPage title={title} onBack={onBack}>
      {THIRD_PARTY_NOTICES.map(({ name, text }) => (
        <View key={name} style={styles.notice}>
          <Text style={styles.name} role="heading">
            {name}
          </Text>
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </LegalPage>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    notice: { marginBottom: 32, gap: 8 },
    name: { fontSize: 16, fontWeight: '700', color: colors.text.primary },
    text: { fontSize: 12, lineHeight: 18, color: colors.text.secondary },
  });
