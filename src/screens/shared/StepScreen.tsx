import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { isSecondTap } from '@/components/Header/BackArrow';
import { Progress } from '@/components/Progress';
import { Page, type PageProps } from './Page';

export interface StepScreenProps extends Omit<PageProps, 'onPress'> {
  /** How far a booking has come, from 0 to 1. */
  progress?: number;
  /** What the back arrow and the phone's back key do; without it, they leave the screen. */
  onBack?: () => void;
}

/** What the steps of a longer way share: of a booking, say, or to a new member of the family. */
export const StepScreen = ({ progress, onBack, top, ...page }: StepScreenProps) => (
  <Page
    {...page}
    onPress={onBack && (() => isSecondTap() || onBack())}
    top={
      <>
        {/* The phone's own back key does what the arrow does. */}
        {!!onBack && <AndroidBackControl action={onBack} />}
        {progress !== undefined && <Progress.Bar progress={progress} />}
        {top}
      </>
    }
  />
);
