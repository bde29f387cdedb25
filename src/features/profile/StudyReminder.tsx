/*
 * Shows the switch for the daily reminder and, while it is on, a row with the time that opens
 * TimeDialog. The stored settings and their setters come from useStudyReminder, and both the
 * switch and the dialog write through those setters. The only state kept here is whether the
 * dialog is mounted.
 */
import { useState } from 'react';

import { RowPanel } from '@/components/ListRow';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { Toggle } from '@/components/Toggle';
import type { Translate } from '@/i18n';
import type { Theme } from '@/theme';

import type { ProfileStyles } from './profileStyles';
import { SettingCard } from './SettingCard';
import { TimeDialog } from './TimeDialog';
import { formatTime, useStudyReminder } from './useStudyReminder';

/** Whether and when the learner is reminded every day. */
export function StudyReminder(props: { t: Translate; theme: Theme; styles: ProfileStyles }) {
  const { t, styles } = props;
  const { settings, setEnabled, setTime } = useStudyReminder();
  // Turned off by onClosed and not by the choice itself, so the dialog stays mounted until it
  // reports that it has gone. Each opening mounts a new one, whose wheels start at the time then
  // stored.
  const [isChoosing, setIsChoosing] = useState(false);
  // Until the settings are known nothing is drawn, so the switch does not show a position that may
  // turn out wrong.
  if (!settings) return null;
  const { enabled, hour, minute } = settings;
  const title = t('settings.studyReminder');
  const timeTitle = t('settings.reminderAt');
  // Shown at the right end of the row and also added to its aria-label, since that label takes the
  // place of the text inside.
  const time = formatTime(hour, minute);
  return (
    <RowPanel>
      <SettingCard
        {...props}
        icon="notifications"
        title={title}
        subtitle={t('settings.studyReminderDesc')}
      >
        <Toggle value={enabled} onChange={setEnabled} accessibilityLabel={title} />
      </SettingCard>
      {enabled ? (
        <Tappable aria-label={`${timeTitle} ${time}`} onPress={() => setIsChoosing(true)}>
          <SettingCard {...props} icon="schedule" title={timeTitle}>
            <Text style={styles.time}>{time}</Text>
          </SettingCard>
        </Tappable>
      ) : null}
      {isChoosing ? (
        <TimeDialog
          title={timeTitle}
          hour={hour}
          minute={minute}
          onChoose={setTime}
          onClosed={() => setIsChoosing(false)}
        />
      ) : null}
    </RowPanel>
  );
}
