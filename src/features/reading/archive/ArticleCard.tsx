/*
 * Draws one article of the archive as a tappable card with a picture, titles, and two lines of
 * details. Texts that may be missing are left out, and the marks for level, reading time and
 * progress come from ArticleMarks. The progress goes to both CompletedBadge and StepProgress,
 * which exclude each other: a completed article gets the badge, a started one the bar.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ArticlePicture } from '@/components/pictures/ArticlePicture';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { getCategoryKey } from '../levelLook';
import { CompletedBadge, LevelBadge, ReadTime, StepProgress } from './ArticleMarks';
import { getArticleDay, type ListedArticle } from './articleRows';
import { formatDay } from './monthNames';
import type { ArchiveStyles } from './styles';

/**
 * The handler receives the article, so a list can give the same function to all its cards instead
 * of a new closure for each.
 */
export interface ArticleCardProps {
  article: ListedArticle;
  onPress(article: ListedArticle): void;
  styles: ArchiveStyles;
  theme: Theme;
}

/**
 * memo skips a render while all four props are the same by reference. A parent that creates
 * onPress or styles anew on every render would undo this, and an article changed in place wouldn't
 * be redrawn.
 */
export const ArticleCard = memo(function ArticleCard({
  article,
  onPress,
  styles,
  theme,
}: ArticleCardProps) {
  const { t, lookup, effectiveLanguage } = useI18n();
  // An empty titleZh or source counts as missing. Both are tested with a ternary, because an empty
  // string left over from && would be rendered outside a Text, which React Native doesn't allow.
  const { title, titleZh, imageUrl, level, category, wordCount, source, progress } = article;
  const look = { styles, theme };
  return (
    <Tappable style={styles.card} onPress={() => onPress(article)}>
      <View style={styles.side}>
        <ArticlePicture url={imageUrl} iconSize={28} theme={theme} style={styles.thumbnail} />
        <CompletedBadge progress={progress} {...look} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        {titleZh ? (
          <Text style={styles.titleZh} numberOfLines={1}>
            {titleZh}
          </Text>
        ) : null}
        <View style={styles.meta}>
          <Text style={styles.metaText}>
            {formatDay(getArticleDay(article), effectiveLanguage)}
          </Text>
          <LevelBadge level={level} {...look} />
          <Text style={styles.metaText}>{lookup(getCategoryKey(category), category)}</Text>
        </View>
        <View style={styles.meta}>
          <ReadTime wordCount={wordCount} {...look} />
          <Text style={styles.metaText}>{`${wordCount} ${t('reading.words')}`}</Text>
          {source ? (
            <Text style={[styles.metaText, styles.source]} numberOfLines={1}>
              {source}
            </Text>
          ) : null}
          <StepProgress progress={progress} styles={styles} />
        </View>
      </View>
    </Tappable>
  );
});
