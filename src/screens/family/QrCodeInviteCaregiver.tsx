import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { CopyButton } from '@/components/Buttons/CopyButton';
import { Dashes } from '@/components/Cards/Dashes';
import { CARD_SHADOW } from '@/components/Cards/Default';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useSavePicture } from '@/hooks/useSavePicture';
import { useText } from '@/lang';
import { StepScreen } from '@/screens/shared/StepScreen';
import { formatDate, readDate } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { BLUE, FAMILY, GRAY, SIZE, WHITE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: WHITE.WHITE, boxShadow: CARD_SHADOW },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 50 },
  date: { flexShrink: 1 },
  qr: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  logo: {
    position: 'absolute',
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: WHITE.WHITE,
  },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 60,
    borderRadius: 8,
    backgroundColor: GRAY.GRAY95,
  },
  save: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 10, minHeight: 44, padding: 8 },
});

/** The invitation that the person hands to a caregiver. */
const QrCodeInviteCaregiver = () => {
  const { data, hospital } = useParams<'QrCodeInviteCaregiver'>();
  const { t, language } = useText();
  const { backTo } = useAppNavigation();
  const card = useRef<View>(null);
  const savePicture = useSavePicture();
  const code = data?.code ?? '';
  const close = () => backTo(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.HOME);
  return (
    <StepScreen
      title="myFamily.inviteCodeCaregiver"
      onBack={close}
      footer={<Buttons.DefaultButton title="common.button.done" onPress={close} />}
    >
      <AndroidBackControl action={close} />
      <View ref={card} collapsable={false} style={styles.card}>
        <View style={styles.top}>
          <Images.Default
            src={hospital?.image_uri}
            srcError={NO_LOGO}
            resizeMode="contain"
            width={WIDTH * 0.15}
            height={50}
          />
          <Typography.Default
            title={`${t('myhealth.date')} ${formatDate(readDate(data?.created_at), 'DD MMM YY (HH:mm)', language)}`}
            size={SIZE.S20}
            color={GRAY.DARK_SHADE}
            textAlign="right"
            customStyle={styles.date}
          />
        </View>
        <Dashes color={GRAY.SILVER} />
        {!!code && (
          <View style={styles.qr}>
            <QRCode value={code} size={175} ecl="H" />
            <View style={styles.logo}>
              <Icons.Vitaro width={39} height={39} />
            </View>
          </View>
        )}
        <View style={styles.code}>
          <Typography.Default title={code || '-'} size={SIZE.S38} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
          <CopyButton
            text={code}
            label="app.control.copy"
            icon={<Icons.Copy width={WIDTH * 0.065} height={WIDTH * 0.065} />}
          />
        </View>
        <View>
          <Typography.Default
            title="myFamily.qrCodeValidUntil"
            selectable
            size={SIZE.S20}
            color={GRAY.DARK_SHADE}
            textAlign="center"
          />
          <Typography.Default
            title={`${t('myhealth.date')} ${formatDate(readDate(data?.expired_at), 'DD MMM YY HH:mm', language)}`}
            size={SIZE.S22}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
            textAlign="center"
          />
        </View>
      </View>
      <Press onPress={() => savePicture(card, `invitation-${code}`)} style={styles.save}>
        <Icons.Download width={24} height={24} />
        <Typography.Default title="appointment.saveSlipAppointment" size={SIZE.S21} color={BLUE.CERULEAN} />
      </Press>
    </StepScreen>
  );
};

export default QrCodeInviteCaregiver;
