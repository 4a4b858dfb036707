import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useBooking } from '@/screens/shared/appointments/booking';
import { StepScreen } from '@/screens/shared/StepScreen';
import { useAppNavigation } from '@/utils/navigation';

const LONGEST = 255;

/** What else the doctor should know. It is kept only with the button. */
const AppointmentStep9 = () => {
  const navigation = useAppNavigation();
  const { booking, change } = useBooking();
  const { item_9 = '' } = booking;
  const [draft, setDraft] = useState({ from: item_9, text: item_9 });
  if (draft.from !== item_9) setDraft({ from: item_9, text: item_9 });

  const save = () => {
    change({ item_9: draft.text });
    navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.STEP_8);
  };

  return (
    <StepScreen
      title="appointment.step9.subTitle"
      progress={1}
      footer={<Buttons.DefaultButton title="appointment.step9.save" width="100%" onPress={save} />}
    >
      <Inputs.InputText
        multiline
        label="appointment.step9.tellAboutSymptoms"
        placeholder="appointment.step9.placeholder"
        maxLength={LONGEST}
        height={STYLES.DIMENSIONS_WIDTH * 0.3}
        value={draft.text}
        onChangeText={(text) => setDraft({ from: item_9, text })}
      />
    </StepScreen>
  );
};

export default AppointmentStep9;
