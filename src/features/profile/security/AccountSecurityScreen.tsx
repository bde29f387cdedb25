/*
 * Shows whether a phone number and WeChat are bound to the account, and offers to bind what is
 * not. The session's user decides: a bound one becomes a BoundCard, an unbound one a
 * SettingButton. The phone has a screen of its own for this, while WeChat is bound from here
 * through useBindWechat. A row changes its form once useAuth gives a changed user.
 */
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, View } from 'react-native';

import { RowPanel } from '@/components/ListRow';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import { useAuth } from '@/session';
import { useTheme } from '@/theme';

import { createStyles } from '../profileStyles';
import { SettingButton } from '../SettingButton';
import { BoundCard } from './BoundCard';
import { maskPhone } from './maskPhone';
import { useBindWechat } from './useBindWechat';

/** The ways of signing in to the account, and those that can still be added. */
export function AccountSecurityScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const { user } = useAuth();
  const navigation = useNavigation<AppNavigation>();
  const { isBinding, handleBindWechat } = useBindWechat();
  // Has to stay below the hooks, since React needs the same ones in the same order on every
  // render. Without a user nothing is drawn.
  if (!user) return null;
  const styles = createStyles(theme);
  // What the bound and unbound forms of a row have in common, so that the icon stays the same when
  // the state changes. Without as const the icon's name would widen to string.
  const phone = { theme, styles, icon: 'phone' as const };
  const wechat = {
    theme,
    styles,
    icon: 'wechat' as const,
    color: theme.colors.social.wechat,
  };
  // The WeChat row goes by hasWechat and not by the nickname, so an account without a nickname
  // still counts as bound and shows a general text as its title. While binding is under way, its
  // button is disabled and a spinner is passed in as its child.
  return (
    <Screen title={t('accountSecurity.title')} scrolls contentStyle={styles.content}>
      <View style={styles.group}>
        <Text style={styles.groupTitle}>{t('accountSecurity.sections.bindAccount')}</Text>
        <RowPanel>
          {' '}
          {user.phone ? (
            <BoundCard
              {...phone}
              title={maskPhone(user.phone)}
              status={t('accountSecurity.bindPhone.boundStatus')}
            />
          ) : (
            <SettingButton
              {...phone}
              title={t('accountSecurity.bindPhone.title')}
              subtitle={t('accountSecurity.bindPhone.unbound')}
              onPress={() => navigation.navigate('BindPhone')}
            />
          )}
          {user.hasWechat ? (
            <BoundCard
              {...wechat}
              avatar={user.wechatAvatar}
              title={user.wechatNickname || t('accountSecurity.bindWechat.bound')}
              status={t('accountSecurity.bindWechat.boundStatus')}
            />
          ) : (
            <SettingButton
              {...wechat}
              title={t('accountSecurity.bindWechat.title')}
              subtitle={t('accountSecurity.bindWechat.unbound')}
              isDisabled={isBinding}
              onPress={handleBindWechat}
            >
              {isBinding ? (
                <ActivityIndicator size="small" color={theme.colors.primary} />
              ) : undefined}
            </SettingButton>
          )}
        </RowPanel>{' '}
      </View>
    </Screen>
  );
}
