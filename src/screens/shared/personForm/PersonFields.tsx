import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type InputHandle, Inputs } from '@/components/Inputs';
import { CID_LENGTH } from '@/utils/patterns';
import { BirthDate } from './BirthDate';
import { GenderField } from './GenderField';
import { type Field, problemOf } from './person';
import type { PersonForm } from './usePersonForm';

const LONGEST_PASSPORT = 14;

const styles = StyleSheet.create({ field: { marginBottom: 24 } });

interface PersonFieldsProps {
  form: PersonForm;
  /** What is known for certain and stays as it is. */
  locked?: Partial<Record<Field, boolean>>;
  idTexts: { label: string; placeholder: string };
  phoneLabel: string;
  /** Stands below the number of the document. */
  idHint?: ReactNode;
}

export const PersonFields = ({ form, locked = {}, idTexts, phoneLabel, idHint }: PersonFieldsProps) => {
  const { person, change, errorOf, placeOf } = form;
  const lastname = useRef<InputHandle>(null);
  const email = useRef<InputHandle>(null);

  const field = (name: Exclude<Field, 'gender' | 'birthDate'>) => ({
    value: person[name],
    onChangeText: form.type(name),
    onBlur: form.leave(name),
    editable: !locked[name],
    error: errorOf(name),
  });

  return (
    <>
      <View style={styles.field} onLayout={placeOf('id')}>
        <Inputs.InputText
          {...field('id')}
          {...idTexts}
          mandatory
          {...(person.idKind === 'cid'
            ? { kind: 'citizenId', maxLength: CID_LENGTH }
            : { kind: 'passport', maxLength: LONGEST_PASSPORT })}
        />
        {idHint}
      </View>
      <View style={styles.field} onLayout={placeOf('phone')}>
        <Inputs.InputText
          {...field('phone')}
          label={phoneLabel}
          placeholder="login.placeholderPhone"
          mandatory={!!problemOf({ ...person, phone: '' }, 'phone')}
          kind="phoneToCall"
        />
      </View>
      <View style={styles.field} onLayout={placeOf('gender')}>
        <GenderField
          mandatory
          value={person.gender}
          onChange={(gender) => change({ gender })}
          locked={locked.gender}
          error={errorOf('gender')}
        />
      </View>
      <View style={styles.field} onLayout={placeOf('birthDate')}>
        <BirthDate
          value={person.birthDate}
          onChange={(birthDate) => change({ birthDate })}
          locked={locked.birthDate}
          error={errorOf('birthDate')}
        />
      </View>
      <View style={styles.field} onLayout={placeOf('firstname')}>
        <Inputs.InputText
          {...field('firstname')}
          label="login.name"
          placeholder="login.plsEnterName"
          mandatory
          autoComplete="given-name"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => lastname.current?.focus()}
        />
      </View>
      <View style={styles.field} onLayout={placeOf('lastname')}>
        <Inputs.InputText
          {...field('lastname')}
          refInput={lastname}
          label="login.lastName"
          placeholder="login.plsEnterLastName"
          mandatory
          autoComplete="family-name"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => email.current?.focus()}
        />
      </View>
      <View style={styles.field}>
        <Inputs.InputText
          {...field('email')}
          refInput={email}
          label="login.email"
          placeholder="login.placeholderEmail"
          kind="email"
        />
      </View>
    </>
  );
};
