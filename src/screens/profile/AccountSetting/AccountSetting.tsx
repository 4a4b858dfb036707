import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Onward } from '@/components/icons/Onward';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { device } from '@/platform/device';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { useAccountSetting } from './useAccountSetting';

const { CONNECT_ACCOUNT, CHANGE_PIN_CODE } = ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING;
const { GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
  title: { flex: 1 },
  about: { gap: 4 },
});

const Title = ({ title }: { title: string }) => (
  <Typography.Default title={title} size={SIZE.S22} color={GRAY.DARK_SHADE} customStyle={styles.title} />
);

interface SwitchRowProps {
  title: string;
  isFirst?: boolean;
  isOn: boolean;
  onFlip: (isOn: boolean) => void;
}

const SwitchRow = ({ title, isFirst, isOn, onFlip }: SwitchRowProps) => {
  const { t } = useText();
  return (
    <View style={[styles.row, !isFirst && styles.divided]}>
      <Title title={title} />
      <ToggleSwitch.Circle isToggle={isOn} setIsToggle={onFlip} accessibilityLabel={t(title)} />
    </View>
  );
};

const LinkRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Press onPress={onPress} style={[styles.row, styles.divided]}>
    <Title title={title} />
    <Onward />
  </Press>
);

/** "3.0.0 (12) UAT": only the published build has no name. */
const versionOf = ({ env }: typeof settings) =>
  `${device.appVersion()} (${device.buildNumber()}) ${env && env !== 'prod' ? env.toUpperCase() : ''}`;

const AccountSetting = () => {
  const { isNotified, toggleNotification, isBiometric, toggleBiometric, uuid } = useAccountSetting();
  const { navigate } = useAppNavigation();
  const { t } = useText();
  return (
    <Page title="myProfile.mySetting" ground={STYLES.WHITE.GHOST} gap={24}>
      <Cards.Default borderRadius={16}>
        <SwitchRow isFirst title="setting.notification" isOn={isNotified} onFlip={toggleNotification} />
        <SwitchRow title="setting.activateBio" isOn={isBiometric} onFlip={toggleBiometric} />
        <LinkRow
          title="setting.connectedAccounts"
          onPress={() => navigate(CONNECT_ACCOUNT, { refresh: 'false', fromVt2: false })}
        />
        <LinkRow title="setting.changePINCode" onPress={() => navigate(CHANGE_PIN_CODE)} />
      </Cards.Default>
      <View style={styles.about}>
        {!!uuid && (
          <Typography.Default title={`[Dev] uuid : ${uuid}`} size={SIZE.S18} color={GRAY.DIM_GRAY} textAlign="center" />
        )}
        <Typography.Default
          title={t('login.version', { version: versionOf(settings) })}
          size={SIZE.S18}
          color={GRAY.DIM_GRAY}
          textAlign="center"
        />
      </View>
    </Page>
  );
};

export default AccountSetting;
