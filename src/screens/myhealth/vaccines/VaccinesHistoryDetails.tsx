import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Modal } from '@/screens/shared/modals';
import { Page } from '@/screens/shared/Page';
import { Labelled } from '@/screens/shared/records';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { dateText } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { doseOf, isFromHospital, vaccineName } from './history';

const { BLUE, FAMILY, GRAY, RED, SIZE } = STYLES;

const styles = StyleSheet.create({
  card: { padding: 20, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  hospital: { flex: 1 },
  link: { minHeight: 44, minWidth: 44, alignSelf: 'center', justifyContent: 'center', alignItems: 'center' },
  line: { textDecorationLine: 'underline' },
});

const Link = ({ title, color, onPress }: { title: string; color: string; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.link}>
    <Typography.Default
      title={title}
      size={SIZE.S22}
      fontFamily={FAMILY.MEDIUM}
      color={color}
      customStyle={styles.line}
    />
  </Press>
);

/** One vaccination. The person can change and delete what he or she has written down. */
const VaccinesHistoryDetails = () => {
  const { data = {}, isEdit = false, listQuiz, memberName } = useParams<'VaccinesHistoryDetails'>();
  const { t, language } = useText();
  const { navigate } = useAppNavigation();
  const hospital = useAppSelector(selectCurrentHospital);
  const patientId = hospital ? hospital.patient?.id : undefined;
  const [isDeleting, setDeleting] = useState(false);
  const isHospital = isFromHospital(data);
  const nameHospital = textOf(data.account, 'name', language);
  const edit = () =>
    navigate(ROUTER_PATH.MYHEALTH_STACK.VACCINES.ADD_VACCINES, { data: { ...data, nameHospital }, isEdit, listQuiz });
  return (
    <Page
      title="vaccines.detailsVaccine"
      detail={memberName}
      footer={
        isEdit &&
        patientId !== undefined &&
        data.history_id !== undefined && (
          <>
            <Link title="vaccines.deleteVaccine" color={RED.ORANGE} onPress={() => setDeleting(true)} />
            <Modal.DeleteVaccines
              isOpen={isDeleting}
              onCloseModal={() => setDeleting(false)}
              data={{ patientId, historyId: data.history_id }}
            />
          </>
        )
      }
    >
      <Cards.Default customStyle={styles.card}>
        <View style={styles.head}>
          <View style={styles.hospital}>
            <Typography.Default title="vaccines.hospitalAtVaccine" size={SIZE.S21} color={GRAY.DIM_GRAY} />
            <Typography.Default
              title={nameHospital ?? '-'}
              size={SIZE.S24}
              fontFamily={FAMILY.BOLD}
              color={BLUE.CERULEAN}
            />
          </View>
          {isEdit && <Link title="vaccines.form.edit" color={BLUE.CERULEAN} onPress={edit} />}
        </View>
        <Labelled label="vaccines.form.nameVaccineDot" value={vaccineName(data, language)} />
        {isHospital && (
          <>
            <Labelled label="vaccines.form.shortName" value={textOf(data, 'name', language)} />
            <Labelled label="vaccines.form.nameBrand" value={data.short_name} />
          </>
        )}
        <Labelled label="vaccines.form.doseAt" value={doseOf(data)} />
        <Labelled label="vaccines.form.vaccineUsed" value={dateText(data.used_date, language)} />
        <Labelled label={`${t('vaccines.form.note')} :`} value={data.note} />
      </Cards.Default>
    </Page>
  );
};

export default VaccinesHistoryDetails;
