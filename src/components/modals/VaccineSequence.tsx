import { useState } from 'react';
import { ChoiceSheet, choose } from './ChoiceSheet';

export interface DoseRow {
  id: number;
  label: string;
  isCheck: boolean;
}

export interface VaccineSequenceProps {
  isOpen: boolean;
  onClose: () => void;
  maxDose?: number | null;
  value?: { id: number } | null;
  setValue: (row: DoseRow) => void;
}

/** Which of a vaccine's doses it was. */
export const VaccineSequence = ({ isOpen, onClose, maxDose, value, setValue }: VaccineSequenceProps) => {
  const [picked, setPicked] = useState<number>();
  const [opened, setOpened] = useState('');
  const opening = isOpen ? `${value?.id}/${maxDose}` : '';
  if (opening !== opened) {
    setOpened(opening);
    if (isOpen) setPicked(value?.id);
  }

  const doses = Array.from({ length: Math.max(0, maxDose ?? 0) }, (_, index) => index + 1);
  const rows = choose(
    doses.map((id) => ({ id, label: `เข็มที่ ${id}`, isCheck: false })),
    picked,
  );
  return (
    <ChoiceSheet
      isOpen={isOpen}
      onClose={onClose}
      title="เลือกลำดับเข็ม?"
      rows={rows}
      labelOf={({ label }) => label}
      onPick={({ id }) => setPicked(id)}
      onSave={setValue}
    />
  );
};
