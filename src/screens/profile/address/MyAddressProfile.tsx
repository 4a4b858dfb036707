import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { AddressPage } from '@/screens/shared/address/AddressPage';
import { userService } from '@/services/userService';

const MyAddressProfile = () => {
  const addresses = useLoad(userService.GET_MY_ADDRESS, []);
  useOnReturn(addresses.refresh);
  return <AddressPage title="address.myAddress" stack="myProfile" addresses={addresses} />;
};

export default MyAddressProfile;
