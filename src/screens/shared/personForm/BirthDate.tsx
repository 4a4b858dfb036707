import { DateField } from '@/components/DatePickers/DateField';
import { useText } from '@/lang';
import { dayjs, longDateText } from '@/utils/date';

interface BirthDateProps {
  /** "YYYY-MM-DD", or empty. */
  value: string;
  onChange: (value: string) => void;
  locked?: boolean;
  error?: string | false;
}

export const BirthDate = ({ value, onChange, ...field }: BirthDateProps) => {
  const { language } = useText();
  return (
    <DateField
      {...field}
      label="login.birthday"
      mandatory
      placeholder="login.plsChooseDob"
      date={value}
      shown={value && longDateText(value, language)}
      onChange={(date) => onChange(dayjs(date).format('YYYY-MM-DD'))}
    />
  );
};
