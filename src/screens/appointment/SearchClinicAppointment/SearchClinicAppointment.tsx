import { Image } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { LoadFailed } from '@/components/LoadFailed';
import { CALL_CENTRE } from '@/constants/callCentre';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { links } from '@/platform/links';
import { clinicOf, useBooking } from '@/screens/shared/appointments/booking';
import { Page } from '@/screens/shared/Page';
import { SearchField } from '@/screens/shared/SearchField';
import { StepScreen } from '@/screens/shared/StepScreen';
import { Waiting } from '@/screens/shared/Waiting';
import type { Clinic } from '@/services/types/appointment';
import { useAppNavigation } from '@/utils/navigation';
import { PictureTileList } from '../components';
import { useClinicChoice } from '../useClinicChoice';
import { BestClinic } from './BestClinic';
import { Link, Message, Middle } from './Middle';
import { useSymptomClinics } from './useSymptomClinics';

const styles = StyleSheet.create({
  search: { paddingHorizontal: EDGE, paddingTop: 16, paddingBottom: 8 },
  call: { alignSelf: 'stretch' },
});

const PICTURE = (
  <Image source={require('@/assets/images/mock/BgLineShadow.png')} contentFit="cover" style={StyleSheet.absoluteFill} />
);

/** Without a clinic, a person has to help. `children` say why. */
const AskHospital = ({ children }: { children: ReactNode }) => {
  const navigation = useAppNavigation();
  const makeCall = () => links.dial(CALL_CENTRE);
  return (
    <Middle>
      {children}
      <View style={styles.call}>
        <Buttons.ContactButton notShowText onPress={makeCall} />
      </View>
      <Link title="common.backHome" onPress={() => navigation.reset(ROUTER_PATH.TAB_STACK)} />
    </Middle>
  );
};

const NoClinic = () => (
  <AskHospital>
    <Message title="appointment.contactHospital" />
  </AskHospital>
);

const SymptomClinics = () => {
  const { goBack: leave } = useAppNavigation();
  const { chooseClinic } = useClinicChoice();
  const { search, clinics, mode, hasFailed, isWaiting } = useSymptomClinics();
  const [selectedId, setSelectedId] = useState<Clinic['id']>();
  const { items = [] } = clinics;
  const isMultiple = mode === 'multiple' && !isWaiting;

  const toggleCheckClinic = (clinic: Clinic) => {
    setSelectedId(clinic.id);
    void chooseClinic(clinic);
  };

  const renderSearch = () => {
    if (isWaiting) {
      return (
        <Middle>
          <Message title="appointment.pleaseWaitMoment" />
          <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
        </Middle>
      );
    }
    if (hasFailed) {
      return (
        <AskHospital>
          <LoadFailed onRetry={clinics.reload} />
        </AskHospital>
      );
    }
    if (!isMultiple) {
      return items.length ? (
        <BestClinic clinic={items[0]} onNext={() => chooseClinic(items[0])} onAgain={leave} />
      ) : (
        <NoClinic />
      );
    }
    return clinics.isLoading ? (
      <Waiting />
    ) : (
      <PictureTileList list={clinics} selectedId={selectedId} onPress={toggleCheckClinic} />
    );
  };

  return (
    <StepScreen
      isList
      picture={PICTURE}
      step={isMultiple ? 'appointment.step6' : undefined}
      title={isMultiple ? 'appointment.chooseClinic' : undefined}
      top={
        isMultiple && (
          <View style={styles.search}>
            <SearchField {...search.field} placeholder="common.searchClinic" />
          </View>
        )
      }
    >
      {renderSearch()}
    </StepScreen>
  );
};

/** A health assessment has found the clinic already. */
const AssessedClinic = ({ clinic }: { clinic: Clinic }) => {
  const navigation = useAppNavigation();
  const { change } = useBooking();
  const next = () => {
    change({ item_5: clinic, item_6: clinic });
    navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.STEP_7);
  };
  return (
    <StepScreen isList picture={PICTURE}>
      <BestClinic clinic={clinic} onNext={next} />
    </StepScreen>
  );
};

/** The clinics for what the person suffers from. */
const SearchClinicAppointment = () => {
  const { booking } = useBooking();
  // As it was opened: the way back from the doctors takes the clinic out of the booking.
  const [{ isAssessed, clinic }] = useState({
    isAssessed: booking.type === 'healthAssessment',
    clinic: clinicOf(booking),
  });
  if (!isAssessed) return <SymptomClinics />;
  return clinic ? (
    <AssessedClinic clinic={clinic} />
  ) : (
    <Page isList picture={PICTURE} header={null}>
      <NoClinic />
    </Page>
  );
};

export default SearchClinicAppointment;
