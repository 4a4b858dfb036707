import { Header } from '@/components/Header';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppNavigation } from '@/utils/navigation';
import { Kind } from './Kind';

const { PACKAGE_FAVORITE_DETAILS } = ROUTER_PATH.MYPROFILE_STACK.FAVORITE;

const MyFavoritePackage = () => {
  const { navigate } = useAppNavigation();
  return (
    <Kind
      header={<Header.Default isBack />}
      title="โปรแกรมสุขภาพที่ถูกใจ"
      button={{ title: 'details package', onPress: () => navigate(PACKAGE_FAVORITE_DETAILS) }}
    />
  );
};

export default MyFavoritePackage;
