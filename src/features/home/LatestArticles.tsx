import { StyleSheet, View } from 'react-native';

import type { ReadingArticle } from '@/api/reading';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { ArticlePicture } from '@/components/pictures/ArticlePicture';

interface LatestArticlesProps {
  articles: readonly ReadingArticle[];
  onPress(articleId: ReadingArticle['id']): void;
  theme: Theme;
}

export function LatestArticles({ articles, onPress, theme }: LatestArticlesProps) {
  const { t } = useI18n();
  if (articles.length === 0) return null;
  const styles = createStyles(theme);
  return (
    <View style={styles.list}>
      <Text style={styles.label}>{t('home.latest')}</Text>
      {articles.map((article) => (
        <Tappable key={article.id} onPress={() => onPress(article.id)} style={styles.row}>
          <ArticlePicture
            url={article.imageUrl}
            iconSize={22}
            theme={theme}
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text style={styles.title} numberOfLines={2}>
              {article.title}
            </Text>
            {article.titleZh ? (
              <Text style={styles.titleZh} numberOfLines={1}>
                {article.titleZh}
              </Text>
            ) : null}
            <Text style={styles.details} numberOfLines={1}>
              {`${article.wordCount} ${t('reading.words')}`}
              {article.source ? ` · ${article.source}` : ''}
            </Text>
          </View>
        </Tappable>
      ))}
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    list: { paddingHorizontal: spacing.lg, marginTop: spacing.lg, gap: spacing.md },
    label: { ...typography.textStyles.caption, fontWeight: '600', color: colors.text.tertiary },
    row: { flexDirection: 'row', gap: spacing.spacing[3] },
    picture: { width: 96, height: 72, borderRadius: spacing.borderRadius.base },
    texts: { flex: 1, justifyContent: 'center', gap: 2 },
    title: {
      fontSize: typography.fontSize.sm,
      lineHeight: typography.fontSize.sm * 1.35,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    titleZh: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    details: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
  });
