/** The screens behind the tab; they are fetched together, when the first one opens. */
export { AccountSecurityScreen } from './security/AccountSecurityScreen';
export { AppSettingsScreen } from './settings/AppSettingsScreen';
export { BindPhoneScreen } from './security/BindPhoneScreen';
export { ProfileEditScreen } from './edit/ProfileEditScreen';
export { HelpFeedbackScreen } from './help/HelpFeedbackScreen';
