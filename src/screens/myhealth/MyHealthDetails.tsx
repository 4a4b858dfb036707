import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { MYHEALTH_STACK } = ROUTER_PATH;

/** Keeps the place of a page between a kind of record and its list. */
const MyHealthDetails = () => {
  const { titleTh = '', titleEn = '' } = useParams<'MyHealthDetails'>();
  const { navigate, goBack } = useAppNavigation();
  const own = { member: null };
  const lists: Record<string, { title: string; open: () => void }> = {
    LabResults: { title: 'LAB_RESULTS', open: () => navigate(MYHEALTH_STACK.LAB_RESULTS.MAIN, own) },
    Imaging: { title: 'Imaging', open: () => navigate(MYHEALTH_STACK.IMAGING.MAIN, own) },
    Medicine: { title: 'Medicine', open: () => navigate(MYHEALTH_STACK.MEDICINE.MAIN, own) },
    Vaccines: { title: 'Vaccines', open: () => navigate(MYHEALTH_STACK.VACCINES.MAIN, own) },
    Allergy: { title: 'Allergy', open: () => navigate(MYHEALTH_STACK.ALLERGY.MAIN) },
    MedicalCertificate: {
      title: 'MEDICAL_CERTIFICATE',
      open: () => navigate(MYHEALTH_STACK.MEDICAL_CERTIFICATE.MAIN),
    },
  };
  const list = Object.hasOwn(lists, titleEn) ? lists[titleEn] : undefined;
  return (
    <Page header={null}>
      <Middle style={{ gap: 16 }}>
        <Typography.Default title={`ดูผล${titleTh}`} size={STYLES.SIZE.S25} textAlign="center" />
        <Typography.Default title={titleEn} textAlign="center" />
        {list && <Buttons.DefaultButton title={list.title} onPress={list.open} />}
        <Buttons.OutlineButton title="back" onPress={goBack} />
      </Middle>
    </Page>
  );
};

export default MyHealthDetails;
