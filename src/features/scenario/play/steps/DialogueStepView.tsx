/*
 * Shows a line spoken by a character, with its translation on demand and a button for the voice.
 * Both states are read from play under the step id, so this view keeps none of its own and several
 * dialogues on the screen stay independent.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

import { Speaker } from './Speaker';
import type { StepPropsOf } from './stepProps';

export function DialogueStepView({ step, play, styles, theme }: StepPropsOf<'dialogue'>) {
  const { t, tts } = play;
  const { colors } = theme;
  const isTranslated = !!play.showTranslation[step.id];
  // The player is shared by the steps. Without the comparison of ids, each dialogue would show the
  // pause icon while one of them is speaking.
  const isPlaying = tts.isPlaying && tts.currentMessageId === step.id;
  // Used by the bubble and by the translate button. The bubble has role "none", so the labelled
  // button is the one that presents the action and its pressed state to assistive technology.
  const translate = () => play.toggleTranslation(step.id);
  return (
    <Speaker characterId={step.characterId} play={play} styles={styles}>
      <Tappable role="none" onPress={translate} style={styles.bubble}>
        <Text style={styles.text}>{step.text}</Text>
        {isTranslated ? <Text style={styles.small}>{step.translation}</Text> : null}
      </Tappable>
      <View style={styles.actions}>
        <Tappable
          aria-label={t(isPlaying ? 'conversation.stopPlaying' : 'conversation.play')}
          onPress={() => play.handlePlayTTS(step.id, step.text, step.characterId)}
          hitSlop={6}
          style={styles.action}
        >
          <Icon
            name={isPlaying ? 'pause-circle-outline' : 'play-circle-outline'}
            size={22}
            color={isPlaying ? colors.primary : colors.text.tertiary}
          />
        </Tappable>
        <Tappable
          aria-label={t('conversation.translation.title')}
          aria-pressed={isTranslated}
          onPress={translate}
          hitSlop={6}
          style={styles.action}
        >
          <Icon
            name="translate"
            size={20}
            color={isTranslated ? colors.primary : colors.text.tertiary}
          />
        </Tappable>
      </View>
    </Speaker>
  );
}
