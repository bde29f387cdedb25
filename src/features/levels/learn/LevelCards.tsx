import { View } from 'react-native';

import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { WordCardPager } from '@/wordViews/cards';
import { useI18n } from '@/i18n';

import { PhaseSteps } from './PhaseSteps';
import type { LearnPartProps } from './types';

/** The level's words as cards; each one is marked to be learned or as known. */
export function LevelCards({ learn, styles }: LearnPartProps) {
  const { t } = useI18n();
  const { words, processedCount } = learn;
  return (
    <Screen
      top={
        <View style={[styles.top, styles.topOfCards]}>
          <View style={styles.titleRow}>
            <Text style={styles.title} role="heading" numberOfLines={1}>
              {learn.title}
            </Text>
            <Text style={styles.position}>{`${learn.currentIndex + 1}/${words.length}`}</Text>
          </View>
          <PhaseSteps
            step={0}
            progress={processedCount / words.length}
            count={`${processedCount}/${words.length}`}
            styles={styles}
          />
        </View>
      }
    >
      <WordCardPager
        words={learn.cards}
        initialIndex={learn.currentIndex}
        onIndexChange={learn.setCurrentIndex}
        favoritedIds={learn.favoritedIds}
        practiceLabel={t('levelLearn.practiceLabel')}
        onPractice={learn.handleLearnWord}
        onSkip={learn.handleSkipWord}
        onFavoriteChange={learn.handleFavoriteChange}
        onClose={learn.handleClose}
        getIndexAfterChoice={learn.getIndexAfterChoice}
        goOn={
          learn.canContinue
            ? { label: t('levelLearn.continue'), onPress: learn.handleRecognitionComplete }
            : undefined
        }
      />
    </Screen>
  );
}
