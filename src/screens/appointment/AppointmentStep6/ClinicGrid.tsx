import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EDGE } from '@/constants/styles';
import { usePagedList } from '@/hooks/usePagedList';
import { hospitalOf, useBooking } from '@/screens/shared/appointments/booking';
import { SearchField } from '@/screens/shared/SearchField';
import { StepScreen } from '@/screens/shared/StepScreen';
import { Waiting } from '@/screens/shared/Waiting';
import { clinicService } from '@/services/clinicService';
import type { Clinic } from '@/services/types/appointment';
import { ClinicSearchResults, PictureTileList, useSearch } from '../components';
import { useClinicChoice } from '../useClinicChoice';

const SEARCH_AFTER_MS = 500;

const styles = StyleSheet.create({
  search: { paddingHorizontal: EDGE, paddingTop: 16, paddingBottom: 8 },
});

/** Every clinic of the hospital. */
export const ClinicGrid = ({ onBack }: { onBack: () => void }) => {
  const { booking } = useBooking();
  const { chooseClinic } = useClinicChoice();
  const [selectedId, setSelectedId] = useState<Clinic['id']>();
  const search = useSearch(SEARCH_AFTER_MS);
  const hospital = hospitalOf(booking);
  const clinics = usePagedList(
    clinicService.GET_CLINICS_LIST_BY_ACCOUNT_KEY,
    hospital && [
      hospital.key,
      {
        per_page: 12,
        keyword: search.keyword || undefined,
        order_by: 'ASC',
        is_company_checkup: booking.is_company_checkup ? 'true' : undefined,
      },
    ],
  );

  const content = () => {
    if (search.isOpen) {
      return (
        <ClinicSearchResults
          clinics={clinics}
          onClinic={chooseClinic}
          onDoctor={(doctor) => chooseClinic(doctor.clinic as Clinic, { item_7: doctor })}
        />
      );
    }
    if (clinics.isLoading) {
      return <Waiting />;
    }
    return (
      <PictureTileList
        list={clinics}
        selectedId={selectedId}
        onPress={(clinic) => {
          setSelectedId(clinic.id);
          void chooseClinic(clinic);
        }}
      />
    );
  };

  return (
    <StepScreen
      step="appointment.step6"
      title="appointment.chooseClinic"
      progress={0.65}
      onBack={onBack}
      isList
      top={
        <View style={styles.search}>
          <SearchField {...search.field} placeholder="common.searchClinic" canClose={search.isOpen} />
        </View>
      }
    >
      {content()}
    </StepScreen>
  );
};
