import { Icons } from '@/components/icons';
import type { MenuEntry } from '@/components/MenuList/index';
import type { RouteName } from '@/constants/routeNames';
import { ROUTER_PATH } from '@/constants/routerPath';

const { MYPROFILE_STACK } = ROUTER_PATH;

export interface ProfileMenuItem extends MenuEntry {
  /** The app's own builds show only these; the telemedicine brand shows all. */
  enable: boolean;
}

interface ProfileMenuGroup {
  header: string;
  list: ProfileMenuItem[];
}

export const profileMenu = (is_vitaroConfig: boolean, open: (route: RouteName) => void): ProfileMenuGroup[] => {
  const entry = (title: string, icon: ProfileMenuItem['icon'], route: RouteName, enable = is_vitaroConfig) => ({
    enable,
    title,
    icon,
    onPress: () => open(route),
  });
  const groups = [
    {
      header: 'myProfile.myAccount',
      list: [
        entry('myProfile.myFamily', Icons.Family, MYPROFILE_STACK.MY_FAMILY.HOME),
        entry('myProfile.myAddress', Icons.Home, MYPROFILE_STACK.MY_ADDRESS),
        entry('myProfile.myMember', Icons.Atm, MYPROFILE_STACK.MY_MEMBER),
      ],
    },
    {
      header: 'myProfile.myHistory',
      list: [
        entry('myProfile.historyAppointment', Icons.Calendar, MYPROFILE_STACK.HISTORY_APPOINTMENT),
        entry('myProfile.callHistory', Icons.CallHistory, 'CallHistoryList', !is_vitaroConfig),
        entry('myProfile.historyOfMedical', Icons.MedicineReceipt, MYPROFILE_STACK.PAYMENT_HISTORY.MAIN),
        entry('myProfile.historyPackage', Icons.OrderReceipt, MYPROFILE_STACK.HISTORY_PACKAGE),
      ],
    },
    {
      header: 'myProfile.mySetting',
      list: [
        entry('myProfile.settingItem', Icons.Setting, MYPROFILE_STACK.ACCOUNT_SETTING.SETTING),
        entry('myProfile.hospitalSetting', Icons.Home, MYPROFILE_STACK.ACCOUNT_SETTING.DEFAULT_HOSPITAL),
        entry('myProfile.connectIoT', Icons.QarIot, 'ConnectIot', !is_vitaroConfig),
        entry('myProfile.allConditions', Icons.Shield, MYPROFILE_STACK.ACCOUNT_SETTING.TERM_AND_CONDITION),
      ],
    },
  ];
  return groups.map(({ header, list }) => ({
    header,
    list: is_vitaroConfig ? list.filter(({ enable }) => enable) : list,
  }));
};
