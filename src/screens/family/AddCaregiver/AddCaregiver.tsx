import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { kindOf } from '@/components/Inputs/kinds';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ChoiceCards } from '@/screens/shared/forms';
import { StepScreen } from '@/screens/shared/StepScreen';
import { textOf } from '@/utils/textOf';
import type { Identity } from '../invitation';
import { useAddCaregiver } from './useAddCaregiver';

const { GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  number: { gap: 4 },
});

const KINDS = {
  cid: {
    field: 'citizenId',
    title: 'login.idCard',
    label: 'login.idCard',
    placeholder: 'login.plsEnterCid',
    hint: 'login.plsEnterCid',
  },
  passport: {
    field: 'passport',
    title: 'login.passportNumber',
    label: 'login.enterPassport',
    placeholder: 'login.passportNumber',
    hint: 'login.plsEnterPassport',
  },
} as const;

const CHOICES = (Object.keys(KINDS) as Identity[]).map((value) => ({ value, title: KINDS[value].title }));

/** Whom the person invites to see the records of one hospital. */
const AddCaregiver = () => {
  const { t, language } = useText();
  const { form, change, setIdentity, openRelations, canGoOn, createMyGiver } = useAddCaregiver();
  const kind = KINDS[form.identity];
  const relation = textOf(form.relation, 'name', language);
  return (
    <StepScreen
      title="myFamily.addCaregiver"
      footer={<Buttons.DefaultButton title="common.button.next" disabled={!canGoOn} onPress={createMyGiver} />}
    >
      <Typography.Default title="myFamily.addCaregiverDescription" size={SIZE.S20} color={GRAY.DARK_SHADE} />
      <ChoiceCards choices={CHOICES} chosen={form.identity} onChoose={setIdentity} />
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
          kind={kind.field}
          value={form.number}
          onChangeText={(number) => change({ number })}
        />
        {/* The field itself says so once the number is wrong. */}
        {!kindOf(kind.field)?.problem?.(form.number) && (
          <Typography.Default title={kind.hint} size={SIZE.S18} color={GRAY.DIM_GRAY} />
        )}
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
