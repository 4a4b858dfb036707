import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSyncHospital } from '@/store/hospitalLink';
import { openModal, openModalGuest } from '@/store/modal';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';

const ICON = 24;

const styles = StyleSheet.create({
  column: { gap: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: Math.max(STYLES.DIMENSIONS_WIDTH / 10, 44),
    paddingLeft: 10,
    paddingRight: 8,
    paddingVertical: 4,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: STYLES.GRAY.GAINSBORO_PASTEL,
    backgroundColor: STYLES.WHITE.WHITE,
  },
  name: { flex: 1 },
});

/** What the box says, and where a press leads: to the sign-in, to a first hospital record, or to another hospital. */
const useChoice = () => {
  const { user, isGuest } = useAppSelector(userState);
  const hospital = useAppSelector(selectCurrentHospital);
  const { language } = useText();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const showHospitals = () => void dispatch(openModal());

  if (isGuest && !Object.keys(user).length) {
    return { text: 'login.signIn', Icon: Icons.LoginRound, press: () => void dispatch(openModalGuest()) };
  }
  if (!user.patients?.length) {
    const connect = () => {
      const { cid, mobile_no, birth_date } = user.profile ?? {};
      dispatch(setSyncHospital(true));
      navigate(ROUTER_PATH.AUTH_STACK.CHOOSE_HOSPITAL, {
        valueCidPass: cid,
        valueEmailPhone: mobile_no,
        valueDob: birth_date,
        refresh: true,
      });
    };
    return { text: 'login.connectPatient', Icon: Icons.RoundPlus, press: isGuest ? showHospitals : connect };
  }
  const name = hospital && textOf(hospital, 'shortname', language);
  return { text: name || 'login.plsSelectHospital', Icon: Icons.RoundArrow, press: showHospitals };
};

/** The hospital whose content the screen shows, and the way to another one. */
export const SelectCurrentHospital = ({ enableText = true }: { enableText?: boolean }) => {
  const { text, Icon, press } = useChoice();
  return (
    <View style={styles.column}>
      {enableText && <Typography.Default title="common.selectHospital" color={STYLES.GRAY.DARK_SHADE} />}
      <Press onPress={press} style={styles.box}>
        <Typography.Default
          title={text}
          size={STYLES.SIZE.S20}
          fontFamily={STYLES.FAMILY.BOLD}
          color={STYLES.BLUE.CERULEAN}
          customStyle={styles.name}
        />
        <Icon width={ICON} height={ICON} />
      </Press>
    </View>
  );
};
