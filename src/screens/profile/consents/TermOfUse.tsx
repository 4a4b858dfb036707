import { Buttons } from '@/components/Buttons';
import { AcceptChoice } from '@/screens/shared/consents/AcceptOrDecline';
import { ConsentDocument } from '@/screens/shared/consents/ConsentDocument';
import { ReadOn } from '@/screens/shared/consents/ReadOn';
import { useReadToEnd } from '@/screens/shared/consents/useReadToEnd';
import { Content } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { useTermOfUse } from './useTermOfUse';

/** The terms of use, to be read to their end and answered anew. Who declines can't stay signed in. */
const TermOfUse = () => {
  const { record, hasFailed, getConsentTerm, accepts, setAccepts, updateConsentTerm } = useTermOfUse();
  const { isRead, scrollProps, documentProps } = useReadToEnd();
  return (
    <Page
      title="myProfile.termsConditions.termsOfService.title"
      of={{ hasFailed, reload: getConsentTerm }}
      isList
      footer={
        <>
          <AcceptChoice accepts={accepts} onChange={setAccepts} disabled={!record} />
          <Buttons.DefaultButton
            title="common.button.confirm"
            disabled={!isRead || accepts === undefined}
            onPress={updateConsentTerm}
          />
        </>
      }
    >
      <Content {...scrollProps} bounces={false}>
        {!!record && <ConsentDocument record={record} textProps={documentProps} />}
      </Content>
      {!!record && !isRead && <ReadOn />}
    </Page>
  );
};

export default TermOfUse;
