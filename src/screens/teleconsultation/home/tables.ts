import type { ImageSourcePropType } from 'react-native';

export interface Service {
  name: string;
  icon: ImageSourcePropType;
}

export const listServices: Service[] = [
  { name: 'ปรึกษาแพทย์', icon: require('@/assets/images/icons/qarCallDoctorIcon.png') },
  { name: 'ปรึกษาเรื่องสุขภาพ', icon: require('@/assets/images/icons/qarButtonHealthIcon.png') },
  { name: 'นัดหมายออนไลน์', icon: require('@/assets/images/icons/qarButtonAppointIcon.png') },
  { name: 'ดูเพิ่มเติม', icon: require('@/assets/images/icons/qarRightPreserveIcon.png') },
];

/** What a doctor of the service offers; every card shows all of it. */
export const IconDoctorCard: { icon: ImageSourcePropType }[] = [
  { icon: require('@/assets/images/icons/qarCalendar.png') },
  { icon: require('@/assets/images/icons/qarVideoIconDoctorCard.png') },
  { icon: require('@/assets/images/icons/qarLoveIcon.png') },
];
