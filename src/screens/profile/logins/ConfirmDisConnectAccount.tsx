/*
 * Shows a warning that fits the kind of contact, and deletes that login once the person confirms.
 * Success returns to the list of logins; otherwise the screen stays open, so the person can
 * confirm again or go back.
 */
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useRequest } from '@/hooks/useRequest';
import { useText } from '@/lang';
import { ResultScreen, TextLink } from '@/screens/shared/forms';
import { userService } from '@/services/userService';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { CONNECT_ACCOUNT } = ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING;

/**
 * The keys are the values that `type` can take, and the same value goes to the delete call. A new
 * kind of contact needs its text here.
 */
const WARNINGS = { mobile_no: 'myProfile.modal.disAccountPhone', email: 'myProfile.modal.disAccountEmail' };

/** Warns before a phone number or an e-mail address no longer signs in. */
const ConfirmDisConnectAccount = () => {
  const { type = 'mobile_no', value, fromVt2 = false } = useParams<'ConfirmDisConnectAccount'>();
  const { navigate, goBack } = useAppNavigation();
  const request = useRequest();
  const { t } = useText();

  const disconnect = async () => {
    const reply = await request(() => userService.DELETE_MY_LOGINS(type), {
      unsure: 'app.unsure.unlinked',
      done: { title: 'app.done.loginRemoved' },
    });
    // `refresh` is a string, and the list uses it only as an effect dependency, so 'false' does
    // not prevent a reload. Passing `fromVt2` on keeps the list in the same mode.
    if (reply?.success) navigate(CONNECT_ACCOUNT, { refresh: 'false', fromVt2 });
  };

  return (
    <ResultScreen
      footer={
        <>
          <Buttons.DefaultButton title="common.button.confirm" onPress={disconnect} />
          <TextLink title="common.button.back" onPress={goBack} />
        </>
      }
    >
      <Typography.Default
        title={t(WARNINGS[type], { value })}
        size={STYLES.SIZE.S24}
        fontFamily={STYLES.FAMILY.MEDIUM}
        color={STYLES.GRAY.DARK_SHADE}
        textAlign="center"
      />
    </ResultScreen>
  );
};

export default ConfirmDisConnectAccount;
