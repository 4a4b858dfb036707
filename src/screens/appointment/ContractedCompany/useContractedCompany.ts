import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useCover } from '@/hooks/useCover';
import { useRequest } from '@/hooks/useRequest';
import { useBooking } from '@/screens/shared/appointments/booking';
import { clinicService } from '@/services/clinicService';
import { contractCompanyService } from '@/services/contractCompanyService';
import { contractHospitalService } from '@/services/contractHospitalService';
import type { ContractCompany } from '@/services/types/appointment';
import { useAppSelector } from '@/store';
import { logFailure } from '@/store/loaders/logFailure';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';
import { type Benefits, benefitsOf } from './benefits';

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
  const patientId = hospital ? hospital.patient?.id : undefined;
  const cover = useCover();
  const [companies, setCompanies] = useState<ContractCompany[]>([]);
  const [selected, setSelected] = useState<ContractCompany>();
  const [benefits, setBenefits] = useState<Benefits>();
  const [contactNumber, setContactNumber] = useState<string | null>();
  const [hasFailed, setFailed] = useState(false);
  const chosen = useRef<ContractCompany['id']>(undefined);

  const getContact = useCallback(async (accountKey?: string) => {
    if (!accountKey) return;
    const reply = await contractHospitalService.GET_CONTRACT_HOSPITAL(accountKey);
    if (reply?.success) setContactNumber(reply.data?.contact_number);
    else logFailure('getContact', reply);
  }, []);

  const getPackageContractCompanyByID = useCallback(
    async (companyId: ContractCompany['id']) => {
      if (patientId === undefined) return;
      const reply = await contractCompanyService.GET_PACKAGE_BY_PATIENT_ID_CONTRACT_COMPANY(patientId, companyId);
      if (companyId !== chosen.current) return;
      if (reply?.success) setBenefits(benefitsOf(reply.data));
      else logFailure('getPackageContractCompanyByID', reply);
      setFailed(!reply?.success);
    },
    [patientId],
  );

  const select = useCallback(
    async (company: ContractCompany) => {
      if (company.id !== chosen.current) {
        setFailed(false);
        setBenefits(undefined);
        setContactNumber(undefined);
      }
      chosen.current = company.id;
      setSelected(company);
      await Promise.all([getPackageContractCompanyByID(company.id), getContact(company.account_key)]);
    },
    [getPackageContractCompanyByID, getContact],
  );

  const getListContractCompanyByID = useCallback(async () => {
    if (patientId === undefined) {
      setBenefits(benefitsOf());
      return;
    }
    const reply = await contractCompanyService.GET_MY_CONTRACT_COMPANY_LIST(patientId);
    if (!reply?.success) {
      logFailure('getListContractCompanyByID', reply);
      setFailed(true);
      return;
    }
    const list = reply.data ?? [];
    setCompanies(list);
    // Whoever comes back finds the company that he or she had chosen.
    const company = list.find(({ id }) => id === chosen.current) ?? list[0];
    if (company) await select(company);
    else {
      setSelected(undefined);
      setFailed(false);
      setBenefits(benefitsOf());
    }
  }, [patientId, select]);

  const reload = useCallback(() => cover(getListContractCompanyByID), [cover, getListContractCompanyByID]);
  useFocusEffect(useCallback(() => void reload(), [reload]));

  return {
    hospital,
    companies,
    selected,
    select: (company: ContractCompany) => cover(() => select(company)),
    benefits: hasFailed ? undefined : benefits,
    contactNumber,
    hasFailed,
    reload,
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
      is_company_checkup: true,
      contract_company_id: selected?.id,
    });
    if (!clinics.length) navigate(STEP_5);
    else if (only && only.doctors?.length !== 0) navigate(STEP_7);
    else navigate(STEP_6);
  };

  return { ...company, hn: hospital ? hospital.patient?.hn : undefined, handleByPassContractAppointment };
};
