import { StyleSheet } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { useAppNavigation, useParams } from '@/utils/navigation';

const styles = StyleSheet.create({ code: { alignSelf: 'stretch', marginTop: 16 } });

/** Tells what has come of a scan, of joining a family or of leaving it. */
const ScanError = () => {
  const { title = 'common.error.exception', subTitle, type, errorCode, onPress } = useParams<'ScanError'>();
  const { goBack } = useAppNavigation();
  const close = onPress ?? goBack;
  return (
    <ResultScreen footer={<Buttons.DefaultButton title="common.button.close" width="100%" onPress={close} />}>
      <AndroidBackControl action={close} />
      <Intro Icon={type === 'success' ? Icons.Success : Icons.Error} size={0.25} title={title} subtitle={subTitle}>
        {!!errorCode && (
          <Typography.Default
            title={errorCode}
            size={STYLES.SIZE.S15}
            color={STYLES.GRAY.DIM_GRAY}
            textAlign="right"
            customStyle={styles.code}
          />
        )}
      </Intro>
    </ResultScreen>
  );
};

export default ScanError;
