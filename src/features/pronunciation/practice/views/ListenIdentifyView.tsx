import { View } from 'react-native';

import { AudioButton } from '@/components/AudioButton';
import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { ListenIdentifyDrill } from '../generateSessionDrills';
import { Choice, getMark } from './Choice';
import { DrillPage } from './DrillPage';
import { Verdict } from './Verdict';
import type { ViewProps } from './viewProps';

export function ListenIdentifyView({
  drill,
  practice,
  styles,
  theme,
}: ViewProps & { drill: ListenIdentifyDrill }) {
  const { t } = useI18n();
  const { drillStep, selectedOption, isCorrect } = practice;
  const { options, correctIndex, playWord, playPhoneme } = drill;
  const { word, phonetic } = options[correctIndex]!;
  return (
    <DrillPage
      practice={practice}
      styles={styles}
      footer={
        <Button label={t('phonemePractice.listen.continue')} onPress={practice.handleNextDrill} />
      }
    >
      <Text style={styles.prompt}>{t('phonemePractice.listen.prompt')}</Text>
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
      {isCorrect === null ? null : (
        <Verdict
          isCorrect={isCorrect}
          title={
            isCorrect
              ? t('phonemePractice.listen.correct')
              : t('phonemePractice.listen.wrongAnswer', { word, phonetic })
          }
          hint={
            isCorrect
              ? t('phonemePractice.listen.correctHint', { phoneme: playPhoneme })
              : undefined
          }
          styles={styles}
          theme={theme}
        />
      )}
    </DrillPage>
  );
}
