import type { Language } from '@/constants/languages';
import { useText } from '@/lang';

/** What a screen reader says for controls that show no text of their own. */
const LABELS = {
  back: { th: 'ย้อนกลับ', en: 'Back' },
  clear: { th: 'ล้างข้อความ', en: 'Clear' },
  language: { th: 'ภาษาอังกฤษ', en: 'English language' },
  teleconsultation: { th: 'โหมดปรึกษาแพทย์ทางไกล', en: 'Teleconsultation mode' },
  changePicture: { th: 'เปลี่ยนรูปโปรไฟล์', en: 'Change profile picture' },
  profilePicture: { th: 'รูปโปรไฟล์', en: 'Profile picture' },
  progress: { th: 'ความคืบหน้า', en: 'Progress' },
} satisfies Record<string, Record<Language, string>>;

export const useLabel = (): ((name: keyof typeof LABELS) => string) => {
  const { language } = useText();
  return (name) => LABELS[name][language];
};
