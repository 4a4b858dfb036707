import type { ImageSourcePropType } from 'react-native';
import type { ServerConfig } from '@/services/types/core';
import type { CheckupDetail, CheckupXray, LabGroups } from '@/services/types/health';
import { nameVitalSigns } from '../vitalSigns';
import type { ResultKey } from './useCheckupReport';

export interface CheckupResultStep {
  key: ResultKey;
  title: string;
  icon: ImageSourcePropType;
  /** Whether the check-up has such results. */
  status: boolean;
}

interface Results {
  detail?: CheckupDetail | null;
  labs?: LabGroups | null;
  xrays?: CheckupXray[] | null;
}

const holdsAny = (data?: object | null) => Object.keys(data ?? {}).length > 0;

/** The four kinds of result of a check-up, always in this order. */
export const resultSteps = ({ detail, labs, xrays }: Results, config: ServerConfig): CheckupResultStep[] => [
  {
    key: 'DoctorResult',
    title: 'myhealth.resultDoctor',
    icon: require('@/assets/images/icons/Pager.png'),
    status: holdsAny(detail),
  },
  {
    key: 'VitalSigns',
    title: 'myhealth.vitalSigns',
    icon: require('@/assets/images/icons/heartbeat.png'),
    status: nameVitalSigns(detail, config.metadata?.vital).length > 0,
  },
  {
    key: 'ResultsLabs',
    title: 'myhealth.labResultsFull',
    icon: require('@/assets/images/icons/testTube-green.png'),
    status: holdsAny(labs),
  },
  {
    key: 'RadiologicalEffects',
    title: 'myhealth.radioEffectsFull',
    icon: require('@/assets/images/icons/x-ray-bone.png'),
    status: holdsAny(xrays),
  },
];
