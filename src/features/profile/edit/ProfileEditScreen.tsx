/*
 * Joins the avatar and the form on one screen with a save button below. The two are independent:
 * the picture goes to the profile as soon as it is uploaded, while saving the fields is left to
 * handleSave.
 */
import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { AvatarSection } from '../avatar/AvatarSection';
import { useAvatarUpload } from '../avatar/useAvatarUpload';
import { FormSection } from './FormSection';
import { useProfileForm } from './useProfileForm';

/** How the learner appears to others. */
export function ProfileEditScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const { user, handleSave, ...form } = useProfileForm();
  const avatar = useAvatarUpload();
  // Must stay below the hooks, which React needs to be called in the same order on each render.
  if (!user) return null;
  const { isLoading } = form;
  return (
    <Screen
      title={t('screen.profileEdit')}
      scrolls
      footer={
        <Button
          label={t(isLoading ? 'profileEdit.actions.saving' : 'profileEdit.actions.save')}
          isDisabled={isLoading}
          onPress={handleSave}
        />
      }
    >
      <AvatarSection user={user} {...avatar} />
      <FormSection {...form} theme={theme} />
    </Screen>
  );
}
