import { useState } from 'react';
import { View } from 'react-native';
import { useText } from '@/lang';
import type { DateValue } from '@/utils/date';
import { Icons } from '../icons';
import { InputTextDropdown } from '../Inputs/InputTextDropdown';
import { DatePickers } from '.';

interface DateFieldProps {
  label: string;
  mandatory?: boolean;
  placeholder: string;
  date?: DateValue;
  /** The date as it is written here; nothing while none is chosen. */
  shown?: string;
  onChange: (date: Date) => void;
  locked?: boolean;
  error?: string | false;
}

/** A field for a day that has come already. */
export const DateField = ({ placeholder, date, shown, onChange, locked, ...field }: DateFieldProps) => {
  const { t } = useText();
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <InputTextDropdown
        {...field}
        value={shown || t(placeholder)}
        placeholder={!shown}
        disabled={locked}
        icon={<Icons.CalendarOrange width={24} height={24} />}
        onPress={() => setOpen(true)}
      />
      <DatePickers isOpen={isOpen} date={date} isSelectFuture callback={onChange} onClose={() => setOpen(false)} />
    </View>
  );
};
