import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import { MenuList } from '@/components/MenuList/index';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useAppNavigation } from '@/utils/navigation';

const { HEALTH_CONSENT, MARKETING_POLICY, TERMS_OF_USE } = ROUTER_PATH.MYPROFILE_STACK;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.GHOST },
  content: { padding: 20 },
});

/** Everything that the person has agreed to, or not. */
const TermAndCondition = () => {
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.page}>
      <Header.Default isBack title="myProfile.termsConditions.title" />
      <ScrollView contentContainerStyle={styles.content}>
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
      </ScrollView>
    </View>
  );
};

export default TermAndCondition;
