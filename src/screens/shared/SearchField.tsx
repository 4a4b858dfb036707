import { ActivityIndicator } from 'react-native';
import { Icons } from '@/components/icons';
import { Inputs } from '@/components/Inputs';
import { STYLES } from '@/constants/styles';

interface SearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  placeholder: string;
  /** What is shown does not answer the search yet. Said in the field, so that nothing below it moves. */
  isSearching: boolean;
}

export const SearchField = ({ value, onChange, placeholder, isSearching }: SearchFieldProps) => (
  <Inputs.InputText
    value={value}
    onChangeText={onChange}
    placeholder={placeholder}
    icon={isSearching ? <ActivityIndicator color={STYLES.BLUE.CERULEAN} /> : <Icons.SearchInput />}
    enableClose={!!value}
    onClose={() => onChange('')}
    returnKeyType="search"
    autoCorrect={false}
  />
);
