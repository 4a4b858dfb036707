import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { DateField } from '@/components/DatePickers/DateField';
import { Inputs } from '@/components/Inputs';
import { useText } from '@/lang';
import { FormScreen } from '@/screens/shared/forms/FormScreen';
import { Modal } from '@/screens/shared/modals';
import { dateText } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { useAddVaccines } from './useAddVaccines';

const styles = StyleSheet.create({
  form: { gap: 20 },
});

/** A vaccination that the person writes down, or corrects. */
const AddVaccines = () => {
  const { isEdit, form, change, changeSequence, canSave, handleSubmit } = useAddVaccines();
  const { t, language } = useText();
  const [isSearching, setSearching] = useState(false);
  return (
    <FormScreen
      title={isEdit ? 'vaccines.editHistoryVaccine' : 'vaccines.addHistoryVaccine'}
      footer={<Buttons.DefaultButton title="common.button.save" disabled={!canSave} onPress={handleSubmit} />}
    >
      <View style={styles.form}>
        <Inputs.InputText
          label="vaccines.form.nameHospital"
          placeholder="vaccines.form.chooseHospital"
          value={form.nameHospital}
          onChangeText={(nameHospital) => change({ nameHospital })}
        />
        <Inputs.InputTextDropdown
          label="vaccines.form.nameVaccine"
          value={textOf(form.nameVaccine, 'name', language) ?? t('vaccines.form.searchVaccine')}
          placeholder={!form.nameVaccine}
          onPress={() => setSearching(true)}
        />
        <Inputs.InputText
          label="vaccines.form.vaccineSequence"
          placeholder="vaccines.form.chooseSequence"
          value={form.vaccineSequence}
          onChangeText={changeSequence}
          kind="number"
        />
        <DateField
          label="vaccines.form.dateVaccination"
          placeholder="vaccines.form.chooseDateVaccine"
          date={form.dateVaccine ?? new Date()}
          shown={form.dateVaccine && dateText(form.dateVaccine, language)}
          onChange={(dateVaccine) => change({ dateVaccine })}
        />
        <Inputs.InputText
          label="vaccines.form.note"
          placeholder="vaccines.form.typing"
          value={form.note}
          onChangeText={(note) => change({ note })}
          multiline
          height={95}
          maxLength={200}
        />
      </View>
      <Modal.ListVaccines
        isOpen={isSearching}
        onPressBack={() => setSearching(false)}
        onPressButton={(nameVaccine) => change({ nameVaccine })}
      />
    </FormScreen>
  );
};

export default AddVaccines;
