import { type Ref } from 'react';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { type SheetHandle } from '@/components/modals/sheetTypes';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';

const TEXTS = [
  {
    id: 1,
    title_th: '1. แจ้งแพทย์ผู้รักษาหรือเภสัชกรว่าท่านแพ้ยา หรือแสดงข้อมูลนี้ ทุกครั้งที่รับการรักษาหรือซื้อยา',
    title_en:
      '1. Tell your doctor or pharmacist about your allergy, or show this information, every time you are treated or buy medicine.',
  },
  {
    id: 2,
    title_th: '2. หลีกเลี่ยงยาและกลุ่มยาที่เคยทำให้ท่านแพ้ หรือเกิดอาการไม่พึงประสงค์',
    title_en:
      '2. Avoid medicines and groups of medicines that have caused you an allergy or another bad reaction before.',
  },
  {
    id: 3,
    title_th:
      '3. แพทย์อาจยังสั่งยาที่ท่านมีประวัติแพ้ หากจำเป็นต่อการรักษาโรคที่รุนแรงกว่า หรือมีประโยชน์มากกว่าอาการที่อาจเกิดขึ้น โปรดสอบถามเหตุผลจากแพทย์',
    title_en:
      '3. A doctor may still prescribe a medicine that you are allergic to, when a more serious illness needs it or it helps more than the reaction harms. Ask the doctor for the reason.',
  },
];

/** What somebody with an allergy should always do. */
export const Instructions = ({ sheetRef }: { sheetRef: Ref<SheetHandle> }) => {
  const { language } = useText();
  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['45%']} alignItems="flex-start">
      <SheetBody>
        <SheetTitle title="myhealth.allergy.instructions" />
        {TEXTS.map((text) => (
          <SheetText key={text.id} title={textOf(text, 'title', language) ?? ''} />
        ))}
      </SheetBody>
    </BottomSheet>
  );
};
