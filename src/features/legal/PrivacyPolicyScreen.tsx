import { LegalDocument } from './LegalDocument';
import { privacyPolicy } from './privacyPolicy';

const PrivacyPolicyScreen = ({ onBack }: { onBack(): void }) => (
  <LegalDocument texts={privacyPolicy} onBack={onBack} />
);
export default PrivacyPolicyScreen;
