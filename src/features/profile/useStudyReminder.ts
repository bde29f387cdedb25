/*
 * Loads the reminder settings once and saves each change. A change is shown at once; if saving it
 * throws, the stored settings are read again and replace it.
 */
import { useEffect, useState } from 'react';

import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import {
  getReminderSettings,
  type ReminderSettings,
  setReminderSettings,
} from '@/services/reminders';
import { toast } from '@/stores/toastStore';
import { twoDigits } from '@/twoDigits';

const log = createLog('Profile');

/** The daily reminder as the learner wants it; null until it is known. */
export function useStudyReminder() {
  const { t } = useI18n();
  const [settings, setSettings] = useState<ReminderSettings | null>(null);
  useEffect(() => {
    void getReminderSettings().then(setSettings);
  }, []);

  async function change(next: ReminderSettings) {
    setSettings(next);
    try {
      const isScheduled = await setReminderSettings(next);
      // A reminder that is switched off needs no schedule, so only an enabled one gives the
      // warning.
      if (next.enabled && !isScheduled) toast.warning(t('settings.reminderNotAllowed'));
    } catch (error) {
      log.error('the reminder was not saved:', error);
      toast.error(t('settings.reminderFailed'));
      setSettings(await getReminderSettings());
    }
  }

  return {
    settings,
    // Does nothing before the settings have loaded: each change is a full copy with some fields
    // replaced, so it needs the others.
    setEnabled: (enabled: boolean) => settings && void change({ ...settings, enabled }),
    setTime: (hour: number, minute: number) =>
      settings && void change({ ...settings, hour, minute }),
  };
}

export const formatTime = (hour: number, minute: number) =>
  `${twoDigits(hour)}:${twoDigits(minute)}`;
