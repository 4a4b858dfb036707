import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { DateValue } from '@/utils/date';
import { Press } from '../base/Press';
import { Icons } from '../icons';
import { ErrorLine } from '../Inputs/ErrorLine';
import { Typography } from '../Typography';
import { DatePickers } from '.';

const { GRAY, ORANGE, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    marginTop: 6,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 10,
  },
  date: { flex: 1 },
});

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
export const DateField = (props: DateFieldProps) => {
  const { label, placeholder, shown, locked, error } = props;
  const { t } = useText();
  const [isOpen, setOpen] = useState(false);

  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };

  return (
    <View>
      <Typography.Default title={label} mandatory={props.mandatory} size={SIZE.S20} color={GRAY.DARK_SHADE} />
      <Press
        onPress={open}
        disabled={locked}
        aria-label={`${t(label)}, ${shown || t(placeholder)}`}
        style={[
          styles.box,
          {
            borderColor: error ? ORANGE.BITTERSWEET : GRAY.GAINSBORO_PASTEL,
            backgroundColor: locked ? GRAY.VERY_LIGHT : WHITE.WHITE,
          },
        ]}
      >
        <Typography.Default
          title={shown || placeholder}
          size={SIZE.S22}
          fontFamily={shown ? STYLES.FAMILY.MEDIUM : undefined}
          color={shown ? STYLES.BLACK : GRAY.DIM_GRAY}
          customStyle={styles.date}
        />
        <Icons.CalendarOrange width={24} height={24} />
      </Press>
      <ErrorLine error={error} />
      <DatePickers
        isOpen={isOpen}
        date={props.date}
        isSelectFuture
        callback={props.onChange}
        onClose={() => setOpen(false)}
      />
    </View>
  );
};
