/*
 * Shows the company of a booking on a card that opens the sheet for choosing another. The hook's
 * result is taken once and feeds both the card and the sheet, so the two draw from the same data.
 * The card itself changes nothing: a press only presents the sheet through its ref.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { BookingRecord } from '@/screens/shared/appointments/booking';
import { ContractCompanyModal } from './ContractCompanyModal';
import { useContractCompanies } from './useContractCompanies';

const { FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;

/**
 * `minHeight` lets the card grow with a long name or large type, and the name's `flex` pushes the
 * arrow to the far edge.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ORANGE.YELLOW,
    backgroundColor: WHITE.WHITE,
  },
  name: { flex: 1 },
});

/** Which company pays the check-up. */
export const ContractCompanyCard = ({ record }: { record: BookingRecord }) => {
  // Needed for the spoken label alone, which joins the translated prompt and the name with a
  // comma; without a company the name is filtered out.
  const { t } = useText();
  const sheetRef = useRef<SheetHandle>(null);
  const companies = useContractCompanies(record);
  // Undefined while there is no company to show: the card then carries the prompt in regular,
  // paler type.
  const { shown } = companies;
  return (
    <View style={styles.section}>
      <Typography.Default
        title="appointment.chooseWhichCompanyYourRights"
        size={SIZE.S21}
        fontFamily={FAMILY.BOLD}
        color={GRAY.DIM_GRAY}
      />
      <Press
        style={styles.card}
        onPress={() => sheetRef.current?.present()}
        aria-label={[t('appointment.selectCompany'), shown?.name].filter(Boolean).join(', ')}
      >
        <Typography.Default
          title={shown?.name || 'appointment.selectCompany'}
          size={SIZE.S21}
          fontFamily={shown ? FAMILY.BOLD : FAMILY.REGULAR}
          color={shown ? GRAY.DARK_SHADE : GRAY.DIM_GRAY}
          customStyle={styles.name}
        />
        <Icons.RoundArrow width={26} height={26} />
      </Press>
      <ContractCompanyModal sheetRef={sheetRef} companies={companies} />
    </View>
  );
};
