import { Icons } from '@/components/icons';
import { MenuList } from '@/components/MenuList/index';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';

const { FAVORITE } = ROUTER_PATH.MYPROFILE_STACK;

const KINDS = [
  { title: 'แพทย์ที่ถูกใจ', route: FAVORITE.DOCTOR_FAVORITE },
  { title: 'แพ็คเกจที่ถูกใจ', route: FAVORITE.PACKAGE_FAVORITE },
  { title: 'บทความที่ถูกใจ', route: FAVORITE.ARTICLE_FAVORITE },
  { title: 'แบบประเมินสุขภาพที่ถูกใจ', route: FAVORITE.FORM_FAVORITE },
] as const;

const MyFavorite = () => {
  const { navigate } = useAppNavigation();
  return (
    <Page>
      <Typography.Heading title="myProfile.myFavorites" color={STYLES.BLACK} />
      <MenuList
        list={KINDS.map(({ title, route }) => ({ title, icon: Icons.Favorite, onPress: () => navigate(route) }))}
      />
    </Page>
  );
};

export default MyFavorite;
