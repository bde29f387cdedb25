/*
 * Shows a search field with a cancel button and, beneath it, the people found. The field is fed by
 * the text, which follows each keystroke, whereas the results get the keyword, which useUserSearch
 * sets only once typing pauses. While the keyword is empty FoundUsers is not mounted, so no search
 * query is set up for an empty word.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { SearchField } from '@/components/lists/SearchField';
import { Screen } from '@/components/Screen';
import { useFocusLater } from '@/components/useFocusLater';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createStyles } from '../styles';
import { FoundUsers } from './FoundUsers';
import { useUserSearch } from './useUserSearch';

/** Other learners by their name. */
export function UserSearchScreen() {
  const { t } = useI18n();
  const navigation = useNavigation();
  const styles = createStyles(useTheme().theme);
  const { text, changeText, keyword } = useUserSearch();
  const input = useFocusLater();
  return (
    <Screen>
      <View style={styles.searchBar}>
        <SearchField
          ref={input}
          text={text}
          placeholder={t('follow.searchPlaceholder')}
          onChangeText={changeText}
        />
        <Button
          look="quiet"
          size="small"
          label={t('common.cancel')}
          onPress={() => navigation.goBack()}
        />
      </View>
      {keyword ? <FoundUsers keyword={keyword} /> : null}
    </Screen>
  );
}
