import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Accordion } from '@/components/Accordion';
import { Header } from '@/components/Header';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/screens/shared/records';
import type { VaccineDetail } from '@/services/types/health';
import { useParams } from '@/utils/navigation';

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE } });

const SECTIONS = [
  ['vaccines.generalInformation', 'general_info'],
  ['vaccines.indications', 'indication'],
  ['vaccines.prohibition', 'prohibition'],
  ['vaccines.vaccinate', 'vaccinate'],
  ['vaccines.sideEffects', 'side_effect'],
  ['vaccines.ingredient', 'ingredient'],
] as const;

/** What there is to know about one vaccine, under its name in both languages. */
const VaccinesSuggestDetails = () => {
  const { itemLab } = useParams<'VaccinesSuggestDetails'>();
  const { language } = useText();
  const detail = itemLab?.vaccine_detail as VaccineDetail | null | undefined;
  const data = useMemo(
    () => SECTIONS.map(([title, field], id) => ({ id, title, details: textOf(detail, field, language) ?? '-' })),
    [detail, language],
  );
  return (
    <View style={styles.ground}>
      <Header.Default
        isBack
        title={detail?.name_th || detail?.name_en || '-'}
        detail={detail?.name_th && detail.name_en}
      />
      <Accordion.DetailsSuggestVaccine data={data} />
    </View>
  );
};

export default VaccinesSuggestDetails;
