import type { Clinic } from '@/services/types/appointment';
import type { PlatformDoctor } from '@/services/types/teleconsultation';

/** These stand in until a back end tells whom and where the person sees regularly. */

export type SampleClinic = Clinic & { check?: boolean };

const clinic = { id: 9001, name: 'อายุรกรรม', name_en: 'Internal Medicine', is_online: false };

export const sampleRegularDoctors: PlatformDoctor[] = [
  { id: 9101, name: 'นพ. ธนกฤต วงศ์ไพบูลย์', name_en: 'Thanakrit Wongpaiboon, MD', clinic },
  { id: 9102, name: 'พญ. ชนิดา รัตนโกสุม', name_en: 'Chanida Rattanakosum, MD', clinic },
  { id: 9103, name: 'นพ. ปิยะพงษ์ ศรีสุวรรณ', name_en: 'Piyapong Srisuwan, MD', clinic },
  { id: 9104, name: 'พญ. มนัสนันท์ เจริญกิจไพศาล', name_en: 'Manasanan Charoenkitphaisan, MD', clinic },
];

export const sampleRegularClinics: SampleClinic[] = [
  { id: 9201, name_th: 'อายุรกรรม', name_en: 'Internal Medicine' },
  { id: 9202, name_th: 'หัวใจ', name_en: 'Heart' },
  { id: 9203, name_th: 'ระบบทางเดินอาหาร', name_en: 'Digestive System' },
];

export const sampleClinicGrid: SampleClinic[] = [
  { id: 9301, name_th: 'อายุรกรรม', name_en: 'Internal Medicine' },
  { id: 9302, name_th: 'กุมารเวช', name_en: 'Children' },
  { id: 9303, name_th: 'สูตินรีเวช', name_en: 'Women' },
  { id: 9304, name_th: 'ผิวหนัง', name_en: 'Skin' },
  { id: 9305, name_th: 'หู คอ จมูก', name_en: 'Ear, Nose and Throat' },
  { id: 9306, name_th: 'ตา', name_en: 'Eyes' },
  { id: 9307, name_th: 'กระดูกและข้อ', name_en: 'Bones and Joints' },
  { id: 9308, name_th: 'สุขภาพจิต', name_en: 'Mental Health' },
  { id: 9309, name_th: 'เวชศาสตร์ฟื้นฟูและกายภาพบำบัด', name_en: 'Rehabilitation and Physiotherapy' },
];
