import { Icons } from '@/components/icons';
import { MenuList } from '@/components/MenuList/index';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';

const { HEALTH_CONSENT, MARKETING_POLICY, TERMS_OF_USE } = ROUTER_PATH.MYPROFILE_STACK;

/** Everything that the person has agreed to, or not. */
const TermAndCondition = () => {
  const { navigate } = useAppNavigation();
  return (
    <Page title="myProfile.termsConditions.title" ground={STYLES.WHITE.GHOST}>
      <MenuList
        list={[
          {
            title: 'myProfile.termsConditions.menu.termsOfService',
            icon: Icons.ConditionSetting,
            onPress: () => navigate(TERMS_OF_USE, { nextPage: '' }),
          },
          {
            title: 'myProfile.termsConditions.menu.healthPermission',
            icon: Icons.HealthSetting,
            onPress: () => navigate(HEALTH_CONSENT, { nextPage: '' }),
          },
          {
            title: 'myProfile.termsConditions.menu.marketingTermsConditions',
            icon: Icons.MarketingSetting,
            onPress: () => navigate(MARKETING_POLICY, { nextPage: null }),
          },
        ]}
      />
    </Page>
  );
};

export default TermAndCondition;
