/*
 * Holds back everything below it until the platform's tab keeper reports that this tab has the
 * place. Losing the place unmounts the children, and with them whatever state they held.
 */
import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { EmptyView } from '@/components/states/EmptyView';
import { useI18n } from '@/i18n';
import { oneTab } from '@/platform/oneTab/oneTab';
import { useTheme } from '@/theme';

/** Begins the application once this tab may have the learner's data; says so while another one has them. */
export function OneTabOnly({ children }: { children: ReactNode }) {
  // Both functions are handed over without their object, so neither may depend on `this`.
  const place = useSyncExternalStore(oneTab.onChange, oneTab.place);
  const { theme } = useTheme();
  const { t } = useI18n();
  if (place === 'here') return children;
  // Nothing is drawn while undecided, so the message doesn't flash up in a tab that is about to
  // get the place.
  if (place === 'unknown') return null;
  return (
    <View style={[styles.fill, { backgroundColor: theme.colors.background.primary }]}>
      <EmptyView
        icon="tab"
        title={t('elsewhere.title')}
        message={t('elsewhere.message')}
        action={<Button label={t('elsewhere.useHere')} onPress={oneTab.useHere} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
