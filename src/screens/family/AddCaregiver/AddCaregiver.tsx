import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { StepScreen } from '@/screens/shared/StepScreen';
import { textOf } from '@/utils/textOf';
import type { Identity } from '../invitation';
import { useAddCaregiver } from './useAddCaregiver';

const { BLUE, FAMILY, GRAY, GREEN, ORANGE, SIZE } = STYLES;

const styles = StyleSheet.create({
  kinds: { gap: 10 },
  number: { gap: 4 },
});

const KINDS: Record<Identity, Record<'title' | 'label' | 'placeholder' | 'hint', string>> = {
  cid: {
    title: 'login.idCard',
    label: 'login.idCard',
    placeholder: 'login.plsEnterCid',
    hint: 'login.plsEnterCid',
  },
  passport: {
    title: 'login.passportNumber',
    label: 'login.enterPassport',
    placeholder: 'login.passportNumber',
    hint: 'login.plsEnterPassport',
  },
};

/** Whom the person invites to see the records of one hospital. */
const AddCaregiver = () => {
  const { t, language } = useText();
  const { form, change, setIdentity, setNumber, openRelations, canGoOn, createMyGiver } = useAddCaregiver();
  const kind = KINDS[form.identity];
  const relation = textOf(form.relation, 'name', language);
  return (
    <StepScreen
      title="myFamily.addCaregiver"
      footer={<Buttons.DefaultButton title="common.button.next" disabled={!canGoOn} onPress={createMyGiver} />}
    >
      <Typography.Default title="myFamily.addCaregiverDescription" size={SIZE.S20} color={GRAY.DARK_SHADE} />
      <View style={styles.kinds} role="radiogroup">
        {(Object.keys(KINDS) as Identity[]).map((identity) => {
          const isChosen = identity === form.identity;
          return (
            <Inputs.CheckBox
              key={identity}
              type="radio"
              title={KINDS[identity].title}
              value={isChosen}
              onPress={() => setIdentity(identity)}
              width="100%"
              height={50}
              fontFamily={isChosen ? FAMILY.BOLD : FAMILY.REGULAR}
              color={isChosen ? BLUE.CERULEAN : GRAY.DARK_SHADE}
              borderColorItem={isChosen ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL}
              borderColorRadio={isChosen ? ORANGE.YELLOW : undefined}
            />
          );
        })}
      </View>
      <Typography.LineText title="login.plsFillForm" size={SIZE.S22} />
      <Inputs.InputText
        label="login.name"
        placeholder="login.plsEnterName"
        maxLength={100}
        disableLengthLabel
        value={form.firstname}
        onChangeText={(firstname) => change({ firstname })}
      />
      <Inputs.InputText
        label="login.lastName"
        placeholder="login.plsEnterLastName"
        maxLength={100}
        disableLengthLabel
        value={form.lastname}
        onChangeText={(lastname) => change({ lastname })}
      />
      <View style={styles.number}>
        <Inputs.InputText
          label={kind.label}
          placeholder={kind.placeholder}
          keyboardType={form.identity === 'cid' ? 'number-pad' : 'default'}
          autoCapitalize="characters"
          autoCorrect={false}
          value={form.number}
          onChangeText={setNumber}
          disableLengthLabel
        />
        <Typography.Default title={kind.hint} size={SIZE.S18} color={GRAY.DIM_GRAY} />
      </View>
      <Inputs.InputTextDropdown
        label="myFamily.addRelation"
        value={relation || t('myFamily.caregivers.selectRelation')}
        placeholder={!relation}
        onPress={openRelations}
      />
    </StepScreen>
  );
};

export default AddCaregiver;
