import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';

/** Keeps the place of a page that is still to come. */
const MedicalCertificate = () => {
  const { goBack } = useAppNavigation();
  return (
    <Page header={null}>
      <Middle style={{ gap: 16 }}>
        <Typography.Default title="MedicalCertificate" size={STYLES.SIZE.S25} textAlign="center" />
        <Buttons.OutlineButton title="back" onPress={goBack} />
      </Middle>
    </Page>
  );
};

export default MedicalCertificate;
