/*
 * Draws the feedback form: the kind of message, its text with a count, the screenshots and the
 * button that sends it. The form keeps no state of its own; values come in as props, and changes
 * leave through the callbacks next to them. Apart from the limit on the length of the text, the
 * checks are left to whoever handles onSubmit.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text, TextInput } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { Screenshots, type ScreenshotsProps } from './Screenshots';
import { type FeedbackType, MOST_CHARACTERS } from './useFeedback';

/**
 * Each value is both what setType receives and the end of the label's key, so 'bug' reads
 * helpFeedback.feedbackTypes.bug. Without as const the values would widen to string and no longer
 * fit FeedbackType.
 */
const TYPES = [
  { value: 'bug', icon: 'bug-report' },
  { value: 'feature', icon: 'lightbulb' },
  { value: 'other', icon: 'chat' },
] as const;

/**
 * Extending ScreenshotsProps lets the form pass its props on whole; a required prop added there
 * must then be supplied by the form's callers too.
 */
interface FeedbackFormProps extends ScreenshotsProps {
  type: FeedbackType;
  setType(type: FeedbackType): void;
  content: string;
  setContent(content: string): void;
  /**
   * Affects the button alone: kind and text can still be changed during sending, and useFeedback
   * keeps a text that was edited meanwhile.
   */
  isSubmitting: boolean;
  onSubmit(): void;
  theme: Theme;
}

export function FeedbackForm(props: FeedbackFormProps) {
  const { type, setType, content, setContent, isSubmitting, onSubmit, theme } = props;
  const { t } = useI18n();
  const { colors } = theme;
  const styles = createStyles(theme);
  // The kinds form a radio group, where aria-checked tells a screen reader what the colour tells
  // the eye. The count beneath the text includes outer blanks, while handleSubmitFeedback trims
  // first: '  hello  ' reads 9/500 here but counts as 5 there and is refused as too short.
  return (
    <View style={styles.form}>
      <View style={styles.types} role="radiogroup">
        {TYPES.map(({ value, icon }) => {
          const isChosen = value === type;
          return (
            <Tappable
              key={value}
              role="radio"
              aria-checked={isChosen}
              onPress={() => setType(value)}
              style={[styles.type, isChosen && styles.chosen]}
            >
              <Icon
                name={icon}
                size={22}
                color={isChosen ? colors.primary : colors.text.secondary}
              />
              <Text style={[styles.typeLabel, isChosen && styles.chosenLabel]}>
                {t(`helpFeedback.feedbackTypes.${value}`)}
              </Text>
            </Tappable>
          );
        })}
      </View>
      <View>
        <TextInput
          aria-label={t('helpFeedback.feedbackTitle')}
          placeholder={t('helpFeedback.feedbackPlaceholder')}
          placeholderTextColor={colors.text.tertiary}
          value={content}
          onChangeText={setContent}
          maxLength={MOST_CHARACTERS}
          multiline
          numberOfLines={5}
          textAlignVertical="top"
          style={styles.text}
        />
        <Text style={styles.length}>{`${content.length}/${MOST_CHARACTERS}`}</Text>
      </View>
      <Screenshots {...props} />
      <Button label={t('helpFeedback.submit')} isBusy={isSubmitting} onPress={onSubmit} />
    </View>
  );
}

/**
 * The text box is five lines high plus its padding above and below: were fontScale(22) to give 22
 * and spacing.md 16, that would be 5 * 22 + 2 * 16 = 142. The lineHeight must use the same scaled
 * value, and the 5 belongs with numberOfLines, or the lines no longer fill the box exactly.
 */
const createStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    form: { gap: spacing.md },
    types: { flexDirection: 'row', gap: spacing.sm },
    type: {
      flex: 1,
      minHeight: 72,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      paddingHorizontal: spacing.xs,
      borderWidth: 1,
      borderColor: colors.surface,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    chosen: { borderColor: colors.primary, backgroundColor: `${colors.primary}12` },
    typeLabel: {
      ...typography.textStyles.small,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    chosenLabel: { fontWeight: typography.fontWeight.medium, color: colors.primary },
    text: {
      height: 5 * fontScale(22) + 2 * spacing.md,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      fontSize: typography.fontSize.sm,
      lineHeight: fontScale(22),
      color: colors.text.primary,
      backgroundColor: colors.surface,
    },
    length: {
      ...typography.textStyles.small,
      marginTop: spacing.xs,
      textAlign: 'right',
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },
  });
