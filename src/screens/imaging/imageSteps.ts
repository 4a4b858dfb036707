import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { HospitalAccount, Id } from '@/services/types/core';
import type { XrayResult, XrayStudy } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { getMyImageStep, setMyImageStep } from '@/store/myImage';
import type { RootState } from '@/store/types';

/** What has been opened on the way to a study's images. */
export interface ResultSteps {
  step_1?: XrayResult;
  step_2?: XrayStudy;
  /** The addresses of the images. */
  step_3?: string[];
  /** The family member whose images they are. */
  memberId?: Id;
}

/** What has been chosen on the way to a copy. */
export interface CopySteps {
  step_1?: 'email' | 'Address';
  step_2?: HospitalAccount;
}

/** A screen that nobody has led to finds nothing here, or what was left by screens of the other kind. */
const known = <Steps extends object>(steps: object): Steps =>
  Object.fromEntries(Object.entries(steps).filter(([, value]) => !!value)) as Steps;

/** What the imaging screens hand on. A change leaves the other steps as they are at that moment. */
export const useImageSteps = <Steps extends ResultSteps | CopySteps>() => {
  const store = useStore<RootState>();
  const held = useAppSelector(getMyImageStep);
  const steps = useMemo(() => known<Steps>(held), [held]);
  const change = (changes: Partial<Steps>): void =>
    void store.dispatch(setMyImageStep({ ...getMyImageStep(store.getState()), ...changes }));
  return { steps, change };
};
