/*
 * Draws a drill in which a word is played and the learner picks it from several written options.
 * The drill supplies the options and the index of the right one, while the practice object holds
 * the current step, the pick and the handlers. Both go into ListeningPage, which frames the drill
 * and calls describeAnswer once there is a result.
 */
import { View } from 'react-native';

import { AudioButton } from '@/components/AudioButton';
import { useI18n } from '@/i18n';

import type { ListenIdentifyDrill } from '../generateSessionDrills';
import { Choice, getMark } from './Choice';
import { ListeningPage } from './ListeningPage';
import type { ViewProps } from './viewProps';

/**
 * The drill is taken out of the props first, so that the rest can be spread unchanged into
 * ListeningPage, which knows nothing of drills.
 */
export function ListenIdentifyView({
  drill,
  ...shared
}: ViewProps & { drill: ListenIdentifyDrill }) {
  const { t } = useI18n();
  const { practice, styles, theme } = shared;
  const { drillStep, selectedOption } = practice;
  const { options, correctIndex, playWord, playPhoneme } = drill;
  // The index must lie within options: the assertion silences the compiler only, and an index out
  // of range would throw here on destructuring. The word and phonetic taken out serve the
  // wrong-answer text, which names the right option.
  const { word, phonetic } = options[correctIndex]!;
  return (
    <ListeningPage
      prompt={t('phonemePractice.listen.prompt')}
      describeAnswer={(isCorrect) =>
        isCorrect
          ? {
              title: t('phonemePractice.listen.correct'),
              explanation: t('phonemePractice.listen.correctHint', { phoneme: playPhoneme }),
            }
          : { title: t('phonemePractice.listen.wrongAnswer', { word, phonetic }) }
      }
      {...shared}
    >
      <View style={styles.centred}>
        <AudioButton
          tts={practice.tts}
          id={`word_${playWord.word}`}
          text={playWord.word}
          label={t('phonemePractice.speak.listenStandard')}
          size={theme.scale(96)}
          onPress={practice.handlePlayStandard}
        />
      </View>
      {options.map((option, index) => (
        <Choice
          key={option.word}
          text={option.word}
          phonetic={option.phonetic}
          mark={getMark(index === correctIndex, index === selectedOption, drillStep)}
          isDisabled={drillStep === 'feedback'}
          onPress={() => practice.handleSelectOption(index)}
          styles={styles}
        />
      ))}
    </ListeningPage>
  );
}
