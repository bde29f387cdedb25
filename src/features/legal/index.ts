import { lazy } from 'react';

export const UserAgreementScreen = lazy(() => import('./UserAgreementScreen'));
export const PrivacyPolicyScreen = lazy(() => import('./PrivacyPolicyScreen'));
