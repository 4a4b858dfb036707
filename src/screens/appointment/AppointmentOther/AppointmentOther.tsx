import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { FormScreen, TextLink } from '@/screens/shared/forms';
import { GenderField } from '@/screens/shared/personForm';
import { BirthDate } from '@/screens/shared/personForm/BirthDate';
import { CID_LENGTH } from '@/utils/patterns';
import { useAppointmentOther } from './useAppointmentOther';

const styles = StyleSheet.create({ fields: { gap: 24, paddingTop: 12 } });

/** Who the appointment is for, when it is neither the user nor one of the family. */
const AppointmentOther = () => {
  const { scrollRef, person, change, errors, isComplete, save, contactUs } = useAppointmentOther();
  return (
    <FormScreen
      scrollRef={scrollRef}
      title="appointment.personalInformation"
      footer={<Buttons.DefaultButton title="common.button.save" width="100%" onPress={save} disabled={!isComplete} />}
    >
      <View style={styles.fields}>
        <View>
          <Inputs.InputText
            value={person.cid}
            onChangeText={(cid) => change({ cid })}
            label="login.idCard"
            placeholder="login.idCard"
            mandatory
            kind="citizenId"
            maxLength={CID_LENGTH}
            error={errors.cid}
          />
          <TextLink title="app.record.noThaiId" onPress={contactUs} />
        </View>
        <Inputs.InputText
          value={person.mobile_no}
          onChangeText={(mobile_no) => change({ mobile_no })}
          label="login.phone"
          placeholder="login.placeholderPhone"
          mandatory
          kind="phoneToCall"
          error={errors.mobile_no}
        />
        <GenderField mandatory value={person.gender} onChange={(gender) => change({ gender })} />
        <Inputs.InputText
          value={person.firstname}
          onChangeText={(firstname) => change({ firstname })}
          label="login.name"
          placeholder="login.plsEnterName"
          mandatory
        />
        <Inputs.InputText
          value={person.lastname}
          onChangeText={(lastname) => change({ lastname })}
          label="login.lastName"
          placeholder="login.plsEnterLastName"
          mandatory
        />
        <BirthDate value={person.birth_date} onChange={(birth_date) => change({ birth_date })} />
      </View>
    </FormScreen>
  );
};

export default AppointmentOther;
