import { View } from 'react-native';
import { ErrorLine } from '@/components/Inputs/ErrorLine';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { ChoiceCards } from '../forms';
import { type Gender, GENDERS } from './person';

const CHOICES = GENDERS.map((value) => ({ value, title: `common.gender.${value}` }));

interface GenderFieldProps {
  label?: string;
  mandatory?: boolean;
  value?: string | null;
  onChange: (gender: Gender) => void;
  locked?: boolean;
  error?: string | false;
}

export const GenderField = ({
  label = 'login.gender',
  mandatory,
  value,
  onChange,
  locked,
  error,
}: GenderFieldProps) => (
  <View style={{ gap: 6 }}>
    <Typography.Default title={label} mandatory={mandatory} size={STYLES.SIZE.S20} color={STYLES.GRAY.DARK_SHADE} />
    <ChoiceCards isRow choices={CHOICES} chosen={value} onChoose={onChange} disabled={locked} />
    <ErrorLine error={error} />
  </View>
);
