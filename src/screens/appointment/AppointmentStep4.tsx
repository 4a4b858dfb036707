import { useState } from 'react';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Ring } from '@/components/icons/Ring';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useLoad } from '@/hooks/useLoad';
import { useText } from '@/lang';
import { hospitalOf, NOTHING_CHOSEN, useBooking } from '@/screens/shared/appointments/booking';
import { StepScreen } from '@/screens/shared/StepScreen';
import { appointmentService } from '@/services/appointmentService';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { PictureChoice } from './components';

const { GRAY, GREEN } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;
const { STEP_5, STEP_8 } = ROUTER_PATH.APPOINTMENT_STACK;

/** The rights that can be used for a booking in the app. */
const PICTURES = { SELFPAY: Icons.PayCash, SSO: Icons.SocialSecurity };
type RightKey = keyof typeof PICTURES;

/** How the visit is paid. */
const AppointmentStep4 = () => {
  const { language } = useText();
  const navigation = useAppNavigation();
  const { booking, change } = useBooking();
  const [chosen, setChosen] = useState<RightKey>();
  const [patientId] = useState(hospitalOf(booking)?.patient?.id ?? 0);
  const { data, hasFailed, reload } = useLoad(appointmentService.GET_MEDRIGHT_BY_PATIENT_ID, [patientId], {
    covers: true,
  });
  const offered = data?.filter(({ key }) => key in PICTURES);

  const choose = (key: RightKey) => {
    setChosen(key);
    if (key === 'SSO') {
      // Social security names the doctor: a clinic or doctor of an earlier pass must not go along.
      change({ ...NOTHING_CHOSEN, item_4: key });
      navigation.navigate(STEP_8);
    } else {
      change({ item_4: key });
      navigation.navigate(STEP_5);
    }
  };

  return (
    <StepScreen step="appointment.step4.title" title="appointment.step4.subtitle" progress={0.45}>
      <Typography.Heading rank="card" title="appointment.step4.menu" color={GRAY.DARK_SHADE} />
      {hasFailed && <LoadFailed onRetry={reload} />}
      {offered?.length === 0 && <Cards.NotFound />}
      {offered?.map((right) => {
        const key = right.key as RightKey;
        const Icon = PICTURES[key];
        const isMarked = key === chosen;
        return (
          <PictureChoice
            key={key}
            title={textOf(right, 'name', language)}
            img={
              <Ring size={WIDTH * 0.12} color={isMarked ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL}>
                <Icon width={WIDTH * 0.07} height={WIDTH * 0.07} />
              </Ring>
            }
            isMarked={isMarked}
            height={WIDTH * 0.2}
            onPress={() => choose(key)}
          />
        );
      })}
    </StepScreen>
  );
};

export default AppointmentStep4;
