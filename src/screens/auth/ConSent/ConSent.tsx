import { ConsentDocument } from '@/screens/shared/consents/ConsentDocument';
import { TermsPage } from '@/screens/shared/consents/TermsPage';
import { useConSent } from './useConSent';

/** The terms of use, to be read to their end and answered. */
const ConSent = () => {
  const { term, hasFailed, getConsentTerm, onSubmitConsent, decline } = useConSent();
  return (
    <TermsPage
      term={term}
      hasFailed={hasFailed}
      onRetry={getConsentTerm}
      onAccept={onSubmitConsent}
      onDecline={decline}
    >
      {(textProps) => !!term && <ConsentDocument record={term} textProps={textProps} />}
    </TermsPage>
  );
};

export default ConSent;
