/*
 * Shows the outcome of linking a contact and leads back to the list of logins. The button and the
 * Android back control share one handler, so both ways out pass the same parameters.
 */
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { ROUTER_PATH } from '@/constants/routerPath';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { useAppNavigation, useParams } from '@/utils/navigation';

const RESULTS = {
  success: { Icon: Icons.Success, title: 'myProfile.changeAccountConnected', subtitle: 'myProfile.serviceSaved' },
  fail: { Icon: Icons.Cancel, title: 'myProfile.changeAccountConnectedFail', subtitle: 'myProfile.serviceSavedFail' },
};

/** Tells whether the contact signs in from now on, or already does for somebody else. */
const ResultConnectAccount = () => {
  // A missing result counts as success, but a value that is not in `RESULTS` shows the failure.
  const { result = 'success', fromVt2 = false } = useParams<'ResultConnectAccount'>();
  const { backTo } = useAppNavigation();
  // `refresh` is among the dependencies of the list's loading effect, so a changed value triggers
  // a load there.
  const goOn = () => backTo(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.CONNECT_ACCOUNT, { refresh: 'true', fromVt2 });
  return (
    <ResultScreen footer={<Buttons.DefaultButton title="common.button.confirm" onPress={goOn} />}>
      <AndroidBackControl action={goOn} />
      <Intro {...(RESULTS[result] ?? RESULTS.fail)} />
    </ResultScreen>
  );
};

export default ResultConnectAccount;
