/*
 * Draws the three buttons of the intensive reading screen: play the article, play its explanation,
 * and show or hide the translation. It keeps no state: which sound is active is worked out by
 * comparing the id of the current message with the two ids made from articleId. The presses go
 * straight to the caller's functions.
 */
import { ActivityIndicator, View } from 'react-native';

import type { TTS } from '@/audio';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { getArticleAudioId, getExplanationAudioId } from './spokenSentence';
import type { ReadingStyles } from './styles';

interface Look {
  styles: ReadingStyles;
  theme: Theme;
}

/**
 * Everything beyond the look is taken apart in ActionRow; styles and theme stay together and are
 * spread into each button.
 */
interface ActionRowProps extends Look {
  articleId: string;
  ttsState: TTS;
  onPlayFullAudio(): void;
  onPlayExplanation(): void;
  showTranslation: boolean;
  onToggleTranslation(): void;
}

export function ActionRow({
  articleId,
  ttsState: { currentMessageId, isLoading },
  onPlayFullAudio,
  onPlayExplanation,
  showTranslation,
  onToggleTranslation,
  ...look
}: ActionRowProps) {
  const { t } = useI18n();
  // The ids must come from the same functions that name the sounds when they are started, or
  // neither button would light up. As there is one current id, both can't be active unless the two
  // functions gave the same text.
  const isArticle = currentMessageId === getArticleAudioId(articleId);
  const isExplanation = currentMessageId === getExplanationAudioId(articleId);
  // isLoading belongs to whatever sound is current, so it is combined with the id check; otherwise
  // both sound buttons would spin at once.
  return (
    <View style={look.styles.actions}>
      <Action
        icon={isArticle ? 'volume-up' : 'headphones'}
        label={t('intensiveReading.playArticle')}
        isActive={isArticle}
        isLoading={isArticle && isLoading}
        onPress={onPlayFullAudio}
        {...look}
      />
      <Action
        icon={isExplanation ? 'volume-up' : 'school'}
        label={t('intensiveReading.listenExplanation')}
        isActive={isExplanation}
        isLoading={isExplanation && isLoading}
        onPress={onPlayExplanation}
        {...look}
      />
      <Action
        icon={showTranslation ? 'visibility' : 'visibility-off'}
        label={t('intensiveReading.showTranslation')}
        isActive={showTranslation}
        onPress={onToggleTranslation}
        {...look}
      />
    </View>
  );
}

interface ActionProps extends Look {
  icon: IconName;
  label: string;
  isActive: boolean;
  /**
   * Left out for the translation button, which has nothing to wait for.
   */
  isLoading?: boolean;
  onPress(): void;
}

/**
 * The spinner takes the place of the icon while the label stays. The button isn't disabled
 * meanwhile, so a press still reaches onPress.
 */
function Action({ icon, label, isActive, isLoading, onPress, styles, theme }: ActionProps) {
  const { primary, text } = theme.colors;
  return (
    <Tappable
      aria-pressed={isActive}
      aria-busy={isLoading}
      onPress={onPress}
      style={[styles.action, isActive && styles.activeAction]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={primary} />
      ) : (
        <Icon name={icon} size={20} color={isActive ? primary : text.tertiary} />
      )}
      <Text style={[styles.actionLabel, isActive && styles.activeActionLabel]} numberOfLines={2}>
        {label}
      </Text>
    </Tappable>
  );
}
