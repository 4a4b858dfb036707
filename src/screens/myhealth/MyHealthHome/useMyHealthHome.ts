import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { useOnReturn } from '@/hooks/useOnReturn';
import { isConsented } from '@/screens/shared/records/healthConsentCodes';
import { listFalse } from '@/screens/shared/records/listFalse';
import { resultSteps } from '@/screens/shared/records/resultSteps';
import {
  detailsOf,
  type ResultKey,
  getLatestCheckups,
  useCheckupReport,
} from '@/screens/shared/records/useCheckupReport';
import { useOwnCheckups } from '@/screens/shared/records/useOwnCheckups';
import { MyHealthService } from '@/services/MyHealthService';
import type { ConsentRecord } from '@/services/types/core';
import type { AnnualReport } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { listConfig } from '@/store/vitals';
import { useAppNavigation } from '@/utils/navigation';
import { listReports } from '../checkups/annualReports';
import { useHealthConsent } from './useHealthConsent';

const { MYHEALTH_STACK, MYPROFILE_STACK, BOTTOM_BAR } = ROUTER_PATH;

const useAnnualReports = (): AnnualReport[] => {
  const { data, refresh } = useLoad(MyHealthService.CHECK_UP_REPORT, []);
  useOnReturn(refresh);
  const { user } = useAppSelector(userState);
  return listReports(data ?? [], user);
};

/** The latest check-up and which results it holds. */
const useLatestCheckup = (consent?: ConsentRecord) => {
  const hospital = useAppSelector(selectCurrentHospital);
  const config = useAppSelector(listConfig);
  const { others } = useAppSelector(userState).user;
  const isWanted = !(hospital && hospital.patient?.is_checkup_disabled) && isConsented(consent, 'checkups');
  const { data, ...list } = useLoad(getLatestCheckups, isWanted && [hospital ? hospital.key : '', null, !!others]);
  const [latest] = useOwnCheckups()(data);
  const report = useCheckupReport(latest && { patientId: latest.patient?.id, checkupNo: latest.checkup_no });

  // A new check-up takes the place of the last one.
  useFresh(list);

  return {
    ...list,
    latest,
    steps: resultSteps(report, config),
  };
};

export const useMyHealthHome = (showConsent: () => void) => {
  const { navigate } = useAppNavigation();
  const { user } = useAppSelector(userState);
  const hospital = useAppSelector(selectCurrentHospital);
  const { consent, ...consentLoad } = useHealthConsent(showConsent);
  const listReport = useAnnualReports();
  const checkup = useLatestCheckup(consent);

  const askConsent = () => navigate(MYPROFILE_STACK.HEALTH_CONSENT, { nextPage: BOTTOM_BAR.MYHEALTH_STACK });

  const atHospital = (open: () => void) => () => (hospital ? open() : navigate(MYPROFILE_STACK.HOSPITAL_SYNC));

  const patientId = hospital ? String(hospital.patient?.id) : undefined;
  const patientType = user.patients?.find(({ id }) => String(id) === patientId)?.patient_type;
  const openVaccines = () =>
    patientType === 'adult'
      ? navigate(MYHEALTH_STACK.VACCINES.MAIN, { member: null })
      : navigate(MYHEALTH_STACK.VACCINES.VACCINES_LIST, { listQuiz: listFalse, member: null });

  const mayOpen = {
    labs: isConsented(consent, 'labs'),
    imaging: isConsented(consent, 'imaging'),
    medicines: isConsented(consent, 'medicines'),
    vaccines: isConsented(consent, 'vaccines'),
    allergies: !!consent,
  };
  const open = {
    labs: atHospital(() => navigate(MYHEALTH_STACK.LAB_RESULTS.MAIN, { member: null })),
    imaging: atHospital(() => navigate(MYHEALTH_STACK.IMAGING.MAIN, { member: null })),
    medicines: atHospital(() => navigate(MYHEALTH_STACK.MEDICINE.MAIN, { member: null })),
    vaccines: atHospital(openVaccines),
    allergies: atHospital(() => navigate(MYHEALTH_STACK.ALLERGY.MAIN)),
  };

  return {
    consent: { ...consentLoad, isKnown: !!consent },
    mayOpen,
    press: (kind: keyof typeof open) => (mayOpen[kind] ? open[kind]() : askConsent()),
    checkup: {
      ...checkup,
      isShown: !(hospital && hospital.patient?.is_checkup_disabled),
      isAllowed: isConsented(consent, 'checkups'),
      canSeeMore: !!consent && (!isConsented(consent, 'checkups') || !!checkup.latest || listReport.length > 0),
      seeMore: () =>
        isConsented(consent, 'checkups')
          ? navigate(MYHEALTH_STACK.MYHEALTH_RESULTS.MAIN, { member: null, listReport })
          : askConsent(),
      openDetails: (showPage?: ResultKey) =>
        checkup.latest && navigate(MYHEALTH_STACK.MYHEALTH_RESULTS.DETAILS, detailsOf(checkup.latest, null, showPage)),
    },
  };
};
