/*
 * Draws the public page of one person, which may also be one's own. useUserProfile supplies a
 * loader and the handlers; the loader goes to Screen, whose child function receives the loaded
 * user, stats, showcase and social. Whose page it is decides between an edit button and a follow
 * button. One styles object, made from the current theme, is handed down to the head and the
 * showcase.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Figures } from '@/components/Figures';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { UserId } from '@/ids';
import type { AppScreens } from '@/navigation/screens';
import { useTheme } from '@/theme';

import { FollowButton } from '../FollowButton';
import { PersonHead } from './PersonHead';
import { Showcase } from './Showcase';
import { createStyles } from './styles';
import { useUserProfile } from './useUserProfile';

/** What a learner shows of themselves, and the way to follow them. */
export function UserProfileScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { params } = useRoute<RouteProp<AppScreens, 'UserProfile'>>();
  // The fallback is applied before String(), so a missing id does not turn into the text
  // "undefined". The cast to UserId only satisfies the type checker and tests nothing at run time.
  const controller = useUserProfile(String(params?.userId ?? '') as UserId);
  // The child function takes the profile data from its argument, but ownership, follow status and
  // the busy flag from the controller. Both agree because the hook derives its status from the
  // same loader that it returns. A showcase without slots is left out altogether.
  return (
    <Screen
      title={t('userProfile.title')}
      loader={controller.loader}
      empty={null}
      scrolls
      contentStyle={styles.content}
    >
      {({ user, stats, showcase, social }) => (
        <>
          <PersonHead
            user={user}
            social={social}
            onCountPress={controller.handleCountPress}
            styles={styles}
          />
          {controller.isOwnProfile ? (
            <Button
              look="secondary"
              size="small"
              icon="edit"
              label={t('userProfile.editProfile')}
              onPress={controller.handleEditPress}
            />
          ) : (
            <FollowButton
              hasIcon
              status={controller.followStatus}
              isBusy={controller.followLoading}
              onPress={controller.toggleFollow}
            />
          )}
          <View style={styles.section}>
            <Text style={styles.sectionTitle} role="heading">
              {t('userProfile.statsTitle')}
            </Text>
            <LinearGradient colors={theme.colors.gradient.primarySoft} style={styles.stats}>
              <Figures
                figures={[
                  [stats.totalLearned, t('userProfile.stats.learned')],
                  [stats.totalMastered, t('userProfile.stats.mastered')],
                  [stats.streakDays, t('userProfile.stats.streak')],
                  [`Lv.${stats.level}`, `${stats.xp} XP`],
                ]}
              />
            </LinearGradient>
          </View>
          {showcase.length > 0 ? <Showcase slots={showcase} styles={styles} /> : null}
        </>
      )}
    </Screen>
  );
}
