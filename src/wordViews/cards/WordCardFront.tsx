import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { getLibraryColor } from '../libraries';
import { RoundSoundButton } from './RoundSoundButton';
import type { WordCardStyles } from './styles';
import type { WordCardInputs, WordCardView } from './useWordCard';

interface WordCardFrontProps extends Pick<
  WordCardView,
  'parsed' | 'tts' | 'frontAnimatedStyle' | 'isFlipped'
> {
  word: WordCardInputs['word'];
  onFlip(): void;
  onPlayPronunciation(): void;
  theme: Theme;
  styles: WordCardStyles;
}

/** The word, its sound and its main meaning. A tap anywhere turns the card. */
export function WordCardFront({ word, parsed, tts, theme, styles, ...props }: WordCardFrontProps) {
  const { t } = useI18n();
  const { primary, text } = theme.colors;
  const phonetics = [
    { accent: t('wordCard.phoneticUs'), phonetic: word.phoneticUs },
    { accent: t('wordCard.phoneticUk'), phonetic: word.phoneticUk },
  ].filter(({ phonetic }) => phonetic);
  return (
    <Animated.View
      style={[styles.face, props.frontAnimatedStyle]}
      pointerEvents={props.isFlipped ? 'none' : 'auto'}
      aria-hidden={props.isFlipped}
    >
      {/* Behind the rest, for a button inside of a button can't be reached by screen readers. */}
      <Tappable
        aria-label={t('wordCard.flipHint')}
        onPress={props.onFlip}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.front} pointerEvents="box-none">
        <View style={styles.headword} pointerEvents="none">
          <Text style={styles.word} numberOfLines={1} adjustsFontSizeToFit role="heading">
            {word.word}
          </Text>
          <View style={styles.phonetics}>
            {phonetics.map(({ accent, phonetic }) => (
              <Text key={accent} style={styles.phonetic}>
                <Text style={styles.accent}>{accent}</Text>
                {` /${phonetic}/`}
              </Text>
            ))}
          </View>
        </View>
        <RoundSoundButton
          label={word.word}
          icon="volume-up"
          size={theme.scale(60)}
          isLoading={tts.isLoading}
          isPlaying={tts.isPlaying}
          onPress={props.onPlayPronunciation}
          theme={theme}
        />
        <View style={styles.mainMeaning} pointerEvents="none">
          <Text style={styles.meaningCn} numberOfLines={3}>
            {word.meaningCn}
          </Text>
          {word.meaningEn ? (
            <Text style={styles.meaningEn} numberOfLines={3}>
              {word.meaningEn}
            </Text>
          ) : null}
        </View>
        {parsed.tags.length > 0 ? (
          <View style={styles.tags} pointerEvents="none">
            {parsed.tags.map((tag) => (
              <View key={tag} style={styles.tag}>
                <View style={[styles.tagDot, { backgroundColor: getLibraryColor(tag, primary) }]} />
                <Text style={styles.tagText}>{tag}</Text>
              </View>
            ))}
          </View>
        ) : null}
        <View style={styles.hint} pointerEvents="none" aria-hidden>
          <Icon name="touch-app" size={16} color={text.tertiary} />
          <Text style={styles.hintText}>{t('wordCard.flipHint')}</Text>
        </View>
      </View>
    </Animated.View>
  );
}
