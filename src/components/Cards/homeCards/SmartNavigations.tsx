import { useState } from 'react';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { selectTheme } from '@/components/icons';
import { Question } from '@/components/modals/Question';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import { useMedicineReceived } from '@/hooks/useMedicineReceived';
import type { Id } from '@/services/types/core';
import type { SmartNavigation } from '@/services/types/home';
import { InvoiceContent, PatientName, QueueContent, VisitContent } from './cardContents';
import { CardFrame, Status } from './CardFrame';
import { queueState, visitStatus } from './smartCard';

export interface SmartNavigationsProps {
  data: SmartNavigation;
  cardKey?: SmartNavigation['cardKey'];
  /** The key of a visit's status. */
  status?: string | null;
  hn?: string | null;
  vn?: string | null;
  clinic?: SmartNavigation['clinic'];
  date?: string | null;
  /** Whose it is, when it is not the user's own. */
  patientName?: string;
  group?: string | null;
  image_uri?: string | null;
  /** The invoice is a family member's. */
  is_member?: Id | null;
  /** The person can say that the medicine of this invoice was handed over. */
  isReceiveMedicine?: Id | null;
  invoiceId?: Id | null;
  onPress?: () => void;
}

const statusOf = ({ cardKey, status, data }: SmartNavigationsProps) => {
  if (cardKey === 'payments') return { text: 'smartNavigation.payment.title', color: STYLES.GREEN.PERSIAN };
  if (cardKey === 'doctor_queues') return queueState(data.event);
  return { text: visitStatus(status), color: selectTheme(status) };
};

const MedicineButton = ({ invoiceId }: Pick<SmartNavigationsProps, 'invoiceId'>) => {
  const { isBusy, confirm } = useMedicineReceived(invoiceId);
  const [isAsking, setAsking] = useState(false);
  const goOn = () => {
    setAsking(false);
    void confirm();
  };
  return (
    <>
      <Buttons.DefaultButton title="ยืนยันการรับยา" onPress={() => setAsking(true)} disabled={isBusy} />
      <Question
        isOpen={isAsking}
        title="app.medicine.isReceived"
        description="app.medicine.endsQueue"
        no="app.no"
        yes="app.yes"
        onNo={() => setAsking(false)}
        onYes={goOn}
      />
    </>
  );
};

/** One thing that is open at the hospital: an invoice, a place in a queue or a visit. */
export const SmartNavigations = (props: SmartNavigationsProps) => {
  const { data, cardKey, status, hn, vn, patientName, onPress } = props;
  const isQueue = cardKey === 'doctor_queues';
  const { text, color } = statusOf(props);
  const { language } = useText();

  const action = isQueue
    ? !!props.isReceiveMedicine && <MedicineButton invoiceId={props.invoiceId} />
    : !!onPress && <Buttons.DefaultButton title="smartNavigation.seeDetail" onPress={onPress} />;

  const card = (
    <CardFrame
      logo={props.image_uri}
      hospital={textOf(data.account, 'shortname', language)}
      number={vn ? `VN : ${vn}` : `HN : ${hn || '-'}`}
      action={action}
    >
      <Status kind={cardKey} status={status} text={text} color={color} />
      {isQueue && <QueueContent item={data} />}
      {cardKey === 'payments' && <InvoiceContent item={data} isMember={!!props.is_member} />}
      {(cardKey === 'today_visits' || cardKey === 'appointments') && (
        <VisitContent date={props.date} clinic={props.clinic} />
      )}
      {/* A member's invoice names the member. */}
      {!!patientName && !(cardKey === 'payments' && props.is_member) && <PatientName name={patientName} />}
    </CardFrame>
  );
  if (isQueue) return card;
  // The button is the way for a keyboard and a screen reader; a finger may take the whole card.
  return (
    <Press role="none" accessible={false} focusable={false} onPress={onPress} style={{ flexGrow: 1 }}>
      {card}
    </Press>
  );
};
