import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { TextLink } from '@/screens/shared/forms';
import { Page } from '@/screens/shared/Page';
import { CustomRadioButton } from './CustomRadioButton';
import { MergeProfileCard } from './MergeProfileCard';
import { useQarMergeLogin } from './useQarMergeLogin';

const { FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderColor: ORANGE.YELLOW,
    borderRadius: 12,
    padding: 14,
    backgroundColor: WHITE.OLD_LACE,
  },
  noticeText: { flex: 1 },
  group: { gap: 8 },
  logins: {
    borderRadius: 12,
    borderWidth: 1,
    borderColor: GRAY.GRAYE5,
    backgroundColor: WHITE.WHITE,
    overflow: 'hidden',
  },
  current: { backgroundColor: GRAY.GRAY95 },
});

const LABELS: Record<string, string> = {
  mobile_no: 'เบอร์โทรศัพท์',
  email: 'อีเมล',
  google: 'Google',
  apple: 'Apple ID',
};

/** Confirms that all accounts become one, and with which logins it opens from then on. */
const QarMergeLogin = () => {
  const { user, linked, groups, currentProvider, choices, choose, postMerge, later } = useQarMergeLogin();
  return (
    <Page
      title="ยืนยันการรวมบัญชี"
      detail="ยืนยันการรวมบัญชีทั้งหมดเป็นบัญชีปัจจุบันของคุณ"
      top={<AndroidBackControl />}
      gap={20}
      footer={
        <>
          <Buttons.DefaultButton title="ยืนยัน" width="100%" onPress={postMerge} />
          <TextLink title="common.button.later" onPress={later} />
        </>
      }
    >
      <View style={styles.notice}>
        <Icons.QarIcon image={require('@/assets/images/icons/qarNotice.png')} width={32} height={32} />
        <View style={styles.noticeText}>
          <Typography.Default
            title="การรวมบัญชีสามารถทำได้เพียงครั้งเดียวเท่านั้น กรุณาโปรดตัดสินใจก่อนทำการยืนยัน"
            size={SIZE.S20}
            color={GRAY.DARK_SHADE}
          />
        </View>
      </View>
      <MergeProfileCard user={user} linked={linked} />
      <View>
        <Typography.Heading title="เลือกวิธีการเข้าสู่ระบบ" />
        <Typography.Default title="กรุณาเลือกวิธีการเข้าสู่ระบบครั้งถัดไป" size={SIZE.S20} color={GRAY.MATTERHORN} />
      </View>
      {groups.map(({ provider, logins }) => (
        <View key={provider} style={styles.group}>
          <Typography.Default size={SIZE.S20} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE}>
            {LABELS[provider] ?? provider}
          </Typography.Default>
          <View role="radiogroup" style={[styles.logins, provider === currentProvider && styles.current]}>
            {logins.map((login, index) => (
              <CustomRadioButton
                key={login.provider_id ?? index}
                login={login}
                isCurrent={provider === currentProvider}
                isFirst={index === 0}
                isOnly={logins.length === 1}
                isChosen={!!login.provider_id && login.provider_id === choices[provider]}
                onChoose={() => choose(provider, login.provider_id)}
              />
            ))}
          </View>
        </View>
      ))}
    </Page>
  );
};

export default QarMergeLogin;
