import { useEffect, useRef, useState } from 'react';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import { ChoiceSheet, choose } from './ChoiceSheet';

/** Ages in months. The bands that a child's age picks (see `rangeFor`) are not quite these. */
export const birthTimeRanges = [
  {
    id: 0,
    label_th: 'แรกเกิด - น้อยกว่า 6 เดือน',
    label_en: 'Baby - less than 6 Months',
    min: 0,
    max: 6,
    isCheck: false,
  },
  { id: 1, label_th: 'น้อยกว่า 12 เดือน', label_en: 'less than 12 Months', min: 6, max: 12, isCheck: false },
  { id: 2, label_th: 'น้อยกว่า 7 ปี', label_en: 'less than 7 Years', min: 13, max: 72, isCheck: false },
  { id: 3, label_th: '7 ปี - 15 ปี', label_en: '7 Years - 15 Years', min: 84, max: 180, isCheck: false },
];

export type BirthTimeRange = (typeof birthTimeRanges)[number];

/** The last month of each range, in the order of the ranges. */
const LAST_MONTHS = [5, 12, 83, 180];

const rangeFor = (months?: number | null): number | undefined => {
  const at = months == null || months < 0 ? -1 : LAST_MONTHS.findIndex((last) => months <= last);
  return at < 0 ? undefined : at;
};

export interface BirthTimeProps {
  isOpen: boolean;
  onClose: () => void;
  /** The child's age. */
  childMonth?: number | null;
  setRangeMonth: (range: BirthTimeRange) => void;
}

/** The age for which vaccines are suggested; at first the child's own. */
export const BirthTime = ({ isOpen, onClose, childMonth, setRangeMonth }: BirthTimeProps) => {
  const { language } = useText();
  const [age, setAge] = useState(childMonth);
  const [picked, setPicked] = useState(() => rangeFor(childMonth));
  if (age !== childMonth) {
    setAge(childMonth);
    setPicked(rangeFor(childMonth));
  }
  const tell = useRef(setRangeMonth);
  useEffect(() => {
    tell.current = setRangeMonth;
  });
  useEffect(() => {
    const own = choose(birthTimeRanges, rangeFor(childMonth)).find(({ isCheck }) => isCheck);
    if (own) tell.current(own);
  }, [childMonth]);

  return (
    <ChoiceSheet
      isOpen={isOpen}
      onClose={onClose}
      title="vaccines.setBirthTime"
      rows={choose(birthTimeRanges, picked)}
      labelOf={(row) => textOf(row, 'label', language) ?? ''}
      onPick={({ id }) => setPicked(id)}
      onSave={setRangeMonth}
    />
  );
};
