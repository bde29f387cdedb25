/*
 * Draws the waiting page: a moving icon, the current message, the stage, a progress bar, the
 * outcome and a summary of the chosen options. It keeps no state of its own; everything that
 * changes comes from useSessionPreparation through the props. The shared values for motion and
 * progress are read inside animated styles, so they move without rendering the component again.
 */
import { ScrollView, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import type { ConversationConfig } from '@/navigation/records';
import { useTheme } from '@/theme';

import { getDifficultyLabel, getStyleLabel, getVariantLabel } from '../optionLabels';
import { createStyles } from './styles';
import { loadingMessageKeys, type useSessionPreparation } from './useSessionPreparation';

type Preparation = ReturnType<typeof useSessionPreparation>;
/**
 * The props follow the hook's return type, so a field added there arrives here too. Config alone
 * is narrowed: the caller must have checked that it exists.
 */
type LoadingAnimationProps = Omit<Preparation, 'config'> & { config: ConversationConfig };

/** Entertains the learner while the conversation is made, and shows what it will be like. */
export function LoadingAnimation(props: LoadingAnimationProps) {
  const { t, config, spin, scaleValue, progress, errorInfo } = props;
  const { theme } = useTheme();
  const { colors } = theme;
  const styles = createStyles(theme);
  // The hook counts the index modulo the length of this same list, so it is in range and the
  // assertion holds.
  const message = loadingMessageKeys[props.currentMessageIndex]!;
  const iconStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${spin.get()}deg` }, { scale: scaleValue.get() }],
  }));
  // Progress runs from 0 to 1 and becomes a share of the track: 0.4 gives a width of 40%.
  const progressStyle = useAnimatedStyle(() => ({ width: `${100 * progress.get()}%` }));
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <View style={styles.plate}>
        <Animated.View style={iconStyle}>
          <Icon name={message.icon} size={64} color={colors.primary} />
        </Animated.View>
      </View>
      <View style={styles.texts}>
        <Text style={styles.message}>
          {`${message.emoji} ${t(`conversation.loading.messages.${message.key}`)}`}
        </Text>
        <Text style={styles.stage}>
          {props.loadingStage === 'prepare'
            ? t('conversation.loading.preparingScene')
            : t('conversation.loading.creatingSession')}
        </Text>
      </View>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, progressStyle]} />
      </View>
      {props.isComplete ? (
        <View style={styles.result}>
          <Icon name="check-circle" size={24} color={colors.success} />
          <Text style={[styles.resultTitle, { color: colors.success }]}>
            {t('conversation.loading.createSuccess')}
          </Text>
        </View>
      ) : null}
      {errorInfo ? (
        <View style={styles.result} role="alert">
          <Icon name="warning" size={24} color={colors.error} />
          <Text style={[styles.resultTitle, { color: colors.error }]}>{errorInfo.title}</Text>
          <Text style={styles.stage}>{errorInfo.message}</Text>
          <Text style={styles.hint}>{t('conversation.loading.returningSoon')}</Text>
        </View>
      ) : null}
      <ConfigSummary config={config} scenarioTitle={props.scenarioTitle} t={t} styles={styles} />
    </ScrollView>
  );
}

interface ConfigSummaryProps extends Pick<LoadingAnimationProps, 'config' | 'scenarioTitle' | 't'> {
  styles: ReturnType<typeof createStyles>;
}

function ConfigSummary({ config, scenarioTitle, t, styles }: ConfigSummaryProps) {
  // Decides both the name of the mode and whether a scenario title is passed to the rows.
  const isFree = config.mode === 'free';
  // The order of these keys is the order on the card. Each key is also the last part of a
  // translation key under conversation.loading, so renaming one means renaming its text as well.
  const rows = {
    mode: isFree ? t('conversation.mode.free.title') : t('conversation.mode.scenario.title'),
    scenario: isFree ? '' : scenarioTitle,
    difficulty: getDifficultyLabel(config.difficulty, t),
    variant: getVariantLabel(config.englishVariant, t),
    style: getStyleLabel(config.conversationStyle, t),
    voice: config.voiceName,
    tips: config.enableTips ? t('common.on') : t('common.off'),
  };
  // A row whose value is falsy is left out, for instance when a label function finds no match and
  // returns undefined. The cast is needed because Object.entries widens the names to plain
  // strings.
  return (
    <View style={styles.card}>
      <Text style={styles.cardTitle}>{t('conversation.loading.configTitle')}</Text>
      {Object.entries(rows).map(([name, value]) =>
        value ? (
          <View key={name} style={styles.row}>
            <Text style={styles.label}>
              {`${t(`conversation.loading.${name as keyof typeof rows}`)}:`}
            </Text>
            <Text style={styles.value} numberOfLines={1}>
              {value}
            </Text>
          </View>
        ) : null,
      )}
    </View>
  );
}
