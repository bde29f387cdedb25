/*
 * Searches for a keyword and lists the people found, or shows a notice when nobody matches. The
 * query goes through LoaderView, which hands the people to the list, and each row gets its person,
 * flags and handlers from usePersonRows.
 */
import { FlatList } from 'react-native';

import { LoaderView } from '@/components/states/LoaderView';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import { useFoundUsers } from '@/session/queries/peopleQueries';

import { PersonRow } from '../PersonRow';
import { usePersonRows } from '../usePersonRows';

const log = createLog('UserSearch');

export function FoundUsers({ keyword }: { keyword: string }) {
  const { t } = useI18n();
  const found = useFoundUsers(keyword);
  // Without a second argument, a changed follow triggers no reload from this list.
  const getRow = usePersonRows(log);
  return (
    <LoaderView loader={found} empty={{ icon: 'search-off', title: t('follow.emptySearch') }}>
      {(people) => (
        <FlatList
          data={people}
          keyExtractor={({ userId }) => userId}
          renderItem={({ item }) => <PersonRow {...getRow(item)} />}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        />
      )}
    </LoaderView>
  );
}
