import { StyleSheet, View } from 'react-native';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { WayTile } from '@/components/WayTile';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import { SearchField } from '@/screens/shared/SearchField';
import { StepScreen } from '@/screens/shared/StepScreen';
import { Waiting } from '@/screens/shared/Waiting';
import type { Clinic } from '@/services/types/appointment';
import { textOf } from '@/utils/textOf';
import { DoctorChoice } from '../components';
import { useAppointmentStep7 } from './useAppointmentStep7';

const { FAMILY, GRAY, GREEN, SIZE } = STYLES;
const PICTURE = 56;
const NO_PICTURE = require('@/assets/images/icons/stethoscope.png');

const styles = StyleSheet.create({
  head: { gap: 16, marginBottom: 16 },
  clinic: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { borderRadius: PICTURE, borderWidth: 1, borderColor: GREEN.BERMUDA },
  texts: { flex: 1 },
  doctor: { marginBottom: 16 },
});

const ClinicBlock = ({ clinic }: { clinic?: Clinic }) => {
  const { language } = useText();
  return (
    <View style={styles.clinic}>
      <Images.Default
        src={clinic?.image_uri}
        srcError={NO_PICTURE}
        width={PICTURE}
        height={PICTURE}
        customStyle={styles.picture}
      />
      <View style={styles.texts}>
        <Typography.Default title="appointment.clinic" size={SIZE.S20} color={GRAY.DIM_GRAY} />
        <Typography.Default
          title={textOf(clinic, 'name', language) || '-'}
          size={SIZE.S24}
          fontFamily={FAMILY.BOLD}
          color={GRAY.DARK_SHADE}
        />
      </View>
    </View>
  );
};

const AppointmentStep7 = () => {
  const { clinic, doctors = [], search, ...screen } = useAppointmentStep7();

  return (
    <StepScreen step="appointment.step7" title="appointment.chooseDoctor" progress={0.75} onBack={screen.goBack} isList>
      <PagedFlatList
        list={{ ...screen, items: screen.isLoading ? [] : doctors }}
        waiting={screen.isCovered ? null : <Waiting />}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <View style={styles.head}>
            <ClinicBlock clinic={clinic} />
            <SearchField {...search.field} placeholder="common.searchDoctor" />
            {clinic?.is_not_specific_appointment === true && (
              <WayTile
                icon={<Icons.Doctor width={46} height={46} />}
                title="appointment.noneDoctors.title"
                detail="appointment.noneDoctors.subTitle"
                onPress={screen.handleNotSpecificAppointment}
              />
            )}
          </View>
        }
        onEndReachedThreshold={0.1}
        renderItem={({ item: doctor }) => (
          <DoctorChoice
            doctor={doctor}
            onPress={() => screen.handleCanAppointment(doctor)}
            onFavourite={(relation) => screen.handleCallBack(doctor.id, relation)}
            customStyle={styles.doctor}
          />
        )}
      />
    </StepScreen>
  );
};

export default AppointmentStep7;
