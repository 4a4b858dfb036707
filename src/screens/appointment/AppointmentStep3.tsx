import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useBooking } from '@/screens/shared/appointments/booking';
import { StepScreen } from '@/screens/shared/StepScreen';
import { useAppDispatch } from '@/store';
import { setModalMember } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';

const { BLUE, FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  tile: {
    width: WIDTH * 0.4,
    minHeight: WIDTH * 0.4,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  disabled: { opacity: 0.5 },
});

const TILES = [
  {
    id: 1,
    title: 'appointment.step3.menu.appointmentAtHospital',
    value: 'appointment-hospital',
    icon: 'HospitalFamily',
    disabled: false,
  },
  { id: 2, title: 'appointment.step3.menu.ombrix', value: 'ombrix', icon: 'MobileQr', disabled: true },
] as const;

/** What kind of visit. For now there is one kind, and the steps before lead past this one. */
const AppointmentStep3 = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { change } = useBooking();
  const [chosen, setChosen] = useState<number>();

  const choose = (tile: (typeof TILES)[number]) => {
    setChosen(tile.id);
    change({ item_3: { ...tile, check: true } });
    navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.SEARCH_APPOINTMENT);
  };

  const back = () => {
    dispatch(setModalMember({ isOpen: false, memberList: '', selectMember: '' }));
    navigation.goBack();
  };

  return (
    <StepScreen step="appointment.step3.title" title="appointment.step3.subtitle" progress={0.35} onBack={back}>
      <View style={styles.row}>
        {TILES.map((tile) => {
          const Icon = Icons[tile.icon];
          const isMarked = tile.id === chosen;
          return (
            <Press
              key={tile.id}
              disabled={tile.disabled}
              onPress={() => choose(tile)}
              aria-selected={isMarked}
              style={[
                styles.tile,
                {
                  borderColor: isMarked ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL,
                  backgroundColor: isMarked ? WHITE.ALICE_BLUE : tile.disabled ? GRAY.GRAY95 : WHITE.WHITE,
                },
              ]}
            >
              <View style={tile.disabled && styles.disabled}>
                <Icon width={WIDTH * 0.14} height={WIDTH * 0.14} />
              </View>
              <Typography.Default
                title={tile.title}
                size={SIZE.S20}
                fontFamily={isMarked ? FAMILY.BOLD : FAMILY.REGULAR}
                color={tile.disabled ? GRAY.DIM_GRAY : isMarked ? BLUE.CERULEAN : GRAY.DARK_SHADE}
                textAlign="center"
              />
            </Press>
          );
        })}
      </View>
    </StepScreen>
  );
};

export default AppointmentStep3;
