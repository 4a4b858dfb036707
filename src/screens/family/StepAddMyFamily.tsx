import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { type IconProps, Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { StepScreen } from '@/screens/shared/StepScreen';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { BLUE, FAMILY, GRAY, GREEN, ORANGE, SIZE } = STYLES;
const { ADD_FAMILY, CHOOSE_HOSPITAL_FAMILY } = ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY;
const ROUND = 44;
const ICON = STYLES.DIMENSIONS_WIDTH * 0.065;

const styles = StyleSheet.create({
  steps: { gap: 6 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  line: {
    height: 20,
    marginLeft: ROUND / 2 - 1.5,
    borderLeftWidth: 3,
    borderStyle: 'dashed',
    borderColor: ORANGE.YELLOW,
  },
});

interface Guide {
  title: string;
  heading: string;
  next: typeof ADD_FAMILY | typeof CHOOSE_HOSPITAL_FAMILY;
  steps: [Icon: ComponentType<IconProps>, title: string][];
}

const MEMBER: Guide = {
  title: 'myFamily.stepAddMember',
  heading: 'ขั้นตอนการเพิ่มสมาชิก',
  next: ADD_FAMILY,
  steps: [
    [Icons.MobileQr, 'myFamily.stepFamily.inviteScanQRCode'],
    [Icons.RelationshipConnect, 'myFamily.stepFamily.selectFamilyRelationship'],
    [Icons.StepDocument, 'myFamily.stepFamily.viewFamilyMember'],
  ],
};

const CAREGIVER: Guide = {
  title: 'myFamily.stepAddCaregiver',
  heading: 'ขั้นตอนการเพิ่มผู้ดูแล',
  next: CHOOSE_HOSPITAL_FAMILY,
  steps: [
    [Icons.HospitalFamily, 'myFamily.caregivers.selectHospital'],
    [Icons.DocumentConsent, 'myFamily.caregivers.agreePermissions'],
    [Icons.CidCard, 'myFamily.caregivers.enterIdPassport'],
    [Icons.DocumentTermOfUs, 'myFamily.caregivers.selectRelation'],
    [Icons.QrCodePhone, 'myFamily.caregivers.grantAccessCaregivers'],
  ],
};

/** What lies ahead of whoever adds somebody to the family. */
const StepAddMyFamily = () => {
  const { type } = useParams<'StepAddMyFamily'>();
  const { navigate } = useAppNavigation();
  const { t, language } = useText();
  const { title, heading, next, steps } = type === 'family' ? MEMBER : CAREGIVER;
  return (
    <StepScreen
      title={title}
      footer={<Buttons.DefaultButton title="common.button.next" onPress={() => navigate(next)} />}
    >
      <Typography.Default
        title={language === 'th' ? `${steps.length} ${heading}` : 'Instructions'}
        size={SIZE.S24}
        fontFamily={FAMILY.BOLD}
        color={GRAY.DARK_SHADE}
      />
      <View style={styles.steps}>
        {steps.map(([Icon, name], index) => (
          <View key={name} style={styles.steps}>
            {index > 0 && <View style={styles.line} />}
            <View style={styles.step}>
              <Icons.Round roundWidth={ROUND} roundHeight={ROUND} borderRoundWidth={1} borderRoundColor={GREEN.PERSIAN}>
                <Icon width={ICON} height={ICON} />
              </Icons.Round>
              <View style={styles.texts}>
                <Typography.Default
                  title={t('myFamily.stepAdd', { step: index + 1 })}
                  size={SIZE.S20}
                  color={GRAY.DIM_GRAY}
                />
                <Typography.Default title={name} size={SIZE.S22} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
              </View>
            </View>
          </View>
        ))}
      </View>
    </StepScreen>
  );
};

export default StepAddMyFamily;
