/*
 * Draws one conversation as a row with picture, role, scenario, level and last message. The texts
 * are derived from the stored session on each render; selection, loading and the handlers come
 * from the list. Outside edit mode the row sits in a SwipeRow that offers deletion, and in edit
 * mode it becomes a checkbox.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, View } from 'react-native';

import { formatListTime } from '@/chat/labels';
import { SwipeRow } from '@/components/draggable';
import { Icon } from '@/components/icons/Icon';
import { CheckBox } from '@/components/lists/CheckBox';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { ChatSessionSummary } from '@/database/conversations';
import { useI18n } from '@/i18n';
import { useScenarios } from '@/stores/appSelectors';
import { useTheme } from '@/theme';

import { getDifficultyLabel } from '../optionLabels';
import { getDisplayRole, getDisplayScenario } from './describeSession';
import type { createStyles } from './styles';

interface SessionItemProps {
  item: ChatSessionSummary;
  isLoading: boolean;
  isEditMode: boolean;
  isSelected: boolean;
  avatarUrl?: string;
  onPress(): void;
  /**
   * SwipeRow supplies closeRow. The row passes it on unused, so the list's delete handler has
   * charge of it.
   */
  onDelete(closeRow: () => void): void;
  styles: ReturnType<typeof createStyles>;
}

/** One conversation of the list. */
export function SessionItem(props: SessionItemProps) {
  const { item, isLoading, isEditMode, isSelected, avatarUrl, onPress, onDelete, styles } = props;
  const { colors } = useTheme().theme;
  const { t, effectiveLanguage: language } = useI18n();
  const { scenarios } = useScenarios();
  const role = getDisplayRole(item, t);
  const scenario = getDisplayScenario(item, { scenarios, language, t });
  // A level without a label is shown by its stored code.
  const level = getDifficultyLabel(item.difficultyLevel, t) ?? item.difficultyLevel;
  // While loading, the row is disabled, so a second press cannot open the conversation again, and
  // a spinner takes the place of the picture. The aria-label joins role and scenario, as in "Mia,
  // 自由对话", and the tests find rows by it. aria-checked stays undefined outside edit mode, where
  // the row is a button and has no checked state.
  const row = (
    <Tappable
      role={isEditMode ? 'checkbox' : 'button'}
      aria-label={`${role}, ${scenario}`}
      aria-checked={isEditMode ? isSelected : undefined}
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={onPress}
      style={[styles.row, isLoading && styles.opening, isSelected && styles.selected]}
    >
      {isEditMode ? <CheckBox isChecked={isSelected} /> : null}
      <View style={styles.picture}>
        {isLoading ? (
          <ActivityIndicator size="small" color={colors.primary} />
        ) : avatarUrl ? (
          <Image source={avatarUrl} style={styles.avatar} contentFit="cover" aria-hidden />
        ) : (
          <Icon name="chat" color={colors.primary} />
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text style={styles.title} numberOfLines={1}>
            {role}
          </Text>
          <Text style={styles.time}>{formatListTime(item.updatedAt || item.createdAt, t)}</Text>
        </View>
        <Text style={styles.scenario} numberOfLines={1}>
          {scenario}
        </Text>
        <Text style={styles.preview} numberOfLines={1}>
          {`${level} · ${item.lastMessage || t('conversationList.noMessages')}`}
        </Text>
      </View>
      {isEditMode ? null : <Icon name="chevron-right" size={20} color={colors.text.tertiary} />}
    </Tappable>
  );
  // Without the SwipeRow a row cannot be swiped away while several are being chosen. Switching the
  // mode changes the outer component, so React mounts the row anew and any state inside it is
  // lost.
  return isEditMode ? (
    row
  ) : (
    <SwipeRow label={t('common.delete')} onAction={onDelete}>
      {row}
    </SwipeRow>
  );
}
