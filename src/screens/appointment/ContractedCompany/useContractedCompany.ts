import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useRequest } from '@/hooks/useRequest';
import { useBooking } from '@/screens/shared/appointments/booking';
import { clinicService } from '@/services/clinicService';
import { contractCompanyService } from '@/services/contractCompanyService';
import { contractHospitalService } from '@/services/contractHospitalService';
import type { ContractCompany } from '@/services/types/appointment';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';
import { benefitsOf } from './benefits';

const { STEP_5, STEP_6, STEP_7 } = ROUTER_PATH.APPOINTMENT_STACK;

const AT_HOSPITAL = {
  id: 0,
  title: 'appointment.step3.menu.appointmentAtHospital',
  value: 'appointment-hospital',
  disabled: false,
  check: true,
};

/** The companies that pay for the patient, and what the chosen one of them covers. */
const useCompanies = () => {
  const hospital = useAppSelector(selectCurrentHospital);
  const patientId = hospital ? (hospital.patient?.id ?? '') : undefined;
  const [chosenId, setChosenId] = useState<ContractCompany['id']>();

  const list = useLoad(contractCompanyService.GET_MY_CONTRACT_COMPANY_LIST, patientId !== undefined && [patientId], {
    covers: true,
    mayBeNone: true,
  });
  const companies = list.data ?? [];
  const selected = companies.find(({ id }) => id === chosenId) ?? companies.at(0);
  const covered = useLoad(
    contractCompanyService.GET_PACKAGE_BY_PATIENT_ID_CONTRACT_COMPANY,
    patientId !== undefined && selected && [patientId, selected.id],
    { covers: true, mayBeNone: true },
  );
  const accountKey = selected?.account_key;
  const contact = useLoad(contractHospitalService.GET_CONTRACT_HOSPITAL, accountKey && [accountKey]);

  useOnReturn(() => {
    for (const load of [list, covered, contact]) void load.refresh();
  });

  const hasNone = patientId === undefined || (!!list.data && !selected);
  return {
    hospital,
    companies,
    selected,
    select: ({ id }: ContractCompany) => setChosenId(id),
    benefits: hasNone || covered.data !== undefined ? benefitsOf(covered.data ?? undefined) : undefined,
    contactNumber: contact.data?.contact_number,
    hasFailed: list.hasFailed || covered.hasFailed,
    reload: list.hasFailed ? list.reload : covered.reload,
  };
};

export const useContractedCompany = () => {
  const { hospital, ...company } = useCompanies();
  const { selected } = company;
  const request = useRequest();
  const { begin } = useBooking();
  const { navigate } = useAppNavigation();

  /** Books a check-up that the company pays. */
  const handleByPassContractAppointment = async () => {
    if (!hospital) return;
    const reply = await request(() =>
      clinicService.GET_CLINICS_LIST_BY_ACCOUNT_KEY(hospital.key, { is_company_checkup: true }),
    );
    if (!reply?.success) return;
    const clinics = (reply.data ?? []).filter(({ is_company_checkup }) => is_company_checkup === true);
    const only = clinics.length === 1 ? clinics[0] : undefined;
    begin({
      item_1: 'appointment-me',
      item_2: { ...hospital, check: true },
      item_3: AT_HOSPITAL,
      item_4: 'SELFPAY',
      ...(only && { item_5: only }),
      choiceItem5: 'clinic',
      // The list of all clinics shows only those for check-ups, which would be none.
      is_company_checkup: clinics.length > 0,
      contract_company_id: selected?.id,
      contract_company_name: selected?.name,
    });
    if (!clinics.length) navigate(STEP_5);
    else if (only && only.doctors?.length !== 0) navigate(STEP_7);
    else navigate(STEP_6);
  };

  return { ...company, hn: hospital ? hospital.patient?.hn : undefined, handleByPassContractAppointment };
};
