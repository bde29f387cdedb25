/*
 * Plays a spoken text and asks a question about it. Tapping the bubble sends audioText to the
 * speech handler, and the words stay hidden until play marks the step as revealed. The answer goes
 * through OptionButtons to handleListeningSelect, separately from the playback.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

import { OptionButtons } from './OptionButtons';
import { Speaker } from './Speaker';
import type { StepPropsOf } from './stepProps';

export function ListeningStepView({ step, play, styles, theme }: StepPropsOf<'listening'>) {
  // The question and its translation are visible from the start; only the spoken words are held
  // back, since reading them would give the exercise away. The bubble stays tappable after the
  // reveal, so the text can be heard again.
  return (
    <View style={styles.question}>
      <Speaker characterId={step.characterId} play={play} styles={styles}>
        <Tappable
          onPress={() => play.handlePlayTTS(step.id, step.audioText, step.characterId)}
          style={[styles.bubble, styles.listening]}
        >
          <View style={styles.speakerDisc}>
            <Icon name="volume-up" size={22} color={theme.colors.onDark} />
          </View>
          <View style={styles.listeningTexts}>
            {play.listeningRevealed[step.id] ? (
              <>
                <Text style={styles.text}>{step.audioText}</Text>
                <Text style={styles.small}>{step.audioTranslation}</Text>
              </>
            ) : (
              <Text style={styles.tapToListen}>{play.t('scenario.tapToListen')}</Text>
            )}
          </View>
        </Tappable>
      </Speaker>
      <Text style={styles.prompt}>{step.question}</Text>
      <Text style={styles.small}>{step.questionTranslation}</Text>
      <OptionButtons step={step} play={play} theme={theme} onSelect={play.handleListeningSelect} />
    </View>
  );
}
