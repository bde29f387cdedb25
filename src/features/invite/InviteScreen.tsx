/*
 * Shows the learner's own invitation code, the totals, a field for another person's code and the
 * list of those invited. `useInvite` holds the state and the actions, while `Screen` takes the
 * loader and passes the loaded data to the function inside it. Each part copes with its own gap:
 * an empty code disables copying and sharing, null totals are left out, and an empty list gives
 * way to a line of text. The button and the keyboard's submit key lead to the same handler.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Figures } from '@/components/Figures';
import { ListRow, RowPanel } from '@/components/ListRow';
import { Screen } from '@/components/Screen';
import { Text, TextInput } from '@/components/text';
import { useI18n } from '@/i18n';
import { formatDateDisplay } from '@/localDate';
import { useTheme } from '@/theme';

import { createStyles } from './styles';
import { useInvite } from './useInvite';

/**
 * The most characters the field accepts, not a length that is demanded: `canApply` asks only for
 * something other than spaces, so a code of three characters can be sent and is left to the server
 * to judge.
 */
const CODE_LENGTH = 6;

/** The learner's own code to pass on, the field for somebody else's, and who has come. */
export function InviteScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // `input` stays outside the loaded data, so what is being typed doesn't depend on a reload. The
  // remaining actions and flags are gathered in `view`. The code shown comes from the loader's
  // data, and the handlers read it from the same loader, so what is copied is what is on the
  // screen.
  const { loader, input, ...view } = useInvite();
  return (
    <Screen title={t('invite.title')} loader={loader} empty={null} scrolls>
      {({ code, stats, records }) => (
        <>
          <View style={styles.card}>
            <Text style={styles.label}>{t('invite.myCode')}</Text>
            <Text style={styles.code} selectable>
              {code}
            </Text>
            <View style={styles.row}>
              <Button
                look="secondary"
                icon="content-copy"
                label={t('invite.copy')}
                isDisabled={!code}
                onPress={view.handleCopyCode}
                style={styles.grow}
              />
              <Button
                icon="share"
                label={t('invite.share')}
                isDisabled={!code}
                onPress={view.handleShare}
                style={styles.grow}
              />
            </View>
          </View>
          {stats ? (
            <Figures
              isPanel
              figures={[
                [stats.totalInvited, t('invite.totalInvited')],
                [stats.totalXpEarned, t('invite.xpEarned')],
              ]}
            />
          ) : null}
          <Text style={styles.sectionTitle} role="heading">
            {t('invite.enterCode')}
          </Text>
          <View style={styles.row}>
            <TextInput
              value={input}
              onChangeText={view.setInput}
              placeholder={t('invite.codePlaceholder')}
              placeholderTextColor={theme.colors.text.tertiary}
              aria-label={t('invite.enterCode')}
              maxLength={CODE_LENGTH}
              autoCapitalize="characters"
              autoCorrect={false}
              onSubmitEditing={view.handleApplyCode}
              style={[styles.grow, styles.input]}
            />
            <Button
              label={t('invite.apply')}
              isBusy={view.isApplying}
              isDisabled={!view.canApply}
              onPress={view.handleApplyCode}
            />
          </View>
          <Text style={styles.sectionTitle} role="heading">
            {t('invite.records')}
          </Text>
          {records.length === 0 ? (
            <Text style={styles.label}>{t('invite.noRecords')}</Text>
          ) : (
            <RowPanel>
              {records.map(({ id, invitee, createdAt, rewardGranted }) => (
                <ListRow
                  key={id}
                  icon="person"
                  title={invitee.nickname || t('invite.anonymous')}
                  text={formatDateDisplay(createdAt)}
                  value={rewardGranted ? '+100 XP' : undefined}
                />
              ))}
            </RowPanel>
          )}
        </>
      )}
    </Screen>
  );
}
