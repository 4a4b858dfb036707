import { useLoad } from '@/hooks/useLoad';
import { doctorsService } from '@/services/doctorsService';
import type { ApiResult, Id } from '@/services/types/core';
import { logFailure } from '@/store/loaders/logFailure';

/** Nothing after a failure: the page does without. */
const listOf = async <Item>(name: string, request: Promise<ApiResult<Item[]>>): Promise<Item[]> => {
  const reply = await request;
  if (reply.success) return reply.data ?? [];
  logFailure(name, reply);
  return [];
};

const getTopRanks = async (patientId?: Id) => {
  const hasRecord = patientId !== undefined && patientId !== '';
  const [doctors, clinics] = await Promise.all([
    hasRecord ? listOf('getTopDoctors', doctorsService.GET_PATIENT_DOCTOR_TOP_RANK(patientId)) : [],
    hasRecord ? listOf('getTopClinics', doctorsService.GET_PATIENT_CLINIC_TOP_RANK(patientId)) : [],
  ]);
  return { success: true as const, data: { doctors, clinics } };
};

/** The doctors and clinics that a patient has been to most often. Absent until the first answer. */
export const useTopRanks = (patientId?: Id) => {
  const { data: topRanks, refresh } = useLoad(getTopRanks, [patientId]);
  return { topRanks, refresh };
};
