import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { type InputHandle, Inputs } from '@/components/Inputs';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppDispatch } from '@/store';
import { openModalDeleteAddress, openModalSelectAddress } from '@/store/modal';
import { FormScreen, TextLink } from '../forms';
import { ConfirmButton } from '../personForm';
import { DeleteAddress } from './DeleteAddress';
import { ModelSelectAddress } from './ModelSelectAddress';
import { placeText } from './place';
import { type AddressFormProps, useAddressForm } from './useAddressForm';

const { GRAY, ORANGE, SIZE } = STYLES;

const styles = StyleSheet.create({
  fields: { gap: 24 },
  label: { flex: 1 },
  marks: { marginTop: 10, paddingHorizontal: 16 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 8 },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
});

const MARKS = [
  { name: 'is_default', title: 'myProfile.addressForm.chooseMainAddress' },
  { name: 'is_delivery_address', title: 'myProfile.addressForm.deriverry' },
] as const;

const DetailLabel = () => (
  <View style={styles.label}>
    <Typography.Default size={SIZE.S20} color={GRAY.DARK_SHADE}>
      <Typography.Default
        title="myProfile.addressForm.addressDetail"
        mandatory
        size={SIZE.S20}
        color={GRAY.DARK_SHADE}
      />{' '}
      <Typography.Default title="myProfile.addressForm.addressDetailRed" size={SIZE.S18} color={ORANGE.BITTERSWEET} />
    </Typography.Default>
  </View>
);

/** Adds an address or changes one. Wherever it was opened, it goes back there. */
export const AddressForm = (props: AddressFormProps) => {
  const { stack } = props;
  const form = useAddressForm(props);
  const { entries, field } = form;
  const dispatch = useAppDispatch();
  const words = useText();
  const place = form.place && placeText(form.place, words);
  const lastname = useRef<InputHandle>(null);

  const deletion = !form.isNew && stack !== 'payment' && (
    <TextLink title="myProfile.addressForm.deleteAddress" onPress={() => dispatch(openModalDeleteAddress())} />
  );

  return (
    <FormScreen
      scrollRef={form.scrollRef}
      title={form.isNew ? 'myProfile.addressForm.addAddress' : 'myProfile.addressForm.editAddress'}
      footer={
        <>
          {stack === 'myImage' && deletion}
          <ConfirmButton isComplete={form.isComplete} onPress={form.handleSubmitData} onMissing={form.tellMissing} />
          {stack === 'profile' && deletion}
        </>
      }
    >
      <View style={styles.fields}>
        <View onLayout={form.topOf('firstname')}>
          <Inputs.InputText
            {...field('firstname')}
            label="myProfile.addressForm.firstName"
            placeholder="myProfile.addressForm.firstNamePH"
            editable={!form.isLocked('firstname')}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => lastname.current?.focus()}
          />
        </View>
        <View onLayout={form.topOf('lastname')}>
          <Inputs.InputText
            {...field('lastname')}
            refInput={lastname}
            label="myProfile.addressForm.lastName"
            placeholder="myProfile.addressForm.lastNamePH"
            editable={!form.isLocked('lastname')}
            returnKeyType="done"
          />
        </View>
        <View onLayout={form.topOf('place')}>
          <Inputs.InputTextDropdown
            label="myProfile.addressForm.address"
            value={place || words.t('myProfile.addressForm.addressPH')}
            placeholder={!place}
            isWhole
            error={form.errorOf('place')}
            onPress={() => dispatch(openModalSelectAddress())}
          />
        </View>
        <View onLayout={form.topOf('address')}>
          <Inputs.InputText
            {...field('address')}
            customlabel={<DetailLabel />}
            aria-label={words.t('myProfile.addressForm.addressDetail')}
            placeholder="myProfile.addressForm.addressDetailPH"
            multiline
            height={88}
            maxLength={140}
          />
        </View>
        <View onLayout={form.topOf('mobile_no')}>
          <Inputs.InputText
            {...field('mobile_no')}
            label="myProfile.addressForm.phoneNumber"
            placeholder="myProfile.addressForm.phoneNumberPH"
            kind="phoneToCall"
          />
        </View>
        <View>
          <Typography.Heading rank="card" title="myProfile.addressForm.settingOther" />
          <Cards.Default borderRadius={12} customStyle={styles.marks}>
            {MARKS.map(({ name, title }, index) => (
              <View key={name} style={[styles.mark, index > 0 && styles.divided]}>
                <Typography.Default title={title} size={SIZE.S21} color={GRAY.DARK_SHADE} customStyle={styles.label} />
                <ToggleSwitch.Circle
                  isToggle={entries[name]}
                  setIsToggle={(isOn) => form.change({ [name]: isOn })}
                  accessibilityLabel={words.t(title)}
                />
              </View>
            ))}
          </Cards.Default>
        </View>
      </View>
      <ModelSelectAddress onPick={form.pick} />
      {!!deletion && (
        <DeleteAddress
          title={stack === 'myImage' ? 'myProfile.addressForm.titleDeleteCD' : 'myProfile.addressForm.titleDelete'}
          onDelete={form.SubmitDelete}
        />
      )}
    </FormScreen>
  );
};
