import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/components/icons';
import type { IconProps } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { StepScreen } from '@/screens/shared/StepScreen';
import { PictureChoice } from '../components';
import { type ForWhom, useAppointmentStep1 } from './useAppointmentStep1';

const { GRAY, RED, SIZE } = STYLES;

const styles = StyleSheet.create({
  picture: { width: 50, alignItems: 'center' },
  note: { marginTop: 'auto', paddingTop: 16 },
});

const TILES: { forWhom: ForWhom; title: string; Icon: ComponentType<IconProps>; size: number }[] = [
  { forWhom: 'appointment-me', title: 'appointment.MenuServices.MySelfService', Icon: Icons.MeMock, size: 50 },
  {
    forWhom: 'appointment-family',
    title: 'appointment.MenuServices.MyFamilyService',
    Icon: Icons.FamilyMock,
    size: 45,
  },
  { forWhom: 'appointment-another', title: 'appointment.MenuServices.OtherService', Icon: Icons.AnotherMock, size: 50 },
];

/** For whom the appointment is. Also the tab of the appointments. */
const AppointmentStep1 = () => {
  const { chosen, choose } = useAppointmentStep1();
  return (
    <StepScreen step="appointment.step1" title="appointment.step1Subtitle" progress={0.15}>
      <Typography.Heading rank="card" title="appointment.step1forWho" color={GRAY.DARK_SHADE} />
      {TILES.map(({ forWhom, title, Icon, size }) => (
        <PictureChoice
          key={forWhom}
          title={title}
          img={
            <View style={styles.picture}>
              <Icon width={size} height={size} />
            </View>
          }
          isMarked={forWhom === chosen}
          height={72}
          onPress={() => choose(forWhom)}
        />
      ))}
      <View style={styles.note}>
        <Typography.Default
          title="common.contact.subContractTitle5"
          size={SIZE.S20}
          color={RED.ORANGE}
          textAlign="center"
        />
      </View>
    </StepScreen>
  );
};

export default AppointmentStep1;
