/*
 * Draws the top of a profile: picture, name, bio and the two follow counts. The counts can be
 * tapped and report which list was meant; opening it is left to the caller.
 */
import { View } from 'react-native';

import type { UserPublicProfile } from '@/api/community';
import { AvatarPreview } from '@/components/AvatarPreview';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { usePersonName } from '@/components/usePersonName';
import type { UserProfileStyles } from './styles';

interface PersonHeadProps {
  user: UserPublicProfile['user'];
  social: UserPublicProfile['social'];
  /**
   * The two names double as the last part of the follow text keys, so a renamed tab needs a
   * matching text.
   */
  onCountPress(tab: 'following' | 'followers'): void;
  styles: UserProfileStyles;
}

export function PersonHead({ user, social, onCountPress, styles }: PersonHeadProps) {
  const { t } = useI18n();
  // Used in the picture only when there is a nickname; otherwise the picture shows a question mark
  // beside this name.
  const name = usePersonName(user.nickname);
  // The const assertion keeps the names as literals, which onCountPress and the text key need. The
  // order is that on screen: 3 and 12 read as 3 关注 · 12 粉丝, with the dot outside both tap areas.
  const counts = [
    ['following', social.followingCount],
    ['followers', social.followerCount],
  ] as const;
  return (
    <View style={styles.head}>
      <AvatarPreview uri={user.avatar} fallbackText={user.nickname ? name : '?'} size={80} />
      <View style={styles.headTexts}>
        <Text style={styles.name} numberOfLines={2} role="heading">
          {name}
        </Text>
        {user.bio ? (
          <Text style={styles.bio} numberOfLines={2}>
            {user.bio}
          </Text>
        ) : null}
        <View style={styles.counts}>
          {counts.map(([tab, count], index) => (
            <View key={tab} style={styles.countPlace}>
              {index > 0 ? <Text style={styles.count}>{' · '}</Text> : null}
              <Tappable onPress={() => onCountPress(tab)} style={styles.countButton}>
                <Text style={styles.count}>
                  <Text style={styles.figure}>{count}</Text>
                  {` ${t(`follow.${tab}`)}`}
                </Text>
              </Tappable>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}
