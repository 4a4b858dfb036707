import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { HospitalLogos } from '@/screens/shared/forms';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { ConsentSentence } from './ConsentSentence';
import { RenderItemPolicy } from './RenderItemPolicy';
import { useConsentAnswer, useNextPage } from './useConsentAnswer';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  scroll: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: EDGE, paddingTop: 16, paddingBottom: 50, gap: 16 },
  failed: { flex: 1, justifyContent: 'center' },
});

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
    <View style={styles.page}>
      <Header.Default
        // Nobody is kept where there is nothing to answer.
        isBack={isBack !== false || hasFailed}
        title={
          hasFailed ? 'myProfile.termsConditions.marketingTermsConditions.title' : textOf(record, 'name', language)
        }
      />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {hasFailed && (
          <View style={styles.failed}>
            <LoadFailed onRetry={load} />
          </View>
        )}
        {!!record && (
          <>
            <HospitalLogos />
            <ConsentSentence
              title="myProfile.termsConditions.marketingTermsConditions.acceptData"
              condition="myProfile.termsConditions.marketingTermsConditions.condition"
              document="myProfile.termsConditions.marketingTermsConditions.consentElect"
              following="myProfile.termsConditions.marketingTermsConditions.followingTopics"
              onPress={() =>
                navigate(ROUTER_PATH.MYPROFILE_STACK.MARKETING_POLICY_DETAILS, { marketingPolicy: record })
              }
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
      </ScrollView>
      <BottomBar>
        <Buttons.DefaultButton title="login.buttonConsent" disabled={!isComplete} onPress={updateConsentTerm} />
      </BottomBar>
    </View>
  );
};

export default MarketingPolicy;
