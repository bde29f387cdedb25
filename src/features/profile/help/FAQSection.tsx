/*
 * Draws the help questions as an accordion of two levels, with a card for each group and the
 * questions inside it. Groups and ids come from FAQ_GROUPS, and each id leads to two catalogue
 * keys: w1 gives helpFeedback.faq.w1q for the question and helpFeedback.faq.w1a for the answer.
 * What is closed is not rendered at all.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { FAQ_GROUPS, type FaqGroup, type FaqId } from './faq';

/** Questions in groups: one group is open at a time, and one answer. */
export function FAQSection({ theme }: { theme: Theme }) {
  const { t } = useI18n();
  const styles = createStyles(theme);
  // Holds a single key, so opening another group closes the one before; null means that all are
  // closed.
  const [openGroup, setOpenGroup] = useState<FaqGroup['key'] | null>(null);
  // Kept apart from openGroup: closing a group leaves this as it is, so the same answer is there
  // when the group opens again, unless another question was opened meanwhile.
  const [openQuestion, setOpenQuestion] = useState<FaqId | null>(null);
  // The arrow is for the eye; aria-expanded on the row around it carries the same state to screen
  // readers.
  const renderArrow = (isOpen: boolean) => (
    <Icon
      name={isOpen ? 'expand-less' : 'expand-more'}
      size={22}
      color={theme.colors.text.secondary}
    />
  );
  // The cards are returned as a bare array, so they become direct children of the parent's view
  // and its gap falls between them.
  return FAQ_GROUPS.map(({ key, ids }) => {
    const isOpen = key === openGroup;
    return (
      <View key={key} style={styles.card}>
        <Tappable
          aria-expanded={isOpen}
          onPress={() => setOpenGroup(isOpen ? null : key)}
          style={styles.head}
        >
          <Text style={styles.title}>{t(`helpFeedback.faqGroups.${key}`)}</Text>
          <Text style={styles.count}>{ids.length}</Text>
          {renderArrow(isOpen)}
        </Tappable>
        {isOpen
          ? ids.map((id) => {
              // Ids are compared without their group, so an id has to be unique across all of
              // FAQ_GROUPS.
              const isShown = id === openQuestion;
              return (
                <View key={id} style={styles.entry}>
                  <Tappable
                    aria-expanded={isShown}
                    onPress={() => setOpenQuestion(isShown ? null : id)}
                    style={styles.question}
                  >
                    <Text style={[styles.questionText, isShown && styles.shown]}>
                      {t(`helpFeedback.faq.${id}q`)}
                    </Text>
                    {renderArrow(isShown)}
                  </Tappable>
                  {isShown ? (
                    <Text style={styles.answer}>{t(`helpFeedback.faq.${id}a`)}</Text>
                  ) : null}
                </View>
              );
            })
          : null}
      </View>
    );
  });
}

/**
 * The card has no vertical padding, because head and question bring their own height and so can be
 * pressed from edge to edge. As entry draws its line on top, the first question is set off from
 * the head and no line follows the last one.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: {
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 52 },
    title: {
      flex: 1,
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
    count: { ...typography.textStyles.caption, color: colors.text.tertiary },
    entry: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border.medium },
    question: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 48,
      paddingVertical: spacing.sm,
    },
    questionText: { ...typography.textStyles.caption, flex: 1, color: colors.text.primary },
    shown: { fontWeight: typography.fontWeight.medium, color: colors.primary },
    answer: {
      fontSize: typography.fontSize.sm,
      lineHeight: typography.textStyles.body.lineHeight,
      paddingBottom: spacing.md,
      color: colors.text.secondary,
    },
  });
