/*
 * Sums up one diary entry: date and score above, then the topic on one line and the answer on two
 * at most.
 */
import { View } from 'react-native';

import type { DiaryEntry } from '@/api';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { STAR_GOLD } from '@/data/colors';
import { useI18n } from '@/i18n';

import type { Styles } from './styles';

/** One day of the diary. */
export function DiaryCard({ entry, styles }: { entry: DiaryEntry; styles: Styles }) {
  const { effectiveLanguage } = useI18n();
  // The score is tested by its type, so a 0 still shows as 0/10 and a missing one leaves out the
  // star. The Chinese topic needs both the zh-CN language and a non-empty translation; otherwise
  // the original topic stands.
  const { eventDate, topic, topicZh, userText, aiScore } = entry;
  return (
    <View style={styles.card}>
      <View style={[styles.line, styles.between]}>
        <Text style={styles.label}>{eventDate}</Text>
        {typeof aiScore === 'number' ? (
          <View style={styles.line}>
            <Icon name="star" size={16} color={STAR_GOLD} />
            <Text style={styles.label}>{`${aiScore}/10`}</Text>
          </View>
        ) : null}
      </View>
      <Text style={styles.title} numberOfLines={1}>
        {(effectiveLanguage === 'zh-CN' && topicZh) || topic}
      </Text>
      <Text style={styles.hint} numberOfLines={2}>
        {userText}
      </Text>
    </View>
  );
}
