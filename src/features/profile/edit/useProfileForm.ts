/*
 * Holds the draft of the profile while it is edited, and saves it. The draft is copied from the
 * user on the first render, so a later change of the stored user does not overwrite what was
 * typed. A save validates the draft, reduces it to the fields that differ and sends those; success
 * shows a toast and raises a counter, whose effect leaves the screen after a delay.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { CurrentUser, ProfileChanges } from '@/api';
import { type PlainTextKey, useI18n } from '@/i18n';
import { formatDateDisplay } from '@/localDate';
import { useAuth, useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import { formatDay, parseDay, toDate, toDay } from '../birthday/days';
import { explainFailure } from '../explainFailure';
import { checkBio, checkNickname } from './profileChecks';

/** The learner reads that the profile was saved before the screen closes. */
const GOODBYE_MS = 1500;
/**
 * ProfileFormData takes its keys from this list and findChanges compares just these, so a new
 * field has to be entered here to be sent.
 */
const FIELDS = ['nickname', 'bio', 'gender', 'birthday'] as const;

export const GENDER_OPTIONS = [
  { value: 'male', label: 'profileEdit.fields.genderMale' },
  { value: 'female', label: 'profileEdit.fields.genderFemale' },
  { value: 'private', label: 'profileEdit.fields.genderPrivate' },
] as const;

type ProfileFormData = Record<(typeof FIELDS)[number], string>;
type ValidationErrors = Partial<Record<'nickname' | 'bio', PlainTextKey>>;

const toFormData = (user: CurrentUser | null): ProfileFormData => ({
  nickname: user?.nickname || '',
  bio: user?.bio || '',
  gender: user?.gender || 'private',
  birthday: user?.birthday || '',
});

function validateForm({ nickname, bio }: ProfileFormData): ValidationErrors {
  const errors = { nickname: checkNickname(nickname), bio: checkBio(bio) };
  // Drops the null results, so that no keys means a valid form. The nickname 'a' with a short bio
  // leaves one entry, for the nickname.
  return Object.fromEntries(Object.entries(errors).filter(([, error]) => error));
}

/** Only what differs from the stored profile; an emptied text is sent as such, or it would come back. */
function findChanges(formData: ProfileFormData, user: CurrentUser | null): ProfileChanges {
  // A name of blanks becomes '', in step with checkNickname, which lets blank names pass; other
  // names go through as typed.
  const wanted = { ...formData, nickname: formData.nickname.trim() && formData.nickname };
  return Object.fromEntries(
    FIELDS.filter((field) => wanted[field] !== (user?.[field] ?? '')).map((field) => [
      field,
      wanted[field],
    ]),
  );
}

/** The learner's own description of themselves, as it is being changed. */
export function useProfileForm() {
  const { t } = useI18n();
  const navigation = useNavigation();
  const { user, isLoading } = useAuth();
  const [formData, setFormData] = useState(() => toFormData(user));
  const [validationErrors, setValidationErrors] = useState<ValidationErrors>({});
  const [showDatePicker, setShowDatePicker] = useState(false);
  const [selectedDate, setSelectedDate] = useState(() =>
    toDate(parseDay(formData.birthday) ?? { year: 2000, month: 1, day: 1 }),
  );

  // Whoever leaves earlier is not sent back once more.
  const [saves, setSaves] = useState(0);
  // A counter does what a flag could not: a second save within the delay changes it, so the
  // cleanup clears the first timer and the delay starts afresh. Zero means that nothing has been
  // saved yet.
  useEffect(() => {
    if (saves === 0) return;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) navigation.goBack();
    }, GOODBYE_MS);
    return () => clearTimeout(timer);
  }, [saves, navigation]);

  function updateFormData(field: keyof ProfileFormData, value: string) {
    setFormData((data) => ({ ...data, [field]: value }));
    // The message goes as soon as its field is edited; the check itself runs again on the next
    // save.
    setValidationErrors((errors) => ({ ...errors, [field]: undefined }));
  }

  async function handleSave() {
    // Read from the store at the moment of the press, so isLoading and user are current even if
    // the screen has not rendered since they changed.
    const auth = useAuthStore.getState();
    if (auth.isLoading) return;
    const errors = validateForm(formData);
    // Set even when there are no errors, which clears the messages of an earlier attempt.
    setValidationErrors(errors);
    if (Object.keys(errors).length > 0) return;
    const changes = findChanges(formData, auth.user);
    if (Object.keys(changes).length === 0)
      return toast.bottom.error(t('profileEdit.messages.noChanges'));
    try {
      // A failure is noticed only if this rejects; once it resolves, the profile counts as saved.
      await auth.updateProfile(changes);
      toast.bottom.success(t('profileEdit.messages.updateSuccess'));
      setSaves((count) => count + 1);
    } catch (error) {
      const message = explainFailure(error, t('profileEdit.messages.updateFailed'));
      if (message) toast.bottom.error(message);
    }
  }

  return {
    user,
    isLoading,
    formData,
    validationErrors,
    updateFormData,
    showDatePicker,
    setShowDatePicker,
    selectedDate,
    GENDER_OPTIONS,
    formatDisplayDate: (day: string) =>
      day ? formatDateDisplay(day) : t('profileEdit.fields.birthdayPlaceholder'),
    handleDateChange: setSelectedDate,
    // Without an argument the date last given to handleDateChange is taken. A date passed in wins,
    // which spares the caller from waiting for that state to be rendered.
    handleDateConfirm(date = selectedDate) {
      updateFormData('birthday', formatDay(toDay(date)));
      setShowDatePicker(false);
    },
    // Hides the promise from callers, as a failed request is already dealt with inside.
    handleSave: () => void handleSave(),
  };
}

export type ProfileForm = ReturnType<typeof useProfileForm>;
