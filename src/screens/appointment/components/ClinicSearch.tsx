import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import type { InputHandle } from '@/components/Inputs';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { PagedList } from '@/hooks/usePagedList';
import { useText } from '@/lang';
import { findUniqueDoctors } from '@/screens/shared/appointments/booking';
import { Content } from '@/screens/shared/Content';
import { Waiting } from '@/screens/shared/Waiting';
import type { Clinic, Doctor } from '@/services/types/appointment';
import type { Localised } from '@/services/types/core';
import { textOf } from '@/utils/textOf';
import { useDebounce } from '@/utils/useDebounce';

const { GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  heading: { marginTop: 8, marginBottom: 4 },
  row: { minHeight: 52, justifyContent: 'center', paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
});

/** The text of a search box, what to ask the server for, and whether the results take the place of the page. */
export const useSearch = (delay: number, first = '') => {
  const [text, setText] = useState(first);
  const [isOpen, setOpen] = useState(!!first);
  const field = useRef<InputHandle>(null);
  const settled = useDebounce(text.trim(), delay);
  return {
    /** An emptied box counts at once. */
    keyword: text.trim() && settled,
    isOpen,
    field: {
      refInput: field,
      value: text,
      onChangeText: setText,
      onFocus: () => setOpen(true),
      onClose: () => {
        field.current?.blur();
        setOpen(false);
        setText('');
      },
    },
  };
};

const Heading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <Typography.Heading rank="card" title={title} />
  </View>
);

interface ClinicSearchResultsProps {
  clinics: PagedList<Clinic>;
  onClinic: (clinic: Clinic) => void;
  onDoctor: (doctor: Doctor) => void;
}

/** The clinics that a search has found, and the doctors who can be booked there. */
export const ClinicSearchResults = ({ clinics, onClinic, onDoctor }: ClinicSearchResultsProps) => {
  const { language } = useText();
  const nameOf = (item?: Localised<'name'> | null) => textOf(item, 'name', language) || '-';
  const { items: found, isLoading, reload } = clinics;
  if (isLoading) return <Waiting />;
  if (!found) return <LoadFailed onRetry={reload} />;
  const doctors = findUniqueDoctors(found);
  return (
    <Content gap={0}>
      {!found.length && <Cards.NotFound />}
      {found.length > 0 && <Heading title="appointment.clinic2" />}
      {found.map((clinic, index) => (
        <Press key={clinic.id} onPress={() => onClinic(clinic)} style={[styles.row, index > 0 && styles.divided]}>
          <Typography.Default title={nameOf(clinic)} size={SIZE.S21} color={GRAY.DARK_SHADE} />
        </Press>
      ))}
      {doctors.length > 0 && <Heading title="appointment.doctor" />}
      {doctors.map((doctor, index) => (
        <Press key={doctor.id} onPress={() => onDoctor(doctor)} style={[styles.row, index > 0 && styles.divided]}>
          <Typography.Default size={SIZE.S21} color={GRAY.DARK_SHADE}>
            {`${nameOf(doctor)} ( ${nameOf(doctor.clinic)} )`}
          </Typography.Default>
        </Press>
      ))}
    </Content>
  );
};
