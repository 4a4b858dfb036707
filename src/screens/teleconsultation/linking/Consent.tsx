import { TermsPage } from '@/screens/auth/ConSent/TermsPage';
import { ConsentDocument } from '@/screens/profile/consents/ConsentDocument';
import { TelemedicineTerms } from './TelemedicineTerms';
import { useConsent } from './useConsent';

/** The terms that link the account to the telemedicine service. */
const Consent = () => {
  const { term, hasFailed, getConsentTerm, isTelemedicine, onSubmitConsent, decline } = useConsent();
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
