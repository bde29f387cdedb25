import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderButton } from '@/components/HeaderButton';
import { useI18n } from '@/i18n';

import { ProgressBar } from './ProgressBar';

interface RunHeaderProps {
  /** 0 to 1. */
  progress: number;
  onClose(): void;
  /** At the right edge. */
  children?: ReactNode;
}

/** Over the questions of a run: the way out, and how far it has come. */
export function RunHeader({ progress, onClose, children }: RunHeaderProps) {
  const { t } = useI18n();
  return (
    <View style={styles.row}>
      <HeaderButton icon="close" label={t('common.close')} onPress={onClose} />
      <View style={styles.bar}>
        <ProgressBar progress={progress} />
      </View>
      {children ?? <View style={styles.end} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 4 },
  bar: { flex: 1, marginHorizontal: 4 },
  end: { width: 16 },
});
