import { View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';

import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { LearnPartProps } from './types';

interface StageBreakProps extends LearnPartProps {
  symbol: string;
  title: string;
  stats: string;
  subtitle: string;
}

/** A moment of rest; the way on appears once the next questions are ready. */
export function StageBreak({ learn, styles, symbol, title, stats, subtitle }: StageBreakProps) {
  const { t } = useI18n();
  const { phase, stage2Questions, stage3Questions } = learn;
  const isStage2Ready = phase === 'transition1' && stage2Questions.length > 0;
  const isStage3Ready = stage3Questions.length > 0;
  return (
    <Screen
      onBack={learn.handleClose}
      footer={
        <Button
          label={t(
            phase === 'transition1' && !isStage3Ready
              ? 'levelLearn.startUnderstanding'
              : 'levelLearn.startApplication',
          )}
          isBusy={!isStage2Ready && !isStage3Ready}
          onPress={isStage2Ready ? learn.handleStartStage2 : learn.handleStartStage3}
        />
      }
    >
      <View style={styles.break}>
        <Animated.Text entering={ZoomIn.springify()} style={styles.symbol} aria-hidden>
          {symbol}
        </Animated.Text>
        <Text role="heading" style={styles.breakTitle}>
          {title}
        </Text>
        <Text style={styles.stats}>{stats}</Text>
        <Text style={styles.breakText}>{subtitle}</Text>
      </View>
    </Screen>
  );
}
