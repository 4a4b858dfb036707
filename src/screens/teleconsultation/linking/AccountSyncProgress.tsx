import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { PictureGround } from '@/screens/shared/forms';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { countAccounts } from './mergeLogins';

const LEADS_ON_AFTER_MS = 1000;

const styles = StyleSheet.create({
  ground: { padding: EDGE, gap: 24 },
  lines: { gap: 4 },
});

/** Stands for a moment before and after the accounts are merged. */
const AccountSyncProgress = () => {
  const { replace } = useAppNavigation();
  const { step = 0 } = useParams<'AccountSyncProgress'>();
  const count = countAccounts(useAppSelector(userState).qarUser.qarGetMerge);

  useEffect(() => {
    const timer = setTimeout(() => replace(step === 1 ? 'ResultSuccess' : 'Onboard'), LEADS_ON_AFTER_MS);
    return () => clearTimeout(timer);
  }, [replace, step]);

  const lines =
    step === 1
      ? ['ระบบกำลังทำงานรวบรวมบัญชี', 'ของคุณไว้เป็นบัญชีเดียว']
      : [`ระบบกำลังเชื่อมต่อบัญชี${count > 1 ? ` ${count} บัญชี` : ''}ของคุณ`, 'ที่มีข้อมูลเชื่อมต่อกัน'];
  return (
    <PictureGround style={styles.ground}>
      <AndroidBackControl do_nothing />
      <Icons.QarIcon image={require('@/assets/images/icons/qarGlobe.png')} width={65} height={65} />
      <View style={styles.lines} aria-live="polite">
        {lines.map((line) => (
          <Typography.Default
            key={line}
            title={line}
            size={STYLES.SIZE.S24}
            fontFamily={STYLES.FAMILY.BOLD}
            color={STYLES.BLUE.CERULEAN}
            textAlign="center"
          />
        ))}
      </View>
    </PictureGround>
  );
};

export default AccountSyncProgress;
