import { lazyView } from '@/components/lazyView';

export const UserAgreementScreen = lazyView(() => import('./UserAgreementScreen'));
export const PrivacyPolicyScreen = lazyView(() => import('./PrivacyPolicyScreen'));
