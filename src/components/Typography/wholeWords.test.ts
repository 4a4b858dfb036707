jest.unmock('./wholeWords');
// eslint-disable-next-line import/first
import { wholeWords } from './wholeWords';

const shown = (text: string) => `${wholeWords(text)}`.replaceAll('\uFEFF', '+').replaceAll('\u200B', '|');

test.each([
  ['เบลโมรา รัชดา', 'เ+บ+ล+โ+ม+รา| |รั+ช+ดา'],
  ['โรงพยาบาลซอร์วานา–เชียงใหม่', 'โ+ร+ง+พ+ยา+บา+ล|ซ+อ+ร์+วา+นา–|เ+ชี+ย+ง+ใ+ห+ม่'],
  // A word that may be longer than the line still breaks where the phone likes.
  ['คลินิก ศูนย์โรคระบบทางเดินอาหาร', 'ค+ลิ+นิ+ก| |ศูนย์โรคระบบทางเดินอาหาร'],
  ['ตึก ก \nชั้น ๒', 'ตึ+ก| |ก| \n|ชั้+น| |๒'],
  ['โรงพยาบาล', 'โรงพยาบาล'],
  ['Belmora Ratchada', 'Belmora Ratchada'],
  ['AMOXICILLIN/CLAVULANATE 875/125 mg/5 ml', 'AMOXICILLIN/|CLAVULANATE 875/125 mg/5 ml'],
])('%s breaks between its words only', (text, expected) => {
  expect(shown(text)).toBe(expected);
});
