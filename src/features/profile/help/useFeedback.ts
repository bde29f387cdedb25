/*
 * Holds the draft of the feedback and runs its two slow jobs, uploading and sending. A chosen
 * screenshot is compressed and uploaded at once, and only its address is kept; sending then hands
 * over the kind, the trimmed text, the addresses and some data on the device. Each job has its own
 * useOneAtATime, so the draft may change while it is being sent, and clearing it afterwards has to
 * allow for that.
 */
import { useState } from 'react';

import { apiClient, type FeedbackReport } from '@/api';
import { useOneAtATime } from '@/components/useOneAtATime';
import { config } from '@/config';
import { useI18n } from '@/i18n';
import { appInfo } from '@/platform/appInfo/appInfo';
import { files } from '@/platform/files/files';
import { links } from '@/platform/links/links';
import { FeedbackService } from '@/services/feedback';
import { smartCompressImage } from '@/services/pictures';
import { toast } from '@/stores/toastStore';

import { explainFailure } from '../explainFailure';

export type FeedbackType = FeedbackReport['type'];

/**
 * Checked in two places: Screenshots takes the add tile away at this number, and
 * handleImageSelected refuses a further picture.
 */
export const MOST_IMAGES = 5;
export const MOST_CHARACTERS = 500;
/**
 * Applies to the trimmed text, whereas MOST_CHARACTERS limits the text as typed: ten blanks and
 * 'hi' count as 2 here.
 */
const FEWEST_CHARACTERS = 10;

/** Gives the address under which the screenshot can be seen. */
async function uploadImage(uri: string): Promise<string | undefined> {
  const ready = await smartCompressImage(uri);
  // The caller treats undefined as a failed upload and says so in a toast.
  if (!ready) return undefined;
  try {
    const form = await apiClient.createForm({
      file: { uri: ready, type: 'image/jpeg', name: `feedback_${Date.now()}.jpg` },
      folder: 'feedback',
    });
    const { success, data } = await FeedbackService.uploadFeedbackFile(form);
    // A refusal and a missing address both end as undefined; thrown errors pass through to the
    // caller.
    return success ? data?.url : undefined;
  } finally {
    // Only a compressed copy is deleted. If compression gave back the same uri, that is the
    // caller's own file and must stay. Being in finally, this also clears up after a failed
    // upload.
    if (ready !== uri) files.delete(ready);
  }
}

/** What the learner wants to tell the makers of the application. */
export function useFeedback() {
  const { t } = useI18n();
  const [feedbackType, setFeedbackType] = useState<FeedbackType>('bug');
  const [feedbackContent, setFeedbackContent] = useState('');
  const [feedbackImages, setFeedbackImages] = useState<readonly string[]>([]);
  const [showImagePicker, setShowImagePicker] = useState(false);
  const [uploadingImage, uploadOnce] = useOneAtATime();
  const [isSubmitting, submitOnce] = useOneAtATime();

  function handleImageSelected(uri: string) {
    if (feedbackImages.length >= MOST_IMAGES)
      return toast.bottom.error(t('helpFeedback.errors.maxImages'));
    void uploadOnce(async () => {
      const failed = t('helpFeedback.errors.uploadFailed');
      try {
        const url = await uploadImage(uri);
        // Appends to the list as it is now, because pictures may have been removed during the
        // upload.
        if (url) setFeedbackImages((images) => [...images, url]);
        else toast.bottom.error(failed);
      } catch (error) {
        // Asked only whether there is anything to tell; the toast then shows the general text
        // instead of the error's own.
        if (explainFailure(error, failed)) toast.bottom.error(failed);
      }
    });
  }

  function handleSubmitFeedback() {
    const content = feedbackContent.trim();
    if (!content) return toast.bottom.error(t('helpFeedback.errors.contentRequired'));
    if (content.length < FEWEST_CHARACTERS)
      return toast.bottom.error(t('helpFeedback.errors.contentTooShort'));
    // The function keeps the text and pictures as they were at the press, and the clearing after a
    // success compares against these.
    void submitOnce(async () => {
      try {
        const { platform, systemVersion, version: appVersion, deviceModel } = appInfo;
        const { success, error } = await FeedbackService.submitFeedback({
          type: feedbackType,
          content,
          images: feedbackImages.length > 0 ? [...feedbackImages] : undefined,
          deviceInfo: { platform, systemVersion, appVersion, deviceModel },
        });
        // A refusal arrives as a result with success false and leaves the draft as it is; thrown
        // errors are handled in the catch.
        if (!success) return toast.bottom.error(error || t('helpFeedback.submitFailed'));
        toast.bottom.success(t('helpFeedback.submitSuccess'));
        // What was added meanwhile is still to be sent.
        setFeedbackContent((now) => (now === feedbackContent ? '' : now));
        // If a and b were sent and c arrived meanwhile, c alone remains.
        setFeedbackImages((now) => now.filter((image) => !feedbackImages.includes(image)));
      } catch (error) {
        const message = explainFailure(error, t('helpFeedback.submitFailed'));
        if (message) toast.bottom.error(message);
      }
    });
  }

  return {
    feedbackType,
    setFeedbackType,
    feedbackContent,
    setFeedbackContent,
    feedbackImages,
    isSubmitting,
    showImagePicker,
    setShowImagePicker,
    uploadingImage,
    handleImageSelected,
    handleRemoveImage: (position: number) =>
      setFeedbackImages((images) => images.filter((_, index) => index !== position)),
    handleSubmitFeedback,
    handleContactSupport() {
      // Encoded because a blank, & or # in the translated subject would otherwise break up the
      // mail address.
      const subject = encodeURIComponent(t('helpFeedback.emailSubject'));
      links.open(`mailto:${config.feedbackEmail}?subject=${subject}`).catch(() => {}); // No mail program: the address stands there.
    },
  };
}
