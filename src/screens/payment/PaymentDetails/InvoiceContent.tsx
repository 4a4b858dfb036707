import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dashes } from '@/components/Cards/Dashes';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import { type DisplayRow, displayKey, type InvoiceDisplay, money, renderColor, visitLabel } from '../invoice';

const { BLUE, FAMILY, GRAY, GREEN, SIZE } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  content: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  visit: { flexShrink: 1 },
  rows: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  // What doesn't fit beside its label stands below it: a name reads best unbroken.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  name: { width: STYLES.DIMENSIONS_WIDTH * 0.35 },
  // `flexShrink` would keep it beside its label on a phone, and break a long word.
  value: { flexDirection: 'row', flexGrow: 1, maxWidth: '100%', gap: 8 },
  valueText: { flexShrink: 1, minWidth: 0 },
  icon: { paddingTop: 2 },
  amountName: { flex: 1, minWidth: 0 },
});

interface RenderTextProps {
  row: DisplayRow;
  color?: string;
  isBold?: boolean;
  icon?: ReactNode;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

export const RenderText = ({ row, color = GRAY.DARK_SHADE, isBold, icon, children }: RenderTextProps) => {
  const { t } = useText();
  // A colon stays with its word.
  const name = t(row.name).replace(/ :$/, '\u00a0:');
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography.Default title={name} size={SIZE.S20} color={GRAY.DIM_GRAY} customStyle={styles.name} />
        <View style={styles.value}>
          {!!icon && <View style={styles.icon}>{icon}</View>}
          <Typography.Default
            title={row.value || '-'}
            size={SIZE.S20}
            fontFamily={isBold ? FAMILY.BOLD : FAMILY.REGULAR}
            color={color}
            customStyle={styles.valueText}
          />
        </View>
      </View>
      {children}
    </View>
  );
};

const AmountRow = ({
  name,
  value,
  color,
  isTotal,
}: {
  name: string;
  value: string;
  color?: string;
  isTotal?: boolean;
}) => {
  const look = isTotal ? { size: SIZE.S25, fontFamily: FAMILY.BOLD } : { size: SIZE.S20 };
  return (
    <View style={styles.row}>
      <Typography.Default {...look} title={name} color={color ?? GRAY.DARK_SHADE} customStyle={styles.amountName} />
      <Typography.Default {...look} title={value} color={color ?? GRAY.DARK_SHADE} />
    </View>
  );
};

/** What an invoice says: on the screen, and in the picture that the person keeps of it. */
export const InvoiceContent = ({ invoice }: { invoice: InvoiceDisplay }) => {
  const { language } = useText();
  const { account, payment_status, receipt_no, titleList, totalInformation, type, userInfomation, vn_an } = invoice;
  const shownKey = displayKey(invoice);
  return (
    <View style={styles.content}>
      <View style={styles.head}>
        <Images.Default
          src={textOf(account, 'image_uri', language)}
          srcError={NO_LOGO}
          resizeMode="contain"
          width={STYLES.DIMENSIONS_WIDTH * 0.24}
          height={64}
        />
        <Typography.Default
          title={`${visitLabel(invoice)}${vn_an || '-'}`}
          size={SIZE.S20}
          fontFamily={FAMILY.BOLD}
          color={GRAY.DARK_SHADE}
          customStyle={styles.visit}
        />
      </View>
      <Dashes color={GREEN.PERSIAN} />
      <View style={styles.rows}>
        {titleList
          .filter(({ key }) => key !== 'receipt_no' || payment_status?.key === 'paid')
          .map((row, index) =>
            index ? (
              <RenderText key={row.name} row={row} />
            ) : (
              <RenderText
                key={row.name}
                row={row}
                isBold
                color={renderColor(shownKey)}
                icon={<Icons.PaymentStatus type={shownKey} receipt_no={receipt_no} />}
              />
            ),
          )}
      </View>
      <View style={styles.rows}>
        {userInfomation.map((row, index) => (
          <RenderText key={row.name} row={row}>
            {!index && !!type && (
              <Typography.Default
                title={type.toUpperCase()}
                size={SIZE.S20}
                fontFamily={FAMILY.BOLD}
                color={BLUE.CERULEAN}
              />
            )}
          </RenderText>
        ))}
      </View>
      <Typography.Heading rank="card" title="payment.details.summaryTitle2" />
      <View style={styles.rows}>
        {invoice.informationResult.map((group, index) => (
          <AmountRow
            key={index}
            name={textOf(group, 'name', language) || group.name || '-'}
            value={money(group.charge_amt)}
          />
        ))}
      </View>
      <Dashes color={GRAY.GAINSBORO_PASTEL} />
      <View style={styles.rows}>
        {totalInformation.map(({ key, name, value }, index) => (
          <AmountRow key={name} name={name} value={value} color={renderColor(key)} isTotal={index === 2} />
        ))}
      </View>
    </View>
  );
};
