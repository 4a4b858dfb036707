import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Onward } from '@/components/icons/Onward';
import { Ring } from '@/components/icons/Ring';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { PatientCard } from '@/screens/shared/records';
import type { Localised } from '@/services/types/core';
import type { Medicine } from '@/services/types/health';
import { textOf } from '@/utils/textOf';
import { useMedicineList } from './useMedicineList';
import { isStay } from './visits';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;
const ICON = 30;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16 },
  texts: { flex: 1, gap: 2 },
});

/** Names under a label, one a line. */
const Names = ({ label, people }: { label: string; people: Localised<'name'>[] }) => {
  const { language } = useText();
  return (
    <View>
      <Typography.Default title={label} size={SIZE.S21} color={GRAY.DIM_GRAY} />
      {people.map((one, at) => (
        <Typography.Default
          key={at}
          title={`• ${textOf(one, 'name', language) ?? '-'}`}
          size={SIZE.S22}
          fontFamily={FAMILY.MEDIUM}
          color={GRAY.DARK_SHADE}
        />
      ))}
      {!people.length && <Typography.Default title="-" size={SIZE.S22} />}
    </View>
  );
};

interface MedicineCardProps {
  medicine: Medicine;
  /** At a visit several doctors may prescribe. */
  withDoctor: boolean;
  onPress: () => void;
}

const MedicineCard = ({ medicine, withDoctor, onPress }: MedicineCardProps) => {
  const { language } = useText();
  return (
    <Press onPress={onPress}>
      <Cards.Default customStyle={styles.card}>
        <Ring size={50}>
          <Icons.Medicine width={ICON} height={ICON} />
        </Ring>
        <View style={styles.texts}>
          {/* In full, however long: the strength often stands at the end. */}
          <Typography.Default
            title={textOf(medicine.stock, 'name', language) ?? '-'}
            size={SIZE.S22}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
          />
          {withDoctor && (
            <Typography.Default
              title={textOf(medicine.doctor, 'name', language) ?? '-'}
              size={SIZE.S20}
              color={GRAY.DIM_GRAY}
            />
          )}
          <Typography.Default title={`x ${medicine.quantity ?? '-'}`} size={SIZE.S21} fontFamily={FAMILY.BOLD} />
        </View>
        <Onward />
      </Cards.Default>
    </Press>
  );
};

/** What was prescribed at one visit or during one stay. */
const MedicineList = () => {
  const { visit, member, load, medicines, doctors, open } = useMedicineList();
  const stay = isStay(visit);
  return (
    <Page title="myhealth.myMedicine.prescription">
      <PatientCard
        member={member}
        type={stay ? 'ipd' : 'opd'}
        vn={visit.vn_an}
        date={stay ? visit.visit_date : (visit.medicine_at ?? visit.visit_date)}
        until={stay ? visit.discharge_date : undefined}
      />
      {!stay && <Names label="myhealth.myMedicine.clinic" people={visit.clinics ?? []} />}
      {!load.isLoading && !load.hasFailed && (
        <Names label={stay ? 'myhealth.myMedicine.doctorName2' : 'myhealth.myMedicine.doctorName1'} people={doctors} />
      )}
      {medicines.map((medicine, at) => (
        <MedicineCard key={at} medicine={medicine} withDoctor={!stay} onPress={() => open(medicine)} />
      ))}
      {load.hasFailed && <LoadFailed onRetry={load.reload} />}
      {!load.hasFailed && !load.isLoading && !medicines.length && <Cards.NotFound />}
    </Page>
  );
};

export default MedicineList;
