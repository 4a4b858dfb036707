import { ActivityIndicator } from 'react-native';
import { Icons } from '@/components/icons';
import { Inputs } from '@/components/Inputs';
import type { InputTextProps } from '@/components/Inputs/InputText';
import { STYLES } from '@/constants/styles';

interface SearchFieldProps extends Pick<InputTextProps, 'refInput' | 'onFocus' | 'customStyle'> {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  /** What is shown does not answer the search yet. Said in the field, so that nothing below it moves. */
  isSearching?: boolean;
  /** Else the clear button only empties the field. */
  onClose?: () => void;
  /** The clear button shows in an empty field too: it closes the results. */
  canClose?: boolean;
}

export const SearchField = ({ isSearching, canClose, ...props }: SearchFieldProps) => (
  <Inputs.InputText
    onClose={() => props.onChangeText('')}
    {...props}
    icon={
      isSearching ? <ActivityIndicator color={STYLES.BLUE.CERULEAN} /> : <Icons.SearchInput width={20} height={20} />
    }
    enableClose={canClose || !!props.value}
    returnKeyType="search"
    autoCorrect={false}
  />
);
