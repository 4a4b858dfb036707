import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useText } from '@/lang';
import { HospitalLogos } from '@/screens/shared/forms';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { ConsentSentence } from './ConsentSentence';
import { RenderItemPolicy } from './RenderItemPolicy';
import { useConsentAnswer, useNextPage } from './useConsentAnswer';

/** The marketing consent: each use of the person's data is accepted or declined by itself. */
const MarketingPolicy = () => {
  const { nextPage, isBack } = useParams<'MarketingPolicy'>();
  const { record, answers, hasFailed, load, answer, save } = useConsentAnswer('marketing');
  const goOn = useNextPage(nextPage);
  const { language } = useText();
  const { navigate } = useAppNavigation();
  const isComplete = !!record && answers.every(({ is_approved }) => typeof is_approved === 'boolean');

  const updateConsentTerm = async () => {
    const reply = await save();
    if (reply?.success) goOn();
  };

  return (
    <Page
      // Nobody is kept where there is nothing to answer.
      isBack={isBack !== false || hasFailed}
      title={hasFailed ? 'myProfile.termsConditions.marketingTermsConditions.title' : textOf(record, 'name', language)}
      of={{ hasFailed, reload: load }}
      footer={<Buttons.DefaultButton title="login.buttonConsent" disabled={!isComplete} onPress={updateConsentTerm} />}
    >
      {!!record && (
        <>
          <HospitalLogos />
          <ConsentSentence
            title="myProfile.termsConditions.marketingTermsConditions.acceptData"
            condition="myProfile.termsConditions.marketingTermsConditions.condition"
            document="myProfile.termsConditions.marketingTermsConditions.consentElect"
            following="myProfile.termsConditions.marketingTermsConditions.followingTopics"
            onPress={() => navigate(ROUTER_PATH.MYPROFILE_STACK.MARKETING_POLICY_DETAILS, { marketingPolicy: record })}
          />
          {!!answers.length && (
            <Cards.Default borderRadius={16}>
              {answers.map((item, index) => (
                <RenderItemPolicy
                  key={item.code}
                  item={item}
                  isFirst={!index}
                  toggleCheck={(isApproved) => answer(item.code, isApproved)}
                />
              ))}
            </Cards.Default>
          )}
        </>
      )}
    </Page>
  );
};

export default MarketingPolicy;
