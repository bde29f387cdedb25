import { RefreshControl, ScrollView } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { LibraryHome } from './LibraryHome';
import { RecommendedLibraries } from './RecommendedLibraries';
import { createStyles } from './styles';
import { TestInvitation } from './TestInvitation';
import { useWordHome } from './useWordHome';

/** The first panel of the Words tab. */
export function WordHomeScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const home = useWordHome();
  const styles = createStyles(theme);
  if (home.isLoading) return <LoadingView />;
  const { colors } = theme;
  const Content = CONTENT[home.homeState];
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControl
          refreshing={home.isRefreshing}
          onRefresh={() => void home.handleRefresh()}
          colors={[colors.primary]}
          progressBackgroundColor={colors.card}
        />
      }
    >
      <Tappable onPress={() => home.navigation.navigate('WordSearch')} style={styles.search}>
        <Icon name="search" size={20} color={colors.text.tertiary} />
        <Text style={styles.searchText}>{t('wordHome.searchPlaceholder')}</Text>
      </Tappable>
      <Content home={home} theme={theme} styles={styles} />
    </ScrollView>
  );
}

const CONTENT = { A: TestInvitation, B: RecommendedLibraries, C: LibraryHome };
