/*
 * Draws the head of the intensive reading screen: title, Chinese title, source and date, and a row
 * of tags. The title goes through WordTokens, which receives the word-press props this component
 * passes on unchanged.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';

import type { IntensiveArticle } from '@/api/reading';
import type { Character } from '@/api/speech';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { getCategoryKey, getLevelColor, getLevelKey } from '../levelLook';
import type { ReadingStyles } from './styles';
import { type WordPress, WordTokens } from './WordTokens';

interface ArticleHeroProps extends WordPress {
  article: IntensiveArticle;
  /**
   * Undefined when there is no teacher to show; the other tags don't depend on it.
   */
  teacher: Character | undefined;
  styles: ReadingStyles;
  theme: Theme;
}

/** What the article is: its title, where it comes from, how hard it is and who explains it. */
export function ArticleHero({ article, teacher, styles, theme, ...press }: ArticleHeroProps) {
  const { t, lookup } = useI18n();
  const { title, titleZh, source, publishDate, category, level, wordCount } = article;
  // Used for the text of the level tag and, with 12 added as hexadecimal opacity (18 of 255, about
  // 7 percent), for its background. That needs a colour written as six hex digits.
  const levelColor = getLevelColor(level, theme);
  // Source and date are joined only where present, so no separator is left hanging; "2026-03-01"
  // is shown as "2026.03.01". The teacher's tag needs both a name and a role, and the avatar
  // appears only beside that tag.
  return (
    <View style={styles.hero}>
      <Text style={styles.title} role="heading">
        <WordTokens text={title} keyPrefix="title" styles={styles} {...press} />
      </Text>
      {titleZh ? <Text style={styles.titleZh}>{titleZh}</Text> : null}
      <Text style={styles.meta} numberOfLines={1}>
        {[source, publishDate?.replaceAll('-', '.')].filter(Boolean).join('  ·  ')}
      </Text>
      <View style={styles.tags}>
        <Text style={styles.tag}>{lookup(getCategoryKey(category), category)}</Text>
        <Text style={[styles.tag, { color: levelColor, backgroundColor: `${levelColor}12` }]}>
          {lookup(getLevelKey(level), level)}
        </Text>
        <Text style={styles.tag}>{`${wordCount} ${t('intensiveReading.words')}`}</Text>
        {teacher?.name && teacher.teacherRole ? (
          <>
            <Text style={[styles.tag, styles.teacherTag]}>
              {`${teacher.name} · ${teacher.teacherRole}`}
            </Text>
            {teacher.avatar ? <Image source={teacher.avatar} style={styles.avatar} /> : null}
          </>
        ) : null}
      </View>
    </View>
  );
}
