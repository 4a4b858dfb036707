import { ConsentDocument } from '@/screens/shared/consents/ConsentDocument';
import { TermsPage } from '@/screens/shared/consents/TermsPage';
import { TelemedicineTerms } from './TelemedicineTerms';
import { useTelemedicineConsent } from './useTelemedicineConsent';

/** The terms that link the account to the telemedicine service. */
const Consent = () => {
  const { term, hasFailed, getConsentTerm, isTelemedicine, onSubmitConsent, decline } = useTelemedicineConsent();
  return (
    <TermsPage
      term={term}
      hasFailed={hasFailed}
      onRetry={getConsentTerm}
      onAccept={onSubmitConsent}
      onDecline={decline}
    >
      {(textProps) =>
        isTelemedicine ? (
          <TelemedicineTerms {...textProps} />
        ) : (
          !!term && <ConsentDocument record={term} textProps={textProps} />
        )
      }
    </TermsPage>
  );
};

export default Consent;
