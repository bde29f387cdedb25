/*
 * Draws today's article as one large tappable card and hands the whole article back through
 * onPress. The picture carries a shaded strip with the "today's pick" label and the title; below
 * it stand the Chinese title, level, reading time, category and source. It takes the same props as
 * ArticleCard, so the list screen can put either component in a row without changing what it
 * passes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ArticlePicture } from '@/components/pictures/ArticlePicture';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { getCategoryKey } from '../levelLook';
import type { ArticleCardProps } from './ArticleCard';
import { LevelBadge, ReadTime } from './ArticleMarks';

/** What there is to read today. */
export function FeaturedCard({ article, onPress, styles, theme }: ArticleCardProps) {
  const { t, lookup } = useI18n();
  const { title, titleZh, imageUrl, level, category, wordCount, source } = article;
  // Bundled so that both marks below get the same styles and theme by spreading. The Chinese title
  // and the source are left out altogether when empty.
  const look = { styles, theme };
  return (
    <Tappable style={styles.featured} onPress={() => onPress(article)}>
      <View>
        <ArticlePicture url={imageUrl} iconSize={40} theme={theme} style={styles.featuredPicture} />
        <LinearGradient colors={['transparent', 'rgba(0,0,0,0.75)']} style={styles.featuredShade}>
          <View style={styles.pick}>
            <Icon name="auto-awesome" size={14} color="#FFFFFF" />
            <Text style={styles.pickText}>{t('reading.todayPick')}</Text>
          </View>
          <Text style={styles.featuredTitle} numberOfLines={2}>
            {title}
          </Text>
        </LinearGradient>
      </View>
      <View style={styles.featuredTexts}>
        {titleZh ? (
          <Text style={styles.titleZh} numberOfLines={1}>
            {titleZh}
          </Text>
        ) : null}
        <View style={styles.meta}>
          <LevelBadge level={level} {...look} />
          <ReadTime wordCount={wordCount} {...look} />
          <Text style={styles.metaText}>{lookup(getCategoryKey(category), category)}</Text>
          {source ? <Text style={styles.metaText}>{source}</Text> : null}
        </View>
      </View>
    </Tappable>
  );
}
