import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { LevelPath } from './LevelPath';
import { createStyles } from './styles';
import { useLevelMap } from './useLevelMap';

/** The levels of a library as a path, with what the learner has earned on it. */
export function LevelMapScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { loader, tag, libraryColor, ...map } = useLevelMap();
  const { levels, nextLevelIndex = 0, completedCount, totalStars } = loader.data ?? {};
  const total = levels?.length ?? 0;
  const isUnfinished = (loader.data?.currentLevelIndex ?? 0) < total;
  return (
    <Screen
      title={tag}
      top={
        levels ? (
          <Text style={styles.subtitle}>
            {t('levelLearn.totalProgress', {
              completed: completedCount!,
              total,
              stars: totalStars!,
            })}
          </Text>
        ) : null
      }
      loader={loader}
      empty={{
        icon: 'map',
        title: t('wordHome.stateBGuideTitle'),
        isEmpty: (data) => data.levels.length === 0,
        action: <Button label={t('wordHome.viewAllLibraries')} onPress={map.handleChooseLibrary} />,
      }}
      footer={
        isUnfinished ? (
          <Button
            label={t('levelLearn.continueLevel', { level: nextLevelIndex + 1 })}
            icon="play-arrow"
            color={libraryColor}
            onPress={map.handleContinue}
          />
        ) : null
      }
    >
      {({ chapters }) => (
        <LevelPath
          chapters={chapters}
          nextLevelIndex={nextLevelIndex}
          libraryColor={libraryColor}
          onLevelPress={map.handleLevelPress}
          styles={styles}
        />
      )}
    </Screen>
  );
}
