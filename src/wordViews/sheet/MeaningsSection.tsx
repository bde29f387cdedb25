/*
 * Draws the numbered senses of a word one below the other, leaving out the pieces that a sense
 * doesn't have. If the list of senses is empty, one sense is made from the word's own short fields
 * and takes the same way through the drawing, so it too carries the number 1.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import type { LocalWord, WordMeaning } from '@/database';
import type { Theme } from '@/theme';

import type { SectionProps } from './styles';

interface MeaningsSectionProps extends SectionProps {
  word: LocalWord;
  meanings: readonly WordMeaning[];
}

/**
 * The three picked fields are those a word can supply itself; the others are optional, so that the
 * sense made from it needs no register or example.
 */
type ShownMeaning = Pick<WordMeaning, 'pos' | 'meaningCn' | 'meaningEn'> & Partial<WordMeaning>;

/** The word's senses, each with an example; the one short meaning where the senses aren't known. */
export function MeaningsSection({ theme, styles, word, meanings }: MeaningsSectionProps) {
  const { pos, meaningCn, meaningEn } = word;
  const shown: readonly ShownMeaning[] =
    meanings.length > 0 ? meanings : [{ pos: pos ?? '', meaningCn, meaningEn }];
  return (
    <View style={styles.meanings}>
      {shown.map((meaning, index) => (
        <View key={index} style={[styles.meaning, index > 0 && styles.nextMeaning]}>
          <View style={styles.meaningLine}>
            <View style={styles.number}>
              <Text style={styles.numberText}>{index + 1}</Text>
            </View>
            {meaning.pos ? <Text style={styles.pos}>{meaning.pos}</Text> : null}
            {meaning.register ? (
              <Text
                style={[
                  styles.register,
                  { backgroundColor: getRegisterBackground(meaning.register, theme) },
                ]}
              >
                {meaning.register}
              </Text>
            ) : null}
            <Text style={styles.meaningCn} selectable>
              {meaning.meaningCn}
            </Text>
          </View>
          {meaning.meaningEn ? <Text style={styles.meaningEn}>{meaning.meaningEn}</Text> : null}
          {meaning.exampleEn ? (
            <View style={styles.example}>
              <Text style={styles.exampleEn}>{meaning.exampleEn}</Text>
              {meaning.exampleCn ? <Text style={styles.small}>{meaning.exampleCn}</Text> : null}
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

/**
 * Two hex digits behind the colour are its alpha: `20` is 32 of 255, about 13 %, and `40` is 64 of
 * 255, about 25 %. This needs theme colours written as #RRGGBB. A register other than the three
 * named here gets the warning tint.
 */
function getRegisterBackground(register: string, { colors }: Theme): string {
  if (register === '俚语') return `${colors.error}20`;
  if (register === '正式') return `${colors.primary}20`;
  if (register === '过时') return `${colors.text.disabled}40`;
  return `${colors.warning}20`;
}
