import type { ImageSourcePropType } from 'react-native';
import type { ServerConfig } from '@/services/types/core';
import type { CheckupReport, ResultKey } from './useCheckupReport';
import { nameVitalSigns } from './vitalSigns';

export interface CheckupResultStep {
  key: ResultKey;
  title: string;
  icon: ImageSourcePropType;
  /** Whether the check-up has such results. */
  status: boolean;
  isLoading: boolean;
  /** Only when nobody knows whether there are any: asks again. */
  retry?: () => unknown;
}

type Part = CheckupReport[keyof CheckupReport];

const stateOf = ({ isLoading, hasFailed, reload }: Part) => ({ isLoading, retry: hasFailed ? reload : undefined });

const holdsAny = (data?: object | null) => Object.keys(data ?? {}).length > 0;

/** The four kinds of result of a check-up, always in this order. */
export const resultSteps = ({ detail, labs, xrays }: CheckupReport, config: ServerConfig): CheckupResultStep[] => [
  {
    key: 'DoctorResult',
    title: 'myhealth.resultDoctor',
    icon: require('@/assets/images/icons/Pager.png'),
    status: holdsAny(detail.data),
    ...stateOf(detail),
  },
  {
    key: 'VitalSigns',
    title: 'myhealth.vitalSigns',
    icon: require('@/assets/images/icons/heartbeat.png'),
    status: nameVitalSigns(detail.data, config.metadata?.vital).length > 0,
    ...stateOf(detail),
  },
  {
    key: 'ResultsLabs',
    title: 'myhealth.labResultsFull',
    icon: require('@/assets/images/icons/testTube-green.png'),
    status: holdsAny(labs.data),
    ...stateOf(labs),
  },
  {
    key: 'RadiologicalEffects',
    title: 'myhealth.radioEffectsFull',
    icon: require('@/assets/images/icons/x-ray-bone.png'),
    status: holdsAny(xrays.data),
    ...stateOf(xrays),
  },
];
