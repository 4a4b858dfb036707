import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FormScreen } from '@/screens/shared/forms';
import { BirthDate } from '@/screens/shared/personForm/BirthDate';
import { CID_LENGTH, type OtherPerson, useAppointmentOther } from './useAppointmentOther';

const { GRAY, SIZE } = STYLES;

const GENDERS: { value: OtherPerson['gender']; title: string }[] = [
  { value: 'male', title: 'common.gender.male' },
  { value: 'female', title: 'common.gender.female' },
];

const styles = StyleSheet.create({
  fields: { gap: 24, paddingTop: 12 },
  genders: { flexDirection: 'row', gap: 12, marginTop: 6 },
});

/** Who the appointment is for, when it is neither the user nor one of the family. */
const AppointmentOther = () => {
  const { scrollRef, person, change, cidError, isComplete, save } = useAppointmentOther();
  return (
    <FormScreen
      scrollRef={scrollRef}
      title="appointment.personalInformation"
      footer={<Buttons.DefaultButton title="common.button.save" width="100%" onPress={save} disabled={!isComplete} />}
    >
      <View style={styles.fields}>
        <Inputs.InputText
          value={person.cid}
          onChangeText={(cid) => change({ cid })}
          label="login.idCard"
          placeholder="login.idCard"
          mandatory
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={CID_LENGTH}
          error={cidError}
        />
        <Inputs.InputText
          value={person.mobile_no}
          onChangeText={(text) => change({ mobile_no: text.replaceAll('.', '') })}
          label="login.phone"
          placeholder="login.placeholderPhone"
          mandatory
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={10}
        />
        <View>
          <Typography.Default title="login.gender" mandatory size={SIZE.S20} color={GRAY.DARK_SHADE} />
          <View style={styles.genders} role="radiogroup">
            {GENDERS.map(({ value: gender, title }) => (
              <Inputs.CheckBox
                key={gender}
                type="radio"
                title={title}
                value={person.gender === gender}
                onPress={() => change({ gender })}
                width="100%"
                height={48}
              />
            ))}
          </View>
        </View>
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
