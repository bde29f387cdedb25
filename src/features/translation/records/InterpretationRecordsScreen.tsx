/*
 * Lists the user's saved sessions; a tap opens one, a long press offers to delete it, and the
 * header button offers to delete them all. Both deletions go through `askToRemove`, which reloads
 * the list afterwards, so the rows come from the database and not from a local copy that would
 * have to be kept in step.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet } from 'react-native';

import { HeaderButton } from '@/components/HeaderButton';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { Screen } from '@/components/Screen';
import { getRecords, type InterpretationRecord } from '@/database/interpretationRecords';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import {
  removeAllInterpretationRecords,
  removeInterpretationRecord,
} from '@/services/interpretationRecordService';
import { useCurrentUser } from '@/session';
import { confirm } from '@/stores/confirmStore';

import { RecordRow } from './RecordRow';

/**
 * The limit given to the query; clearing goes by the user's id and not by this list.
 */
const MOST_SHOWN = 100;

/** The saved sessions, the newest first. */
export function InterpretationRecordsScreen() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const userId = useCurrentUser()?.id;
  // Signed out, the list is empty and the database isn't asked.
  const records = useFocusLoader(
    async (): Promise<InterpretationRecord[]> => (userId ? getRecords(userId, MOST_SHOWN) : []),
    [userId],
  );

  // The question picks both texts: "delete" gives `deleteTitle` and `deleteMessage`.
  function askToRemove(question: 'delete' | 'clearAll', remove: () => Promise<unknown>) {
    confirm({
      title: t(`interpretation.${question}Title`),
      message: t(`interpretation.${question}Message`),
      destructive: true,
      onConfirm: async () => {
        // The removal has to be done before the reload, which might otherwise still find the
        // record. If it fails, there is no reload.
        await remove();
        await records.reload();
      },
    });
  }

  // The clear button needs a user and at least one record.
  return (
    <Screen
      title={t('interpretation.recordsTitle')}
      right={
        userId && records.data?.length ? (
          <HeaderButton
            icon="delete-sweep"
            label={t('interpretation.clearAllTitle')}
            onPress={() => askToRemove('clearAll', () => removeAllInterpretationRecords(userId))}
          />
        ) : undefined
      }
      loader={records}
      empty={{ icon: 'history', title: t('interpretation.noRecords') }}
    >
      {(list) => (
        <FlatList
          data={list}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <RecordRow
              record={item}
              onPress={() =>
                navigation.navigate('InterpretationRecordDetail', { recordId: item.id })
              }
              onLongPress={() =>
                askToRemove('delete', () => removeInterpretationRecord(item.userId, item.id))
              }
            />
          )}
          initialNumToRender={8}
          windowSize={5}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      )}
    </Screen>
  );
}

/**
 * No colours in here, so it needs no theme and is made once.
 */
const styles = StyleSheet.create({ list: { padding: 16, gap: 12 } });
