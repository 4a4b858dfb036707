import { Buttons } from '@/components/Buttons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { AskUs, ChoiceCards, FormScreen, Intro } from '@/screens/shared/forms';
import { useListAccountsForgetPin } from './useListAccountsForgetPin';

/** A phone number stays on one line. */
const unbroken = (contact?: string | null): string => (contact ?? '').replaceAll('-', '\u2060-\u2060');

/** Lets somebody who has forgotten the PIN prove who he or she is with a login of the account. */
const ListAccountsForgetPin = () => {
  const { t } = useText();
  const { rows, selected, toggleCheck, handlePressProvider, contactUs } = useListAccountsForgetPin();
  return (
    <FormScreen
      title="login.forgetPin.chooseAuth"
      footer={
        <Buttons.DefaultButton
          title="common.button.confirm"
          width="100%"
          onPress={handlePressProvider}
          disabled={!selected}
        />
      }
    >
      {/* What is left may be a login that proves nothing here, such as that of the previous app. */}
      {rows?.length === 0 && <Intro title="home.plsContactHospital" subtitle="myProfile.serviceSavedFail" />}
      <ChoiceCards
        choices={(rows ?? []).map(({ provider, title, contact }) => ({
          value: provider,
          title: t(title, { value: unbroken(contact) }),
        }))}
        chosen={selected}
        onChoose={toggleCheck}
        height={STYLES.DIMENSIONS_WIDTH * 0.18}
      />
      {!!rows && <AskUs onPress={contactUs} />}
    </FormScreen>
  );
};

export default ListAccountsForgetPin;
