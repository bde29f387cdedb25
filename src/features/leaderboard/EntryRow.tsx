/*
 * Draws one person's row in the ranking: place, avatar, name and value with its unit. Styles come
 * from the caller, and a tap passes on the user's id. Being the learner changes the row's look and
 * adds a note to the name, while a medal colours the place and sets off the value, so the two can
 * occur together.
 */
import { View } from 'react-native';

import type { LeaderboardEntry } from '@/api/engagement';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { MEDAL_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import type { LeaderboardStyles } from './styles';

interface EntryRowProps {
  entry: LeaderboardEntry;
  unit: string;
  isMe: boolean;
  onOpen(userId: string): void;
  styles: LeaderboardStyles;
}

export function EntryRow({ entry, unit, isMe, onOpen, styles }: EntryRowProps) {
  const { userId, rank, nickname, value } = entry;
  const { t } = useI18n();
  const { onBright, text } = useTheme().theme.colors;
  // Ranks start at 1 and the array at 0, so rank 1 takes the first colour. Past the end this is
  // undefined, and the medal styles drop out.
  const medal = MEDAL_COLORS[rank - 1];
  const name = nickname || t('leaderboard.anonymous');
  return (
    <Tappable
      onPress={() => onOpen(userId)}
      style={[styles.entry, isMe ? styles.myEntry : styles.othersEntry]}
    >
      <View style={[styles.place, medal && { backgroundColor: medal }]}>
        <Text style={[styles.placeText, medal && { color: onBright }]} maxFontSizeMultiplier={1.2}>
          {rank}
        </Text>
      </View>
      <View style={styles.avatar}>
        <Icon name="person" size={20} color={text.tertiary} />
      </View>
      <Text style={[styles.name, isMe && styles.myName]} numberOfLines={1}>
        {isMe ? `${name} (${t('leaderboard.me')})` : name}
      </Text>
      <Text style={[styles.value, medal && styles.bestValue]}>{`${value} ${unit}`}</Text>
    </Tappable>
  );
}
