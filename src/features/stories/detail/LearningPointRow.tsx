/*
 * Draws one learning point: a badge for its category, the English, the Chinese and a button to
 * hear it. The row keeps no state; its parent owns the player, passes isPlaying and acts on
 * onListen.
 */
import { View } from 'react-native';

import type { LearningPoint } from '@/api/stories';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import type { Styles } from './styles';

interface Category {
  label: PlainTextKey;
  color: string;
}

/**
 * Also the fallback: a point whose category isn't in the table below gets this label and colour.
 */
const VOCABULARY: Category = { label: 'story.detail.catVocab', color: '#34C759' };
const CATEGORIES: Partial<Record<string, Category>> = {
  expression: { label: 'story.detail.catExpression', color: '#4A90D9' },
  slang: { label: 'story.detail.catSlang', color: '#FF9500' },
};

interface LearningPointRowProps {
  point: LearningPoint;
  isPlaying: boolean;
  onListen(): void;
  styles: Styles;
}

export function LearningPointRow({ point, isPlaying, onListen, styles }: LearningPointRowProps) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  // The badge uses the colour for its text and, with 20 appended as a hex alpha, for its
  // background: 0x20 is 32 of 255, about 13% opaque. Colours of categories must therefore have six
  // hex digits.
  const { label, color } = CATEGORIES[point.category] ?? VOCABULARY;
  return (
    <View style={styles.point}>
      <View style={styles.texts}>
        <Text style={[styles.badge, { color, backgroundColor: `${color}20` }]}>{t(label)}</Text>
        <Text style={styles.english}>{point.english}</Text>
        <Text style={styles.chinese}>{point.chinese}</Text>
      </View>
      <Tappable
        aria-label={point.english}
        aria-pressed={isPlaying}
        onPress={onListen}
        style={styles.speaker}
      >
        <Icon
          name={isPlaying ? 'volume-up' : 'volume-down'}
          size={24}
          color={isPlaying ? colors.primary : colors.text.tertiary}
        />
      </Tappable>
    </View>
  );
}
