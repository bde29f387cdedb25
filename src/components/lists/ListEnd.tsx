import { StyleSheet, View } from 'react-native';

import { useI18n } from '@/i18n';

import { Button } from '../Button';
import { LoadingView } from '../states/LoadingView';

export interface ListEndProps {
  /** There is more, which comes by itself. */
  isLoading: boolean;
  hasFailed: boolean;
  retry(): void;
}

/** Below a list that is fetched page by page. */
export function ListEnd({ isLoading, hasFailed, retry }: ListEndProps) {
  const { t } = useI18n();
  return (
    <View style={styles.end}>
      {hasFailed ? (
        <Button look="quiet" icon="refresh" label={t('common.retry')} onPress={retry} />
      ) : isLoading ? (
        <LoadingView size="small" />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ end: { minHeight: 52, paddingVertical: 16 } });
