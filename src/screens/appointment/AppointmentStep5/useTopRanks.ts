import { useCallback, useEffect, useRef, useState } from 'react';
import { doctorsService } from '@/services/doctorsService';
import type { Clinic, Doctor } from '@/services/types/appointment';
import type { ApiResult, Id } from '@/services/types/core';
import { logFailure } from '@/store/loaders/logFailure';

interface TopRanks {
  doctors: Doctor[];
  clinics: Clinic[];
}

/** Nothing after a failure: the page does without. */
const listOf = async <Item>(name: string, request: Promise<ApiResult<Item[]>>): Promise<Item[]> => {
  const reply = await request;
  if (reply.success) return reply.data ?? [];
  logFailure(name, reply);
  return [];
};

/** The doctors and clinics that a patient has been to most often. Absent until the first answer. */
export const useTopRanks = (patientId?: Id) => {
  const [topRanks, setTopRanks] = useState<TopRanks>();
  const asked = useRef(0);

  const reload = useCallback(async () => {
    const own = (asked.current += 1);
    const hasRecord = patientId !== undefined && patientId !== '';
    const [doctors, clinics] = await Promise.all([
      hasRecord ? listOf('getTopDoctors', doctorsService.GET_PATIENT_DOCTOR_TOP_RANK(patientId)) : [],
      hasRecord ? listOf('getTopClinics', doctorsService.GET_PATIENT_CLINIC_TOP_RANK(patientId)) : [],
    ]);
    if (own === asked.current) setTopRanks({ doctors, clinics });
  }, [patientId]);

  useEffect(() => {
    void reload();
  }, [reload]);

  return { topRanks, reload };
};
