/*
 * Shows one article as plain paragraphs, with translations that can be switched on and a button
 * that marks it as read. useReadingDetail loads the article and holds all state; Screen gets its
 * loader and calls the function below it with the loaded article. Pressing a highlighted word
 * reports it together with its paragraph, and the button at the end completes the article and
 * leaves the screen.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { HighlightedText } from '@/chat';
import { HeaderButton } from '@/components/HeaderButton';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { toParagraphs, useReadingDetail } from './useReadingDetail';

/** An article with the words underlined that the learner has learned lately. */
export function ReadingDetailScreen() {
  const { t, effectiveLanguage } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // The functions stay together in detail, while the values used for drawing are taken out.
  const { loader, showTranslation, learnedWords, ...detail } = useReadingDetail();
  const { data: article } = loader;
  // Used for the bar at the top only; the heading in the text keeps the original title. If the app
  // is in Chinese but the article has no Chinese title, the bar falls back to the original one
  // too.
  const titleZh = effectiveLanguage === 'zh-CN' ? article?.titleZh : null;
  // Until the article is there, the bar shows a general title and no translation button.
  // Paragraphs can use their place as key because their order doesn't change while the article is
  // shown. A paragraph without a counterpart simply has no translation under it.
  return (
    <Screen
      title={article ? titleZh || article.title : t('reading.reading')}
      right={
        article ? (
          <HeaderButton
            icon="translate"
            label={t('intensiveReading.showTranslation')}
            color={showTranslation ? theme.colors.primary : theme.colors.text.secondary}
            onPress={detail.toggleTranslation}
          />
        ) : null
      }
      loader={loader}
      empty={null}
      scrolls
    >
      {(loaded) => (
        <>
          <Text style={styles.title} role="heading">
            {loaded.title}
          </Text>
          <Text style={styles.meta}>{`${loaded.wordCount} ${t('reading.words')}`}</Text>
          {toParagraphs(loaded).map(({ en, zh }, place) => (
            <View key={place} style={styles.paragraph}>
              <HighlightedText
                text={en}
                learnedWords={learnedWords}
                style={styles.english}
                onWordPress={(word) => detail.noteEncounter(word, en)}
              />
              {showTranslation && zh ? <Text style={styles.translation}>{zh}</Text> : null}
            </View>
          ))}
          <Button
            icon="check"
            label={t('reading.markComplete')}
            color={theme.colors.success}
            onPress={() => void detail.markComplete()}
          />
        </>
      )}
    </Screen>
  );
}

/**
 * The two digits added to the primary colour are its opacity in hexadecimal: 10 is 16 of 255,
 * about 6 percent, a faint tint behind the translation.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    title: {
      fontSize: typography.fontSize['2xl'],
      lineHeight: typography.fontSize['2xl'] * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    meta: { fontSize: typography.fontSize.sm, color: colors.text.tertiary },
    paragraph: { gap: spacing.spacing[3] },
    english: {
      fontSize: typography.fontSize.lg,
      lineHeight: typography.fontSize.lg * typography.lineHeight.relaxed,
      color: colors.text.primary,
    },
    translation: {
      padding: spacing.spacing[3],
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: `${colors.primary}10`,
      fontSize: typography.fontSize.base,
      lineHeight: typography.fontSize.base * typography.lineHeight.relaxed,
      color: colors.text.secondary,
    },
  });
