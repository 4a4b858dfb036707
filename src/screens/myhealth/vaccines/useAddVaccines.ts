import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { doOnce, isThere } from '@/services/doOnce';
import type { Id } from '@/services/types/core';
import type { OwnVaccineFields, VaccineGroup, VaccineRecord } from '@/services/types/health';
import { VaccinesService } from '@/services/VaccinesService';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { dayAtHospital, dayjs, readDate } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { isFromHospital } from './history';

export interface VaccineForm {
  nameHospital: string;
  /** Without an id while it is the one that the record came with. */
  nameVaccine?: Partial<VaccineGroup>;
  /** One digit, or nothing. */
  vaccineSequence: string;
  dateVaccine?: Date;
  note: string;
}

type Written = Pick<VaccineRecord, 'dose_count' | 'note'>;

/** What is filled in, and what the record said before and the person has taken out. */
export const fieldsOf = (form: VaccineForm, before: Written = {}): OwnVaccineFields => ({
  ...(form.nameHospital && { hospital_name: form.nameHospital }),
  ...(form.nameVaccine?.id !== undefined && { vaccine_group_id: form.nameVaccine.id }),
  ...((form.vaccineSequence || before.dose_count) && {
    dose_no: form.vaccineSequence ? Number(form.vaccineSequence) : null,
  }),
  ...(form.dateVaccine && { make_date: dayjs(form.dateVaccine).format('YYYY-MM-DD') }),
  ...((form.note || before.note) && { note: form.note || null }),
});

/** Whether this is what the person has written down. */
const isFrom = (form: VaccineForm, record: VaccineRecord): boolean =>
  !isFromHospital(record) &&
  dayAtHospital(record.used_date) === fieldsOf(form).make_date &&
  record.name_th === form.nameVaccine?.name_th &&
  record.name_en === form.nameVaccine?.name_en &&
  record.account?.name_th === form.nameHospital &&
  `${record.dose_count || ''}` === form.vaccineSequence &&
  (record.note ?? '') === form.note;

/** A new one, or one that was written down before. */
const save = (
  patientId: Id,
  form: VaccineForm,
  { history_id, ...before }: Written & Pick<VaccineRecord, 'history_id'>,
) =>
  doOnce<unknown>({
    of: ['vaccine', patientId, history_id, fieldsOf(form)],
    send: () =>
      history_id === undefined
        ? VaccinesService.CREATE_HISTORY_VACCINE(patientId, fieldsOf(form))
        : VaccinesService.UPDATE_HISTORY_VACCINE(patientId, history_id, fieldsOf(form, before)),
    look: isThere(
      () => VaccinesService.GET_VACCINES_HISTORY(patientId),
      (record) => isFrom(form, record) && (history_id === undefined || record.history_id === history_id),
    ),
  });

export const useAddVaccines = () => {
  const { data = {}, listQuiz, isEdit = false } = useParams<'AddVaccines'>();
  const { navigate } = useAppNavigation();
  const hospital = useAppSelector(selectCurrentHospital);
  const request = useRequest();
  const [form, setForm] = useState<VaccineForm>(() => ({
    nameHospital: data.nameHospital ?? '',
    nameVaccine: data.name_th || data.name_en ? { name_th: data.name_th, name_en: data.name_en } : undefined,
    vaccineSequence: `${data.dose_count || ''}`,
    dateVaccine: readDate(dayAtHospital(data.used_date))?.toDate(),
    note: data.note ?? '',
  }));
  const change = (changes: Partial<VaccineForm>) => setForm((before) => ({ ...before, ...changes }));

  const handleSubmit = async () => {
    const patientId = hospital ? (hospital.patient?.id ?? '') : '';
    const reply = await request(() => save(patientId, form, data));
    if (reply?.success) navigate(ROUTER_PATH.MYHEALTH_STACK.VACCINES.VACCINES_LIST, { listQuiz });
  };

  return {
    isEdit,
    form,
    change,
    /** A second digit is no dose that anybody has had. */
    changeSequence: (text: string) => /^\d?$/.test(text) && change({ vaccineSequence: text }),
    canSave: !!form.nameHospital && !!form.nameVaccine && !!form.dateVaccine,
    handleSubmit,
  };
};
