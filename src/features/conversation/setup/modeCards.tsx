/*
 * Two ready-filled `ModeCard`s, one for free talk and one for a scenario, take their texts from
 * the translations and their colours from the theme. Which one is selected is up to the caller.
 */
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { ModeCard } from './ModeCard';

/**
 * Spread before the fixed props of each card, so the card's own icon, texts and gradient would win
 * over any of the same name.
 */
interface CardProps {
  isSelected: boolean;
  onPress(): void;
}

export function FreeModeCard(props: CardProps) {
  const { t } = useI18n();
  const { gradient } = useTheme().theme.colors;
  return (
    <ModeCard
      {...props}
      icon="forum"
      title={t('conversation.mode.free.title')}
      description={t('conversation.mode.free.description')}
      features={[
        { icon: 'star', text: t('conversation.mode.free.feature1') },
        { icon: 'chat', text: t('conversation.mode.free.feature2') },
      ]}
      gradient={gradient.primary}
    />
  );
}

/**
 * Mixes its gradient from two single theme colours, where the free card takes a finished one.
 */
export function ScenarioModeCard(props: CardProps) {
  const { t } = useI18n();
  const { primaryDark, warning } = useTheme().theme.colors;
  return (
    <ModeCard
      {...props}
      icon="theater-comedy"
      title={t('conversation.mode.scenario.title')}
      description={t('conversation.mode.scenario.description')}
      features={[
        { icon: 'gps-fixed', text: t('conversation.mode.scenario.feature1') },
        { icon: 'local-library', text: t('conversation.mode.scenario.feature2') },
      ]}
      gradient={[primaryDark, warning]}
    />
  );
}
