import { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { HeaderButton } from '@/components/HeaderButton';
import { useBackPress } from '@/components/layers/useBackPress';
import { Text } from '@/components/text';
import type { ParsedLocalWord } from '@/database';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { RoundSoundButton } from './RoundSoundButton';
import type { WordCardStyles } from './styles';
import type { WordCardView } from './useWordCard';

interface WordCardBackProps extends Pick<
  WordCardView,
  'parsed' | 'aiTts' | 'isGeneratingAi' | 'aiError' | 'backAnimatedStyle' | 'isFlipped'
> {
  onFlip(): void;
  onAiExplanation(): void;
  theme: Theme;
  styles: WordCardStyles;
}

/** The system's back button turns the card over again instead of closing the cards. */
function WayBack({ onBack }: { onBack(): void }) {
  useBackPress(onBack);
  return null;
}

/** Where the word comes from, all it means, and a spoken lesson about it. */
export function WordCardBack({ parsed, aiTts, theme, styles, ...props }: WordCardBackProps) {
  const { t } = useI18n();
  const { word, meanings, collocations } = parsed;
  const parts = getWordParts(parsed);
  const analysis = parsed.etymology?.analysis;
  return (
    <Animated.View
      style={[styles.face, props.backAnimatedStyle]}
      pointerEvents={props.isFlipped ? 'auto' : 'none'}
      aria-hidden={!props.isFlipped}
    >
      {props.isFlipped ? <WayBack onBack={props.onFlip} /> : null}
      <View style={styles.backHeader}>
        <HeaderButton icon="arrow-back" label={t('common.back')} onPress={props.onFlip} />
        <Text style={styles.backWord} numberOfLines={1} adjustsFontSizeToFit role="heading">
          {word.word}
        </Text>
        <View style={styles.lesson}>
          <RoundSoundButton
            label={t('wordCard.explain')}
            icon="record-voice-over"
            size={40}
            isLoading={props.isGeneratingAi || aiTts.isLoading}
            isPlaying={aiTts.isPlaying}
            onPress={props.onAiExplanation}
            theme={theme}
          />
        </View>
      </View>
      <ScrollView contentContainerStyle={styles.sections} showsVerticalScrollIndicator={false}>
        {parts.length > 0 || analysis ? (
          <View style={styles.section}>
            <Text style={styles.sectionTitle}>{t('wordCard.etymology')}</Text>
            <View style={styles.block}>
              {parts.map(({ name, part, meaning }) => (
                <View key={name} style={styles.part}>
                  <Text style={styles.partName}>{t(name)}</Text>
                  <Text style={styles.strong}>{meaning ? `${part} (${meaning})` : part}</Text>
                </View>
              ))}
              {analysis ? <Text style={styles.small}>{analysis}</Text> : null}
            </View>
          </View>
        ) : null}
        {meanings.length > 0 ? (
          <View style={styles.section}>
            <Text style={styles.sectionTitle}>{t('wordCard.meanings')}</Text>
            {meanings.map((meaning, index) => (
              <View key={meaning.id ?? index} style={styles.block}>
                <Text style={styles.strong}>
                  <Text style={styles.pos}>{meaning.pos ? `${meaning.pos} ` : ''}</Text>
                  {meaning.meaningCn}
                </Text>
                {meaning.meaningEn ? <Text style={styles.small}>{meaning.meaningEn}</Text> : null}
                {meaning.exampleEn ? (
                  <View style={styles.example}>
                    <Text style={styles.exampleEn}>{meaning.exampleEn}</Text>
                    {meaning.exampleCn ? (
                      <Text style={styles.small}>{meaning.exampleCn}</Text>
                    ) : null}
                  </View>
                ) : null}
              </View>
            ))}
          </View>
        ) : null}
        {collocations.length > 0 ? (
          <View style={styles.section}>
            <Text style={styles.sectionTitle}>{t('wordCard.collocations')}</Text>
            {collocations.map(({ id, pattern, meaningCn }) => (
              <View key={id} style={styles.block}>
                <Text style={styles.strong}>{pattern}</Text>
                {meaningCn ? <Text style={styles.small}>{meaningCn}</Text> : null}
              </View>
            ))}
          </View>
        ) : null}
        {props.aiError ? <Text style={styles.error}>{props.aiError}</Text> : null}
      </ScrollView>
    </Animated.View>
  );
}

const getWordParts = ({ etymology }: ParsedLocalWord) =>
  (
    [
      { name: 'wordCard.prefix', part: etymology?.prefix, meaning: etymology?.prefixMeaning },
      { name: 'wordCard.root', part: etymology?.root, meaning: etymology?.rootMeaning },
      { name: 'wordCard.suffix', part: etymology?.suffix, meaning: etymology?.suffixMeaning },
    ] as const
  ).filter(({ part }) => part);
