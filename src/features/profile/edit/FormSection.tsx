/*
 * Draws the fields of the profile form: nickname, bio, gender and birthday. Values, errors and
 * handlers come from useProfileForm, and an edit goes back through updateFormData with the name of
 * its field. The birthday takes another way: its row only opens BirthdaySheet, whose choices go to
 * handleDateChange and handleDateConfirm. The text fields, the gender options and the birthday row
 * are disabled while isLoading is true.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { BirthdaySheet } from '../birthday/BirthdaySheet';
import { createStyles } from './formStyles';
import { BIO_LENGTH, NICKNAME_INPUT_LENGTH } from './profileChecks';
import { TextField } from './TextField';
import type { ProfileForm } from './useProfileForm';

/**
 * ProfileEditScreen keeps user and handleSave for itself and passes the rest of the form on as it
 * is, together with the theme.
 */
type FormSectionProps = Omit<ProfileForm, 'user' | 'handleSave'> & { theme: Theme };

/** What the learner tells about themselves. */
export function FormSection(props: FormSectionProps) {
  const { formData, validationErrors, isLoading, updateFormData, theme } = props;
  // Whether the sheet is open belongs to the form's state; its onClose only sets this to false and
  // reports no date.
  const { showDatePicker, setShowDatePicker } = props;
  const { t } = useI18n();
  const { colors } = theme;
  // The same styles serve this component and, through field, both text fields. An empty birthday
  // still shows the text from formatDisplayDate, but with the placeholder style added, and the
  // row's label repeats that text so that a screen reader gets field and value together.
  const styles = createStyles(theme);
  const field = { isDisabled: isLoading, theme, styles };
  return (
    <View style={styles.form}>
      <TextField
        {...field}
        label={t('profileEdit.fields.nickname')}
        placeholder={t('profileEdit.fields.nicknamePlaceholder')}
        value={formData.nickname}
        maxLength={NICKNAME_INPUT_LENGTH}
        error={validationErrors.nickname}
        onChange={(value) => updateFormData('nickname', value)}
      />
      <TextField
        {...field}
        label={t('profileEdit.fields.bio')}
        placeholder={t('profileEdit.fields.bioPlaceholder')}
        value={formData.bio}
        maxLength={BIO_LENGTH}
        showsLength
        error={validationErrors.bio}
        onChange={(value) => updateFormData('bio', value)}
      />
      <View style={styles.field}>
        <Text style={styles.label}>{t('profileEdit.fields.gender')}</Text>
        <View style={styles.options} role="radiogroup">
          {props.GENDER_OPTIONS.map(({ value, label }) => {
            // A gender that matches none of the options leaves them all unchecked.
            const isSelected = value === formData.gender;
            return (
              <Tappable
                key={value}
                role="radio"
                aria-checked={isSelected}
                disabled={isLoading}
                onPress={() => updateFormData('gender', value)}
                style={[styles.option, isSelected && styles.selected]}
              >
                <Text style={[styles.optionLabel, isSelected && styles.selectedLabel]}>
                  {t(label)}
                </Text>
              </Tappable>
            );
          })}
        </View>
      </View>
      <View style={styles.field}>
        <Text style={styles.label}>{t('profileEdit.fields.birthday')}</Text>
        <Tappable
          aria-label={`${t('profileEdit.fields.birthday')} ${props.formatDisplayDate(formData.birthday)}`}
          disabled={isLoading}
          onPress={() => setShowDatePicker(true)}
          style={[styles.input, styles.row]}
        >
          <Text style={[styles.rowText, !formData.birthday && styles.placeholder]}>
            {props.formatDisplayDate(formData.birthday)}
          </Text>
          <Icon name={IconNames.right} size={20} color={colors.text.secondary} />
        </Tappable>
      </View>
      <BirthdaySheet
        isOpen={showDatePicker}
        selectedDate={props.selectedDate}
        onDateChange={props.handleDateChange}
        onConfirm={props.handleDateConfirm}
        onClose={() => setShowDatePicker(false)}
      />
    </View>
  );
}
