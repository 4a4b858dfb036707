import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { Buttons } from '@/components/Buttons';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { EDGE } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { ContractCompanyCard } from './ContractCompanyCard';
import { GroupFlatList } from './GroupFlatList';
import { ProfileCard } from './ProfileCard';
import { useLanguageChoice } from './useLanguageChoice';
import { useMyProfileHome } from './useMyProfileHome';

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: EDGE,
    paddingBottom: 8,
  },
  title: { flex: 1 },
  content: { paddingTop: 8 },
});

const MyProfileHome = () => {
  const { name, hasCompanies, menu, refreshing, fetchProfile, logOut } = useMyProfileHome();
  const { isEnglish, choose } = useLanguageChoice();
  const { top } = useSafeAreaInsets();
  return (
    <Page
      picture={
        <Image
          source={require('@/assets/images/mock/BgLineShadow.png')}
          contentFit="fill"
          style={StyleSheet.absoluteFill}
        />
      }
      header={
        <View style={[styles.header, { paddingTop: top + 12 }]}>
          <Typography.Heading rank="page" title="myProfile.myProfile" customStyle={styles.title} />
          <ToggleSwitch.Default width="auto" isToggle={isEnglish} setIsToggle={choose} />
        </View>
      }
      gap={24}
      scroll={{ contentContainerStyle: styles.content }}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={fetchProfile} />}
    >
      <ProfileCard name={name} />
      {hasCompanies && <ContractCompanyCard />}
      {menu.map((group) => (
        <GroupFlatList key={group.header} {...group} />
      ))}
      <Buttons.OutlineButton title="myProfile.logout" onPress={logOut} />
    </Page>
  );
};

export default MyProfileHome;
