import { Image, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { CARD_SHADOW } from '@/components/Cards/Default';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppDispatch, useAppSelector } from '@/store';
import { openModalGuest, openModalSeeMore, setModalLineOA } from '@/store/modal';
import { userState } from '@/store/user';
import { listConfig } from '@/store/vitals';
import { useAppNavigation } from '@/utils/navigation';

const ROUND = 54;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  tile: { alignItems: 'center', gap: 6 },
  round: {
    width: ROUND,
    height: ROUND,
    borderRadius: ROUND / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE.WHITE,
    boxShadow: CARD_SHADOW,
  },
  icon: { width: 36, height: 36 },
  // A long word may reach over the edge of its column.
  label: { lineHeight: Math.round(STYLES.SIZE.S16 * 1.4), marginHorizontal: -6 },
});

const useTiles = () => {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { line_oa } = useAppSelector(listConfig);
  return [
    {
      id: 0,
      title: 'Appointment_history',
      icon: require('@/assets/images/icons/CalendarHotMenu.png'),
      action: () => navigate(ROUTER_PATH.MYPROFILE_STACK.HISTORY_APPOINTMENT),
    },
    {
      id: 1,
      title: 'medicalExpenses',
      icon: require('@/assets/images/icons/icon-order-receipt.png'),
      action: () => navigate(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.MAIN),
    },
    {
      id: 2,
      title: 'Ombrix',
      icon: require('@/assets/images/icons/OmbrixHotMenu.png'),
      action: () => navigate(ROUTER_PATH.HOME_STACK.OMBRIX.PRE),
    },
    {
      id: 3,
      title: 'lineOA',
      icon: require('@/assets/images/icons/ChatHotMenu.png'),
      action: () => void dispatch(setModalLineOA({ isOpen: true, lineOALink: line_oa?.uri })),
    },
    {
      id: 4,
      title: 'more',
      icon: require('@/assets/images/icons/MoreHotMenu.png'),
      action: () => void dispatch(openModalSeeMore()),
    },
  ];
};

/** A long English word gets the room that it needs; Thai breaks anywhere. */
const shareOf = (label: string) => Math.max(8, ...(label.match(/[A-Za-z]+/g) ?? []).map(({ length }) => length));

/** The shortcuts under the greeting. All of them need an account. */
export const HotMenu = () => {
  const { isGuest } = useAppSelector(userState);
  const dispatch = useAppDispatch();
  const { t } = useText();
  return (
    <View style={styles.row}>
      {useTiles().map(({ id, title, icon, action }) => (
        <Press
          key={id}
          style={[styles.tile, { flex: STYLES.IS_NARROW ? shareOf(t(`home.hotmenu.${title}`)) : 1 }]}
          onPress={isGuest ? () => dispatch(openModalGuest()) : action}
        >
          <View style={styles.round}>
            <Image source={icon} style={styles.icon} />
          </View>
          <Typography.Default
            title={`home.hotmenu.${title}`}
            size={STYLES.SIZE.S16}
            color={STYLES.GRAY.DARK_SHADE}
            textAlign="center"
            customStyle={styles.label}
          />
        </Press>
      ))}
    </View>
  );
};
