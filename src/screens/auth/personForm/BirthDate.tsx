import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { DatePickers } from '@/components/DatePickers';
import { Icons } from '@/components/icons';
import { ErrorLine } from '@/components/Inputs/ErrorLine';
import { Typography } from '@/components/Typography';
import { LANGUAGE } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { dayjs, formatDate } from '@/utils/date';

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

interface BirthDateProps {
  /** "YYYY-MM-DD", or empty. */
  value: string;
  onChange: (value: string) => void;
  locked?: boolean;
  error?: string | false;
}

export const BirthDate = ({ value, onChange, locked, error }: BirthDateProps) => {
  const { t, language } = useText();
  const [isOpen, setOpen] = useState(false);
  const shown = value && formatDate(value, language === LANGUAGE.TH ? 'D MMMM BBBB' : 'D MMMM YYYY', language);

  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };

  return (
    <View>
      <Typography.Default title="login.birthday" mandatory size={SIZE.S20} color={GRAY.DARK_SHADE} />
      <Press
        onPress={open}
        disabled={locked}
        aria-label={`${t('login.birthday')}, ${shown || t('login.plsChooseDob')}`}
        style={[
          styles.box,
          {
            borderColor: error ? ORANGE.BITTERSWEET : GRAY.GAINSBORO_PASTEL,
            backgroundColor: locked ? GRAY.VERY_LIGHT : WHITE.WHITE,
          },
        ]}
      >
        <Typography.Default
          title={shown || 'login.plsChooseDob'}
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
        date={value}
        isSelectFuture
        callback={(date) => onChange(dayjs(date).format('YYYY-MM-DD'))}
        onClose={() => setOpen(false)}
      />
    </View>
  );
};
