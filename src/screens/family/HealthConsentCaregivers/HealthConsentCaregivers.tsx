import { Cards } from '@/components/Cards';
import { useText } from '@/lang';
import { ConsentDocument } from '@/screens/shared/consents/ConsentDocument';
import { ReadOn } from '@/screens/shared/consents/ReadOn';
import { useReadToEnd } from '@/screens/shared/consents/useReadToEnd';
import { Content } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { ConsentAnswer } from './ConsentAnswer';

/** What it means to let a caregiver see one's health records. The patient answers here; a caregiver only reads. */
const HealthConsentCaregivers = () => {
  const { consentFamilyData: record, memberId, onCancel, onConfirmConsent } = useParams<'HealthConsentCaregivers'>();
  const { goBack } = useAppNavigation();
  const { isRead, scrollProps, documentProps } = useReadToEnd();
  const { language } = useText();
  const isReader = memberId !== undefined && memberId !== null && memberId !== '';
  const code = record?.codes?.[0];
  return (
    <Page
      title={textOf(record, 'name', language)}
      instead={!record && <Cards.NotFound textLine1="common.notFoundData" />}
      isList
      footer={
        !!record &&
        !isReader && (
          <ConsentAnswer
            code={code}
            isRead={isRead}
            onAnswer={(isApproved) => (isApproved ? onConfirmConsent?.(true, goBack) : onCancel?.(false, goBack))}
          />
        )
      }
    >
      <Content {...scrollProps} bounces={false}>
        <ConsentDocument record={record ?? undefined} textProps={documentProps} />
      </Content>
      {!isReader && !isRead && !code?.created_at && <ReadOn />}
    </Page>
  );
};

export default HealthConsentCaregivers;
