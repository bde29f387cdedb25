/*
 * Draws the account tab from what useProfile supplies: the user, the grouped settings, the state
 * of the version check and the handlers. Each settings row hands its action back to
 * handleSettingPress, so the screen does not decide where a row leads. StudyReminder looks after
 * its own settings and is given only the translator, theme and styles.
 */
import { ActivityIndicator, View } from 'react-native';

import { AvatarPreview } from '@/components/AvatarPreview';
import { RowPanel } from '@/components/ListRow';
import { Screen } from '@/components/Screen';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useLearnerName } from '@/components/useLearnerName';

import { createStyles } from './profileStyles';
import { SettingButton } from './SettingButton';
import { StudyReminder } from './StudyReminder';
import { useProfile } from './useProfile';

/** The last tab: who is signed in, and the way to everything about the account. */
export function ProfileScreen() {
  const profile = useProfile();
  const { theme, t, user, appVersion, isCheckingVersion } = profile;
  const name = useLearnerName(user);
  const styles = createStyles(theme);
  // Stands after the hooks on purpose: React needs the same hooks in the same order on each
  // render, also when the user disappears on signing out.
  if (!user) return null;
  // Also serves as the aria-label of the version row, which keeps its name while the spinner
  // replaces the visible text.
  const version = t('profile.versionLabel', { version: appVersion });
  // A missing name or phone is spelled out, whereas a missing bio simply leaves no line. The
  // groups are keyed by titleKey and their rows by action, so titles must differ between groups
  // and actions within one. A setting without a subtitle skips translation and passes the empty
  // value on. The version row is disabled during a check, which keeps further taps from starting
  // another.
  return (
    <Screen isTab scrolls contentStyle={styles.content}>
      <View style={styles.user}>
        <AvatarPreview uri={user.avatar} fallbackText={name} size={80} />
        <View style={styles.userTexts}>
          <Text style={styles.name} numberOfLines={2} role="heading">
            {name || t('profile.noNickname')}
          </Text>
          {user.bio ? (
            <Text style={styles.detail} numberOfLines={2}>
              {user.bio}
            </Text>
          ) : null}
          {user.phone ? null : <Text style={styles.detail}>{t('profile.noPhone')}</Text>}
        </View>
      </View>
      {profile.settingsGroups.map(({ titleKey, items }) => (
        <View key={titleKey} style={styles.group}>
          <Text style={styles.groupTitle}>{t(titleKey)}</Text>
          <RowPanel>
            {items.map(({ icon, title, subtitle, action }) => (
              <SettingButton
                key={action}
                icon={icon}
                title={t(title)}
                subtitle={subtitle && t(subtitle)}
                theme={theme}
                styles={styles}
                onPress={() => profile.handleSettingPress(action)}
              />
            ))}
          </RowPanel>
        </View>
      ))}
      <RowPanel>
        <SettingButton
          icon="account-circle"
          title={t('userProfile.title')}
          theme={theme}
          styles={styles}
          onPress={profile.handlePublicProfilePress}
        />
      </RowPanel>
      <StudyReminder t={t} theme={theme} styles={styles} />
      <Tappable onPress={profile.handleLogout} style={styles.logout}>
        <Text style={styles.logoutLabel}>{t('profile.logout')}</Text>
      </Tappable>
      <Tappable
        aria-label={version}
        aria-busy={isCheckingVersion}
        disabled={isCheckingVersion}
        onPress={profile.handleVersionPress}
        style={styles.version}
      >
        {isCheckingVersion ? (
          <ActivityIndicator size="small" color={theme.colors.text.tertiary} />
        ) : (
          <Text style={styles.versionText}>{version}</Text>
        )}
      </Tappable>
    </Screen>
  );
}
