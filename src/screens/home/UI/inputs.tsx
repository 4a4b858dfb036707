import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/Checkbox';
import { Icons } from '@/components/icons';
import { Inputs } from '@/components/Inputs';
import { STYLES } from '@/constants/styles';
import { Section } from './Section';

const styles = StyleSheet.create({ column: { width: 200, alignSelf: 'center', gap: 12 } });

export const CheckSection = () => {
  const [value, setValue] = useState(false);
  const shared = { value, onPress: () => setValue(!value) };
  return (
    <Section title="Checkbox">
      <Checkbox.Default {...shared} text="test circle" />
      <Checkbox.Default {...shared} text="test" borderRadius={5} />
      <Checkbox.Default {...shared} type="addition" size={40} borderRadius={5} accessibilityLabel="+" />
      <Checkbox.Default {...shared} type="subtraction" size={40} borderRadius={5} accessibilityLabel="-" />
    </Section>
  );
};

export const InputSection = () => {
  const [value, onChangeText] = useState('');
  const [checked, setChecked] = useState(false);
  const text = { value, onChangeText, placeholder: 'input text here !' };
  const card = { title: 'ตัวเลือกคำถาม', value: checked, onPress: () => setChecked(!checked) };
  return (
    <Section title="Input">
      <View style={styles.column}>
        <Inputs.InputText {...text} label="Input" maxLength={20} icon={<Icons.SearchInput />} />
        <Inputs.InputText {...text} />
        <Inputs.InputText editable={false} placeholder="don't input text disables" />
        <Inputs.InputText {...text} error="input number only !!" />
        <Inputs.CheckBox {...card} label="CheckBox" type="checkbox" borderRadius={4} />
        <Inputs.CheckBox {...card} type="radio" fillColor={STYLES.WHITE.WHITE} />
        <Inputs.CheckBox {...card} type="radio" fillColor={STYLES.WHITE.WHITE} disabled />
        <Inputs.CheckBox {...card} type="checkbox" borderRadius={4} error="hello world" />
      </View>
      <Inputs.CheckBoxImg {...card} img={<Icons.SocialSecurity width={32} height={32} />} type="radio" />
      <Inputs.InputTextDropdown label="Input" value="input text here !" placeholder />
    </Section>
  );
};
