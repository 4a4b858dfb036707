import { isShown } from '@/components/Accordion/labValue';
import { useText } from '@/lang';
import { handleDisplayName } from '@/screens/shared/display';
import { useCheckupReport } from '@/screens/shared/records/useCheckupReport';
import { nameVitalSigns } from '@/screens/shared/records/vitalSigns';
import type { CheckupDetail, LabGroups } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { listConfig } from '@/store/vitals';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';

/** The groups as the accordion takes them. One without a value to show would open on nothing. */
export const labGroups = (labs?: LabGroups | null) =>
  Object.entries(labs ?? {})
    .map(([name, results], at) => ({ id: String(at), name: name.toUpperCase(), results: results ?? [] }))
    .filter(({ results }) => results.some(isShown));

/** The doctor's words with the breaks that he or she made. */
export const summaryOf = (detail?: CheckupDetail | null): string =>
  `<p>${(detail?.summary_memo || '-').replace(/\r\n|\n|\r/g, '<br />')}</p>`;

export const useMyHealthResultsDetails = () => {
  const { patient_id, checkup_no, member, doctor_details, showPage } = useParams<'MyHealthResultsDetails'>();
  const { language } = useText();
  const { user } = useAppSelector(userState);
  const config = useAppSelector(listConfig);

  const { detail, labs, xrays } = useCheckupReport({
    patientId: member ? member.patient?.id : patient_id,
    checkupNo: checkup_no,
    memberId: member ? member.id : undefined,
  });

  return {
    showPage,
    member: member || undefined,
    doctor: doctor_details,
    name: member ? handleDisplayName(undefined, member.member_user) : handleDisplayName(user),
    hn: (member ? member.patient?.hn : detail.data?.hn) || '-',
    detail,
    hospital: textOf(detail.data?.account, 'name', language),
    vitalSigns: nameVitalSigns(detail.data, config.metadata?.vital, language),
    labs: { ...labs, groups: labGroups(labs.data) },
    xrays: { ...xrays, list: xrays.data ?? [] },
  };
};
