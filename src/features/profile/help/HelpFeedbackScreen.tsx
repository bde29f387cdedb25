/*
 * Sets out three titled groups on a scrolling screen: the questions, the feedback form and a
 * button for writing a mail. The picture picker and the form work on the same state: adding an
 * image opens the picker, the chosen picture goes to handleImageSelected for upload, and its
 * address comes back to the form through images.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CustomImagePicker } from '@/components/pictures/CustomImagePicker';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { config } from '@/config';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createStyles } from '../profileStyles';
import { SettingButton } from '../SettingButton';
import { FAQSection } from './FAQSection';
import { FeedbackForm } from './FeedbackForm';
import { useFeedback } from './useFeedback';

/** Answers to what learners ask, and the ways to ask more. */
export function HelpFeedbackScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  // Called here and not in the form, because the picker outside the form needs the same state.
  const feedback = useFeedback();
  const styles = createStyles(theme);
  // A plain function on purpose: a component defined inside the render would be a new type each
  // time, so its content would be mounted afresh and lose the open question and the focus of the
  // text field.
  const inGroup = (title: string, content: ReactNode) => (
    <View style={styles.group}>
      <Text style={styles.groupTitle}>{title}</Text>
      {content}
    </View>
  );
  // Choosing a picture does not touch showImagePicker, so the picker is hidden only through
  // onClose.
  return (
    <Screen title={t('helpFeedback.title')} scrolls contentStyle={styles.content}>
      {inGroup(t('helpFeedback.faqTitle'), <FAQSection theme={theme} />)}
      {inGroup(
        t('helpFeedback.feedbackTitle'),
        <FeedbackForm
          type={feedback.feedbackType}
          setType={feedback.setFeedbackType}
          content={feedback.feedbackContent}
          setContent={feedback.setFeedbackContent}
          images={feedback.feedbackImages}
          isSubmitting={feedback.isSubmitting}
          uploadingImage={feedback.uploadingImage}
          onAddImage={() => feedback.setShowImagePicker(true)}
          onRemoveImage={feedback.handleRemoveImage}
          onSubmit={feedback.handleSubmitFeedback}
          theme={theme}
        />,
      )}
      {inGroup(
        t('helpFeedback.contactTitle'),
        <SettingButton
          icon="mail-outline"
          title={t('helpFeedback.emailSupport')}
          subtitle={config.feedbackEmail}
          theme={theme}
          styles={styles}
          onPress={feedback.handleContactSupport}
        />,
      )}
      <CustomImagePicker
        visible={feedback.showImagePicker}
        onClose={() => feedback.setShowImagePicker(false)}
        onImageSelected={feedback.handleImageSelected}
      />
    </Screen>
  );
}
