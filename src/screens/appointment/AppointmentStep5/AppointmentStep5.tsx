import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Onward } from '@/components/icons/Onward';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { WayTile } from '@/components/WayTile';
import { EDGE, STYLES } from '@/constants/styles';
import { SearchField } from '@/screens/shared/SearchField';
import { StepScreen } from '@/screens/shared/StepScreen';
import { ClinicSearchResults, PictureTiles } from '../components';
import { TopClinics } from './TopClinics';
import { TopDoctors } from './TopDoctors';
import { useAppointmentStep5 } from './useAppointmentStep5';

const { BLUE, GREEN, SIZE } = STYLES;

const styles = StyleSheet.create({
  search: { paddingHorizontal: EDGE, paddingTop: 16, paddingBottom: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
});

const ClinicsHeading = ({ onAll }: { onAll: () => void }) => (
  <View style={styles.heading}>
    <Typography.Heading title="appointment.chooseClinic" />
    <Press onPress={onAll} style={styles.all}>
      <Typography.Default title="appointment.seeAllClinic" size={SIZE.S21} color={BLUE.CERULEAN} />
      <Onward />
    </Press>
  </View>
);

/** Which clinic, or which doctor. */
const AppointmentStep5 = () => {
  const step = useAppointmentStep5();
  const { search, clinics, topRanks } = step;
  return (
    <StepScreen
      step="appointment.step5.title"
      title="appointment.step5.subtitle"
      progress={0.55}
      isList={search.isOpen}
      refreshControl={<PullToRefresh refreshing={step.isRefreshing} onRefresh={step.refresh} />}
      top={
        <View style={styles.search}>
          <SearchField {...search.field} placeholder="common.searchClinic" canClose={search.isOpen} />
        </View>
      }
    >
      {search.isOpen && (
        <ClinicSearchResults clinics={clinics} onClinic={step.chooseClinic} onDoctor={step.chooseFoundDoctor} />
      )}
      {!search.isOpen && step.isReady && (
        <>
          {!!topRanks?.doctors.length && (
            <TopDoctors doctors={topRanks.doctors} onPress={step.chooseTopDoctor} onFavourite={step.reloadTopRanks} />
          )}
          <WayTile
            icon={<Icons.Thermometer />}
            title="appointment.select1and2symptoms"
            detail="appointment.clinicRecommendSymptoms"
            borderColor={GREEN.BERMUDA}
            onPress={step.openSymptoms}
          />
          <ClinicsHeading onAll={step.openClinics} />
          {!!topRanks?.clinics.length && <TopClinics clinics={topRanks.clinics} onPress={step.chooseClinic} />}
          {!clinics.items && <LoadFailed onRetry={clinics.reload} />}
          {clinics.items?.length === 0 && <Cards.NotFound />}
          {!!clinics.items?.length && (
            <PictureTiles items={clinics.items} selectedId={step.marked} onPress={step.chooseClinic} />
          )}
        </>
      )}
    </StepScreen>
  );
};

export default AppointmentStep5;
