/*
 * Holds the wording of the consents, one entry for each `ConsentKey`, in Thai and English. An
 * entry joins a title, a body to read and the single points that can be agreed to, each under its
 * own code. The longer bodies are put together by `paragraphs` while the table is built, so
 * whoever reads the table finds finished strings.
 */
import type { ConsentKey } from '../world';

/**
 * In each pair Thai comes first and English second. The labels in the type are only for reading; a
 * swapped pair would still compile, as both halves are strings.
 */
interface ConsentText {
  name: [th: string, en: string];
  /**
   * The text mixes light markup with plain line breaks: headings stand in `<b>` tags, while `\n`
   * parts the lines. A display has to honour both, or the clauses run together or show their tags.
   */
  body: [th: string, en: string];
  /**
   * The number of points differs: `term` and `family` have one, `marketing` two and `health` five.
   * The key is a plain string, so the compiler does not notice a mistyped code.
   */
  codes: Record<string, [th: string, en: string]>;
}

/**
 * Joins with an empty line between paragraphs, while a single `\n` inside a paragraph only parts a
 * heading from its text. A single argument comes back unchanged, which is why the short bodies of
 * `health` and `family` do without this call.
 */
const paragraphs = (...lines: string[]) => lines.join('\n\n');

/**
 * The `Record` type makes the compiler demand an entry for every `ConsentKey`, so a new key has to
 * get its text here. When a clause changes, change it in both languages: the eight numbered
 * clauses of `term` match one to one.
 */
export const consentTexts: Record<ConsentKey, ConsentText> = {
  term: {
    name: ['ข้อกำหนดและเงื่อนไขการใช้งาน', 'Terms of use'],
    codes: { C11: ['ยอมรับข้อกำหนดและเงื่อนไข', 'Accept the terms of use'] },
    body: [
      paragraphs(
        '<b>1. บริการของเรา</b>\nแอปพลิเคชันนี้ช่วยให้ท่านดูข้อมูลสุขภาพ นัดหมายแพทย์ และชำระค่ารักษาพยาบาลกับโรงพยาบาลในเครือ',
        '<b>2. บัญชีของท่าน</b>\nท่านต้องให้ข้อมูลที่ถูกต้องและเก็บรหัส PIN ไว้เป็นความลับ หากโทรศัพท์สูญหาย โปรดออกจากระบบในอุปกรณ์อื่นทันที',
        '<b>3. ข้อมูลสุขภาพ</b>\nข้อมูลในแอปพลิเคชันมาจากเวชระเบียนของโรงพยาบาล และไม่ใช้แทนคำแนะนำของแพทย์ หากมีอาการฉุกเฉิน โปรดติดต่อห้องฉุกเฉินที่ใกล้ที่สุด',
        '<b>4. การนัดหมาย</b>\nโรงพยาบาลอาจเปลี่ยนเวลานัดเมื่อจำเป็น และจะแจ้งให้ท่านทราบล่วงหน้าผ่านการแจ้งเตือนหรือโทรศัพท์',
        '<b>5. การชำระเงิน</b>\nยอดชำระเป็นไปตามใบแจ้งรายการรักษาพยาบาล ใบเสร็จรับเงินออกโดยโรงพยาบาลที่ให้บริการ',
        '<b>6. การดูแลสมาชิกในครอบครัว</b>\nท่านดูข้อมูลของผู้อื่นได้เมื่อเจ้าของข้อมูลหรือผู้ปกครองให้ความยินยอมเท่านั้น',
        '<b>7. การเปลี่ยนแปลงข้อกำหนด</b>\nเมื่อข้อกำหนดเปลี่ยน เราจะขอความยินยอมจากท่านอีกครั้งก่อนใช้งานต่อ',
        '<b>8. ติดต่อเรา</b>\nศูนย์บริการลูกค้าเปิดทุกวัน ตลอด 24 ชั่วโมง',
      ),
      paragraphs(
        '<b>1. Our service</b>\nWith this app you see your health records, book appointments and pay your bills at the hospitals of the group.',
        '<b>2. Your account</b>\nGive correct information and keep your PIN to yourself. If you lose your phone, sign out of your other devices at once.',
        '<b>3. Health records</b>\nThe records come from the hospitals and do not replace the advice of a doctor. In an emergency, go to the nearest emergency room.',
        '<b>4. Appointments</b>\nA hospital may have to move an appointment; it tells you beforehand by a notification or by telephone.',
        '<b>5. Payments</b>\nYou pay what the statement of charges says. The hospital that treated you issues the receipt.',
        '<b>6. Caring for your family</b>\nYou see the records of another person only if that person, or a parent, has agreed.',
        '<b>7. Changes</b>\nWhen these terms change, we ask you again before you go on.',
        '<b>8. Contact</b>\nOur service centre answers day and night.',
      ),
    ],
  },
  marketing: {
    name: ['ความยินยอมเพื่อการตลาด', 'Marketing consent'],
    codes: {
      C21: ['รับข่าวสารและโปรโมชันทางแอปพลิเคชันและอีเมล', 'Receive news and offers in the app and by e-mail'],
      C22: ['รับข้อเสนอจากบริษัทในเครือโรงพยาบาล', 'Receive offers from companies of the group'],
    },
    body: [
      paragraphs(
        'เราขอความยินยอมในการใช้ชื่อและช่องทางติดต่อของท่านเพื่อส่งข่าวสารด้านสุขภาพ แพ็กเกจตรวจสุขภาพ และสิทธิประโยชน์',
        'ท่านเปลี่ยนคำตอบได้ทุกเมื่อในหน้าโปรไฟล์ คำตอบของท่านไม่มีผลต่อการรักษา',
      ),
      paragraphs(
        'May we use your name and contact details to send you health news, check-up packages and benefits?',
        'You can change your answer in your profile at any time. It makes no difference to your treatment.',
      ),
    ],
  },
  health: {
    name: ['ความยินยอมในการเปิดเผยข้อมูลสุขภาพ', 'Health data consent'],
    codes: {
      C31: ['ผลตรวจทางห้องปฏิบัติการ', 'Lab results'],
      C32: ['ผลตรวจสุขภาพ', 'Check-up results'],
      C33: ['ผลเอกซเรย์', 'Imaging results'],
      C34: ['ประวัติการรับยา', 'Medicines'],
      C35: ['ประวัติวัคซีน', 'Vaccines'],
    },
    body: [
      'เลือกข้อมูลสุขภาพที่ท่านต้องการให้แสดงในแอปพลิเคชันนี้ ข้อมูลที่ไม่ได้เลือกจะยังอยู่ที่โรงพยาบาลเท่านั้น',
      'Choose which of your health records this app may show. What you leave out stays at the hospital.',
    ],
  },
  family: {
    name: ['ความยินยอมให้ผู้ดูแล', 'Family consent'],
    codes: { C41: ['ให้ผู้ดูแลเห็นข้อมูลของฉัน', 'Let my caregiver see my records'] },
    body: [
      'ผู้ดูแลที่ท่านเชิญจะเห็นการนัดหมาย ใบแจ้งค่ารักษา และข้อมูลสุขภาพของท่านตามที่ท่านเลือก',
      'A caregiver whom you invite sees your appointments, your bills and the health records that you choose.',
    ],
  },
};
