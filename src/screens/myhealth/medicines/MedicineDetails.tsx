import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Html } from '@/platform/html';
import { Page } from '@/screens/shared/Page';
import { htmlParagraph } from '@/utils/htmlModels';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { isStay } from './visits';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  card: { padding: 20, gap: 20 },
});

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View>
    <Typography.Default title={label} size={SIZE.S21} color={GRAY.DIM_GRAY} />
    <Typography.Default title={value ?? '-'} size={SIZE.S24} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
  </View>
);

/** One medicine and how to take it. */
const MedicineDetails = () => {
  const { detail, mainData = {}, memberName } = useParams<'MedicineDetails'>();
  const { language } = useText();
  return (
    <Page title="myhealth.myMedicine.medicineDetails" detail={memberName}>
      <Cards.Default customStyle={styles.card}>
        {!isStay(mainData) && (
          <Fact label="myhealth.myMedicine.doctorName1" value={textOf(detail?.doctor, 'name', language)} />
        )}
        <Fact label="myhealth.myMedicine.medicineDetailsName" value={textOf(detail?.stock, 'name', language)} />
        <View>
          <Typography.Default title="myhealth.myMedicine.howToUse" size={SIZE.S21} color={GRAY.DIM_GRAY} />
          <Html html={htmlParagraph(textOf(detail, 'dose_memo', language), '<br>')} />
        </View>
      </Cards.Default>
    </Page>
  );
};

export default MedicineDetails;
