/*
 * Shows a sound before its drills start: the symbol, a card that plays its first word, the tips
 * and the example words. The data comes from the phoneme record and the taps go to the handlers of
 * the practice. The button at the foot starts the session.
 */
import { View } from 'react-native';

import { AudioButton } from '@/components/AudioButton';
import { Button } from '@/components/Button';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Phoneme } from '@/data/phonemeRecords';
import { useI18n } from '@/i18n';

import type { ViewProps } from './viewProps';

/** A sound before its training: how it is heard and how it is made. */
export function IntroView({ phoneme, practice, styles, theme }: ViewProps & { phoneme: Phoneme }) {
  const { t } = useI18n();
  const { symbol, name, words, mouthTip, description, commonMistakes } = phoneme;
  // Undefined when the sound has no words; the play card is then left out and the list of examples
  // stays empty.
  const [word] = words;
  const { primary, text } = theme.colors;
  // Rows with an empty text are filtered out below. An empty list of mistakes joins to an empty
  // string and so drops its row; several mistakes stand on a line each. The icon name serves as
  // the React key, so a new row needs an icon of its own.
  const tips: [icon: IconName, title: string, tip: string][] = [
    ['record-voice-over', t('phonemePractice.intro.mouthTip'), mouthTip],
    ['info-outline', t('phonemePractice.intro.description'), description],
    ['error-outline', t('phonemePractice.tip.commonMistakes'), commonMistakes.join('\n')],
  ];
  // The play card and the examples sound through different handlers: the card passes the symbol
  // along and may play the recording of the sound itself, while an example plays its word. The id
  // given to each AudioButton is the one that handlePlayExample plays under, so the two must be
  // changed together. Example words are also the React keys and have to differ within a sound.
  return (
    <Screen
      title=""
      scrolls
      contentStyle={styles.page}
      footer={
        <Button
          label={t('phonemePractice.intro.startPractice')}
          onPress={practice.handleStartFromIntro}
        />
      }
    >
      <View style={styles.centred}>
        <Text style={styles.introSymbol} role="heading">{`/${symbol}/`}</Text>
        <Text style={styles.subtitle}>{name}</Text>
      </View>
      {word ? (
        <Tappable
          onPress={() => practice.handlePlayPhonemeWord(word.word, symbol)}
          style={styles.playCard}
        >
          <View style={styles.playDisc}>
            <Icon
              name={practice.tts.isPlaying ? 'volume-up' : 'play-arrow'}
              size={30}
              color={text.inverse}
            />
          </View>
          <View>
            <Text style={styles.introWord}>{word.word}</Text>
            <Text style={styles.phonetic}>{word.phonetic}</Text>
          </View>
        </Tappable>
      ) : null}
      <View style={styles.card}>
        {tips
          .filter(([, , tip]) => tip)
          .map(([icon, title, tip]) => (
            <View key={icon} style={styles.introTip}>
              <Icon name={icon} size={22} color={primary} />
              <View style={styles.fill}>
                <Text style={styles.label}>{title}</Text>
                <Text style={styles.text}>{tip}</Text>
              </View>
            </View>
          ))}
      </View>
      <View style={styles.card}>
        <Text style={styles.label}>{t('phonemePractice.intro.examples')}</Text>
        {words.map((example) => (
          <AudioButton
            key={example.word}
            tts={practice.tts}
            id={`word_${example.word}`}
            text={example.word}
            onPress={() => practice.handlePlayExample(example.word)}
            style={styles.example}
          >
            <Text style={styles.spokenWord}>{example.word}</Text>
            <Text style={styles.phonetic}>{example.phonetic}</Text>
          </AudioButton>
        ))}
      </View>
    </Screen>
  );
}
