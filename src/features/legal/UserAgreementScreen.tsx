import { LegalDocument } from './LegalDocument';
import { userAgreement } from './userAgreement';

const UserAgreementScreen = ({ onBack }: { onBack(): void }) => (
  <LegalDocument texts={userAgreement} onBack={onBack} />
);
export default UserAgreementScreen;
