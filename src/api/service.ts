import { ENDPOINTS } from './endpoints';
import { FORM_OPTIONS } from './form';
import type { ApiResponse, Http } from './http';

export interface DailyGreeting {
  greetings: { 'zh-CN': string; 'en-US': string };
}

/** The profile reads `cdnUrl`, the feedback form `url`. */
export interface UploadedFile {
  cdnUrl: string;
  url: string;
}

export interface FeedbackReport {
  type: 'bug' | 'feature' | 'other';
  content: string;
  /** Locations of uploaded pictures; missing when there are none. */
  images?: string[];
  deviceInfo: {
    platform: string;
    systemVersion: string;
    appVersion: string;
    deviceModel: string;
  };
}

export interface VersionInfo {
  updateType: 'none' | 'optional' | 'forced';
  latestVersion: string;
  currentVersion: string;
  releaseNotes: string;
  iosUrl: string;
  androidUrl: string;
  features?: { enableMultiLogin?: boolean; enablePasswordReset?: boolean };
}

/** The application's dealings with its operator. */
export const serviceMethods = (http: Http) => ({
  getDailyGreeting: () => http.get<ApiResponse<DailyGreeting>>(ENDPOINTS.GREETING_DAILY),
  /** The form comes from `createForm`: "file" and "folder" ("avatars" or "feedback"). */
  uploadFile: (form: FormData) =>
    http.post<ApiResponse<UploadedFile>>(ENDPOINTS.UPLOAD_SINGLE, form, FORM_OPTIONS),
  submitFeedback: (report: FeedbackReport) => http.post<ApiResponse>(ENDPOINTS.FEEDBACK, report),
  checkVersion: () => http.get<ApiResponse<VersionInfo>>(ENDPOINTS.VERSION_CHECK),
});
