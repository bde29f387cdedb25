import { apiClient, type ApiResponse, type FeedbackReport, type UploadedFile } from '@/api';
import { createLog } from '@/log';

import { createLogged } from './createLogged';

const logged = createLogged(createLog('FeedbackService'));

/** What learners report, and the screenshots that go with it. */
export const FeedbackService = {
  uploadFeedbackFile: (form: FormData): Promise<ApiResponse<UploadedFile>> =>
    logged('上传附件失败:', () => apiClient.uploadFile(form)),
  submitFeedback: (report: FeedbackReport): Promise<ApiResponse> =>
    logged('提交反馈失败:', () => apiClient.submitFeedback(report)),
};
