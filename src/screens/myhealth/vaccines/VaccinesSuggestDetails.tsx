import { useMemo } from 'react';
import { Accordion } from '@/components/Accordion';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import type { VaccineDetail } from '@/services/types/health';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';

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
    <Page title={detail?.name_th || detail?.name_en || '-'} detail={detail?.name_th && detail.name_en} gap={0}>
      <Accordion.DetailsSuggestVaccine data={data} />
    </Page>
  );
};

export default VaccinesSuggestDetails;
