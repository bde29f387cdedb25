/*
 * Shows achievements as small tiles with an icon and a name, coloured by rarity. Slots appear in
 * the order given, and each slotIndex must be unique because it is the row key.
 */
import { View } from 'react-native';

import type { ShowcaseSlot } from '@/api/community';
import { Icon, toIconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { getRarityColor } from './getRarityColor';
import type { UserProfileStyles } from './styles';

interface ShowcaseProps {
  slots: readonly ShowcaseSlot[];
  styles: UserProfileStyles;
}

/** The achievements somebody is proud of. */
export function Showcase({ slots, styles }: ShowcaseProps) {
  // Translates the heading only: an achievement shows its zh-CN name, or its id where that is
  // missing or empty.
  const { t } = useI18n();
  return (
    <View style={styles.section}>
      <Text style={styles.sectionTitle} role="heading">
        {t('userProfile.showcase')}
      </Text>
      <View style={styles.slots}>
        {slots.map(({ slotIndex, achievementId, icon, rarity, name }) => {
          // The tile background appends 20 to this colour as hexadecimal alpha, 32 of 255 or about
          // 13 percent, so the colour must have the form #rrggbb.
          const color = getRarityColor(rarity);
          return (
            <View key={slotIndex} style={styles.slot}>
              <View style={[styles.tile, { backgroundColor: `${color}20` }]}>
                <Icon name={toIconName(icon, 'emoji-events')} size={24} color={color} />
              </View>
              <Text style={styles.slotName} numberOfLines={1}>
                {name?.['zh-CN'] || achievementId}
              </Text>
            </View>
          );
        })}
      </View>
    </View>
  );
}
