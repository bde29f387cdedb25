import { ScrollView, StyleSheet, View } from 'react-native';

import type { WayIn } from '@/components/defineFeature';
import { Screen } from '@/components/Screen';
import { LoaderView } from '@/components/states/LoaderView';
import { useTheme } from '@/theme';

import { DiscoverMore } from './DiscoverMore';
import { HomeHeader } from './HomeHeader';
import { HomeNextStep } from './HomeNextStep';
import { LatestArticles } from './LatestArticles';
import { ReadingCarousel } from './ReadingCarousel';
import { ReadingTitleRow } from './ReadingTitleRow';
import { useHome } from './useHome';

export function HomeScreen({ waysIn }: { waysIn: readonly WayIn[] }) {
  const { theme } = useTheme();
  const home = useHome();
  return (
    <Screen isTab>
      <ScrollView showsVerticalScrollIndicator={false}>
        <HomeHeader home={home} theme={theme} />
        <HomeNextStep waysIn={waysIn} theme={theme} />
        {home.heroReadings.length > 0 ? (
          <>
            <ReadingTitleRow
              theme={theme}
              onViewAll={() => home.navigation.navigate('ReadingList')}
            />
            <ReadingCarousel
              articles={home.heroReadings.map(({ article }) => article)}
              onPress={home.handleReadingPress}
              theme={theme}
            />
            <LatestArticles
              articles={home.articleList}
              onPress={home.handleReadingPress}
              theme={theme}
            />
          </>
        ) : null}
        {home.daily.data ? null : (
          <View style={styles.state}>
            <LoaderView loader={{ ...home.daily, refetch: home.reloadReading }} empty={null}>
              {() => null}
            </LoaderView>
          </View>
        )}
        {/* It would be pushed down the next moment. */}
        {home.isReadingLoading ? null : <DiscoverMore waysIn={waysIn} theme={theme} />}
        <View style={styles.end} />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ state: { height: 280 }, end: { height: 40 } });
