import { useState } from 'react';
import { Pressable, View } from 'react-native';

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
  const [isChoosing, setIsChoosing] = useState(false);
  if (!settings) return null;
  const { enabled, hour, minute } = settings;
  const title = t('settings.studyReminder');
  const timeTitle = t('settings.reminderAt');
  const time = formatTime(hour, minute);
  return (
    <View style={styles.group}>
      <SettingCard
        {...props}
        icon="notifications"
        title={title}
        subtitle={t('settings.studyReminderDesc')}
      >
        <Toggle value={enabled} onChange={setEnabled} accessibilityLabel={title} />
      </SettingCard>
      {enabled ? (
        <Pressable
          role="button"
          aria-label={`${timeTitle} ${time}`}
          onPress={() => setIsChoosing(true)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <SettingCard {...props} icon="schedule" title={timeTitle}>
            <Text style={styles.time}>{time}</Text>
          </SettingCard>
        </Pressable>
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
    </View>
  );
}
