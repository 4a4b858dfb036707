import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { FormScreen } from '@/screens/shared/forms';
import { useListAccountsForgetPin } from './useListAccountsForgetPin';

const { BLUE, DIMENSIONS_WIDTH, FAMILY, GRAY, GREEN, ORANGE } = STYLES;

const styles = StyleSheet.create({ rows: { gap: 12 } });

/** A phone number stays on one line. */
const unbroken = (contact?: string | null): string => (contact ?? '').replaceAll('-', '\u2060-\u2060');

/** Lets somebody who has forgotten the PIN prove who he or she is with a login of the account. */
const ListAccountsForgetPin = () => {
  const { t } = useText();
  const { rows, selected, toggleCheck, handlePressProvider } = useListAccountsForgetPin();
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
      <View style={styles.rows} role="radiogroup">
        {rows.map(({ provider, title, contact }) => {
          const isSelected = provider === selected;
          return (
            <View key={provider}>
              <Inputs.CheckBox
                type="radio"
                value={isSelected}
                title={t(title, { value: unbroken(contact) })}
                onPress={() => toggleCheck(provider)}
                width="100%"
                height={DIMENSIONS_WIDTH * 0.18}
                numberOfLines={2}
                fontFamily={isSelected ? FAMILY.BOLD : FAMILY.REGULAR}
                color={isSelected ? BLUE.CERULEAN : GRAY.DARK_SHADE}
                borderColorItem={isSelected ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL}
                borderColorRadio={isSelected ? ORANGE.YELLOW : GRAY.GAINSBORO_PASTEL}
              />
            </View>
          );
        })}
      </View>
    </FormScreen>
  );
};

export default ListAccountsForgetPin;
