import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Modal } from '@/screens/shared/modals';
import { Page } from '@/screens/shared/Page';
import type { AnnualReport, AnnualReportFile } from '@/services/types/health';
import { yearText } from '@/utils/date';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { reportsOf } from './annualReports';

const { BLUE, FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;
const LOGO = 50;

const styles = StyleSheet.create({
  hospital: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: { overflow: 'hidden', backgroundColor: WHITE.WHITE },
  texts: { flex: 1 },
  card: { paddingHorizontal: 16 },
  report: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
  none: { paddingVertical: 16 },
});

interface HospitalProps {
  row: AnnualReport;
  onOpen: (report: AnnualReportFile) => void;
}

const Hospital = ({ row, onOpen }: HospitalProps) => {
  const { t, language } = useText();
  const reports = reportsOf(row);
  return (
    <View style={styles.hospital}>
      <View style={styles.head}>
        <Icons.Round
          roundWidth={LOGO}
          roundHeight={LOGO}
          roundRadius={LOGO}
          borderRoundColor={row.group === 'sv' ? GREEN.SILVER_TREE : BLUE.CERULEAN}
          customRoundStyle={styles.frame}
        >
          <Images.Default
            src={row.image_uri}
            srcError={require('@/assets/images/icons/hospitalFamily.png')}
            resizeMode="contain"
            width={LOGO * 0.72}
            height={LOGO * 0.72}
          />
        </Icons.Round>
        <View style={styles.texts}>
          <Typography.Default
            title={textOf(row, 'name', language)}
            size={SIZE.S23}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
          />
          <Typography.Default title={`HN: ${row.patient?.hn || '-'}`} size={SIZE.S20} color={GRAY.DIM_GRAY} />
        </View>
      </View>
      <Cards.Default customStyle={styles.card}>
        {reports.map((report, at) => (
          <View key={at} style={[styles.report, at > 0 && styles.line]}>
            <Typography.Default
              title={t('myhealth.healthExamReportYear', { year: yearText(report.report_date, language) })}
              size={SIZE.S21}
              customStyle={styles.texts}
            />
            <Buttons.DefaultButton
              title="myhealth.seeHealthResults"
              leftIcon={<Icons.DocumentFile width={22} height={22} />}
              customStyleText={{ fontSize: SIZE.S20 }}
              ph={10}
              onPress={() => onOpen(report)}
            />
          </View>
        ))}
        {!reports.length && (
          <Typography.Default
            title="myhealth.noDataVitaro"
            size={SIZE.S20}
            color={GRAY.DIM_GRAY}
            customStyle={styles.none}
          />
        )}
      </Cards.Default>
    </View>
  );
};

/** The yearly reports as documents, by hospital. */
const AnnualHealthExamReport = () => {
  const { listReport } = useParams<'AnnualHealthExamReport'>();
  const [shown, setShown] = useState<AnnualReportFile>();
  return (
    <>
      <Page
        title="myhealth.healthExamReport"
        instead={!listReport?.length && <Cards.NotFound textLine1="myhealth.noDataVitaro" />}
        gap={28}
      >
        {listReport?.map((row) => (
          <Hospital key={row.key} row={row} onOpen={setShown} />
        ))}
      </Page>
      <Modal.FilePdf
        isModalPdf={!!shown}
        setIsModalPdf={() => setShown(undefined)}
        name={shown?.name}
        fileUri={shown?.file_uri}
      />
    </>
  );
};

export default AnnualHealthExamReport;
