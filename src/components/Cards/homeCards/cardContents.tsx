import { View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Localised } from '@/services/types/core';
import type { SmartNavigation } from '@/services/types/home';
import { dateTimeText, formatDate } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { Column, Columns, Label } from './CardFrame';
import { amountText, memberNames, queueColumns } from './smartCard';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const STRONG = { fontFamily: FAMILY.BOLD, color: BLUE.CERULEAN } as const;
const VALUE = { size: SIZE.S20, color: GRAY.DARK_SHADE } as const;

/** A number that is read from afar keeps close to its label. */
const largeText = (size: number) => ({ size, customStyle: { lineHeight: Math.round(size * 1.25) } });
const HUGE = 48;

/** Whose it is, when it is not the user's own. */
export const PatientName = ({ name }: { name: string }) => (
  <Typography.Default {...VALUE} numberOfLines={2}>
    <Typography.Default title="payment.userInformation.patientName" {...VALUE} color={GRAY.DIM_GRAY} /> {name}
  </Typography.Default>
);

interface VisitProps {
  date?: string | null;
  clinic?: SmartNavigation['clinic'];
}

export const VisitContent = ({ date, clinic }: VisitProps) => {
  const { language } = useText();
  const name = textOf(clinic as Localised<'name'> | null | undefined, 'name', language);
  return (
    <View>
      <Typography.Default {...STRONG} {...largeText(SIZE.S32)}>
        {dateTimeText(date, language)}
      </Typography.Default>
      <Typography.Default {...VALUE} numberOfLines={2}>
        <Typography.Default title="smartNavigation.appointment.clinic" {...VALUE} color={GRAY.DIM_GRAY} /> {name || '-'}
      </Typography.Default>
    </View>
  );
};

const Row = ({ label, value, strong }: { label: string; value: string; strong?: boolean }) => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    <Label title={label} />
    <Typography.Default {...VALUE} {...(strong && STRONG)} textAlign="right" customStyle={{ flex: 1, minWidth: 0 }}>
      {value}
    </Typography.Default>
  </View>
);

interface InvoiceProps {
  item: SmartNavigation;
  isMember: boolean;
}

export const InvoiceContent = ({ item, isMember }: InvoiceProps) => {
  const { language } = useText();
  const date = formatDate(item.created_at, 'DD/MM/YYYY HH:mm', language);
  const total = amountText(item.total_net_amt);
  if (!isMember) {
    return (
      <Columns>
        <Column label="smartNavigation.payment.dateTime">
          <Typography.Default {...VALUE}>{date}</Typography.Default>
        </Column>
        <Column label="smartNavigation.payment.total">
          <Typography.Default {...STRONG} {...largeText(SIZE.S28)}>
            {total}
          </Typography.Default>
        </Column>
      </Columns>
    );
  }
  const { name, relation } = memberNames(item, language);
  return (
    <View style={{ gap: 2 }}>
      <Row label="myFamily.fullNameMember" value={name} />
      <Row label="myFamily.relationMember" value={relation} />
      <Row label="smartNavigation.payment.dateTime" value={date} />
      <Row label="smartNavigation.payment.total" value={total} strong />
    </View>
  );
};

export const QueueContent = ({ item }: { item: SmartNavigation }) => (
  <View style={{ gap: 4 }}>
    <Typography.Default {...VALUE} numberOfLines={2}>
      คลินิก : {typeof item.clinic === 'string' && item.clinic ? item.clinic : '-'}
    </Typography.Default>
    <Columns>
      <View style={{ flexShrink: 0 }}>
        <Typography.Default {...STRONG} {...largeText(HUGE)}>
          {item.queue_no ?? '-'}
        </Typography.Default>
      </View>
      <Column>
        <Columns>
          {queueColumns(item).map(({ label, value }) => (
            <Column key={label} label={label}>
              <Typography.Default {...largeText(SIZE.S40)} color={GRAY.DARK_SHADE}>
                {value}
              </Typography.Default>
            </Column>
          ))}
        </Columns>
      </Column>
    </Columns>
  </View>
);
