import { ROUTER_PATH } from '@/constants/routerPath';
import { originOf } from '@/platform/webPage/address';
import { links } from '@/platform/links';
import { resultSteps } from '@/screens/shared/records/resultSteps';
import { detailsOf, type ResultKey, useCheckupReport } from '@/screens/shared/records/useCheckupReport';
import { type HealthConsentCodes, isConsented } from '@/screens/shared/records/healthConsentCodes';
import { listFalse } from '@/screens/shared/records/listFalse';
import type { HealthMemberParam, SharedPatient } from '@/services/types/family';
import { useAppSelector } from '@/store';
import { listConfig } from '@/store/vitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { isFamilyConsented } from '../familyConsent';
import { useMember } from './useMember';
import { useMemberHealth } from './useMemberHealth';

const { MYHEALTH_STACK, MYPROFILE_STACK } = ROUTER_PATH;

const ADULT_FROM = 15;

const typeOf = ({ age_year, age_month, age_day }: Partial<SharedPatient>) => {
  // An infant's age may come in months or days alone; without any nobody knows.
  if ((age_year ?? age_month ?? age_day) == null) return undefined;
  return (age_year ?? 0) >= ADULT_FROM ? 'adult' : 'child';
};

const patientTypeOf = (patient?: SharedPatient | null): NonNullable<HealthMemberParam['patientType']> => ({
  day: patient?.age_day,
  month: patient?.age_month,
  year: patient?.age_year,
  type: typeOf(patient ?? {}),
});

export const useInformationFamily = () => {
  const { memberId } = useParams<'InformationFamily'>();
  const { navigate } = useAppNavigation();
  const config = useAppSelector(listConfig);

  const { member, isGone, hasFailed, isLoading, reload } = useMember(memberId);
  const isShared = isFamilyConsented(member?.consent);

  const health = useMemberHealth(isShared ? member : undefined);
  const consent = health.consent.data;
  const checkup = health.checkups.data?.[0];
  const report = useCheckupReport(
    checkup && { patientId: member?.patient?.id, checkupNo: checkup.checkup_no, memberId: member?.id },
  );

  const choice = (kind: keyof typeof HealthConsentCodes): HealthMemberParam => ({
    id: member?.id ?? '',
    patient: member?.patient,
    detailsMember: member,
    isAllow: isConsented(consent, kind),
  });
  const openVaccines = () => {
    const patientType = patientTypeOf(member?.patient);
    const param = { ...choice('vaccines'), patientType };
    // Nobody answers questions only to read that the member does not share the vaccines.
    if (param.isAllow && patientType.type === 'adult') navigate(MYHEALTH_STACK.VACCINES.MAIN, { member: param });
    else navigate(MYHEALTH_STACK.VACCINES.VACCINES_LIST, { listQuiz: listFalse, member: param });
  };

  const address = member?.dozedave?.access_uri?.trim();

  return {
    memberId,
    member,
    hasFailed,
    reload,
    isShared,
    /** The member has removed the user from the caregivers. */
    isGone,
    /** Nobody knows what the member shares. */
    hasConsentFailed: health.consent.hasFailed,
    reloadHealth: health.reload,
    /** Nobody knows yet what the member shares now. */
    isWaiting: isLoading || health.consent.isLoading,
    openPoints: address && originOf(address) ? () => links.open(address) : undefined,
    open: {
      labs: () => navigate(MYHEALTH_STACK.LAB_RESULTS.MAIN, { member: choice('labs') }),
      imaging: () => navigate(MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.MAIN, { member: choice('imaging') }),
      medicines: () => navigate(MYHEALTH_STACK.MEDICINE.MAIN, { member: choice('medicines') }),
      vaccines: openVaccines,
      appointments: () =>
        navigate(MYPROFILE_STACK.HISTORY_APPOINTMENT, { isMemberAppointment: true, detailsMember: member }),
      payments: () => navigate(MYPROFILE_STACK.PAYMENT_HISTORY.MAIN, { isMemberPayment: true, detailsMember: member }),
    },
    checkup: {
      latest: checkup,
      steps: resultSteps(report, config),
      isAllowed: true,
      isLoading: health.checkups.isLoading,
      hasFailed: health.checkups.hasFailed,
      reload: health.checkups.reload,
      canSeeMore: !!checkup,
      seeMore: () => navigate(MYHEALTH_STACK.MYHEALTH_RESULTS.MAIN, { member, listReport: null }),
      openDetails: (showPage?: ResultKey) =>
        checkup && navigate(MYHEALTH_STACK.MYHEALTH_RESULTS.DETAILS, detailsOf(checkup, member, showPage)),
    },
    openConsent: () =>
      navigate(MYPROFILE_STACK.HEALTH_CONSENT_CAREGIVERS, {
        consentFamilyData: member?.consent,
        memberId: member?.id,
      }),
  };
};

export type MemberRecords = ReturnType<typeof useInformationFamily>['open'];
