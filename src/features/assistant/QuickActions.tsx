/*
 * Offers a sideways scrolling row of ready-made questions for the assistant. Pressing a chip
 * passes only its type to `onAction`; the label on it is display text and isn't what gets sent
 * from here.
 */
import { ScrollView, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import type { QUICK_ACTION_PROMPTS } from '@/stores/assistantStore';
import { useTheme } from '@/theme';

import type { createStyles } from './styles';

interface QuickAction {
  /**
   * Bound to the keys of the store's prompt table, so a chip without a prompt there doesn't
   * compile.
   */
  type: keyof typeof QUICK_ACTION_PROMPTS;
  labelKey: PlainTextKey;
  icon: IconName;
}

/**
 * Drawn in this order. The type is also the React key, so it may stand here only once.
 */
const ACTIONS: readonly QuickAction[] = [
  { type: 'daily_summary', labelKey: 'assistant.quickActions.dailySummary', icon: 'history' },
  { type: 'review_remind', labelKey: 'assistant.quickActions.reviewRemind', icon: 'refresh' },
  { type: 'weak_analysis', labelKey: 'assistant.quickActions.weakAnalysis', icon: 'search' },
  { type: 'study_advice', labelKey: 'assistant.quickActions.studyAdvice', icon: 'lightbulb' },
  { type: 'encourage', labelKey: 'assistant.quickActions.encourage', icon: 'star' },
];

interface QuickActionsProps {
  onAction(type: string): Promise<void>;
  disabled: boolean;
  styles: ReturnType<typeof createStyles>;
}

/** Questions that need no typing. */
export function QuickActions({ onAction, disabled, styles }: QuickActionsProps) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  // The outer `View` holds the scroll view to the height of its chips, as it would otherwise grow
  // into free space of the column. `handled` lets a chip react to the first tap while the keyboard
  // is open. A chip is at least 34 high, and the slop of 6 on both sides makes that 46 to the
  // touch.
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {ACTIONS.map(({ type, labelKey, icon }) => (
          <Tappable
            key={type}
            disabled={disabled}
            onPress={() => void onAction(type)}
            hitSlop={6}
            style={[styles.chip, disabled && styles.disabled]}
          >
            <Icon name={icon} size={16} color={colors.primary} />
            <Text style={styles.chipText}>{t(labelKey)}</Text>
          </Tappable>
        ))}
      </ScrollView>
    </View>
  );
}
