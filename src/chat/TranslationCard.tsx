/*
 * Shows a message's translation and, if there are any, the notes on it, as titled sections of one
 * card. The parts come from the message's translationData or, without that, from splitting its
 * plain translation.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { ChatMessage } from '@/navigation/records';
import { splitTranslation } from '@/stores/translations';
import { perTheme, useTheme } from '@/theme';

import { createBubbleStyles } from './bubbleStyles';
import { CopyableText } from './CopyableText';

/** What an answer means, and what can be learned from it. */
export function TranslationCard({ message }: { message: ChatMessage }) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const { card } = createBubbleStyles(theme);
  const styles = createStyles(theme);
  // The second default reads the first, so their order matters. Both apply to undefined only, and
  // splitTranslation runs only when translationData is undefined. If the split-off translation is
  // empty, the card shows the whole text instead.
  const { translation = '', translationData = splitTranslation(translation) } = message;
  const { notes } = translationData;
  return (
    <View style={[card, styles.card]}>
      <Section
        title={t('conversation.translation.title')}
        text={translationData.translation || translation}
      />
      {notes ? <Section title={t('conversation.translation.notes')} text={notes} /> : null}
    </View>
  );
}

/**
 * Title and text go to CopyableText as one piece of content, so the title runs into the text
 * instead of standing on a line of its own.
 */
function Section({ title, text }: { title: string; text: string }) {
  const { theme } = useTheme();
  const { small } = createBubbleStyles(theme);
  const content = (
    <>
      <Text style={createStyles(theme).title}>{`${title}：`}</Text>
      {text}
    </>
  );
  return <CopyableText text={content} style={small} />;
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    card: { gap: spacing.xs, borderLeftWidth: 3, borderLeftColor: colors.primary },
    title: { fontWeight: typography.fontWeight.semibold, color: colors.primary },
  }),
);
