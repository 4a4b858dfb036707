import type { StyleProp, ViewStyle } from 'react-native';
import { Cards } from '@/components/Cards';
import { useText } from '@/lang';
import type { Doctor } from '@/services/types/appointment';
import { textOf } from '@/utils/textOf';

interface DoctorChoiceProps {
  doctor: Doctor;
  onPress: () => void;
  onFavourite: Parameters<typeof Cards.Doctor>[0]['callBack'];
  customStyle?: StyleProp<ViewStyle>;
}

/** A doctor with whom the patient can book. */
export const DoctorChoice = ({ doctor, onPress, onFavourite, customStyle }: DoctorChoiceProps) => {
  const { language } = useText();
  return (
    <Cards.Doctor
      doctorID={doctor.id}
      isFav={doctor.me?.like_at}
      nameDoctor={textOf(doctor, 'name', language)}
      titleClinic={textOf(doctor.clinic, 'name', language)}
      titleSkill={textOf(doctor.specialty, 'name', language)}
      iconDoctor={doctor.image_uri}
      iconClinic={doctor.clinic?.image_uri}
      iconSkill={doctor.specialty?.image_uri}
      online_appointment={doctor.can_online_appointment === false}
      onPressDoctor={onPress}
      callBack={onFavourite}
      customStyle={customStyle}
    />
  );
};
