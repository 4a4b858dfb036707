import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { Image } from 'expo-image';
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { Buttons } from '@/components/Buttons';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { ContractCompanyCard } from './ContractCompanyCard';
import { GroupFlatList } from './GroupFlatList';
import { ProfileCard } from './ProfileCard';
import { useLanguageChoice } from './useLanguageChoice';
import { useMyProfileHome } from './useMyProfileHome';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: EDGE,
    paddingBottom: 8,
  },
  title: { flex: 1 },
  scroll: { flex: 1 },
  content: { paddingHorizontal: EDGE, paddingTop: 8, gap: 24 },
});

const MyProfileHome = () => {
  const { name, hasCompanies, menu, refreshing, fetchProfile, logOut } = useMyProfileHome();
  const { isEnglish, choose } = useLanguageChoice();
  const { top } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  return (
    <View style={styles.page}>
      <Image
        source={require('@/assets/images/mock/BgLineShadow.png')}
        contentFit="fill"
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.header, { paddingTop: top + 12 }]}>
        <Typography.Heading rank="page" title="myProfile.myProfile" customStyle={styles.title} />
        <ToggleSwitch.Default width="auto" isToggle={isEnglish} setIsToggle={choose} />
      </View>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingBottom: tabBar + 24 }]}
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={fetchProfile} />}
      >
        <ProfileCard name={name} />
        {hasCompanies && <ContractCompanyCard />}
        {menu.map((group) => (
          <GroupFlatList key={group.header} {...group} />
        ))}
        <Buttons.OutlineButton title="myProfile.logout" onPress={logOut} />
      </ScrollView>
    </View>
  );
};

export default MyProfileHome;
